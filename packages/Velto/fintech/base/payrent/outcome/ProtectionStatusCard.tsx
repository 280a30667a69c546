/*
 * Follows the order of a protection by asking for its status at intervals, until the policy is
 * issued or the number of polls is used up. Each usable answer replaces `order`, from which the
 * steps and the policy rows are drawn. `isDone` is derived from those same steps and in turn ends
 * the asking. The purchase is reported by an effect of its own.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { otherServicesStrings as strings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { fieldsOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { EA, EC, EL } from '../../insurance/insuranceEvents';
import { PolicyOrderDetailRows } from '../../insurance/PolicyOrderDetailRows';
import type { Protection } from '../../insurance/protection';
import { PROTECTION_IMAGES } from '../../insurance/PROTECTION_IMAGES';
import { trackEvent } from '../../shared/analytics';
import { EC as PAY_EC } from '../shared/payRentEvents';
import { checkOrderStatus } from '../state/POCActions';
import { readSteps, type OrderStep } from './orderSteps';
import { setIntervalX } from './setIntervalX';
import { StatusSteps } from './StatusSteps';
import { TransactionSuccessTestIds as IDS } from './TransactionSuccessTestIds';

const LOOKS: Readonly<Record<Protection, { process: string; success: string; testID: string }>> = {
  RENT_PROTECT: {
    process: strings.insuranceProcess,
    success: strings.insuranceSuccess,
    testID: IDS.TSS_TRANSACTION_STATUS_RP_CARD,
  },
  CYBER_INSURANCE: {
    process: strings.cyber_protect_process,
    success: strings.cyber_protect_successful,
    testID: IDS.TSS_TRANSACTION_STATUS_CYBER_CARD,
  },
};

/**
 * In milliseconds. With the default of 20 polls the asking lasts about 100 seconds at most.
 */
const PERIOD = 5000;
const CERTIFICATE = 6;
const DONE = 2;

/**
 * Both numbers have to meet in the same step: state 6 with status 1 isn't issued yet, and neither
 * is state 5 with status 2.
 */
const isIssued = (steps: readonly OrderStep[]): boolean =>
  steps.some(({ stateId, statusId }) => stateId === CERTIFICATE && statusId === DONE);

interface ProtectionStatusCardProps {
  protection: Protection;
  orderId: number | string;
  /** Of the payment that it was bought with. */
  paymentOrderId?: number | string;
  /** How often it is asked about, at most. */
  polls?: number;
}

/** A protection that was just bought, until its policy is there. */
export const ProtectionStatusCard = ({
  protection,
  orderId,
  paymentOrderId,
  polls = 20,
}: ProtectionStatusCardProps) => {
  const dispatch = useDispatch();
  const { card } = useRoles();
  const [order, setOrder] = useState<AnswerFields>({});
  // Derived on each render instead of being stored, so the steps and `isDone` can't fall out of
  // line with `order`. As long as there are no steps, the spinner shows.
  const steps = readSteps(order.orderStatus);
  const isDone = isIssued(steps);

  // Kept apart from the polling, so that `isDone` turning true doesn't report the same purchase
  // again.
  useEffect(() => {
    trackEvent(EC.INSURANCE_PAYMENT, EA.SUCCESS, {
      insurance_type: protection === 'CYBER_INSURANCE' ? EL.CYBER_SAFE : EL.RENT_PROTECT,
      insurance_order_id: String(orderId),
      funnel: PAY_EC.POC_FLOW,
      poc_order_id: String(paymentOrderId),
    });
  }, [protection, orderId, paymentOrderId]);

  // When `isDone` turns true, the cleanup stops the timer and the new run returns at once. `order`
  // is left out of the dependencies on purpose of the count: an answer that changes only the steps
  // lets the polls run on instead of starting them anew.
  useEffect(() => {
    if (isDone) return undefined;
    // Clearing the timer doesn't call back a request that is already out. This flag drops its late
    // answer, which could otherwise put the order of a former `orderId` on the card.
    let isWatching = true;
    const successCallback = (answer: unknown): void => {
      const { data } = fieldsOf(answer);
      // Only the first entry counts. An answer without an order leaves the last known one
      // standing, so the card doesn't fall back to the spinner.
      const entry = Array.isArray(data) ? fieldsOf(data[0]).order : undefined;
      if (isWatching && entry) setOrder(fieldsOf(entry));
    };
    const timer = setIntervalX(
      () => dispatch(checkOrderStatus({ orderId, orderType: protection, successCallback })),
      PERIOD,
      polls,
    );
    return () => {
      isWatching = false;
      clearInterval(timer);
    };
  }, [dispatch, protection, orderId, polls, isDone]);

  const { process, success, testID } = LOOKS[protection];
  return (
    <View style={[styles.card, { backgroundColor: card }]} testID={testID}>
      <View style={styles.row}>
        <KitImage source={PROTECTION_IMAGES[protection]} style={styles.picture} />
        <RoleText accessibilityLiveRegion="polite" kind="heading" style={styles.title}>
          {isDone ? success : process}
        </RoleText>
        {steps.length === 0 && <ActivityIndicator color={VELTO_COLORS.white} />}
      </View>
      {steps.length > 0 && <StatusSteps orderStatus={steps} orderType={protection} />}
      <PolicyOrderDetailRows
        order={order}
        renderTextRow={(label, value) => (
          <View style={styles.row}>
            <RoleText tone="quiet">{label.trim()}</RoleText>
            <RoleText selectable style={styles.value}>
              {value}
            </RoleText>
          </View>
        )}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderRadius: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 40, height: 40 },
  title: { flex: 1 },
  value: { flex: 1, textAlign: 'right' },
});
