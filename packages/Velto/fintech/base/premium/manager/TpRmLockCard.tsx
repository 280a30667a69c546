/*
 * Locks a card by laying a banner over a faded copy of its content. With the lock on, the children
 * are drawn at reduced opacity, take no touches and are hidden from screen readers, so the banner
 * is the one thing left to press, and its press goes to the caller's handler. With the lock off,
 * the children are returned as they are.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import Lock from 'lucide-react-native/icons/lock';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { HighlightedText } from '@tavreno/common/ui/text/HighlightedText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { GRAD_COLORS, GRAD_COORDS } from '../dashboard/dashboardGradients';
import { commonStrings } from '../dashboard/dashboardStrings';

interface TpRmLockCardProps {
  children?: ReactNode;
  isLockCard?: boolean;
  onLockCardPress?: () => void;
}

/** Shows what somebody could have, and leads there. */
export const TpRmLockCard = ({
  children,
  isLockCard = false,
  onLockCardPress = EMPTY_STATE.METHOD,
}: TpRmLockCardProps) => {
  // Unlocked, the children get no wrapper at all and keep their own layout. They sit at another
  // place in the tree than when locked, so switching the flag mounts them anew and their local
  // state is lost.
  if (!isLockCard) return children;
  return (
    <View style={styles.card}>
      <View
        accessibilityElementsHidden
        aria-hidden
        importantForAccessibility="no-hide-descendants"
        style={styles.preview}
      >
        {children}
      </View>
      <PressArea activeOpacity={1} onPress={onLockCardPress} style={styles.cover} testID="rmUnlock">
        <Gradient
          colors={GRAD_COLORS.GRAD_2}
          end={GRAD_COORDS.COORD_2}
          start={GRAD_COORDS.COORD_1}
          style={styles.cta}
        >
          <Lock color={COLORS.white} size={18} />
          <HighlightedText
            highlightStyle={styles.highlight}
            style={styles.text}
            text={commonStrings.UPGRADE_TO_UNLOCK}
            wordsToHighlight={[commonStrings.UPGRADE_UNLOCK]}
          />
          <ChevronRight color={COLORS.white} size={16} />
        </Gradient>
      </PressArea>
    </View>
  );
};

/**
 * The banner is at least 48 high but the preview keeps just 34 free below the children, so it
 * overlaps their last 14 or more. That overlap makes the two read as one card.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: 16 },
  preview: { paddingBottom: 34, opacity: 0.45, pointerEvents: 'none' },
  cover: { position: 'absolute', right: 0, bottom: 0, left: 0 },
  cta: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 48,
    paddingVertical: 8,
    paddingHorizontal: 16,
  },
  text: { ...SubTitles.s12_400, flex: 1, lineHeight: 17, color: COLORS.white },
  highlight: { ...Titles.t12_500, lineHeight: 17, color: COLORS.white },
});
