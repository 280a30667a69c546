/** Where a card lies on its way, measured from the middle of the table in points, by how far the shuffle has come. */
export interface CardPath {
  readonly interpolate: readonly number[];
  readonly xVal: readonly number[];
  readonly yVal: readonly number[];
}

export const CARD_WIDTH = 143;
export const CARD_HEIGHT = 237;

/** The cards, in their order. */
export const cardData = [{ id: 1 }, { id: 2 }, { id: 3 }, { id: 4 }] as const;

/** How far a shuffle goes. */
export const SHAKES = 9;

const STEPS = [0, 2, 5, 6, 7, 8, SHAKES];
const GAP = 8;
const SIDE = (CARD_WIDTH + GAP) / 2;
const ROW = (CARD_HEIGHT + GAP) / 2;
/** Two beside each other, and two beneath, in the order in which cards change their places. */
const CORNERS = [
  [-SIDE, -ROW],
  [SIDE, -ROW],
  [SIDE, ROW],
  [-SIDE, ROW],
] as const;

/** How a player holds a card: fanned out, at the lower edge. */
export const placeInHand = (id: number): { x: number; y: number; turn: number } => {
  const fromMiddle = id - (cardData.length + 1) / 2;
  return { x: fromMiddle * 42, y: 100 + fromMiddle ** 2 * 4, turn: fromMiddle * 6 };
};

/** From the stack to a corner, where its offer can be read, around the table, and into the player’s hand. */
export const revealData = (id: number): CardPath => {
  const corner = (turns: number): readonly [number, number] =>
    CORNERS[(id - 1 + turns) % CORNERS.length] ?? [0, 0];
  const hand = placeInHand(id);
  const places = [[0, 0], corner(0), corner(0), corner(1), corner(3), [0, 0], [hand.x, hand.y]] as const;
  return { interpolate: STEPS, xVal: places.map(([x]) => x), yVal: places.map(([, y]) => y) };
};
