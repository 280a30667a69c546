/*
 * Builds a stock of small vector pictures, such as buildings, plants, money and people, from which
 * whole scenes are put together. The exported functions return a Drawing, sized in units of its
 * own rather than pixels. Shapes passed later are painted over earlier ones, so the order of
 * arguments is the depth of the picture. Bigger objects nest smaller ones through `put`, whose
 * numbers here treat x as the middle and y as the lower edge of the thing placed, scaled to the
 * given height. A changed box size therefore changes how an object scales wherever it is placed.
 */
import type { Drawing } from './drawing';
import { drawing, lineIcon, put } from './drawing';
import { palette as p } from './palette';
import { circle, clipped, ellipse, group, path, rect, soft, stroke, times } from './shapes';

// Everything here stands on the lower edge of its box, lit from the left.

const shade = (x: number, y: number, width: number, height: number, rx = 0): string =>
  rect(x, y, width, height, p.night, rx, { opacity: 0.1 });

/**
 * Inside this arrow `stroke` is the line width and hides the imported `stroke` helper. Smaller
 * uses pass a heavier width: the coin keeps 2.6 at height 23, while the calculator asks for 3 at
 * height 13.
 */
export const rupee = (colour: string, stroke = 2.6): Drawing => lineIcon('indian-rupee', colour, { stroke });
export const tick = (colour: string, stroke = 4): Drawing => lineIcon('check', colour, { stroke });

/**
 * The amber disc is smaller than the honey one and sits one unit up and to the left, so the honey
 * shows as a thick edge at the lower right: 2.6 units on the right against 0.6 on the left.
 */
export const coin = (): Drawing =>
  drawing(
    40,
    40,
    circle(20, 20, 20, p.honey),
    circle(19, 19, 18.4, p.amber),
    circle(19, 19, 14, 'none', { stroke: '#ffe0a0', 'stroke-width': 1.8 }),
    put(rupee('#a85f00'), { x: 19.4, y: 30.5, height: 23 }),
  );

export const coinStack = (count: number): Drawing => {
  // Eight units for each coin and eight more for the top face, so three coins need 32. Because the
  // box grows with the count, stacks placed side by side need heights in step with it to keep
  // their coins alike: four coins (40 units) at height 28 and two (24 units) at height 17 both
  // scale by about 0.7.
  const height = count * 8 + 8;
  return drawing(
    40,
    height,
    times(count, (index) => {
      // Counts up from the bottom, so later coins overlap the ones beneath by a unit. With three
      // coins y is 24, 16 and 8, and the last matches the fixed centre of the top ellipse.
      const y = height - 8 - index * 8;
      // Alternate coins shift one unit left or right to make the pile uneven. The 38-wide coin
      // then spans 0 to 38 or 2 to 40, which just fills the box; a bigger lean would spill over
      // its sides.
      const lean = index % 2 ? 1 : -1;
      return [
        rect(1 + lean, y - 1, 38, 9, p.honey, 3),
        path(`M${4 + lean} ${y - 1}h23v9h-23a3 3 0 0 1-3-3v-3a3 3 0 0 1 3-3z`, p.amber),
        stroke(`M${10 + lean} ${y + 3.5}h6m5 0h6`, '#c97a00', 1.6),
      ].join('');
    }),
    ellipse(19, 8, 18, 6, '#ffcf70'),
    ellipse(19, 8, 12, 3.6, 'none', { stroke: p.honey, 'stroke-width': 1.4 }),
  );
};

/**
 * Colours only: the outline stays the same, so a house takes up the same room whatever look it is
 * given.
 */
interface HouseLook {
  wall?: string;
  roof?: string;
  door?: string;
}

/**
 * The `{}` default lets callers write `house()` with no argument at all. The chimney comes first
 * so that the wall hides its foot, and the thick roof line comes after the wall to cover its
 * slanted top edges.
 */
