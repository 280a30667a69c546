/*
 * Draws the row of tabs over the pages, with a line under the current one. Both the brightness of
 * the tabs and the line are worked out from the shared scroll position, so they follow a finger on
 * the pages without a new render. Each tab reports its frame once it is laid out, and the line
 * appears when all the frames are known. A press is only passed on: moving the pages is up to the
 * parent.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View, type LayoutRectangle } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ZeroPayoutSelector } from '../../payrent/payouts/ZeroPayoutSelector';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { tabsData } from '../tabsData';

type TabRow = (typeof tabsData)[number];

/** Something waits for the payer here. */
const RedDot = () => {
  const opacity = useSharedValue(1);
  // Goes from 1 to 0.3 in 700 ms and back again. The -1 repeats it without end, and true makes it
  // turn round instead of jumping back to 1.
  useEffect(() => opacity.set(withRepeat(withTiming(0.3, { duration: 700 }), -1, true)), [opacity]);
  const beat = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return <Animated.View accessibilityLabel="Needs your attention" style={[styles.dot, beat]} />;
};

interface TabProps {
  data: TabRow;
  index: number;
  /** How far the pages have moved, in points. */
  scrollX: SharedValue<number>;
  onPress: (index: number) => void;
  onMeasured: (index: number, frame: LayoutRectangle) => void;
}

const Tab = ({ data, index, scrollX, onPress, onMeasured }: TabProps) => {
  // Reduced to a boolean inside the selector, so a tab is drawn again when the answer flips and
  // not whenever the number of failures changes.
  const hasFailedPayouts = useSuiteSelector(
    (state) => ZeroPayoutSelector.getTotalFailedTransactions(state).size > 0,
  );
  // Full on its own page and half as bright one page away. Midway between pages 0 and 1 both tabs
  // stand at 0.75. The clamp keeps tabs further off at 0.5 instead of letting them fade on to
  // nothing.
  const faded = useAnimatedStyle(() => ({
    opacity: interpolate(
      scrollX.get() / WINDOW_WIDTH,
      [index - 1, index, index + 1],
      [0.5, 1, 0.5],
      Extrapolation.CLAMP,
    ),
  }));
  // Measured on the outermost view, a direct child of the bar, so that x counts from the bar's
  // left edge, where the line starts too.
  return (
    <View onLayout={({ nativeEvent }) => onMeasured(index, nativeEvent.layout)}>
      <PressArea accessibilityRole="tab" hitSlop={8} onPress={() => onPress(index)} testID={data.title}>
        <Animated.View style={[styles.tab, faded]}>
          <RoleText style={styles.title}>{data.title}</RoleText>
          {data.key === tabsData[0].key && hasFailedPayouts && <RedDot />}
        </Animated.View>
      </PressArea>
    </View>
  );
};

interface TabBarIndicatorProps {
  /**
   * One for each tab, in the order of the pages.
   */
  measures: readonly LayoutRectangle[];
  scrollX: SharedValue<number>;
}

/** Slides and stretches from tab to tab with the pages. */
const TabBarIndicator = ({ measures, scrollX }: TabBarIndicatorProps) => {
  // The page numbers 0, 1, 2 and so on are the stops between which widths and places are
  // interpolated.
  const pages = measures.map((_frame, index) => index);
  const widths = measures.map(({ width }) => width);
  const places = measures.map(({ x }) => x);
  // With tabs at x 10, width 80 and x 110, width 120, page 0.5 gives a line at x 60, 100 wide.
  // Clamped, so that pulling past the first or last page doesn't carry the line beyond its tab.
  const moved = useAnimatedStyle(() => {
    const page = scrollX.get() / WINDOW_WIDTH;
    return {
      width: interpolate(page, pages, widths, Extrapolation.CLAMP),
      transform: [{ translateX: interpolate(page, pages, places, Extrapolation.CLAMP) }],
    };
  });
  return <Animated.View style={[styles.indicator, moved]} />;
};

interface TransactionTabBarProps {
  scrollX: SharedValue<number>;
  onPress: (index: number) => void;
}

export const TransactionTabBar = ({ scrollX, onPress }: TransactionTabBarProps) => {
  // Kept by index, as the layouts may come in any order and come again later.
  const [measures, setMeasures] = useState<Readonly<Record<number, LayoutRectangle>>>({});
  // Also when the dot makes a tab wider.
  const measured = (index: number, frame: LayoutRectangle): void =>
    setMeasures((known) => ({ ...known, [index]: frame }));
  // Integer keys are listed in ascending order, so the frames match the tabs however they arrived.
  // With one missing the later ones would move up a place, which is why the line waits for all of
  // them.
  const frames = Object.values(measures);
  return (
    <View accessibilityRole="tablist" style={styles.bar}>
      {tabsData.map((data, index) => (
        <Tab
          key={data.key}
          data={data}
          index={index}
          onMeasured={measured}
          onPress={onPress}
          scrollX={scrollX}
        />
      ))}
      {frames.length === tabsData.length && <TabBarIndicator measures={frames} scrollX={scrollX} />}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    borderBottomWidth: 1,
    borderBottomColor: '#ffffff33',
  },
  tab: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 4, paddingVertical: 12 },
  title: { ...FONTS.getFontStyle('500'), color: COLORS.white },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: COLORS.red4 },
  indicator: { position: 'absolute', bottom: 0, left: 0, height: 3, backgroundColor: COLORS.purple10 },
});
