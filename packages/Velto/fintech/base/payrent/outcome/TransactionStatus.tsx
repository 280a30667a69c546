/*
 * Tells that a payment has been received and how far its transfer to the payee has come. The
 * result of useOrderProgress drives the transfer row, the self-transfer event and the receipt that
 * the caller draws below. A purchase of the subscription alone has no transfer to show: it gets
 * two finished rows and a button to go on. The events sent from here follow from props and
 * progress, not from presses.
 */
import CircleCheckBig from 'lucide-react-native/icons/circle-check-big';
import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getEstimatedTime } from '@tavreno/common/shared/dates/formatTime';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import { getTheme } from '@tavreno/common/ui/theme/THEMES';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { trackEvent } from '../../shared/analytics';
import { DottedLine } from '../../shared/DottedLine';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import type { ReceiptInfo } from '../payment/paymentOutcome';
import { EC } from '../shared/payRentEvents';
import { outcomeEvents } from './outcomeEvents';
import { outcomeStrings } from './outcomeStrings';
import { PayoutDelayNote } from './PayoutDelayNote';
import { RotatingStatusIcon } from './RotatingStatusIcon';
import { StatusMark, stepStatus } from './StatusMark';
import { StatusRow } from './StatusRow';
import { TransactionSuccessTestIds as IDS } from './TransactionSuccessTestIds';
import { useOrderProgress, type OrderProgress } from './useOrderProgress';

interface TransactionStatusProps {
  orderId?: number | string;
  /** Nothing but the subscription was bought … */
  onlySubscription?: boolean;
  /** … or it was bought with this payment. */
  newSubscription?: boolean;
  /** The payer has one. */
  pocSubscription?: boolean;
  /**
   * Chooses between the two self-transfer events and changes nothing on the page.
   */
  isReturningUserBeforeTransaction?: boolean;
  /** After a subscription: on to the first payment that it makes cheaper. */
  onPayNow: () => void;
  /** What was paid, under its status. The order tells more of it than the payment did. */
  renderReceipt?: (receiptInfo?: ReceiptInfo) => ReactNode;
}

const USUAL_MINUTES = 2;

/**
 * Made once, outside the components, as the two marks depend on no props.
 */
const DONE = <StatusMark statusId={stepStatus.DONE} />;
const UNDER_WAY = <StatusMark statusId={stepStatus.PENDING} />;

/**
 * Picks one of four looks, in this order. Payout info replaces the row with a delay note; a
 * finished transfer has a still, done mark; a shown estimate keeps the pending mark still and puts
 * the expected time below; otherwise the pending mark rotates. The minutes matter in the third
 * case alone, so the estimate goes away as soon as the transfer is done.
 */
const Transfer = ({ progress, minutes }: { progress: OrderProgress; minutes: number }) => {
  const { payoutInfo, isTransferred, showEstimatedPayoutTime } = progress;
  if (payoutInfo) return <PayoutDelayNote payoutInfo={payoutInfo} />;
  return (
    <>
      <StatusRow
        icon={
          <RotatingStatusIcon
            icon={isTransferred ? DONE : UNDER_WAY}
            isRotating={!isTransferred && !showEstimatedPayoutTime}
          />
        }
        text={otherServicesStrings.getRentTransferString(isTransferred)}
      />
      {showEstimatedPayoutTime && !isTransferred && (
        <RoleText style={styles.estimate}>
          {otherServicesStrings.expectedTransfer}
          <RoleText style={styles.bold}>{getEstimatedTime(minutes)}</RoleText>
        </RoleText>
      )}
    </>
  );
};

/**
 * The congratulations are for a subscription bought just now. One that the payer has already shows
 * in the colour of the card instead.
 */
const Title = ({ isNewMember }: { isNewMember: boolean }) => (
  <View style={styles.title} testID={IDS.TSS_TRANSACTION_STATUS_TITLE}>
    <CircleCheckBig color={COLORS.white} size={41} />
    <RoleText kind="title">{otherServicesStrings.transactionStatus}</RoleText>
    {isNewMember && (
      <RoleText
        kind="heading"
        style={[styles.bold, styles.centred]}
        testID={IDS.TSS_TRANSACTION_STATUS_TITLE_NEW_SUBSCRIBED}
      >
        {outcomeStrings.congratulations}
        <RoleText accessibilityRole="text" kind="heading" style={[styles.bold, styles.plus]}>
          {outcomeStrings.plus}
        </RoleText>
        {outcomeStrings.member}
      </RoleText>
    )}
  </View>
);