export const house = ({ wall = p.cream, roof = p.purple, door = p.coral }: HouseLook = {}): Drawing =>
  drawing(
    100,
    92,
    rect(70, 12, 11, 26, p.brick, 1.5),
    rect(68, 9, 15, 6, p.coral, 2),
    path('M14 42 50 12l36 30v50H14z', wall),
    path('M50 12 86 42v50H62z', p.night, { opacity: 0.06 }),
    stroke('M6 46 50 9l44 37', roof, 10),
    path('M19 41 50 15l31 26-3 4L50 21.5 22 45z', p.night, { opacity: 0.12 }),
    rect(26, 54, 19, 17, p.white, 3),
    rect(28, 56, 15, 13, p.sky, 1.5),
    stroke('M35.5 56v13M28 62.5h15', p.white, 1.8),
    path('M56 92V63a9 9 0 0 1 18 0v29z', door),
    path('M65 54a9 9 0 0 1 9 9v29h-9z', p.night, { opacity: 0.1 }),
    circle(70, 76, 1.7, p.amber),
    rect(52, 89, 26, 3, p.silver, 1),
  );

/**
 * Exported because `skyline` takes the same look without `floors`, which it sets for each tower
 * itself.
 */
export interface TowerLook {
  /**
   * Along with `columns` this sets the size of the box, so a tower given another number of floors
   * but the same placed height comes out narrower or wider.
   */
  floors: number;
  columns?: number;
  wall?: string;
  window?: string;
  /**
   * Colour of the windows with a light on; `window` colours the rest.
   */
  lit?: string;
}

export const tower = ({
  floors,
  columns = 3,
  wall = p.violet,
  window = p.lilac,
  lit = p.amber,
}: TowerLook): Drawing => {
  // Windows are 9 wide and repeat every 15, starting at 7.5, which leaves equal margins. Three
  // columns give 54: the last window ends at 46.5, again 7.5 from the edge.
  const width = columns * 15 + 9;
  // Sixteen a floor plus 30 for the roof and the entrance. Three floors give 78: the lowest
  // windows end at 56 and the door starts at 63, so they stay 7 units apart however many floors
  // there are.
  const height = floors * 16 + 30;
  return drawing(
    width,
    height,
    rect(width / 2 - 9, 0, 18, 12, wall, 2),
    shade(width / 2 - 9, 0, 18, 12, 2),
    rect(0, 7, width, height - 7, wall, 4),
    rect(0, height - 8, width, 8, wall),
    shade(width * 0.68, 7, width * 0.32, height - 7, 4),
    times(floors, (floor) =>
      times(columns, (column) => {
        // A fixed pattern instead of a random one, so the same tower comes out the same each time.
        // It is true where floor and column are equal or differ by a multiple of six: floor 1,
        // column 1 gives 12 and is lit, floor 1, column 0 gives 7 and is not. Floor 0 is the top
        // one, so the lights run diagonally down from the top left.
        const isLit = (floor * 7 + column * 5) % 6 === 0;
        return rect(column * 15 + 7.5, floor * 16 + 14, 9, 10, isLit ? lit : window, 1.5);
      }),
    ),
    rect(width / 2 - 6, height - 15, 12, 15, p.night, 2, { opacity: 0.55 }),
  );
};

/**
 * `p.leaf` is the palette's colour, not the parameter `leaf`, so passing only the first argument
 * recolours the lit part and keeps the dark rim. The trunk is painted first, as the crown has to
 * cover its upper end.
 */
export const tree = (leaf: string = p.green, dark: string = p.leaf): Drawing =>
  drawing(
    44,
    74,
    rect(19.5, 44, 5, 30, '#8a5a3c', 2),
    stroke('M22 58l8-8', '#8a5a3c', 3),
    ellipse(22, 28, 22, 27, dark),
    ellipse(19, 26, 18, 23, leaf),
    stroke('M12 22q3-8 9-9', p.white, 2.4, { opacity: 0.5 }),
  );

/**
 * Both outlines start with the same curve, so the lighter part fits the left edge exactly. Change
 * the start of one path and the other has to follow.
 */
export const bush = (leaf: string = p.green, dark: string = p.leaf): Drawing =>
  drawing(
    50,
    24,
    path('M2 24a11 11 0 0 1 9-13 14 14 0 0 1 26-3 13 13 0 0 1 11 16z', dark),
    path('M2 24a11 11 0 0 1 9-13 14 14 0 0 1 18-7q-6 6-4 20z', leaf),
  );

export const cloud = (colour: string = p.white): Drawing =>
  drawing(60, 26, path('M10 26a9 9 0 0 1-1-18 11 11 0 0 1 18-4 14 14 0 0 1 24 7 8 8 0 0 1 0 15z', colour));

