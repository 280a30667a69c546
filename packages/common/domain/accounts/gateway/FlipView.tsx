import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import Animated, { FlipInYLeft, FlipInYRight } from 'react-native-reanimated';
import { COLORS } from '../../../ui/theme/COLORS';
import { WINDOW_WIDTH } from '../../../ui/theme/dimensions';

/** "left" leads on, "right" leads back. */
export type Turn = 'left' | 'right';

interface FlipViewProps {
  /** Names the face: with another name the card turns. */
  face: string;
  /** How it came to this face; the first one is there at once. */
  turn?: Turn;
  faceView: () => ReactNode;
  faceStyle?: { top: number; height?: number };
  containerStyle?: StyleProp<ViewStyle>;
}

const TURNS = { left: FlipInYRight, right: FlipInYLeft };

/** A white card on the backdrop of a login. */
export const LoginCardFrame = ({
  top = 0,
  height,
  children,
}: {
  top?: number;
  height?: number;
  children: ReactNode;
}) => <View style={[styles.frame, { marginTop: top, minHeight: height }]}>{children}</View>;

/** A card that turns from one face to the next. */
export const FlipView = ({ face, turn, faceView, faceStyle, containerStyle }: FlipViewProps) => (
  <View style={containerStyle}>
    <Animated.View key={face} entering={turn && TURNS[turn].duration(300)}>
      <LoginCardFrame {...faceStyle}>{faceView()}</LoginCardFrame>
    </Animated.View>
  </View>
);

const styles = StyleSheet.create({
  frame: {
    width: 0.9 * WINDOW_WIDTH,
    alignSelf: 'center',
    borderRadius: 21,
    backgroundColor: COLORS.white,
    boxShadow: `0px 0px 2px ${COLORS.black54}, 0px 6px 20px ${COLORS.black10}`,
    elevation: 10,
  },
});
