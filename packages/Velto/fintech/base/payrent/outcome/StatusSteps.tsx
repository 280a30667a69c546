/*
 * Draws an order as a column of steps, each a text with its time beside a mark, and joins a mark
 * to the one below it. Empty places in the order are dropped first, yet each step left keeps its
 * index in the full list. Both positions are needed: the place among the drawn steps finds the
 * neighbour to connect to, while the original index tells whether the order ends there.
 */
import { StyleSheet, View } from 'react-native';
import { isIos } from '@tavreno/common/platform/platform';
import { getPaymentTimeString } from '@tavreno/common/shared/dates/formatTime';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { DottedLine } from '../../shared/DottedLine';
import { MoneyNotReceivedCta } from './MoneyNotReceivedCta';
import { getStepText, type OrderStep, type OrderSteps } from './orderSteps';
import { StatusMark, stepStatus } from './StatusMark';

interface StatusStepsProps {
  orderStatus: OrderSteps;
  orderType?: string;
  landlordName?: string;
  /** What the payer can do when the payee still waits for the money. Without it, nothing is offered. */
  onMoneyNotReceived?: () => void;
  /**
   * Narrows the text on iOS alone; elsewhere it changes nothing.
   */
  fromPayoutScreen?: boolean;
  /** How each step stands is told before what it is. */
  marksFirst?: boolean;
}

/**
 * The line below a mark tells of the step it leads to: solid once that one is done, dotted until
 * then.
 */
const Connector = ({ isDone }: { isDone: boolean }) =>
  isDone ? (
    <View style={styles.solid} />
  ) : (
    <DottedLine
      isVertical
      dotStyle={styles.dot}
      emptyDotStyle={styles.dotGap}
      numberOfDotes={4}
      wrapperStyle={styles.dots}
    />
  );

/** The way of an order, step by step. */
export const StatusSteps = ({
  orderStatus,
  orderType,
  landlordName,
  onMoneyNotReceived,
  fromPayoutScreen = false,
  marksFirst = false,
}: StatusStepsProps) => {
  // The index is taken before the filter, or it would be lost: [a, null, b] leaves a with index 0
  // and b with index 2, at places 0 and 1.
  const steps = orderStatus
    .map((step, index) => ({ step, index }))
    .filter((entry): entry is { step: OrderStep; index: number } => entry.step !== null);
  return (
    <View>
      {steps.map(({ step, index }, place) => {
        // Undefined at the last drawn step, which then has no padding below and no connector. A
        // next step without a status, or with status 0, gets no connector either.
        const next = steps[place + 1]?.step;
        // Measured on the full list, so a trailing null counts: in [a, null] step a has index 0,
        // not 1, and isn't offered the call for missing money even in state 4.
        const isLast = index === orderStatus.length - 1;
        return (
          <View key={index} style={[styles.step, marksFirst && styles.marksFirst]}>
            <View
              style={[
                styles.text,
                !next && styles.lastText,
                fromPayoutScreen && isIos() && styles.onPayoutScreen,
              ]}
            >
              <RoleText kind="heading">{getStepText(step, orderType, landlordName)}</RoleText>
              {step.date ? (
                <RoleText kind="note" tone="quiet">
                  {getPaymentTimeString(step.date)}
                </RoleText>
              ) : null}
              {onMoneyNotReceived && step.stateId === 4 && isLast && (
                <MoneyNotReceivedCta onPressCta={onMoneyNotReceived} orderStatus={orderStatus} />
              )}
            </View>
            <View style={styles.marks}>
              <StatusMark statusId={step.statusId ?? 0} />
              {next?.statusId ? <Connector isDone={next.statusId === stepStatus.DONE} /> : null}
            </View>
          </View>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  step: { flexDirection: 'row', justifyContent: 'space-between' },
  marksFirst: { flexDirection: 'row-reverse', justifyContent: 'flex-end', gap: 16 },
  text: { width: '75%', minHeight: 48, paddingBottom: 24 },
  lastText: { paddingBottom: 0 },
  onPayoutScreen: { width: '60%', minHeight: 0, marginTop: 10 },
  marks: { width: 20, alignItems: 'center' },
  solid: { flex: 1, width: 3, minHeight: 36, backgroundColor: COLORS.seafoamBlue },
  dots: { flex: 1, minHeight: 36 },
  dot: { width: 3, height: 6 },
  dotGap: { width: 3, height: 4 },
});
