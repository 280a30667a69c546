import Svg, { Path } from 'react-native-svg';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { ROLES } from '@tavreno/common/ui/theme/roles';

/** Stands under a heading. */
export const ZigZag = () => (
  <Svg height={scale(9)} viewBox="0 0 19 9" width={scale(19)}>
    <Path d="M1 7l4 -5l4 5l4 -5l5 5" fill="none" stroke={ROLES.light.accent} strokeWidth={1.5} />
  </Svg>
);
