/*
 * Draws a row whose box can be set by single props instead of a style object. The named keys are
 * split off and become a style, and the other props go on to the View.
 */
import type { ViewProps, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { splitProps } from '../style/splitProps';

/**
 * Both the type of the props and the split at run time come from this list, so a key added here
 * works in both. The satisfies check refuses names that aren't style keys.
 */
export const BOX_KEYS = [
  'height',
  'borderRadius',
  'justifyContent',
  'backgroundColor',
  'borderColor',
  'borderWidth',
  'padding',
  'paddingTop',
  'paddingRight',
  'paddingBottom',
  'paddingLeft',
] as const satisfies readonly (keyof ViewStyle)[];

export type ButtonBox = Pick<ViewStyle, (typeof BOX_KEYS)[number]>;

/** The body of a `TypedButton`: a row in the given box. */
export const Button = ({ style, ...props }: ViewProps & ButtonBox) => {
  const [box, rest] = splitProps(props, BOX_KEYS);
  // Later entries win: the box goes over the row, and the caller's style over both.
  return <View {...rest} style={[styles.row, box, style]} />;
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch' },
});
