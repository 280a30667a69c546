import type { Animation } from './lottie';
import { box, fill, line, outline, oval, shapes, trim } from './lottie';
import { palette as p } from './palette';

/** An arc that stretches and shrinks on its way around a faint ring. */
const chase = (x: number, y: number, size: number, width: number, colour: string) =>
  shapes([
    shapes(
      // The arc ends three fifths of a round further on, and the turn makes up the rest.
      [oval(x, y, size), trim({ 0: 0, 36: 0, 72: 60 }, { 0: 10, 36: 70, 72: 70 }), line(colour, width)],
      { around: [x, y], turn: { 0: 0, 72: 144 } },
    ),
    shapes([oval(x, y, size), line(colour, width, 22)]),
  ]);

export const spinner = (): Animation => ({
  width: 48,
  height: 48,
  frames: 72,
  shapes: [chase(24, 24, 36, 5, p.violet)],
});

/** Far larger than its dots, for a button shows only the middle of it. */
export const buttonDots = (): Animation => ({
  width: 210,
  height: 160,
  frames: 60,
  shapes: [0, 1, 2].map((index) => {
    const x = 89 + index * 16;
    const start = index * 9;
    return shapes([oval(0, 0, 9), fill(p.white)], {
      move: { [start]: [x, 83], [start + 14]: [x, 76], [start + 28]: [x, 83] },
      opacity: { [start]: 60, [start + 14]: 100, [start + 28]: 60 },
    });
  }),
});

/** A house that is drawn and wiped, on a white tile. */
export const houseTile = (): Animation => {
  const walls = outline([22, 36, 37.5, 21, 53, 36, 53, 55, 22, 55], true);
  return {
    width: 75,
    height: 75,
    frames: 96,
    shapes: [
      shapes([walls, trim({ 0: 0, 48: 0, 96: 100 }, { 0: 0, 48: 100 }), line(p.purple, 4.5)]),
      shapes([walls, line(p.lilac, 4.5, 55)]),
      shapes([box(-4, -6, 8, 12, 2), fill(p.amber)], {
        move: [37.5, 48],
        grow: { 0: [80, 80], 48: [110, 110], 96: [80, 80] },
      }),
      shapes([box(0, 0, 75, 75, 2), fill(p.white)]),
    ],
  };
};

const rupee = shapes([
  outline([-6, -8, 6, -8]),
  outline([-6, -4, 6, -4]),
  outline([-2, -8, 1, -7.2, 2, -4, 1, -0.8, -2, 0, -6, 0, 2, 8]),
  line('#a85f00', 2.6),
]);

/** Coins that fall into a house. */
export const coinsIntoHouse = (): Animation => ({
  width: 360,
  height: 360,
  frames: 78,
  shapes: [
    shapes(
      [
        shapes([outline([-50, -42, 0, -84, 50, -42]), line(p.purple, 13)]),
        shapes([box(-11, -30, 22, 30, 5), fill(p.coral)]),
        shapes([box(-29, -32, 12, 12, 2), box(17, -32, 12, 12, 2), fill(p.white)]),
        shapes([outline([-38, -46, 0, -78, 38, -46, 38, 0, -38, 0], true), fill(p.lilac)]),
      ],
      {
        move: [180, 226],
        grow: { 0: [100, 100], 38: [100, 100], 46: [106, 92], 56: [98, 104], 66: [100, 100] },
      },
    ),
    shapes([rupee, shapes([oval(0, 0, 30), fill(p.amber)]), shapes([oval(1.5, 1.5, 34), fill(p.honey)])], {
      move: { 0: [180, 84], 14: [180, 78], 44: [180, 190] },
      opacity: { 0: 0, 12: 100 },
      turn: { 12: -12, 44: 12 },
    }),
    shapes([box(-56, -3, 112, 6, 3), fill(p.violet, 30)], { move: [180, 232] }),
  ],
});

/** A bank card in a ring, for a black page. */
export const cardInRing = (): Animation => ({
  width: 360,
  height: 360,
  frames: 72,
  shapes: [
    shapes(
      [
        shapes([box(-25, 0, 13, 10, 2.5), fill(p.amber)]),
        shapes([box(-25, 15, 26, 3.4, 1.7), fill(p.white, 80)]),
        shapes([oval(17, 14, 10), fill(p.coral)]),
        shapes([oval(23, 14, 10), fill(p.amber)]),
        shapes([box(-34, -15, 68, 9), fill(p.night, 70)]),
        shapes([box(-34, -23, 68, 46, 7), fill(p.violet)]),
      ],
      { move: { 0: [180, 183], 36: [180, 177], 72: [180, 183] }, turn: -8 },
    ),
    chase(180, 180, 122, 6, p.amber),
  ],
});
