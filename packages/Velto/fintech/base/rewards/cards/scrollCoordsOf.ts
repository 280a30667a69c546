import { CARD_HT } from './cardSizes';
import type { ScrollCoords } from './MagicCardContext';

const FOLDED = CARD_HT / 2;
const BELOW = FOLDED + 20;

interface Places {
  screenHeight?: number;
  cardY?: number;
  contentHeight?: number;
}

/** How far the page has to scroll for the card, and how far the card then moves up. */
export const scrollCoordsOf = ({
  screenHeight = 0,
  cardY = 0,
  contentHeight = 0,
}: Places): { coords: ScrollCoords; moveUp: number } => {
  const room = contentHeight - cardY;
  const moveUp = room >= FOLDED ? BELOW : room;
  const middle = (screenHeight - FOLDED) / 2;
  return {
    moveUp,
    coords: {
      isScrollY: cardY - screenHeight,
      y_positive: middle + FOLDED - moveUp,
      y_negative: cardY - middle,
    },
  };
};