/**
 * The hole in the bow is a white disc, not a gap, so it stays white on a coloured background.
 */
export const key = (): Drawing =>
  drawing(
    40,
    92,
    rect(15.5, 34, 9, 56, p.honey, 3),
    rect(15.5, 34, 6, 56, p.amber, 3),
    rect(22, 66, 13, 7, p.honey, 2),
    rect(22, 78, 10, 7, p.honey, 2),
    circle(20, 19, 19, p.honey),
    circle(19, 18, 17.5, p.amber),
    circle(20, 14, 6, p.white),
    stroke('M8 16q2-7 7-9', '#ffe9bf', 2.4),
  );

/**
 * Content is painted over the paper in the sheet's own 72 by 92 units and is not cut at its edge,
 * so callers must keep inside it and clear of the folded corner, which takes the top right 22
 * units.
 */
export const sheet = (...content: readonly string[]): Drawing =>
  drawing(
    72,
    92,
    path('M6 0h44l22 22v64a6 6 0 0 1-6 6H6a6 6 0 0 1-6-6V6a6 6 0 0 1 6-6z', p.white),
    path('M50 0l22 22H56a6 6 0 0 1-6-6z', p.lilac),
    ...content,
  );

/**
 * One bar for each width, standing in for text. With the default gap, `lines(10, 30, [50, 44,
 * 50])` puts bars at y 30, 40 and 50; a gap under 4.5 would make them overlap.
 */
const lines = (x: number, y: number, widths: readonly number[], gap = 10): string =>
  widths.map((width, index) => rect(x, y + index * gap, width, 4.5, p.lilac, 2.2)).join('');

export const agreement = (): Drawing =>
  sheet(
    rect(10, 14, 28, 6, p.purple, 3),
    lines(10, 30, [50, 44, 50]),
    stroke('M11 74q5-9 8-2t8-3 9 1', p.purple, 2.6),
    circle(55, 71, 10, p.coral),
    circle(55, 71, 6, 'none', { stroke: p.white, 'stroke-width': 1.8 }),
    path('M49 79l-3 11 7-3 3 4 2-11z', p.brick),
  );

/**
 * The rows differ on purpose: the first two are green with a tick, the third is silver and still
 * open, and the middle bar is shorter.
 */
export const clipboard = (): Drawing =>
  drawing(
    72,
    96,
    rect(0, 6, 72, 90, p.purple, 8),
    rect(7, 15, 58, 74, p.white, 4),
    rect(22, 0, 28, 14, p.amber, 5),
    times(3, (row) => {
      // Gives 26, 46 and 66. The box is 13 high and the tick stands at `y + 12` with height 11,
      // which leaves one unit above and below.
      const y = 26 + row * 20;
      return (
        rect(14, y, 13, 13, row < 2 ? p.green : p.silver, 4) +
        (row < 2 ? put(tick(p.white, 4.5), { x: 20.5, y: y + 12, height: 11 }) : '') +
        rect(33, y + 4, row === 1 ? 18 : 25, 5, p.lilac, 2.5)
      );
    }),
  );

/**
 * The white outer edge of the shield. The coloured face in `shield` is a separate, smaller path,
 * so a change of outline has to be made in both.
 */
const shieldShape = 'M40 2q16 11 34 11v28q0 32-34 49Q6 73 6 41V13Q24 13 40 2z';

/**
 * The face is a full rectangle cut to the inner outline, which lets the shadow be a plain
 * rectangle over the right half, from x 40, with no curve of its own. The mark goes on last and
 * spans y 24 to 64.
 */
export const shield = (mark: Drawing = tick(p.white, 3.6), colour: string = p.purple): Drawing =>
  drawing(
    80,
    92,
    soft(shieldShape, p.white, 4),
    clipped(
      path('M40 9q14 9 28 10v22q0 27-28 42-28-15-28-42V19q14-1 28-10z', colour),
      rect(0, 0, 80, 92, colour),
      rect(40, 0, 40, 92, p.night, 0, { opacity: 0.16 }),
    ),
    put(mark, { x: 40, y: 64, height: 40 }),
  );

/**
 * The stick is painted before the canopy, which hides its upper end, and the tip is added last.
 * The handle curves to the left only, so the canopy, not the whole outline, is centred on x 60.
 */
