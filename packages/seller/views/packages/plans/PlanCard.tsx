/*
 * Draws one package as a radio button with its badge, mark, name and price. The parent owns the
 * choice: a press only reports the item, and the card changes when `selected` comes back. Mark and
 * text then switch at once, while the frame’s colours fade by way of the shared value `chosen`.
 */
import { useEffect, type ReactNode } from 'react';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import Circle from 'lucide-react-native/icons/circle';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_TEST_IDS } from '../../shared/SELLER_TEST_IDS';
import type { PackagePlan } from '../owner/packagePlans';
import { PriceView } from './PriceView';

/** Narrower ones couldn’t be read: where they don’t fit, their row scrolls. */
export const LEAST_CARD_WIDTH = 112;

export interface PlanCardProps {
  item: PackagePlan;
  selected?: boolean;
  /**
   * Called for a card that is already selected, too. Without it a press does nothing.
   */
  onSelect?: (item: PackagePlan) => void;
  /** Those that share the window’s width. */
  numberOfCards?: number;
  hideDiscounts?: boolean;
  /** On the package that sells best. */
  badge?: string;
  /** Under the price. */
  children?: ReactNode;
}

/** One of the packages among which an owner chooses. */
export const PlanCard = ({
  item,
  selected = false,
  onSelect,
  numberOfCards = 1,
  hideDiscounts,
  badge = 'Bestseller',
  children,
}: PlanCardProps) => {
  const { accent, card, line, quiet } = ROLES.light;
  // 0 or 1. It starts at its final value, so a card that mounts selected has its colours from the
  // beginning.
  const chosen = useSharedValue(Number(selected));
  useEffect(() => {
    chosen.set(withTiming(Number(selected), { duration: 100 }));
    // Stops a fade that is still running when the choice changes again or the card goes away.
    return () => cancelAnimation(chosen);
  }, [chosen, selected]);
  // Mixes the colours by `chosen`: at 0.5 the border is halfway between `line` and `accent`.
  const frame = useAnimatedStyle(() => ({
    borderColor: interpolateColor(chosen.get(), [0, 1], [line, accent]),
    backgroundColor: interpolateColor(chosen.get(), [0, 1], [card, COLORS.grey22]),
  }));
  const Mark = selected ? CircleCheck : Circle;
  // In a window 392 wide, three cards get 390 / 3 = 130 each. Four would get 97.5, so they are
  // held at 112 and need 448 together, more than the window has.
  const width = Math.max(LEAST_CARD_WIDTH, (WINDOW_WIDTH - 2) / numberOfCards);
  return (
    <PressArea
      accessibilityRole="radio"
      accessibilityState={{ checked: selected }}
      activeOpacity={1}
      onPress={() => onSelect?.(item)}
      style={{ width }}
      testID={`plan_${item.packageName}`}
    >
      <Animated.View style={[styles.card, frame]}>
        <View style={styles.top}>
          {item.isPopular && (
            <RoleText kind="note" numberOfLines={1} style={styles.badge}>
              {badge}
            </RoleText>
          )}
        </View>
        <Mark color={selected ? accent : quiet} size={20} />
        <RoleText
          numberOfLines={2}
          style={[styles.title, selected && styles.chosen]}
          testID={SELLER_TEST_IDS.PACKAGE_NAME_DISPLAY}
          tone={selected ? 'accent' : 'text'}
        >
          {item.displayPackageName}
        </RoleText>
        <PriceView hideDiscounts={hideDiscounts} isSelected={selected} item={item} showVertical />
        {children}
      </Animated.View>
    </PressArea>
  );
};

/**
 * `top` keeps its height of 22 without a badge as well, so that the marks of neighbouring cards
 * stay level.
 */
const styles = StyleSheet.create({
  card: { flexGrow: 1, rowGap: 6, paddingHorizontal: 10, paddingBottom: 12, borderWidth: 1 },
  top: { minHeight: 22, alignItems: 'flex-start' },
  badge: {
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderBottomLeftRadius: 6,
    borderBottomRightRadius: 6,
    backgroundColor: COLORS.purple,
    color: COLORS.white,
  },
  title: { flexGrow: 1 },
  chosen: { fontFamily: FONTS.appFontMedium },
});
