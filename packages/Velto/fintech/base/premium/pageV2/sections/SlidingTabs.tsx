/*
 * Draws a row of equal tabs with a slider that moves under the selected one. The selection belongs
 * to the parent: a press reports its index through onPress, and the slider moves once the new
 * selectedIndex comes back as a prop.
 */
import { useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BoxedText } from '@tavreno/common/ui/text/BoxedText';
import { Generic, TpPremiumColors } from '@tavreno/common/ui/theme/tokens/Generic';
import { Titles } from '@tavreno/common/ui/theme/tokens/typography';

interface SlidingTabsProps {
  /**
   * Needs at least one label, since the tab width is 100 divided by their number. Labels also
   * serve as React keys, so they must differ from one another.
   */
  labels: readonly string[];
  selectedIndex: number;
  /** Also for the tab that is selected, and for pale ones. */
  onPress: (index: number) => void;
  /** A press changes nothing now, but may say why. */
  isPale?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Tabs side by side, and a slider that lies under the selected one. */
export const SlidingTabs = ({
  labels,
  selectedIndex,
  onPress,
  isPale = false,
  style,
  testID,
}: SlidingTabsProps) => {
  // Holds the slider's place as an index that may lie between two tabs while it moves. It starts
  // on the selected tab, so nothing slides in on mount.
  const place = useSharedValue(selectedIndex);
  // Width of one tab in percent: two labels give 50, four give 25.
  const share = 100 / labels.length;
  useEffect(() => place.set(withTiming(selectedIndex, { duration: 200 })), [place, selectedIndex]);
  // The place is in percent of the bar, so the bar need not be measured. With two tabs, going from
  // index 0 to 1 moves left from 0% through 25% at the halfway point to 50%.
  const moved = useAnimatedStyle(() => ({ left: `${place.get() * share}%` }));

  // The slider comes before the tabs so that they are painted over it, and its absolute position
  // keeps it from taking a share of the row.
  return (
    <View accessibilityRole="tablist" style={[styles.bar, isPale && styles.pale, style]} testID={testID}>
      <Animated.View style={[styles.place, { width: `${share}%` }, moved]}>
        <View style={styles.slider} />
      </Animated.View>
      {labels.map((label, index) => (
        <PressArea
          key={label}
          accessibilityRole="tab"
          accessibilityState={{ selected: index === selectedIndex }}
          activeOpacity={0.8}
          onPress={() => onPress(index)}
          style={styles.tab}
        >
          <BoxedText look={[styles.label, index === selectedIndex && styles.selected]} numberOfLines={1}>
            {label}
          </BoxedText>
        </PressArea>
      ))}
    </View>
  );
};

/**
 * The slider's radius of 9 is the bar's 12 less the padding of 3, which keeps the two curves
 * parallel.
 */
const styles = StyleSheet.create({
  bar: { height: 40, flexDirection: 'row', borderRadius: 12, backgroundColor: Generic.white10 },
  pale: { opacity: 0.4 },
  place: { position: 'absolute', top: 0, bottom: 0, padding: 3 },
  slider: { flex: 1, borderRadius: 9, backgroundColor: TpPremiumColors.active },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  label: { ...Titles.t14_500, color: Generic.white80 },
  selected: { color: Generic.white100 },
});