export const umbrella = (): Drawing =>
  drawing(
    120,
    112,
    stroke('M60 50v49a9 9 0 0 1-18 0', p.night, 5),
    path('M2 58a58 54 0 0 1 116 0q-9-8-19-8t-19 8q-10-8-20-8t-20 8q-9-8-19-8T2 58z', p.coral),
    path('M60 4q-22 14-20 54 10-8 20-8t20 8Q82 18 60 4z', p.amber),
    path('M60 4a58 54 0 0 1 58 54q-9-8-19-8t-19 8Q82 18 60 4z', p.brick, { opacity: 0.55 }),
    stroke('M60 4V0', p.night, 5),
  );

/**
 * The pale sheen repeats the corner radius of 8 on its right side; if the card's corners change,
 * it must change too or it will stick out.
 */
export const bankCard = (face: string = p.purple, band: string = p.night): Drawing =>
  drawing(
    100,
    64,
    rect(0, 0, 100, 64, face, 8),
    path('M58 0h34a8 8 0 0 1 8 8v48a8 8 0 0 1-8 8H30z', p.white, { opacity: 0.12 }),
    rect(0, 11, 100, 12, band, 0, { opacity: 0.7 }),
    rect(10, 32, 15, 12, p.amber, 3),
    stroke('M10 38h15M17.5 32v12', p.honey, 1.2),
    stroke('M11 54h12m6 0h12m6 0h12', p.white, 3.2, { opacity: 0.85 }),
    circle(79, 50, 7, p.coral),
    circle(87, 50, 7, p.amber, { opacity: 0.9 }),
  );

/**
 * Screen parts use the phone's own units, where the glass runs from 4 to 60 across and 4 to 112
 * down. Whatever goes beyond that is cut off, so a header can be a plain rectangle from (4, 4).
 * The dark bar at the top is painted after the screen and covers content between y 7 and 10.6.
 */
export const phone = (...screen: readonly string[]): Drawing =>
  drawing(
    64,
    116,
    rect(0, 0, 64, 116, p.night, 11),
    clipped(rect(4, 4, 56, 108, p.white, 8), rect(4, 4, 56, 108, p.mist), ...screen),
    rect(24, 7, 16, 3.6, p.night, 1.8),
  );

/**
 * The lens lies on a solid purple disc, so things behind the magnifier do not show through it; the
 * purple only tints it a little. The disc also covers the inner end of the handle.
 */
export const magnifier = (lens: string = p.white): Drawing =>
  drawing(
    80,
    80,
    stroke('M54 54l19 19', p.night, 12),
    stroke('M58 58l15 15', p.coral, 8),
    circle(33, 33, 30, p.purple),
    circle(33, 33, 23, lens, { opacity: 0.85 }),
    stroke('M18 31q1-11 11-13', p.white, 4),
  );

/**
 * The nine keys fill a grid of three by three, under a display that shows a rupee sign and a bar.
 */
export const calculator = (): Drawing =>
  drawing(
    72,
    92,
    rect(0, 0, 72, 92, p.purple, 10),
    rect(50, 0, 22, 92, p.night, 10, { opacity: 0.12 }),
    rect(8, 9, 56, 21, p.mist, 5),
    put(rupee(p.purple, 3), { x: 18, y: 26, height: 13 }),
    rect(30, 17, 28, 5, p.violet, 2.5),
    times(9, (index) => {
      const column = index % 3;
      // Taking the column off first makes the division come out whole: index 5 is column 2, row 1.
      const row = (index - column) / 3;
      // Index 8 has to be tested first, since it also lies in column 2 and would otherwise turn
      // amber.
      const colour = index === 8 ? p.coral : column === 2 ? p.amber : p.white;
      return rect(8 + column * 20, 38 + row * 16.5, 16, 12, colour, 4);
    }),
  );

/**
 * `size` is the mark's share of the badge's height. At 0.56 the mark is 33.6 high and its foot is
 * at 46, so it runs from 12.4 to 46 around the centre at 29.2. Adding half the height to the
 * centre keeps it in the middle for other sizes too.
 */
export const roundBadge = (mark: Drawing, colour: string, dark: string, size = 0.56): Drawing =>
  drawing(
    60,
    60,
    circle(30, 30, 30, dark),
    circle(28.8, 28.8, 28, colour),
    put(mark, { x: 29.2, y: 29.2 + 30 * size, height: 60 * size }),
  );

