/*
 * Turns an order's status and end date into a small coloured badge, or into nothing. `badgeOf`
 * picks the text and a tone; the component looks up the tone's colour and uses it in full for the
 * text and through `setAlpha` for the background.
 */
import { StyleSheet, View } from 'react-native';
import { orderStatus } from '@tavreno/common/shared/constants/orderTypes';
import { getDaysDiff } from '@tavreno/common/shared/dates/dateDifferences';
import type { OptionalTime } from '@tavreno/common/shared/dates/instant';
import { TRANSACTION_INFO_STRINGS as strings } from '@tavreno/common/shared/strings/orderStrings';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { setAlpha } from '@tavreno/common/ui/theme/setAlpha';
import { rentProtectExpiringDays } from '../../transactions/policyStatus';

interface PolicyStatusBadgeProps {
  policyEndDate?: OptionalTime;
  status: string;
  /** On a dark page of paying rent, where an expired policy is less of an alarm. */
  isPurify?: boolean;
}

const TONES = {
  waiting: COLORS.yellow6,
  active: COLORS.seafoamBlue,
  expired: COLORS.darkPink2,
  expiredPurify: VELTO_COLORS.grey167,
} as const;

const badgeOf = (
  status: string,
  end: OptionalTime,
): { text: string; tone: 'waiting' | 'active' | 'expired' } | undefined => {
  // Comes before the date is looked at: a policy that is paid for but not yet issued may have no
  // end date and still gets its badge.
  if (status === orderStatus.PAYMENT_SUCCESSFUL) return { text: strings.IN_PROGRESS, tone: 'waiting' };
  // A missing end becomes NaN, which fails each comparison below. Without the `isNaN` check it
  // would slip past both limits and be shown as active.
  const days = end == null ? NaN : getDaysDiff(Date.now(), end);
  if (status !== orderStatus.SUCCESS || Number.isNaN(days)) return undefined;
  if (days <= 0) return { text: strings.EXPIRED, tone: 'expired' };
  // The limit itself already counts as active, since the comparison is strict.
  return days < rentProtectExpiringDays
    ? { text: strings.EXPIRING_SOON, tone: 'waiting' }
    : { text: strings.ACTIVE, tone: 'active' };
};

/** Whether a policy holds. */
export const PolicyStatusBadge = ({ policyEndDate, status, isPurify = false }: PolicyStatusBadgeProps) => {
  const badge = badgeOf(status, policyEndDate);
  if (!badge) return null;
  // Only the expired tone has a second colour; `isPurify` changes nothing for the other two.
  const color = TONES[isPurify && badge.tone === 'expired' ? 'expiredPurify' : badge.tone];
  return (
    <View style={[styles.badge, { backgroundColor: setAlpha(color, 15) }]}>
      <RoleText kind="note" style={{ color }}>
        {badge.text}
      </RoleText>
    </View>
  );
};

const styles = StyleSheet.create({ badge: { paddingHorizontal: 8, paddingVertical: 4, borderRadius: 8 } });
