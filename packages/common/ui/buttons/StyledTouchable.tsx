import type { ViewStyle } from 'react-native';
import { splitProps } from '../style/splitProps';
import type { TouchableProps } from './Touchable';
import { Touchable } from './Touchable';

const LAYOUT_KEYS = [
  'width',
  'height',
  'justifyContent',
  'alignItems',
  'marginTop',
  'backgroundColor',
] as const satisfies readonly (keyof ViewStyle)[];

type Layout = Pick<ViewStyle, (typeof LAYOUT_KEYS)[number]>;

/** The suite's `Touchable`: laid out by its properties, and unmoved by a press unless `activeOpacity` is given. */
export const StyledTouchable = ({ activeOpacity = 1, style, ...props }: TouchableProps & Layout) => {
  const [layout, rest] = splitProps(props, LAYOUT_KEYS);
  return <Touchable {...rest} activeOpacity={activeOpacity} style={[layout, style]} />;
};
