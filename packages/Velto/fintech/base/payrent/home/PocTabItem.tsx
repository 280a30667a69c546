/*
 * Draws one pressable tab: an icon over its label, and for the selected tab also a glow and a
 * short bar at the bottom edge. The rewards tab first shows RewardsTabAnimation in place of icon
 * and label, until that reports its end through setAnimationOver. Selection and press belong to
 * the parent; the only state held here is whether the animation is over.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { moderateScale } from '@tavreno/common/ui/theme/wholeScaling';
import type { PocTabRoute } from '../shared/payRentTabs';
import { HOME_IMAGES } from './HOME_IMAGES';
import { RewardsTabAnimation } from './RewardsTabAnimation';

interface PocTabItemProps {
  data: {
    readonly route: { readonly name: PocTabRoute };
    readonly label: string;
    readonly icon: number;
    readonly isTabSelected: boolean;
  };
  onPress?: () => void;
  testID?: string;
}

/** One tab of the bar: a light stands behind the one that is open. */
export const PocTabItem = ({ data, onPress = EMPTY_STATE.METHOD, testID }: PocTabItemProps) => {
  const { route, label, icon, isTabSelected } = data;
  const isStill = useReducedMotion();
  // Begins as over when the system asks for reduced motion, so the animation isn't mounted then.
  // Nothing sets it back to false, so the animation plays at most once until the tab is mounted
  // anew.
  const [isAnimationOver, setAnimationOver] = useState(isStill);
  // For the other tabs the flag has no effect, so it may stay false there.
  const isAnimated = route.name === 'rewardsTab' && !isAnimationOver;
  return (
    <PressArea
      accessibilityLabel={label}
      accessibilityRole="tab"
      accessibilityState={{ selected: isTabSelected }}
      activeOpacity={0.7}
      onPress={onPress}
      style={styles.item}
      testID={testID}
    >
      {isTabSelected && <KitImage source={HOME_IMAGES.tabGlow} style={styles.glow} />}
      {isAnimated ? (
        <View style={styles.animation}>
          <RewardsTabAnimation setRewardsAnimCb={setAnimationOver} />
        </View>
      ) : (
        <>
          <KitImage resizeMode="contain" source={icon} style={styles.icon} />
          <BaseText look={styles.label} maxFontSizeMultiplier={1.3} numberOfLines={1}>
            {label}
          </BaseText>
        </>
      )}
      {isTabSelected && <View style={styles.bar} />}
    </PressArea>
  );
};

const GLOW = moderateScale(70);
const ICON = moderateScale(24);
const GAP = 8;
/**
 * The 16 serves a note style without a line height. The sum ICON + GAP + LABEL is the height of
 * the animation's box, with an icon of 24 and this fallback 24 + 8 + 16 = 48, so the tab keeps its
 * height when icon and label take over.
 */
const LABEL = TEXT_STYLES.note.lineHeight ?? 16;

const styles = StyleSheet.create({
  item: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 8 },
  glow: { position: 'absolute', top: -14, width: GLOW, height: GLOW },
  icon: { width: ICON, height: ICON },
  // As high as what follows it.
  animation: { height: ICON + GAP + LABEL, justifyContent: 'center' },
  label: { ...TEXT_STYLES.note, marginTop: GAP, color: VELTO_COLORS.white },
  bar: {
    position: 'absolute',
    bottom: 0,
    width: moderateScale(14),
    height: moderateScale(2),
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: VELTO_COLORS.azure,
  },
});
