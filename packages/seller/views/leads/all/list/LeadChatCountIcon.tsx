/*
 * Draws the chat icon of a lead with a badge in its corner. The badge has three shapes: a bare dot
 * for a chat with a count of zero, a circle with the number from 1 to 99, and a wider pill with a
 * fixed text from 100 on. An undefined count means no badge at all, so callers must keep it apart
 * from zero.
 */
import MessageSquareText from 'lucide-react-native/icons/message-square-text';
import { StyleSheet, View } from 'react-native';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { LEADS } from '../../LEADS';

/**
 * The highest number written out: 99 still gets the circle, 100 the wide pill.
 */
const MOST = 99;

const Badge = ({ count }: { count: number }) => {
  if (count === 0) return <View style={[styles.badge, styles.dot]} testID="chatDot" />;
  const isWide = count > MOST;
  return (
    <View style={[styles.badge, isWide ? styles.wide : styles.circle]} testID="chatCount">
      <BaseText look={[styles.count, { fontSize: isWide ? 6.5 : 7.5 }]}>
        {isWide ? LEADS.LEAD_CHAT_COUNT : count}
      </BaseText>
    </View>
  );
};

/** The way to a lead’s chat. Where there is one already, it says how many messages wait there. */
export const LeadChatCountIcon = ({ count }: { count: number | undefined }) => (
  <View style={styles.icon}>
    <MessageSquareText color={ROLES.light.accent} fill={ROLES.light.tint} size={22} />
    {count !== undefined && <Badge count={count} />}
  </View>
);

/**
 * The badge is placed absolutely, so its changing size doesn't shift the icon.
 */
const styles = StyleSheet.create({
  icon: {
    width: 48,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: ROLES.light.tint,
  },
  badge: {
    position: 'absolute',
    top: 7,
    right: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ROLES.light.danger,
  },
  circle: { width: 13, height: 13, borderRadius: 7 },
  wide: { width: 18, height: 12, borderRadius: 6 },
  dot: { width: 6, height: 6, borderRadius: 3 },
  count: { fontFamily: FONTS.appFontMedium, lineHeight: 10, color: ROLES.light.card },
});
