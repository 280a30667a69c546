import type { ViewStyle } from 'react-native';
import type { TouchableProps } from './Touchable';
import { Touchable } from './Touchable';

type Layout = Pick<
  ViewStyle,
  'width' | 'height' | 'justifyContent' | 'alignItems' | 'marginTop' | 'backgroundColor'
>;

/** The suite's `Touchable`: laid out by its properties, and unmoved by a press unless `activeOpacity` is given. */
export const StyledTouchable = ({
  activeOpacity = 1,
  width,
  height,
  justifyContent,
  alignItems,
  marginTop,
  backgroundColor,
  style,
  ...rest
}: TouchableProps & Layout) => (
  <Touchable
    {...rest}
    activeOpacity={activeOpacity}
    style={[{ width, height, justifyContent, alignItems, marginTop, backgroundColor }, style]}
  />
);
