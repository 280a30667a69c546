import { useState } from 'react';
import { SensorType, useAnimatedReaction, useAnimatedSensor } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const OPTIONS = { interval: 200, adjustToInterfaceOrientation: false };

/**
 * Whether the phone is held sideways, whatever its screen does. One that lies flat counts as it was held last, and one
 * that can't tell as held sideways.
 */
export const useIsHeldSideways = (): boolean => {
  const [isSideways, setIsSideways] = useState(true);
  const { sensor } = useAnimatedSensor(SensorType.GRAVITY, OPTIONS);
  useAnimatedReaction(
    () => {
      const { x, y, z } = sensor.get();
      const isFlat = Math.abs(z) > Math.max(Math.abs(x), Math.abs(y));
      // Without a sensor all three stay 0.
      return isFlat || (!x && !y) ? null : Math.abs(x) > Math.abs(y);
    },
    (now, before) => {
      if (now !== null && now !== before) scheduleOnRN(setIsSideways, now);
    },
  );
  return isSideways;
};
