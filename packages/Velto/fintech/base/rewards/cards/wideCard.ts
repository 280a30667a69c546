import type { ViewStyle } from 'react-native';
import { SCREEN_WIDTH } from '@tavreno/common/ui/theme/dimensions';

/** A card across the page. */
export const wideCard: ViewStyle = {
  width: SCREEN_WIDTH - 48,
  marginHorizontal: 24,
  aspectRatio: 3.12,
  overflow: 'hidden',
  borderRadius: 12,
};
