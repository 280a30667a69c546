import { WINDOW_WIDTH, getHeight } from './dimensions';

/** Screens are drawn for this frame. */
const BASE_WIDTH = 360;
const BASE_HEIGHT = 640;

/** Maps sizes of the drawn frame to the device. With `floor`, widths are whole numbers. */
export const createScaling = ({ floor }: { floor: boolean }) => {
  const ratio = WINDOW_WIDTH / BASE_WIDTH;

  const scale = (size: number): number => (floor ? Math.floor(ratio * size) : ratio * size);
  const moderateScale = (size: number, factor = 0.5): number => size + (scale(size) - size) * factor;
  const verticalScale = (size: number, height?: number): number =>
    ((height || getHeight()) / BASE_HEIGHT) * size;

  // Animations on the UI thread need every fraction, so these are never floored.
  const scaleWorklet = (size: number): number => {
    'worklet';
    return ratio * size;
  };
  const moderateScaleWorklet = (size: number, factor = 0.5): number => {
    'worklet';
    return size + (ratio * size - size) * factor;
  };

  return { scale, moderateScale, verticalScale, scaleWorklet, moderateScaleWorklet };
};

/** For calculators, news and what they share. The suite and the seller app use `wholeScaling`. */
export const { scale, moderateScale, verticalScale, scaleWorklet, moderateScaleWorklet } = createScaling({
  floor: false,
});
