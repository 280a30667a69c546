/*
 * Shows one of three things under an order: nothing, a note to wait, or a link to report that the
 * money hasn't arrived. The dates of the third and fourth steps decide, measured against the
 * device's clock. The clock is read while rendering and no timer runs here, so the note turns into
 * the link only at a later render.
 */
import Info from 'lucide-react-native/icons/info';
import { StyleSheet, View } from 'react-native';
import { instant, type OptionalTime } from '@tavreno/common/shared/dates/instant';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { DottedLine } from '../../shared/DottedLine';
import type { OrderSteps } from './orderSteps';

/**
 * `orderStatus` is read by position, so the order of its steps matters.
 */
interface MoneyNotReceivedCtaProps {
  orderStatus: OrderSteps;
  onPressCta: () => void;
}

/**
 * Both limits are in seconds, to match `secondsFrom`.
 */
const ONE_HOUR = 3600;
/**
 * 5 days of 86,400 seconds each.
 */
const FIVE_DAYS = 432_000;

/**
 * The distance counts in both directions: a date ten minutes ahead of the device's clock gives
 * 600, as one ten minutes ago does, and so still falls within the first hour.
 */
const secondsFrom = (time: OptionalTime): number =>
  Math.abs(Date.now() - instant(time ?? undefined).valueOf()) / 1000;

/** Where a payer can say that the payee still waits: not while it is too early to tell, nor days after. */
export const MoneyNotReceivedCta = ({ orderStatus, onPressCta }: MoneyNotReceivedCtaProps) => {
  const { quiet, inset } = useRoles();
  // The first two steps are skipped; the third starts the hour and the fourth the five days.
  const [, , begun, processed] = orderStatus;
  // With fewer than four steps, or no date on the third, there is nothing to measure from.
  if (orderStatus.length < 4 || !begun?.date) return null;
  // Exactly 3600 seconds still shows the note; the link needs more.
  if (secondsFrom(begun.date) <= ONE_HOUR)
    return (
      <View style={[styles.wait, { backgroundColor: inset }]}>
        <RoleText kind="note">{otherServicesStrings.paymentInProgress}</RoleText>
      </View>
    );
  // The five days run from the fourth step, not the third. While that has no date, the link stays
  // however old the order is.
  if (processed?.date && secondsFrom(processed.date) > FIVE_DAYS) return null;
  // The text is small, so `hitSlop` lets presses count up to 12 points outside it.
  return (
    <PressArea hitSlop={12} onPress={onPressCta} style={styles.link} testID="delay_payment">
      <View style={styles.row}>
        <Info color={quiet} size={14} />
        <RoleText kind="note" tone="quiet">
          {otherServicesStrings.moneyNotReceivedYet}
        </RoleText>
      </View>
      <DottedLine
        dotColor={quiet}
        dotStyle={styles.dot}
        emptyDotStyle={styles.dotGap}
        numberOfDotes={34}
        wrapperStyle={styles.underline}
      />
    </PressArea>
  );
};

/**
 * The left margin of 20 under the link is the icon's 14 and the gap of 6, so the dots begin below
 * the text. Change them together.
 */
const styles = StyleSheet.create({
  wait: { alignSelf: 'flex-start', marginTop: 8, padding: 8, borderRadius: 6 },
  link: { alignSelf: 'flex-start', marginTop: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 2 },
  dotGap: { width: 2 },
  underline: { justifyContent: 'flex-start', marginTop: 2, marginLeft: 20 },
});