export const percent = (colour: string = p.coral, dark: string = p.brick): Drawing =>
  roundBadge(lineIcon('percent', p.white, { stroke: 3.4 }), colour, dark);

export const clock = (): Drawing =>
  drawing(
    64,
    64,
    circle(32, 32, 32, p.deep),
    circle(31, 31, 30.5, p.purple),
    circle(31, 31, 23, p.white),
    stroke('M31 17v14l9 6', p.night, 4),
    circle(31, 31, 3, p.coral),
  );

/**
 * The little house is a picture on the side of the van: it ends at y 42, just above the darker
 * band that starts at 44. The wheels come last to cover the lower edge of the body.
 */
export const truck = (): Drawing =>
  drawing(
    120,
    76,
    rect(0, 4, 76, 56, p.purple, 6),
    rect(0, 44, 76, 16, p.deep, 0, { opacity: 0.45 }),
    put(house({ wall: p.white, roof: p.amber, door: p.violet }), { x: 37, y: 42, height: 31 }),
    path('M76 18h22q5 0 8 5l12 18q2 3 2 6v13H76z', p.coral),
    path('M84 25h13q3 0 4 2l8 14H84z', p.mist),
    rect(76, 52, 44, 8, p.brick, 2),
    rect(113, 46, 7, 6, p.amber, 2),
    ...[24, 96].map((x) => circle(x, 62, 13, p.night) + circle(x, 62, 5.5, p.silver)),
  );

export const parcel = (): Drawing =>
  drawing(
    64,
    56,
    path('M0 14L10 0h44l10 14z', '#e9b57c'),
    rect(0, 13, 64, 43, '#d29a5c', 3),
    rect(40, 13, 24, 43, p.night, 3, { opacity: 0.08 }),
    path('M25 13l3-13h8l3 13v16l-4-3-3 3-3-3-4 3z', p.coral),
    stroke('M9 47h12', '#a8733a', 3),
  );

/**
 * Painted from back to front: legs, backrest, seat, base, then the arms that overlap their ends.
 * The cushion is turned about a point near its own middle, so it tilts without moving away from
 * the left arm.
 */
export const sofa = (): Drawing =>
  drawing(
    120,
    72,
    rect(14, 62, 6, 10, p.night, 2),
    rect(100, 62, 6, 10, p.night, 2),
    rect(14, 4, 92, 46, p.coral, 14),
    stroke('M60 8v28', p.brick, 2.6),
    rect(16, 34, 88, 20, '#ff9a7d', 7),
    stroke('M60 37v14', p.brick, 2.2),
    rect(10, 50, 100, 16, p.brick, 6),
    rect(0, 26, 22, 40, p.coral, 10),
    rect(98, 26, 22, 40, p.coral, 10),
    shade(98, 26, 22, 40, 10),
    group({ transform: 'rotate(-12 36 28)' }, rect(27, 17, 20, 20, p.amber, 5)),
  );

export const lamp = (): Drawing =>
  drawing(
    44,
    92,
    stroke('M22 34v54', p.night, 4),
    rect(8, 86, 28, 6, p.night, 3),
    path('M12 2h20l12 34H0z', p.amber),
    path('M24 2h8l12 34H28z', p.honey, { opacity: 0.6 }),
    stroke('M33 36v11', p.night, 1.6),
    circle(33, 48, 2.2, p.coral),
  );

/**
 * The stem runs down to y 62, behind the rim and the pot, so both must be painted after it.
 */
export const plant = (pot: string = p.coral): Drawing =>
  drawing(
    56,
    84,
    stroke('M28 62V24', p.leaf, 3.4),
    path('M28 40Q6 40 4 16q22 0 24 24z', p.green),
    path('M28 32Q26 8 44 0q10 20-16 32z', p.leaf),
    path('M28 56q-2-22 24-24 0 22-24 24z', p.green),
    path('M10 56h36l-5 28H15z', pot),
    rect(7, 53, 42, 8, pot, 3),
    path('M32 61h13l-4 23h-9z', p.night, { opacity: 0.12 }),
  );

