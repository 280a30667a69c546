import Info from 'lucide-react-native/icons/info';
import { StyleSheet } from 'react-native';
import { getTimeDiffInSeconds } from '@tavreno/common/shared/dates/dateDifferences';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import type { OrderStep } from '../../payrent/outcome/orderSteps';
import { MTPStrings } from '../MTPStrings';

const ONE_HOUR = 3600;
const FIVE_DAYS = 432_000;

/** The payout, and its arrival. On other ways, such as a refund, the payee gets nothing. */
const [BEGUN, ARRIVED] = [3, 4];

/** The payout has been under way for long, or is said to have arrived a few days ago at most. */
export const mayBeMissed = (orderStatus: readonly OrderStep[]): boolean => {
  const [, , begun, arrived] = orderStatus;
  if (begun?.stateId !== BEGUN || arrived?.stateId !== ARRIVED || !begun.date) return false;
  return arrived.date
    ? getTimeDiffInSeconds(arrived.date) <= FIVE_DAYS
    : getTimeDiffInSeconds(begun.date) > ONE_HOUR;
};

interface DelayedPaymentNoteProps {
  orderStatus: readonly OrderStep[];
  onPress: () => void;
}

/** Where a payer says that the payee still waits for the money. */
export const DelayedPaymentNote = ({ orderStatus, onPress }: DelayedPaymentNoteProps) => {
  const { text } = useRoles();
  return mayBeMissed(orderStatus) ? (
    <PressArea hitSlop={12} onPress={onPress} style={styles.row} testID="moneyNotReceived">
      <RoleText>{MTPStrings.MONEY_NOT_RECEIVED}</RoleText>
      <Info color={text} size={14} />
    </PressArea>
  ) : null;
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, alignSelf: 'flex-start' },
});
