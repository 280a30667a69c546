import type { View } from 'react-native';
import type { Frame } from './introBoxGeometry';

/** Where a view lies on the screen. */
export const measure = (view: View): Promise<Frame> =>
  new Promise((resolve) => {
    view.measure((_x, _y, width, height, x, y) => resolve({ x, y, width, height }));
  });