export const roller = (): Drawing =>
  drawing(
    80,
    92,
    stroke('M64 17h9v24H40v14', p.steel, 5),
    rect(33, 52, 14, 40, p.night, 6),
    rect(33, 52, 7, 40, p.purple, 6),
    rect(4, 2, 58, 30, p.coral, 8),
    rect(4, 19, 58, 13, p.brick, 6, { opacity: 0.45 }),
  );

/**
 * The stick and the wire handle come before the pail so that they seem to go down into it, and the
 * foam comes last so that it lies over the rim.
 */
export const bucket = (): Drawing =>
  drawing(
    80,
    92,
    stroke('M66 4 46 58', p.honey, 5),
    path('M34 46l28 10-9 24-27-9z', p.amber),
    stroke('M14 44a26 22 0 0 1 52 0', p.steel, 3.4),
    path('M8 46h64l-8 42a5 5 0 0 1-5 4H21a5 5 0 0 1-5-4z', p.purple),
    path('M48 46h24l-8 42a5 5 0 0 1-5 4H48z', p.night, { opacity: 0.16 }),
    rect(5, 43, 70, 9, p.violet, 4.5),
    circle(22, 36, 9, p.white),
    circle(34, 31, 7, p.white),
    circle(13, 24, 4, p.white, { opacity: 0.85 }),
    circle(26, 17, 3, p.white, { opacity: 0.85 }),
    path('M34 62q9 11 0 18-9-7 0-18z', p.sky),
  );

export const wrench = (): Drawing =>
  drawing(
    60,
    60,
    put(lineIcon('wrench', p.purple, { fill: p.violet, stroke: 2 }), { x: 30, y: 60, height: 60 }),
  );

/**
 * Head and handle are drawn upright and turned as one group. SVG applies the list from right to
 * left: first the turn by 36 degrees about (46, 30), then the move 8 units down.
 */
export const gavel = (): Drawing =>
  drawing(
    92,
    88,
    rect(6, 76, 56, 12, p.deep, 4),
    rect(13, 68, 42, 10, p.purple, 3),
    group(
      { transform: 'translate(0 8) rotate(36 46 30)' },
      rect(50, 25, 48, 9, '#b9743f', 4),
      rect(22, 6, 30, 47, '#d68f55', 4),
      rect(18, 4, 38, 11, p.amber, 4),
      rect(18, 44, 38, 11, p.amber, 4),
    ),
  );

export const banknotes = (): Drawing =>
  drawing(
    100,
    72,
    group({ transform: 'rotate(-9 50 40)' }, rect(6, 14, 88, 46, p.leaf, 5)),
    rect(4, 22, 92, 48, p.green, 5),
    rect(10, 28, 80, 36, 'none', 3, { stroke: '#b9f5df', 'stroke-width': 2 }),
    circle(50, 46, 14, '#b9f5df'),
    put(rupee(p.leaf, 3), { x: 50.3, y: 56.5, height: 21 }),
    circle(20, 46, 3.5, '#b9f5df'),
    circle(80, 46, 3.5, '#b9f5df'),
  );

/**
 * The notes stand at y 54, well below the top of the purple front at 30, so only their upper part
 * sticks out. Painting them first is what puts them inside.
 */
export const wallet = (): Drawing =>
  drawing(
    100,
    84,
    put(banknotes(), { x: 46, y: 54, height: 50, turn: -4 }),
    path('M6 30h78a10 10 0 0 1 10 10v34a10 10 0 0 1-10 10H12A12 12 0 0 1 0 72V36a6 6 0 0 1 6-6z', p.purple),
    path('M0 70h94v4a10 10 0 0 1-10 10H12A12 12 0 0 1 0 72z', p.deep, { opacity: 0.35 }),
    rect(64, 46, 36, 22, p.deep, 8),
    circle(76, 57, 5, p.amber),
  );

export const idCard = (): Drawing =>
  drawing(
    100,
    74,
    rect(0, 0, 100, 74, p.purple, 8),
    rect(5, 16, 90, 53, p.white, 5),
    rect(38, 6, 24, 5, p.lilac, 2.5),
    clipped(
      rect(11, 23, 32, 39, p.white, 4),
      rect(11, 23, 32, 39, p.peach),
      circle(27, 38, 8, '#8d5637'),
      path('M19 36a8 8 0 0 1 16 0q-8-4-16 0z', p.night),
      path('M13 64q0-15 14-15t14 15z', p.coral),
    ),
    lines(50, 26, [36, 28, 33], 11),
  );

