/*
 * Adds a pending row with the payout time, and an explanation under it. Both show only while the
 * payout is marked as delayed, its time hasn't passed and the payment itself has succeeded. No
 * timer runs here, so once the time has passed the note goes with the next render, not at that
 * very moment.
 */
import { StyleSheet, View } from 'react-native';
import { orderStatus } from '@tavreno/common/shared/constants/orderTypes';
import { getLocalDateTime } from '@tavreno/common/shared/dates/formatTime';
import { isTodayOrTomo } from '@tavreno/common/shared/dates/relativeLabels';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { StatusMark, stepStatus } from './StatusMark';
import { StatusRow } from './StatusRow';
import type { PayoutInfo } from './useOrderProgress';

/**
 * Expects milliseconds since the epoch, as `Date.now()` gives them. The exact moment still counts
 * as ahead.
 */
const isAhead = (time: number): boolean => Date.now() <= time;

/** When the payee gets the money of a payout that is held, and why it is. */
export const PayoutDelayNote = ({ payoutInfo }: { payoutInfo: PayoutInfo }) => {
  const { isPayoutDelayed, payoutCreationTime, status } = payoutInfo;
  const isHeld = isPayoutDelayed && isAhead(payoutCreationTime);
  if (!isHeld || status !== orderStatus.PAYMENT_SUCCESSFUL) return null;
  const time = `${getLocalDateTime(payoutCreationTime)} ${isTodayOrTomo(payoutCreationTime)}`;
  return (
    <>
      <StatusRow
        icon={<StatusMark statusId={stepStatus.PENDING} />}
        text={otherServicesStrings.transferPayoutTime(time)}
      />
      <View style={styles.note}>
        <RoleText kind="note">{otherServicesStrings.thisIsToProtectYou}</RoleText>
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  note: {
    width: 300,
    maxWidth: '100%',
    marginTop: 4,
    padding: 12,
    borderRadius: 8,
    backgroundColor: 'rgba(243, 215, 96, 0.3)',
  },
});
