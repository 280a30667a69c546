/*
 * Draws a two-part switch whose highlight slides to the chosen half, and above it a pointer that
 * plays some texts. The parent owns the choice and whether the pointer is hidden; the switch keeps
 * only its measured width. The pointer waits for that width, runs through its texts, stays a
 * moment longer and then reports its end, upon which the parent is expected to hide it.
 */
import CornerRightDown from 'lucide-react-native/icons/corner-right-down';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BoxedText } from '@tavreno/common/ui/text/BoxedText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { getMainStyle, type ValidityGuide } from './guidedPointer';
import { MultiTextTransition } from './MultiTextTransition';

/**
 * In milliseconds, counted from the moment the transition reports that it is done.
 */
const READING_TIME = 1500;

interface GuidedPointerProps {
  texts: readonly string[];
  pointed: number;
  /**
   * Has to be a measured width, because `getMainStyle` works out the pointer's place from quarters
   * of it.
   */
  toggleWidth: number;
  onFinish: () => void;
}

const GuidedPointer = ({ texts, pointed, toggleWidth, onFinish }: GuidedPointerProps) => {
  const [isDone, setDone] = useState(false);
  // The parent passes a new function at each render. As an effect event the latest one is called,
  // without being a dependency that would start the timer again.
  const finish = useEffectEvent(onFinish);
  useEffect(() => {
    // Nothing is timed until the texts have run through.
    if (!isDone) return undefined;
    const timer = setTimeout(() => finish(), READING_TIME);
    // A pointer taken away early doesn't report an end any more.
    return () => clearTimeout(timer);
  }, [isDone]);
  return (
    <View style={[getMainStyle(pointed, toggleWidth), styles.pointer]} testID="tpGuidedPointer">
      <CornerRightDown color={COLORS.white} size={12} style={styles.arrow} />
      <MultiTextTransition onTransitionDone={() => setDone(true)} titles={texts} />
    </View>
  );
};

interface ValidityToggleProps {
  /** The longer plans are shown. */
  isActive: boolean;
  onToggle: () => void;
  guide: ValidityGuide;
  guidedPointerHide: boolean;
  /**
   * Called with true when the pointer has finished; this component doesn't call it with false.
   */
  onFinishGuidedPointerAnimation: (isHidden: boolean) => void;
}

/** Switches between the plans of two validities. */
export const ValidityToggle = ({
  isActive,
  onToggle,
  guide: { titles, higher, pointed, pointerTexts },
  guidedPointerHide,
  onFinishGuidedPointerAnimation,
}: ValidityToggleProps) => {
  // Stays 0 until the first layout. The pointer isn't drawn before that, as it would be placed for
  // a switch without width.
  const [width, setWidth] = useState(0);
  // Index of the highlighted half. With `higher` 0, active gives 0 and inactive gives 1; with
  // `higher` 1 it is the other way round.
  const chosen = isActive ? higher : 1 - higher;
  // Runs between 0 and 1 within 200 ms when the choice changes.
  const place = useDerivedValue(() => withTiming(chosen, { duration: 200 }));
  // 0 puts the highlight at the left edge and 1 at 50%, which fits its width of half the switch.
  const moved = useAnimatedStyle(() => ({ left: `${place.get() * 50}%` }));
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <PressArea
        accessibilityLabel={`Plans for ${titles.join(' or ')}`}
        accessibilityState={{ checked: isActive }}
        aria-valuetext={titles[chosen]}
        activeOpacity={0.8}
        hitSlop={8}
        onPress={onToggle}
        role="switch"
        style={styles.chip}
        testID="tpValidityToggle"
      >
        <Animated.View style={[styles.highlighter, moved]} />
        {titles.map((title, index) => (
          <View key={title} style={styles.half}>
            <BoxedText look={index === chosen ? styles.chosen : styles.other} numberOfLines={1}>
              {title}
            </BoxedText>
          </View>
        ))}
      </PressArea>
      {!guidedPointerHide && width > 0 && pointerTexts.length > 0 && (
        <GuidedPointer
          onFinish={() => onFinishGuidedPointerAnimation(true)}
          pointed={pointed}
          texts={pointerTexts}
          toggleWidth={width}
        />
      )}
    </View>
  );
};

/**
 * `pointerEvents: 'none'` lets touches on the pointer pass through to what lies beneath. The
 * highlight is positioned absolutely, so it takes no room from the two halves.
 */
const styles = StyleSheet.create({
  chip: {
    height: 29,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 6,
    borderColor: Generic.white20,
    backgroundColor: COLORS.grey27,
    overflow: 'hidden',
  },
  highlighter: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: '50%',
    borderRadius: 6,
    backgroundColor: COLORS.royalPink,
  },
  half: { minWidth: 60, alignItems: 'center', margin: 3, paddingHorizontal: 6 },
  chosen: { ...Titles.t12_500, color: COLORS.white },
  other: { ...SubTitles.s12_400, color: Generic.white70 },
  pointer: {
    minWidth: 32,
    borderRadius: 4,
    backgroundColor: COLORS.violet1d,
    pointerEvents: 'none',
  },
  arrow: { position: 'absolute', top: 0, left: -13 },
});
