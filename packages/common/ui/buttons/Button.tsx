import type { ViewProps, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

export type ButtonBox = Pick<
  ViewStyle,
  | 'height'
  | 'borderRadius'
  | 'justifyContent'
  | 'backgroundColor'
  | 'borderColor'
  | 'borderWidth'
  | 'padding'
  | 'paddingTop'
  | 'paddingRight'
  | 'paddingBottom'
  | 'paddingLeft'
>;

/** The body of a `TypedButton`: a row in the given box. */
export const Button = ({
  height,
  borderRadius,
  justifyContent,
  backgroundColor,
  borderColor,
  borderWidth,
  padding,
  paddingTop,
  paddingRight,
  paddingBottom,
  paddingLeft,
  style,
  ...rest
}: ViewProps & ButtonBox) => (
  <View
    {...rest}
    style={[
      styles.row,
      {
        height,
        borderRadius,
        justifyContent,
        backgroundColor,
        borderColor,
        borderWidth,
        padding,
        paddingTop,
        paddingRight,
        paddingBottom,
        paddingLeft,
      },
      style,
    ]}
  />
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch' },
});
