/*
 * Draws the white box of the tour, with its title, text, buttons and an arrow pointing down at a
 * tab. The box is placed from the tab's measured layout and the screen's width, and the arrow from
 * the box's own height once that is known. What the buttons do is left to the caller.
 */
import { useState } from 'react';
import { StyleSheet, View, useWindowDimensions } from 'react-native';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import type { TabNode } from '../../shared/ownerTabRefs';
import { getIntroBoxCalculatedMeasure } from './getIntroBoxCalculatedMeasure';
import type { IntroContent } from './getStepsInOrder';
import { OwnerIntroBoxButton } from './OwnerIntroBoxButton';

interface OwnerIntroBoxProps {
  content: IntroContent;
  /**
   * May be undefined; the box then stands as if the tab had no height.
   */
  highLightedNodeLayout: TabNode['layoutConfig'];
  onNext: () => void;
  onSkip: () => void;
  visible: boolean;
}

/**
 * Both the least height of the box and the height assumed until the first layout has been
 * measured.
 */
const MIN_HEIGHT = 150;
/**
 * Height of the arrow and half its width. It is also added to the box's distance from the bottom,
 * to make room for the arrow.
 */
const ARROW = 8;

/** Explains the tab beneath it. */
export const OwnerIntroBox = ({
  content: { title, subTitle, nextCta, skipCta },
  highLightedNodeLayout: tab,
  onNext,
  onSkip,
  visible,
}: OwnerIntroBoxProps) => {
  const { width: screenWidth } = useWindowDimensions();
  // Longer texts make the box taller than its minimum. The arrow's top follows this value, so it
  // hangs from the lower edge.
  const [height, setHeight] = useState(MIN_HEIGHT);
  // Must stay below the hooks, which have to run on each render whether or not the box is visible.
  if (!visible) return null;
  const width = screenWidth * 0.8;
  const { boxLeft, arrowLeft } = getIntroBoxCalculatedMeasure(tab, screenWidth, width);
  // With a tab 60 high the box ends 60 + 10 + 8 = 78 above the bottom, which leaves 10 between
  // arrow and tab. The empty View in place of a missing skip button keeps the other button on the
  // right, since the row spreads its children apart.
  return (
    <View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[styles.box, { width, left: boxLeft, bottom: (tab?.height ?? 0) + 10 + ARROW }]}
      testID="ownerIntroBox"
    >
      <BaseText accessibilityRole="header" look={styles.title}>
        {title}
      </BaseText>
      <BaseText look={styles.text}>{subTitle}</BaseText>
      <View style={styles.buttons}>
        {skipCta ? (
          <OwnerIntroBoxButton onPress={onSkip} testID="ownerIntroSkip" title={skipCta} />
        ) : (
          <View />
        )}
        <OwnerIntroBoxButton isBg onPress={onNext} title={nextCta} />
      </View>
      <View style={[styles.arrow, { left: arrowLeft, top: height }]} />
    </View>
  );
};

/**
 * The arrow has no size of its own: its coloured top border between two transparent side borders
 * makes a triangle pointing down.
 */
const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    minHeight: MIN_HEIGHT,
    padding: 16,
    borderRadius: 8,
    backgroundColor: COLORS.white,
  },
  title: { fontFamily: FONTS.appFontMedium, fontSize: 14, lineHeight: 20, color: ROLES.light.text },
  text: {
    flexGrow: 1,
    marginVertical: 8,
    fontFamily: FONTS.appFont,
    fontSize: 12,
    lineHeight: 18,
    color: ROLES.light.quiet,
  },
  buttons: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  arrow: {
    position: 'absolute',
    width: 0,
    height: 0,
    borderTopWidth: ARROW,
    borderLeftWidth: ARROW,
    borderRightWidth: ARROW,
    borderTopColor: COLORS.white,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
});
