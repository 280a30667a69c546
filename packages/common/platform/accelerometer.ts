import { SensorType, useAnimatedReaction, useAnimatedSensor } from 'react-native-reanimated';

/** In milliseconds. */
const INTERVAL = 10;

/**
 * Hears how the phone is pushed to its right, above 0, or to its left, for as long as the caller is on the screen. The
 * listener is a worklet.
 */
export const useSidewaysPush = (onReading: (x: number) => void): void => {
  const { sensor } = useAnimatedSensor(SensorType.ACCELEROMETER, { interval: INTERVAL });
  useAnimatedReaction(
    () => sensor.get().x,
    (x) => onReading(x),
  );
};
