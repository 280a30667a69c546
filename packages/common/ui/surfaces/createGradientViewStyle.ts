import type { ViewStyle } from 'react-native';
import { omit } from '../style/splitProps';

type Side = 'Top' | 'Right' | 'Bottom' | 'Left';

/** How far a side's content stands from the edge: behind the border, and the padding that goes for all sides. */
export const calcSidePadding = (
  style: ViewStyle = {},
  paddingKey: `padding${Side}`,
  borderKey: `border${Side}Width`,
): number => {
  const border = style[borderKey] ?? (style.borderWidth || 0);
  const padding = style[paddingKey] ?? (style.padding || 0);
  return Number(border) + Number(padding);
};

/**
 * The style of a view whose border is drawn for it. It has no border of its own, so its padding keeps the room free;
 * a side with a padding of its own has just that.
 */
export const createGradientViewStyle = ({ mainStyle = {} }: { mainStyle?: ViewStyle }) => {
  const rest = omit(mainStyle, [
    'borderWidth',
    'borderTopWidth',
    'borderLeftWidth',
    'borderRightWidth',
    'borderBottomWidth',
  ]);
  const mainViewStyle: ViewStyle = {
    // A side's padding would win over the one for both sides.
    ...(rest.paddingHorizontal === undefined && {
      paddingLeft: calcSidePadding(mainStyle, 'paddingLeft', 'borderLeftWidth'),
      paddingRight: calcSidePadding(mainStyle, 'paddingRight', 'borderRightWidth'),
    }),
    ...(rest.paddingVertical === undefined && {
      paddingTop: calcSidePadding(mainStyle, 'paddingTop', 'borderTopWidth'),
      paddingBottom: calcSidePadding(mainStyle, 'paddingBottom', 'borderBottomWidth'),
    }),
    ...rest,
  };
  return { mainViewStyle };
};