export const crown = (): Drawing =>
  drawing(
    92,
    72,
    soft('M8 20l20 20L46 10l18 30 20-20-8 38H16z', p.amber, 7),
    path('M46 10l18 30 20-20-8 38H46z', p.honey, { opacity: 0.5 }),
    rect(12, 60, 68, 12, p.honey, 5),
    circle(46, 8, 6, p.pink),
    circle(7, 18, 5.5, p.coral),
    circle(85, 18, 5.5, p.coral),
    path('M46 36l7 8-7 9-7-9z', p.pink),
  );

/**
 * The facets share their corner points, so moving one means moving its neighbours. The two palest
 * facets are fixed pinks and do not follow the three parameters.
 */
export const gem = (light: string = '#ff9ccb', middle: string = p.pink, dark: string = '#c02a75'): Drawing =>
  drawing(
    92,
    76,
    soft('M20 4h52l16 22-42 46L4 26z', middle, 4),
    path('M4 26h24l18 46z', light),
    path('M20 4L4 26h24z', '#ffc9e2'),
    path('M46 4L28 26h36z', '#ffe1ef'),
    path('M20 4h26L28 26z', light),
    path('M72 4l16 22H64z', dark),
    path('M46 4h26l-8 22z', middle),
    path('M88 26H64L46 72z', dark),
  );

export const bolt = (): Drawing =>
  drawing(
    56,
    84,
    soft('M34 4L6 48h18l-4 32 30-46H30z', p.amber, 5),
    path('M34 4L30 34h20L20 80l4-32 6-14z', p.honey, { opacity: 0.55 }),
  );

export const padlock = (): Drawing =>
  drawing(
    64,
    80,
    stroke('M17 40V23a15 15 0 0 1 30 0v17', p.steel, 8),
    rect(2, 34, 60, 46, p.amber, 9),
    rect(42, 34, 20, 46, p.honey, 9, { opacity: 0.55 }),
    circle(32, 53, 6, p.night),
    stroke('M32 54v11', p.night, 5),
  );

/**
 * The photo is a small scene of its own. Its buildings stand at y 60, one unit below the frame's
 * lower edge, and the clipping trims them there.
 */
export const newspaper = (): Drawing =>
  drawing(
    116,
    88,
    path('M94 18h16a6 6 0 0 1 6 6v52a12 12 0 0 1-24 0z', p.lilac),
    path('M6 0h82a6 6 0 0 1 6 6v70a12 12 0 0 0 12 12H12A12 12 0 0 1 0 76V6a6 6 0 0 1 6-6z', p.white),
    rect(10, 10, 74, 9, p.purple, 3),
    clipped(
      rect(10, 27, 38, 32, p.white, 3),
      rect(10, 27, 38, 32, p.peach),
      put(tower({ floors: 2, columns: 2, wall: p.violet }), { x: 22, y: 60, height: 29 }),
      put(house({ wall: p.white }), { x: 37, y: 60, height: 19 }),
    ),
    lines(55, 28, [29, 24, 29, 18], 9),
    lines(10, 68, [74, 50], 9),
  );

/**
 * The land runs past the rim, in places to negative x, and the clipping gives it its round edge.
 * The lighter disc is moved up and to the left, which leaves a blue crescent at the lower right.
 */
export const globe = (): Drawing =>
  drawing(
    96,
    96,
    circle(48, 48, 48, p.blue),
    clipped(
      circle(48, 48, 48, p.blue),
      circle(42, 42, 46, p.sky),
      path('M16 10q20-12 34 0 4 12-10 14-2 12-14 14-4 16-20 8L-4 20z', p.green),
      path('M58 40q14-10 26 0t20 2v40q-22 2-28-12-20-6-18-30z', p.green),
      path('M14 62q16-6 26 6 6 16-8 30Q8 92 14 62z', p.green),
    ),
  );

export const pin = (colour: string = p.coral, dark: string = p.brick): Drawing =>
  drawing(
    60,
    80,
    path('M30 80Q0 48 0 30a30 30 0 0 1 60 0q0 18-30 50z', colour),
    path('M30 80V0a30 30 0 0 1 30 30q0 18-30 50z', dark, { opacity: 0.5 }),
    circle(30, 30, 12, p.white),
  );

