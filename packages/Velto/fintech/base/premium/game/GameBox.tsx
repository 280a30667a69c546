/*
 * Gives the pop-ups of the game one look: a box with a heading, optional extras and its answers,
 * and two kinds of button to use as answers. The box keeps no state and knows nothing of the
 * buttons. Whoever opens it passes them as children, each with its own onPress, and so decides
 * what an answer does.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { Buttons, Headings, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { GRADIENT_CONST } from '../kit/planGradients';
import { GAMIFICATION_COLORS } from './GAMIFICATION_COLORS';

interface GameButtonProps {
  title: string;
  onPress: () => void;
  testID: string;
}

/**
 * The answer that stands out. It stretches over the width of the answers, although their container
 * centres what is in it.
 */
export const GameButton = ({ title, onPress, testID }: GameButtonProps) => (
  <PressArea activeOpacity={0.8} debounceTime={800} onPress={onPress} style={styles.wide} testID={testID}>
    <Gradient
      colors={GAMIFICATION_COLORS.COLORS10}
      end={GRADIENT_CONST.XY_10}
      start={GRADIENT_CONST.XY_00}
      style={styles.button}
    >
      <BaseText look={styles.buttonTitle}>{title}</BaseText>
    </Gradient>
  </PressArea>
);

/**
 * The quieter answer, without a background. It is as wide as its words but at least 100 by 44, so
 * that a short word is still easy to hit.
 */
export const GameTextButton = ({ title, onPress, testID }: GameButtonProps) => (
  <PressArea debounceTime={800} onPress={onPress} style={styles.textButton} testID={testID}>
    <BaseText look={styles.quiet}>{title}</BaseText>
  </PressArea>
);

interface GameBoxProps {
  title: string;
  text?: string;
  /**
   * Comes first, above the heading. It may reach the edges, where the box clips it to its round
   * corners.
   */
  picture?: ReactNode;
  /** Between what it says and its buttons. */
  tip?: ReactNode;
  children: ReactNode;
}

/** What a pop-up of the game says, with the answers below. */
export const GameBox = ({ title, text, picture, tip, children }: GameBoxProps) => (
  <Gradient colors={GAMIFICATION_COLORS.COLORS9} style={styles.box}>
    {picture}
    <View style={styles.texts}>
      <BaseText accessibilityRole="header" look={styles.title}>
        {title}
      </BaseText>
      {text && <BaseText look={styles.text}>{text}</BaseText>}
    </View>
    {tip}
    <View style={styles.answers}>{children}</View>
  </Gradient>
);

/**
 * The side padding belongs to the texts and the answers, not to the box, so that a picture or a
 * tip can use the full width. A main button gets what is left: 310 less a border of 1 and a
 * padding of 24 on either side makes 260. On a narrower parent maxWidth shrinks the box.
 */
const styles = StyleSheet.create({
  box: {
    width: 310,
    maxWidth: '100%',
    alignItems: 'center',
    gap: 16,
    paddingVertical: 24,
    borderWidth: 1,
    borderColor: VELTO_COLORS.dark_slate_blue,
    borderRadius: 16,
    overflow: 'hidden',
  },
  texts: { alignItems: 'center', gap: 8, paddingHorizontal: 24 },
  title: { ...Headings.h22_500, color: COLORS.white, textAlign: 'center' },
  text: { ...Titles.t14_500, color: Generic.white70, textAlign: 'center' },
  answers: { alignSelf: 'stretch', alignItems: 'center', gap: 4, paddingHorizontal: 24 },
  wide: { alignSelf: 'stretch' },
  button: {
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    overflow: 'hidden',
  },
  buttonTitle: { ...Buttons.b14_500, color: COLORS.white },
  textButton: { minWidth: 100, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  quiet: { ...Buttons.b14_500, color: Generic.white70 },
});
