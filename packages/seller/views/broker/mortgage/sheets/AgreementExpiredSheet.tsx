/*
 * Shows a partner that the agreement is over or running out, with one button whose task depends on
 * hasRequestedRenewAgreement: it sends a renewal request, or opens the renewal page in the web
 * view. Either way the follow-up goes through leaveFor, which stores it, closes the sheet and lets
 * follow run it once the sheet reports that it has gone. Two refs carry this state between renders
 * without causing new ones.
 */
import CalendarX2 from 'lucide-react-native/icons/calendar-x-2';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { formatDate } from '../../../shared/sellerDates';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import { SELLER_URLS } from '../../../shared/SELLER_URLS';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../../shared/useSellerNavigation';
import { MortgageBottomSheet } from '../kit/MortgageBottomSheet';
import { SheetSign } from '../kit/SheetSign';
import { SolidButton } from '../kit/SolidButton';
import { Column } from '../kit/withSpacingProps';
import { requestRenewAgreement, toggleMortgageBS } from '../MortgageActions';
import { MORTGAGE_BS_NAMES } from '../mortgageConstants';
import { mortgageStrings } from '../mortgageStrings';
import { MortgageUserSelector } from '../mortgageUser';
import { useMortgageBS } from './useMortgageBS';

const { AGREEMENT_STATUSES, CTAS, HEADINGS, PHRASES } = mortgageStrings;
const { AGREEMENT_EXPIRED, RENEW_REQUEST_SUCCESS } = MORTGAGE_BS_NAMES.agreement;

/** Asks for a new agreement, or leads to it once somebody has prepared one. */
export const AgreementExpiredSheet = () => {
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  const [isVisible, toggle] = useMortgageBS(AGREEMENT_EXPIRED);
  // The same flag picks the button's title and its action, so the two cannot disagree.
  const { hasRequestedRenewAgreement: hasRequested, status } = useSellerSelector(
    MortgageUserSelector.getCurrentAgreementPreviewDetails,
  );
  const { end_date: end } = useSellerSelector(MortgageUserSelector.getAgreementDetails);
  // A partner may also renew it while it still runs.
  const isOver = !status || status === AGREEMENT_STATUSES.EXPIRED;
  // Disables the button while a request is under way, so a second press sends no second request.
  const isRequesting = useSellerSelector(MortgageUserSelector.isRequestingRenewal);
  // The step to run after the sheet has gone. It is empty when the partner simply closes the
  // sheet.
  const next = useRef<() => void>(undefined);
  // Stays true while the sheet is closing, unlike isVisible, and turns false in follow. An answer
  // that arrives during the closing is therefore still queued.
  const isOnScreen = useRef(false);
  useEffect(() => {
    if (isVisible) isOnScreen.current = true;
  }, [isVisible]);

  /** What follows waits until the sheet is gone. The partner may have closed it before the answer came. */
  const leaveFor = (begin: () => void): void => {
    // A sheet that has already gone will not report it again, so a queued step would never run. It
    // begins at once instead.
    if (!isOnScreen.current) return begin();
    // Stored before the closing starts, so that follow finds it.
    next.current = begin;
    return toggle(false);
  };
  const request = (): void => {
    // Runs on success alone. After a failed request nothing here closes the sheet, and the partner
    // can press again.
    const onSuccess = (): void => leaveFor(() => dispatch(toggleMortgageBS(RENEW_REQUEST_SUCCESS, true)));
    dispatch(requestRenewAgreement({ onSuccess }));
  };
  const renew = (): void =>
    leaveFor(() =>
      navigation.navigate('SELLER_WEBVIEW_SCREEN', {
        url: SELLER_URLS.mortgageUrls.renewAgreement,
        screenName: SELLER_CONSTANTS.MORTGAGE_RENEW_AGREEMENT_FLOW,
        isMortgageUser: true,
      }),
    );
  // Runs after each closing, whoever caused it.
  const follow = (): void => {
    isOnScreen.current = false;
    const begin = next.current;
    // Emptied before the step begins, so that a later plain closing does not repeat it.
    next.current = undefined;
    begin?.();
  };

  const { RENEW_AGREEMENT_NOW, RENEW_AGREEMENT_REQUEST } = CTAS.AGREEMENT_RENEW;
  // The key changes with hasRequested, so React mounts a fresh button when its task changes from
  // asking to renewing.
  return (
    <MortgageBottomSheet
      footer={
        <SolidButton
          key={String(hasRequested)}
          disabled={isRequesting}
          marginBottom={16}
          onPress={hasRequested ? renew : request}
          title={hasRequested ? RENEW_AGREEMENT_NOW : RENEW_AGREEMENT_REQUEST}
        />
      }
      isVisible={isVisible}
      onGone={follow}
      snapPoints={[scale(320)]}
      toggleBottomSheet={toggle}
    >
      <Column gap={12} paddingBottom={16}>
        <SheetSign Icon={CalendarX2} tone={isOver ? 'danger' : 'accent'} />
        <RoleText kind="heading" style={styles.title}>
          {isOver ? HEADINGS.AGREEMENT_EXPIRED : `${HEADINGS.AGREEMENT} ${status}`}
        </RoleText>
        <RoleText style={styles.centred} tone="quiet">
          {isOver
            ? PHRASES.AGREEMENT_EXPIRED_BS_SUBTITLE
            : `${PHRASES.EXPIRING} ${formatDate(end, false, true)}`}
        </RoleText>
      </Column>
    </MortgageBottomSheet>
  );
};

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  title: { marginTop: 12, fontSize: 18, textAlign: 'center' },
});
