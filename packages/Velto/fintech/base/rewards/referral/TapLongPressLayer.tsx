import { StyleSheet, View } from 'react-native';
import {
  GestureDetector,
  useExclusiveGestures,
  type LongPressGesture,
  type TapGesture,
} from 'react-native-gesture-handler';

interface TapLongPressLayerProps {
  onTap: TapGesture;
  onLongPress: LongPressGesture;
}

/** Lies over all of its parent. A finger that stays is no tap. */
export const TapLongPressLayer = ({ onTap, onLongPress }: TapLongPressLayerProps) => (
  <GestureDetector gesture={useExclusiveGestures(onLongPress, onTap)}>
    <View collapsable={false} style={styles.layer} testID="tap_layer" />
  </GestureDetector>
);

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, flexDirection: 'row' } });
