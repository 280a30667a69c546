import { Circle, Defs, Path, Pattern, Rect } from 'react-native-svg';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';

/** What a loan costs, in the order of the chart. Each part has a pattern beside its colour. */
export const SLICES = {
  principal: { label: 'Principal', fill: COLORS.purple },
  interest: { label: 'Interest', fill: 'url(#stripes)' },
  fee: { label: 'Processing fee', fill: 'url(#dots)' },
} as const;

export type SliceName = keyof typeof SLICES;
export const SLICE_NAMES = Object.keys(SLICES) as SliceName[];

/** The patterns have to stand in every drawing that uses them. */
export const SlicePatterns = () => (
  <Defs>
    <Pattern id="stripes" height={8} patternUnits="userSpaceOnUse" width={8}>
      <Rect fill={COLORS.orange_yellow} height={8} width={8} />
      <Path d="M-2 2 2 -2M0 8 8 0M6 10 10 6" stroke={COLORS.brown} strokeWidth={1.6} />
    </Pattern>
    <Pattern id="dots" height={6} patternUnits="userSpaceOnUse" width={6}>
      <Rect fill={COLORS.green5} height={6} width={6} />
      <Circle cx={3} cy={3} fill={COLORS.white} r={1.2} />
    </Pattern>
  </Defs>
);
