/*
 * Draws the buttons under a policy whose payment succeeded: one to cancel it and one to open its
 * certificate in the browser. Cancelling does not happen here; the press is tracked, the details
 * are closed, and then an action opens the cancel modal. Whether that button appears depends on
 * both the record and the place where the card is shown.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { rentProtectCancelVisible } from '@tavreno/common/domain/insurance/rentProtectCancelVisible';
import { orderStatus } from '@tavreno/common/shared/constants/orderTypes';
import { RENT_PROTECT_STRINGS } from '@tavreno/common/shared/strings/insuranceStrings';
import { openInBrowser } from '@tavreno/common/shared/utilities/openInBrowser';
import { trackEvent } from '../../shared/analytics';
import { MTPActions } from '../MTPActions';
import { MTPStrings } from '../MTPStrings';
import { OutlinedButton } from '../OutlinedButton';
import { EA, EC, EL, POLICY_TYPE } from '../transactionEvents';
import type { TransactionRecord } from '../transactionRecord';
import { isYearly } from '../transactionTexts';

interface InsuranceCardActionsProps {
  data: TransactionRecord;
  /** Given in the details alone: calls back once they are gone. */
  closeDetails?: (whenGone: () => void) => void;
}

/** The certificate of a policy, and a way out of one that hasn't begun. */
export const InsuranceCardActions = ({ data, closeDetails }: InsuranceCardActionsProps) => {
  const dispatch = useDispatch();
  const { status, orderType, insurancePlanId, docUrl } = data.order;
  // Without closeDetails this is undefined, so a card outside the details offers no cancelling,
  // whatever the record would allow.
  const mayCancel = closeDetails && rentProtectCancelVisible(data);
  // An order in any other status draws nothing, and neither does a successful one that has no
  // document and can't be cancelled. This also avoids an empty row with its top margin.
  if (status !== orderStatus.SUCCESS || !(mayCancel || docUrl)) return null;

  const download = (): void => {
    trackEvent(EC.MY_TRANSACTIONS_PAGE, EA.DOWN_CLICKED);
    void openInBrowser(docUrl);
  };
  const cancel = (): void => {
    trackEvent(EC.INSURANCE_PAYMENT, EA.CANCELLATION, {
      insurance_type: orderType,
      funnel: EL.MTP,
      policy_type: isYearly(insurancePlanId) ? POLICY_TYPE.YEARLY : POLICY_TYPE.MONTHLY,
    });
    // The modal is opened from the callback, once the details are gone, so that the two don't
    // overlap.
    closeDetails?.(() => dispatch(MTPActions.openRPCancelModal()));
  };

  return (
    <View style={styles.row}>
      {mayCancel && (
        <OutlinedButton onPress={cancel} style={styles.cancel} title={RENT_PROTECT_STRINGS.CANCEL_POLICY} />
      )}
      {docUrl !== '' && (
        <OutlinedButton onPress={download} style={styles.download} title={MTPStrings.DOWNLOAD_CERTIFICATE} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-end', gap: 12, marginTop: 18 },
  cancel: { flex: 2 },
  download: { flex: 3 },
});
