/*
 * Three notices about a change of bank details, built like those for the agreement but bound to
 * the names in the bankAccount group. Each opens when its name is switched on in the store. The
 * rejected one lists the remarks from the store, and the success one dispatches an action once it
 * has closed.
 */
import BadgeCheck from 'lucide-react-native/icons/badge-check';
import CircleX from 'lucide-react-native/icons/circle-x';
import Hourglass from 'lucide-react-native/icons/hourglass';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { SheetSign } from '../kit/SheetSign';
import { disableBankAccUpdateSuccessModal } from '../MortgageActions';
import { MORTGAGE_BS_NAMES } from '../mortgageConstants';
import { mortgageStrings } from '../mortgageStrings';
import { MortgageUserSelector } from '../mortgageUser';
import { InfoBottomSheet } from './InfoBottomSheet';
import { RejectionRemarks } from './RejectionRemarks';

const { HEADINGS, SUBTITLES } = mortgageStrings;
const { bankAccount } = MORTGAGE_BS_NAMES;

/**
 * The key 'bankAccount' keeps these remarks apart from those about the agreement, which may exist
 * at the same time.
 */
export const BankAccountUpdateRejectedBS = () => {
  const remarks = useSellerSelector((state) =>
    MortgageUserSelector.getRejectionRemarks(state, 'bankAccount'),
  );
  // Leaves 40 more for each remark, so three remarks give 380 + 120 = 500 before InfoBottomSheet
  // scales it.
  return (
    <InfoBottomSheet
      height={380 + 40 * remarks.length}
      icon={<SheetSign Icon={CircleX} tone="danger" />}
      name={bankAccount.REJECTED}
      renderSubtitle={() => <RejectionRemarks remarks={remarks} />}
      title={HEADINGS.BANK_UPDATE_REJECTED_BS}
    />
  );
};

export const BankAccountUpdateInVerificationBS = () => (
  <InfoBottomSheet
    height={345}
    icon={<SheetSign Icon={Hourglass} />}
    name={bankAccount.VERIFICATION_IN_PROGRESS}
    subtitle={SUBTITLES.AGREEMENT_RENEW_VERIFICATION_BS}
    title={HEADINGS.VERIFICATION_IN_PROGRESS}
  />
);

/**
 * Needs its own closing action, separate from the one for the agreement: when both changes have
 * succeeded, closing one notice must not silence the other.
 */
export const BankAccountUpdateSuccessBS = () => {
  const dispatch = useSellerDispatch();
  return (
    <InfoBottomSheet
      height={280}
      icon={<SheetSign Icon={BadgeCheck} tone="success" />}
      name={bankAccount.SUCCESS}
      onClose={() => void dispatch(disableBankAccUpdateSuccessModal())}
      title={HEADINGS.BANK_DETAIL_SUCCESSFULLY_UPDATED}
    />
  );
};