/** Whether the money has come, and how far it is on its way to the payee. */
export const TransactionStatus = ({
  orderId,
  onlySubscription = false,
  newSubscription = false,
  pocSubscription = false,
  isReturningUserBeforeTransaction = false,
  onPayNow,
  renderReceipt,
}: TransactionStatusProps) => {
  // A hook can't be skipped, so a purchase without a transfer passes undefined in place of its
  // order.
  const progress = useOrderProgress(onlySubscription ? undefined : orderId);
  // Falls back to 2 when the order isn't in the store or has no estimate yet. An estimate of 0
  // stays 0, since ?? replaces nothing but null and undefined.
  const minutes = useSuiteSelector(
    ({ rentPay }) => rentPay.orderStatus[orderId ?? '']?.estimatedPayoutTime ?? USUAL_MINUTES,
  );

  useEffect(() => {
    if (newSubscription) trackEvent(EC.TRANSACTION_SUCCESS_PAGE, outcomeEvents.SUBS_CONGRATS);
  }, [newSubscription]);

  // Taken out of progress so that the effect below depends on this one value, not on the identity
  // of the whole object.
  const { isSelfTransfer } = progress;
  // An effect event reads the latest isReturningUserBeforeTransaction without making it a
  // dependency. As a dependency, a later change of it would send a second event for the same
  // transfer.
  const reportSelfTransfer = useEffectEvent(() => {
    const { REPEAT_SELFPAY, NEW_SELFPAY } = outcomeEvents;
    trackEvent(EC.POC_SUCESS, isReturningUserBeforeTransaction ? REPEAT_SELFPAY : NEW_SELFPAY);
  });
  // Runs again when the value changes, so a self-transfer that becomes known after mounting is
  // still reported.
  useEffect(() => {
    if (isSelfTransfer) reportSelfTransfer();
  }, [isSelfTransfer]);

  // Shared by both branches below: the money has come in either case.
  const received = <StatusRow icon={DONE} text={otherServicesStrings.paymentReceived} />;
  // The number of dots follows the window: at a width of 360, (360 - 72) / 10 is 28.8, rounded up
  // to 29. The receipt stands outside the gradient and gets whatever receiptInfo the progress
  // holds, which may be undefined.
  return (
    <View testID={IDS.TSS_TRANSACTION_STATUS}>
      <Gradient
        colors={[
          pocSubscription ? VELTO_COLORS.pink_51 : COLORS.seafoamBlue,
          getTheme(true).background.primary,
        ]}
        end={{ x: 0.5, y: 1 }}
        start={{ x: 0.5, y: -0.3 }}
        style={styles.card}
      >
        <Title isNewMember={newSubscription} />
        {onlySubscription ? (
          <View testID={IDS.TSS_TRANSACTION_STATUS_ONLY_SUBSCRIPTION}>
            {received}
            <StatusRow icon={DONE} text={outcomeStrings.SUBSCRIPTION_ACTIVATED} />
            <PrimaryButton onPress={onPayNow} style={styles.payNow} title={outcomeStrings.payNow} />
          </View>
        ) : (
          <View testID={IDS.TSS_TRANSACTION_STATUS_CONTENT}>
            {received}
            <Transfer minutes={minutes} progress={progress} />
          </View>
        )}
      </Gradient>
      <DottedLine
        dotColor="rgba(255, 255, 255, 0.25)"
        numberOfDotes={Math.ceil((WINDOW_WIDTH - 72) / 10)}
        wrapperStyle={styles.line}
      />
      {renderReceipt?.(progress.receiptInfo)}
    </View>
  );
};

const styles = StyleSheet.create({
  card: { paddingHorizontal: 32, paddingTop: 32, borderTopLeftRadius: 30, borderTopRightRadius: 30 },
  title: { alignItems: 'center', gap: 12, marginBottom: 24 },
  centred: { textAlign: 'center' },
  bold: { fontWeight: '700' },
  plus: { color: VELTO_COLORS.pink_ff },
  estimate: { opacity: 0.7 },
  payNow: { marginTop: 16 },
  line: { marginTop: 16, marginBottom: 24 },
});
