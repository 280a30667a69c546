/*
 * Draws a pressable button, either filled with a gradient or outlined, and delays its action until
 * the presses pause. A press doesn't call `onPress` directly: it raises a counter, the counter's
 * change starts a timer in an effect, and the timer calls the handler. While `isLoader` is set,
 * moving dots replace the icon and the title.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage, type KitImageSource } from '@tavreno/common/ui/images/KitImage';
import { Ellipsis } from '@tavreno/common/ui/loaders/Ellipsis';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { BoxedText } from '@tavreno/common/ui/text/BoxedText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { GRAD_COLORS, GRAD_COORDS } from '../dashboardGradients';

interface TpGradientButtonProps {
  title?: string;
  onPress?: () => void;
  /** In colours, not only framed. */
  isGradient?: boolean;
  /**
   * Has an effect when `isGradient` is set, as does `gradientLayerStyle`; the outlined button
   * draws no gradient.
   */
  gradientColor?: readonly string[];
  gradientLayerStyle?: StyleProp<ViewStyle>;
  leftIcon?: KitImageSource;
  leftIconStyle?: StyleProp<ImageStyle>;
  leftTintColor?: string;
  /** In place of what it says. */
  isLoader?: boolean;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  testID?: string;
}

/** Of several presses in a row, the last one counts. */
const PAUSE = 300;

/** The dashboard's button. */
export const TpGradientButton = ({
  title = '',
  onPress = EMPTY_STATE.METHOD,
  isGradient = false,
  gradientColor = GRAD_COLORS.GRAD_2,
  gradientLayerStyle,
  leftIcon,
  leftIconStyle,
  leftTintColor,
  isLoader = false,
  style,
  titleStyle,
  testID,
}: TpGradientButtonProps) => {
  // Counts presses so that each one changes the state and reruns the effect below; the number
  // itself is not shown.
  const [presses, setPresses] = useState(0);
  // Reads `onPress` as of the latest render when the timer fires, so a new handler from the parent
  // neither restarts the wait nor leaves an old one to be called.
  const act = useEffectEvent(() => onPress());
  // The cleanup cancels the earlier timer before a new one starts. Presses at 0, 200 and 400 ms
  // thus give a single call at about 700 ms. Unmounting also clears the timer, which drops a press
  // still waiting.
  useEffect(() => {
    // Zero means nothing has been pressed yet, so mounting doesn't trigger the action.
    if (!presses) return undefined;
    const timer = setTimeout(() => act(), PAUSE);
    return () => clearTimeout(timer);
  }, [presses]);

  // The label is set on the press area itself, so the button keeps its name while the dots stand
  // in for the title.
  return (
    <PressArea
      accessibilityLabel={title}
      accessibilityState={{ busy: isLoader }}
      activeOpacity={0.8}
      onPress={() => setPresses((count) => count + 1)}
      style={[styles.button, !isGradient && styles.plain, style]}
      testID={testID}
    >
      {isGradient && (
        <Gradient
          colors={gradientColor}
          end={GRAD_COORDS.COORD_2}
          start={GRAD_COORDS.COORD_1}
          style={[StyleSheet.absoluteFill, gradientLayerStyle]}
        />
      )}
      {isLoader ? (
        <View style={styles.loader}>
          <Ellipsis style={styles.dot} />
        </View>
      ) : (
        <>
          {leftIcon !== undefined && (
            <KitImage
              resizeMode="contain"
              source={leftIcon}
              style={[styles.icon, leftIconStyle]}
              tintColor={leftTintColor}
            />
          )}
          <BoxedText look={[styles.title, titleStyle]} numberOfLines={1}>
            {title}
          </BoxedText>
        </>
      )}
    </PressArea>
  );
};

const styles = StyleSheet.create({
  button: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    overflow: 'hidden',
    paddingHorizontal: 14,
    borderRadius: 8,
  },
  plain: { borderWidth: 1, borderColor: COLORS.white40 },
  icon: { width: 16, height: 16 },
  title: { ...Titles.t14_500, color: COLORS.white },
  loader: { width: 60, height: 24 },
  dot: { fontSize: 24, lineHeight: 24, color: COLORS.white },
});
