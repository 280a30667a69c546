import type { Drawing } from './drawing';
import { drawing, lineIcon, markPath, put } from './drawing';
import { palette as p } from './palette';
import { circle, clipped, path, rect, soft } from './shapes';

/** What the colour words in the files' names mean. */
export const ink = {
  white: '#ffffff',
  black: '#222222',
  darkGrey: '#4a4a4a',
  grey: '#757575',
  lightGrey: '#a3a3a3',
  purple: p.purple,
  green: '#14b87f',
  red: '#e0483b',
  yellow: '#f5b21e',
} as const;

/** A mark cut out of a filled disc. */
export const disc = (name: string, colour: string, mark: string = ink.white): Drawing =>
  drawing(
    24,
    24,
    circle(12, 12, 11, colour),
    put(lineIcon(name, mark, { stroke: 3.2 }), { x: 12, y: 19, height: 14 }),
  );

export const exclamation = (colour: string): Drawing =>
  drawing(
    24,
    24,
    circle(12, 12, 11, colour),
    rect(10.6, 6, 2.8, 7.6, ink.white, 1.4),
    circle(12, 16.7, 1.7, ink.white),
  );

export const warningTriangle = (colour: string): Drawing =>
  drawing(
    24,
    24,
    soft('M12 4.2L21 19.5H3z', colour, 3.4),
    rect(10.7, 8.6, 2.6, 6, ink.white, 1.3),
    circle(12, 17.3, 1.5, ink.white),
  );

/** A filled triangle that points down. */
export const arrowHead = (colour: string): Drawing => drawing(24, 24, soft('M8 10.5h8l-4 4.5z', colour, 1.6));

/** The knob of a slider. */
export const knob = (): Drawing =>
  drawing(
    28,
    28,
    circle(14, 14.8, 13, p.night, { opacity: 0.16 }),
    circle(14, 14, 12.4, ink.white),
    circle(14, 14, 8.6, p.purple),
    rect(11, 10.6, 1.8, 6.8, ink.white, 0.9),
    rect(15.2, 10.6, 1.8, 6.8, ink.white, 0.9),
  );

export const text = (
  words: string,
  x: number,
  y: number,
  size: number,
  colour: string,
  { weight = 700, anchor = 'middle', spacing = 0 } = {},
): string =>
  `<text x="${x}" y="${y}" font-family="Rubik" font-weight="${weight}" font-size="${size}" fill="${colour}"` +
  ` text-anchor="${anchor}" letter-spacing="${spacing}">${words}</text>`;

/** Stands for a maker whose own mark we have no drawing of. */
export const letterBadge = (letters: string, colour: string, accent: string): Drawing =>
  drawing(
    32,
    32,
    clipped(
      rect(0, 0, 32, 32, ink.white, 8),
      rect(0, 0, 32, 32, ink.white),
      rect(0, 25, 32, 7, accent),
      rect(0, 25, 16, 7, colour),
    ),
    rect(0.5, 0.5, 31, 31, 'none', 7.5, { stroke: p.silver }),
    text(letters, 16, 19, letters.length > 3 ? 10.5 : 13, colour),
  );

export const outsideMark = (name: string, colour: string): Drawing =>
  drawing(24, 24, path(markPath(name), colour));

/** In its four colours, on white, so that it also reads on a blue button. */
export const googleMark = (): Drawing =>
  drawing(
    24,
    24,
    rect(0, 0, 24, 24, ink.white, 4),
    put(
      drawing(
        24,
        24,
        clipped(
          path(markPath('google'), ink.white),
          path('M12 12 0 4V0h24v6z', '#ea4335'),
          path('M12 12 0 3.5v17z', '#fbbc05'),
          path('M12 12 0 20.5V24h20l1-4z', '#34a853'),
          path('M11 9.5h13V24l-6-5-7-5z', '#4285f4'),
        ),
      ),
      { x: 12, y: 20, height: 16 },
    ),
  );

const houseShape = 'M24 8.5 40 21v17a3 3 0 0 1-3 3H11a3 3 0 0 1-3-3V21z';

const houseWithT = (wall: string, letter: string): string =>
  soft(houseShape, wall, 3) +
  path('M21.2 18.5h5.6v5h5v4.8h-5v4.9q0 2 2 2h2.8v4.8h-4q-6.4 0-6.4-6.2v-5.5h-3.7v-4.8h3.7z', letter);

/** The app's own mark. */
export const appMark = (): Drawing =>
  drawing(48, 48, rect(0, 0, 48, 48, p.purple, 11), houseWithT(ink.white, p.purple));

/** The mark with its name, on a ground of its own, so that it reads over any picture. */
export const appLogo = (): Drawing =>
  drawing(
    132,
    36,
    rect(0, 0, 132, 36, p.purple, 10),
    put(drawing(48, 48, houseWithT(ink.white, p.purple)), { x: 20, y: 33, height: 31 }),
    text('tavreno', 38, 24.5, 22, ink.white, { weight: 500, anchor: 'start' }),
  );

/** The suite's name, for the purple page behind its services. */
export const suiteLogo = (): Drawing =>
  drawing(
    100,
    65,
    text('velto', 0, 34, 38, ink.white, { anchor: 'start', spacing: -1 }),
    circle(95, 30, 3.6, p.amber),
    text('by tavreno', 2, 53, 13, p.lilac, { weight: 500, anchor: 'start', spacing: 0.2 }),
  );
