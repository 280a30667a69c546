/*
 * Four notices about the renewal of an agreement, each an InfoBottomSheet bound to its own name in
 * the agreement group. They hold no open or closed state: whoever dispatches toggleMortgageBS with
 * that name opens them. Two need more than fixed text, as the rejected one reads its remarks from
 * the store and the success one dispatches an action after it closes.
 */
import BadgeCheck from 'lucide-react-native/icons/badge-check';
import CircleX from 'lucide-react-native/icons/circle-x';
import Hourglass from 'lucide-react-native/icons/hourglass';
import MessageCircleCheck from 'lucide-react-native/icons/message-circle-check';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { SheetSign } from '../kit/SheetSign';
import { disableAgreementRenewModal } from '../MortgageActions';
import { MORTGAGE_BS_NAMES } from '../mortgageConstants';
import { mortgageStrings } from '../mortgageStrings';
import { MortgageUserSelector } from '../mortgageUser';
import { InfoBottomSheet } from './InfoBottomSheet';
import { RejectionRemarks } from './RejectionRemarks';

const { CTAS, HEADINGS, SUBTITLES } = mortgageStrings;
const { agreement } = MORTGAGE_BS_NAMES;

/**
 * Opened from two places: AgreementExpiredSheet after a successful request, and the action gate
 * when a request has been made already.
 */
export const AgreementRenewRequestSuccessBS = () => (
  <InfoBottomSheet
    ctaText={CTAS.GOT_IT}
    height={330}
    icon={<SheetSign Icon={MessageCircleCheck} tone="success" />}
    name={agreement.RENEW_REQUEST_SUCCESS}
    subtitle={SUBTITLES.AGREEMENT_RENEW_REQUEST_SUCCESS_BS}
    title={HEADINGS.AGREEMENT_RENEW_REQUEST_SUCCESS_BS}
  />
);

/**
 * Takes the remarks filed under 'agreement'. The bank account sheet reads the same selector with
 * another key.
 */
export const AgreementRenewRejectedBS = () => {
  const remarks = useSellerSelector((state) => MortgageUserSelector.getRejectionRemarks(state, 'agreement'));
  // The height grows by 40 for each remark: none gives 380, two give 460. A remark that wraps over
  // several lines still counts as one.
  return (
    <InfoBottomSheet
      height={380 + 40 * remarks.length}
      icon={<SheetSign Icon={CircleX} tone="danger" />}
      name={agreement.RENEW_REQUEST_REJECTED}
      renderSubtitle={() => <RejectionRemarks remarks={remarks} />}
      title={HEADINGS.AGREEMENT_REJECTED_BS}
    />
  );
};

export const AgreementRenewInVerificationBS = () => (
  <InfoBottomSheet
    height={345}
    icon={<SheetSign Icon={Hourglass} />}
    name={agreement.RENEW_VERIFICATION_IN_PROGRESS}
    subtitle={SUBTITLES.AGREEMENT_RENEW_VERIFICATION_BS}
    title={HEADINGS.VERIFICATION_IN_PROGRESS}
  />
);

/**
 * Closing has a lasting effect here: the dispatched action keeps the next refresh from opening the
 * sheet again. It runs after the sheet has gone, and void drops the result of the dispatch.
 */
export const AgreementRenewSuccessBS = () => {
  const dispatch = useSellerDispatch();
  return (
    <InfoBottomSheet
      height={280}
      icon={<SheetSign Icon={BadgeCheck} tone="success" />}
      name={agreement.RENEW_SUCCESS}
      onClose={() => void dispatch(disableAgreementRenewModal())}
      title={HEADINGS.AGREEMENT_RENEWED_SUCCESSFULLY}
    />
  );
};