export const camera = (): Drawing =>
  drawing(
    84,
    64,
    path('M28 10l5-8a4 4 0 0 1 4-2h14a4 4 0 0 1 4 2l5 8z', p.deep),
    rect(0, 9, 84, 55, p.purple, 10),
    rect(0, 9, 84, 12, p.violet, 6),
    circle(44, 38, 20, p.white),
    circle(44, 38, 15, p.night),
    circle(44, 38, 8, p.blue),
    circle(40, 34, 3.5, p.white),
    circle(13, 31, 4, p.amber),
  );

export const star = (colour: string = p.amber): Drawing =>
  drawing(24, 24, put(lineIcon('star', colour, { fill: colour, stroke: 1.6 }), { x: 12, y: 24 }));

/** Four rays that make a thing look new. */
export const sparkle = (colour: string = p.amber): Drawing =>
  drawing(24, 24, path('M12 0q1.5 10.5 12 12-10.5 1.5-12 12Q10.5 13.5 0 12 10.5 10.5 12 0z', colour));

/**
 * One arm in the person's own units; the shoulder is not included because `arm` adds it. A smaller
 * y is higher up, so a hand at y 10 is raised above the shoulder at 42.
 */
type Joint = readonly [elbowX: number, elbowY: number, handX: number, handY: number];

interface PersonLook {
  /**
   * Colours both the garment and the upper arms.
   */
  top: string;
  legs?: string;
  skin?: string;
  /**
   * Changes only what lies behind the head; the hair over the forehead is the same for the three
   * kinds.
   */
  hair?: 'short' | 'bun' | 'long';
  hairColour?: string;
  /** Reaches to the knees. */
  kurta?: boolean;
  /**
   * Left as we see it, from the shoulder at x 19; `right` starts at x 41.
   */
  left?: Joint;
  right?: Joint;
}

/** Faces us, 60 wide and 124 high. Shoulders are at (19, 42) and (41, 42). */
export const person = ({
  top,
  legs = p.night,
  skin = '#b9764c',
  hair = 'short',
  hairColour = '#2a1836',
  kurta = false,
  left = [12, 58, 13, 74],
  right = [48, 58, 47, 74],
}: PersonLook): Drawing => {
  // The sleeve is painted last so that it covers the forearm's end at the elbow. The hand is a
  // disc a little wider than the forearm.
  const arm = (x: number, [elbowX, elbowY, handX, handY]: Joint): string =>
    stroke(`M${elbowX} ${elbowY}L${handX} ${handY}`, skin, 6) +
    circle(handX, handY, 3.8, skin) +
    stroke(`M${x} 42L${elbowX} ${elbowY}`, top, 8);
  // A separate layer because it must go under the neck, the garment and the head. The pieces are
  // built on each call, and `hair` picks one.
  const behind = {
    short: '',
    bun: circle(30, 4, 5, hairColour),
    long: path('M17 18a13 13 0 0 1 26 0v22H17z', hairColour, { 'stroke-linejoin': 'round' }),
  };
  // The legs begin at y 78 and the garment is painted over them: the short one ends at 78, the
  // long one at 94, which hides the upper part of the legs without a second set. The arms come
  // after the garment but before the head.
  return drawing(
    60,
    124,
    behind[hair],
    stroke('M26 78l-1 38', legs, 9),
    stroke('M34 78l1 38', legs, 9),
    path('M17 124a5 5 0 0 1 5-6h7v6zM43 124a5 5 0 0 0-5-6h-7v6z', p.deep),
    rect(26, 26, 8, 12, skin, 3),
    path('M26 31h8v3q-4 3-8 0z', p.night, { opacity: 0.18 }),
    soft(kurta ? 'M20 40q10-5 20 0l4 54H16z' : 'M20 40q10-5 20 0l1 38H19z', top, 5),
    arm(19, left),
    arm(41, right),
    circle(30, 19, 10.5, skin),
    path('M18.5 19a11.5 11.5 0 0 1 23 0q0 2-1 3-1-8-7-9-6 5-13 4-1 2-1 5-1-1-1-3z', hairColour),
    stroke('M27 23.5q3 2.4 6 0', p.white, 1.5),
  );
};
