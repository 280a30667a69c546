import type { DimensionValue } from 'react-native';
import { View } from 'react-native';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';

interface StubProps {
  width: DimensionValue;
  height: number;
  radius?: number;
}

/** Holds the place of something that is still loading. */
export const Stub = ({ width, height, radius = 6 }: StubProps) => (
  <View style={{ width, height, borderRadius: radius, backgroundColor: VELTO_COLORS.paleGrey }} />
);
