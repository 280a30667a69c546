import type { View } from 'react-native';
import type { Frame } from '@tavreno/common/ui/coachMarks/introBoxGeometry';
import { measure } from '@tavreno/common/ui/coachMarks/measure';

export type { Frame };

const PATIENCE = 200;

/** Where a view lies on the screen. Nothing, when it is gone or doesn't answer. */
export const measureSoon = (view: View | null): Promise<Frame | undefined> =>
  view
    ? Promise.race([
        measure(view),
        new Promise<undefined>((resolve) => {
          setTimeout(() => resolve(undefined), PATIENCE);
        }),
      ])
    : Promise.resolve(undefined);
