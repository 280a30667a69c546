import { View } from 'react-native';
import type { PressAreaProps } from './PressArea';
import { PressArea } from './PressArea';

/** A `PressArea` where a press does something, and a plain view where it doesn't. */
export const MaybePressArea = (props: PressAreaProps) => {
  const { onPress, style, testID, children } = props;
  return onPress ? (
    <PressArea {...props} />
  ) : (
    <View style={style} testID={testID}>
      {children}
    </View>
  );
};
