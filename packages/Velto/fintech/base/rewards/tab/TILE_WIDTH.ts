import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';

/** Of a card in two columns, as wide as its picture. */
export const TILE_WIDTH = (WINDOW_WIDTH - 75) / 2;
