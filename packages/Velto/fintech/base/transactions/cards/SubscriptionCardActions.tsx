import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { orderStatus } from '@tavreno/common/shared/constants/orderTypes';
import { openInBrowser } from '@tavreno/common/shared/utilities/openInBrowser';
import { MTPActions } from '../MTPActions';
import { MTPStrings } from '../MTPStrings';
import { OutlinedButton } from '../OutlinedButton';
import { mtpButtons } from '../paymentDocuments';
import type { TransactionRecord } from '../transactionRecord';

const UNPAID: readonly string[] = [orderStatus.PAYMENT_FAILED, orderStatus.PAYMENT_INITIATED];

/** The invoice of a subscription that was paid. */
export const SubscriptionCardActions = ({ data: { order } }: { data: TransactionRecord }) => {
  const dispatch = useDispatch();
  if (UNPAID.includes(order.status)) return null;
  const download = (): void => {
    const { docTypeEnum, url } = mtpButtons.SUBSCRIPTION_FEE_INVOICE;
    if (order.subscriptionReceiptUrl) void openInBrowser(order.subscriptionReceiptUrl);
    else
      dispatch(
        MTPActions.fetchMtpReceipt(order.id, docTypeEnum, url, (address) => void openInBrowser(address)),
      );
  };
  return (
    <View style={styles.row}>
      <OutlinedButton onPress={download} title={MTPStrings.DOWNLOAD_INVOICE} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-end', marginTop: 18 },
});
