import type { ViewProps } from 'react-native';
import { View } from 'react-native';

/** To a screen reader all that is in it is one thing that loads. */
export const Loading = (props: ViewProps) => (
  <View accessible accessibilityLabel="Loading" accessibilityRole="progressbar" {...props} />
);
