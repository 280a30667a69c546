/*
 * Lays out one payment as a scrolling sheet: header, progress, order facts, actions and help. The
 * whole record is handed down, and each part takes what it needs; progress, receipts and the delay
 * note vanish when they have nothing to show. The sheet sits in a modal, so its ways out to the
 * support form and the delay dialog pass through `hideModal` with the next step as a callback.
 * Card actions get `hideModal` itself, to close the sheet on their own terms.
 */
import Download from 'lucide-react-native/icons/download';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { orderTypes } from '@tavreno/common/shared/constants/orderTypes';
import { payRentStrings } from '@tavreno/common/shared/strings/payRentStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { useDeviceInsets } from '@tavreno/common/ui/sheets/useDeviceInsets';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { hideModal, showPocModal } from '../../payrent/modal/showPocModal';
import { StatusSteps } from '../../payrent/outcome/StatusSteps';
import { getSuiteNavigator } from '../../shared/getSuiteNavigator';
import { SubscriptionCardActions } from '../cards/SubscriptionCardActions';
import { getCardIcon } from '../getCardIcon';
import { MTPActions } from '../MTPActions';
import { MTPStrings } from '../MTPStrings';
import { getPaymentButtons } from '../paymentDocuments';
import { InsuranceCardActions } from '../policies/InsuranceCardActions';
import { getDetailMessageForTransaction, STEP_NOTES } from '../progressNote';
import { DownloadSheet } from '../receipts/DownloadSheet';
import { getTitleObj } from '../statusTitles';
import { isProtection, type TransactionRecord } from '../transactionRecord';
import { transactionStrings } from '../transactionStrings';
import { getCardTitle, getDisplayAmount } from '../transactionTexts';
import { DelayedPaymentNote } from './DelayedPaymentNote';
import { DetailSection } from './DetailSection';
import { TransactionDetails } from './TransactionDetails';

interface DetailProps {
  data: TransactionRecord;
}

const TransactionDetailHeader = ({ data }: DetailProps) => {
  // All three sums go to `getDisplayAmount` together with the order type, so no choice between
  // them is made here.
  const { orderType, rentTypeId, insurancePlanId, amount, totalPremiumAmount, totalAmount } = data.order;
  const { title, color } = getTitleObj(data);
  return (
    <View style={styles.header}>
      <KitImage resizeMode="contain" source={getCardIcon(orderType, rentTypeId)} style={styles.icon} />
      <View style={[styles.words, styles.sum]}>
        <RoleText>{getCardTitle(orderType, rentTypeId, insurancePlanId)}</RoleText>
        <RoleText kind="title">
          {getDisplayAmount(amount, orderType, totalPremiumAmount, 0, totalAmount)}
        </RoleText>
      </View>
      <RoleText style={[styles.state, { color }]}>{title}</RoleText>
    </View>
  );
};

/** Where the money is. */
const Progress = ({ data: { order, orderStatus }, data }: DetailProps) => {
  // The note depends on the steps being shown: for an order without steps the whole section is
  // skipped, note included, even if a text was found.
  const note = getDetailMessageForTransaction(data, STEP_NOTES);
  if (!orderStatus.length) return null;
  return (
    <DetailSection title={transactionStrings.progress}>
      <StatusSteps
        landlordName={order.landlordName}
        orderStatus={orderStatus}
        // All protections have the same steps.
        orderType={isProtection(order.orderType) ? orderTypes.RENT_PROTECT : order.orderType}
      />
      {note !== '' && <RoleText tone="quiet">{note}</RoleText>}
    </DetailSection>
  );
};

const DownloadReceiptsBanner = ({ data }: DetailProps) => {
  // `useRoles` has to stay above the early return, because React needs the same hooks to run on
  // every render, with or without buttons.
  const { inset, text } = useRoles();
  const buttons = getPaymentButtons(data);
  if (!buttons.length) return null;
  // The download sheet gets the very buttons that made the banner appear, not a newly computed
  // list, so it can't open empty.
  const open = (): void =>
    showPocModal({ renderedComponent: () => <DownloadSheet data={data} downloadButtons={buttons} /> });
  return (
    <PressArea onPress={open} style={[styles.banner, { backgroundColor: inset }]} testID="downloadReceipts">
      <View style={styles.words}>
        <RoleText kind="heading">{MTPStrings.HOUSE_RENT_DOWNLOAD_BUTTON}</RoleText>
        <RoleText kind="note" tone="quiet">
          {MTPStrings.DOWNLOAD_CTA_BANNER}
        </RoleText>
      </View>
      <Download color={text} size={20} />
    </PressArea>
  );
};

/**
 * Mirrors the three-way choice in `TransactionDetails`, but asks for the subscription first, where
 * that one asks for protections first. The order makes no difference while no type answers to
 * both; if `isProtection` ever accepted the subscription type, the sheet would show policy details
 * above subscription actions.
 */
const TransactionDetailActions = ({ data }: DetailProps) => {
  const { orderType } = data.order;
  if (orderType === orderTypes.CREDIT_PLUS_SUBSCRIPTION)
    return <SubscriptionCardActions closeDetails={hideModal} data={data} />;
  if (isProtection(orderType)) return <InsuranceCardActions closeDetails={hideModal} data={data} />;
  // This is also the fallback for order types not named above, and it shows nothing when the
  // record offers no documents.
  return <DownloadReceiptsBanner data={data} />;
};

/** All about a payment: what, where its money is, to whom, what it cost, its papers, and help. */
export const TransactionDetailsSheet = ({ data }: DetailProps) => {
  const dispatch = useDispatch();
  const { bottom } = useDeviceInsets();
  const { id, orderType } = data.order;
  // Navigation is passed to `hideModal` rather than called after it, which leaves the timing to
  // the modal. Without a navigator the optional call does nothing. The form receives `order.id` as
  // `orderId`; the transaction id row in the details shows the separate field `order.orderId`.
  const askSupport = (): void =>
    hideModal(() => getSuiteNavigator()?.navigate('supportForm', { orderId: id, serviceName: orderType }));
  // The bottom padding adds the device inset to a fixed 24, so an inset of 34 gives 58 and the
  // help row stays clear of the screen edge. When the delay note renders nothing, the help link is
  // the row's sole child and moves to its start.
  return (
    <ScrollView
      contentContainerStyle={[styles.sheet, { paddingBottom: 24 + bottom }]}
      testID="transactionDetails"
    >
      <TransactionDetailHeader data={data} />
      <Progress data={data} />
      <TransactionDetails order={data.order} />
      <TransactionDetailActions data={data} />
      <View style={styles.help}>
        <DelayedPaymentNote
          onPress={() => hideModal(() => dispatch(MTPActions.openDelayPaymentModal()))}
          orderStatus={data.orderStatus}
        />
        <PressArea hitSlop={12} onPress={askSupport} testID="transactionHelp">
          <RoleText tone="accent">{payRentStrings.needHelp}</RoleText>
        </PressArea>
      </View>
    </ScrollView>
  );
};

/**
 * `words` is shared by the header and the receipts banner. The minimum width needed for the amount
 * is therefore kept in `sum`, so that it doesn't affect the banner.
 */
const styles = StyleSheet.create({
  sheet: { gap: 20, paddingHorizontal: 24 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 40, height: 40 },
  words: { flex: 1 },
  // On a narrow phone the state gives way: an amount isn't broken.
  sum: { minWidth: scale(120) },
  state: { flexShrink: 1, maxWidth: 120, textAlign: 'right' },
  banner: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16, borderRadius: 10 },
  help: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 16 },
});
