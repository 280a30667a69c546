import type { View } from 'react-native';
import type { Frame } from './introBoxGeometry';

/** A browser's `measure` answers in whole pixels, and a text that lacks a part of one wraps. */
export const measure = (view: View): Promise<Frame> =>
  new Promise((resolve) => {
    view.measureInWindow((x, y, width, height) => resolve({ x, y, width, height }));
  });
