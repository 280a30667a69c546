/*
 * Holds the measures and styles that several plan screens share, so that their cards, side
 * paddings and headers line up.
 */
import { StyleSheet } from 'react-native';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import { Titles } from '@tavreno/common/ui/theme/tokens/typography';

// What the plan's pages and its buyer's dashboard lay out alike.

export const PAGE_COLOUR = COLORS.russianViolet;

export const CARD_INNER_CONTENT_PADDING = 20;
export const HORIZONTAL_SIDE_PADDING = 25;
export const HORIZONTAL_CARD_GAP = 20;
export const DEFAULT_EMOJI_SIZE = 60;

/**
 * On a window 390 wide, a card gets (390 - 2 * 25 - 15) / 2 = 162.5. This is worked out once, as
 * the module loads, and doesn't follow a later change of the window's size.
 */
const BETWEEN_CARDS = 15;
/** Of two cards that stand side by side. */
export const CARD_WIDTH = (WINDOW_WIDTH - 2 * HORIZONTAL_SIDE_PADDING - BETWEEN_CARDS) / 2;

export const commonStyle = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
});

/**
 * `light` fills `backdrop` and repeats its 160 by 56, so the two sizes have to change together.
 */
export const headerImageStyle = StyleSheet.create({
  backdrop: { width: 160, height: 56, alignItems: 'center', justifyContent: 'center' },
  light: { ...StyleSheet.absoluteFill, width: 160, height: 56 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  icon: { width: 22, height: 22 },
  word: { ...Titles.t16_500, color: COLORS.white },
  badge: { paddingHorizontal: 6, paddingVertical: 1, borderRadius: 6, backgroundColor: COLORS.royalPink },
  badgeText: { ...Titles.t12_500, color: COLORS.white },
});
