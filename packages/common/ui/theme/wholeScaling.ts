import { createScaling } from './scaling';

/** The suite's and the seller app's sizes: widths in whole units. */
export const { scale, moderateScale, verticalScale, scaleWorklet, moderateScaleWorklet } = createScaling({
  floor: true,
});
