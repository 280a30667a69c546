/*
 * Draws small landmarks for cities, each in a light and a dark version where the export asks for
 * both. A city is a function from a set of four colours to a drawing of 96 by 96, put together
 * from a few shared helpers, so one geometry serves both versions. Parts are painted in order,
 * with doorways and windows after the walls they sit on. The export runs the functions with one
 * set or the other, scales the results and names the files after the functions.
 */
import { boxed, drawing, type Drawing } from '../drawing';
import { palette as p } from '../palette';
import { circle, path, rect, stroke, times } from '../shapes';

/**
 * Colours by role, so that a city never names a colour itself and works with either set.
 */
interface Look {
  /**
   * The main masses of a building.
   */
  wall: string;
  /**
   * Roofs, ledges and side parts that have to stand out from the wall, and the ground line.
   */
  shade: string;
  /**
   * Openings such as doorways and windows, which suggest what lies behind the wall.
   */
  light: string;
  /**
   * Small details like flags, finials and some windows.
   */
  accent: string;
}

const DAY: Look = { wall: p.violet, shade: p.purple, light: p.mist, accent: p.amber };
/**
 * Walls and shade are paler than by day, and the openings turn dark. The accent stays the same.
 */
const NIGHT: Look = { wall: p.lilac, shade: p.violet, light: p.night, accent: p.amber };

const building = (...parts: readonly string[]): Drawing => drawing(96, 96, ...parts);
/**
 * Its upper edge at 86 is where walls and doorways end, so a building that stops higher would
 * float.
 */
const ground = ({ shade }: Look): string => rect(4, 86, 88, 5, shade, 2.5);
/**
 * Here x is the left edge and y the height where the arch begins, half the width below its top.
 * With 36, 60 and 24, the sides rise from 86 to 60 and the arch peaks at 48.
 */
const doorway = (x: number, y: number, width: number, colour: string): string =>
  path(`M${x} 86V${y}a${width / 2} ${width / 2} 0 0 1 ${width} 0V86z`, colour);
/**
 * Unlike in doorway, x is the middle, and y is the flat base. With 48, 34 and 13 it spans 35 to 61
 * and peaks at 21.
 */
const dome = (x: number, y: number, radius: number, colour: string): string =>
  path(`M${x - radius} ${y}a${radius} ${radius} 0 0 1 ${2 * radius} 0z`, colour);
/**
 * Panes of 4 by 6 in steps of 8 across and 10 down. Two columns and six rows from 41, 20 therefore
 * end at 53, 76.
 */
const windows = (x: number, y: number, columns: number, rows: number, colour: string): string =>
  times(rows, (row) => times(columns, (column) => rect(x + column * 8, y + row * 10, 4, 6, colour, 1)));

/** A gate by the sea. */
const mumbai = (look: Look): Drawing =>
  building(
    ground(look),
    rect(14, 40, 68, 46, look.wall, 2),
    rect(10, 34, 76, 8, look.shade, 2),
    ...[18, 66].map((x) => rect(x, 20, 12, 16, look.wall, 2) + dome(x + 6, 20, 7, look.shade)),
    dome(48, 34, 13, look.shade),
    doorway(36, 60, 24, look.light),
    doorway(18, 68, 12, look.light),
    doorway(66, 68, 12, look.light),
    circle(48, 18, 3, look.accent),
  );

/** A parliament with columns and domes. */
const bengaluru = (look: Look): Drawing =>
  building(
    ground(look),
    dome(48, 30, 14, look.shade),
    circle(48, 13, 3, look.accent),
    ...[18, 78].map((x) => dome(x, 42, 7, look.shade)),
    rect(30, 30, 36, 14, look.wall, 2),
    rect(8, 42, 80, 8, look.shade, 2),
    rect(12, 50, 72, 30, look.light),
    times(7, (index) => rect(12 + index * 11, 50, 6, 30, look.wall, 1)),
    rect(6, 79, 84, 8, look.shade, 2),
  );

/** A bridge of steel. */
const kolkata = (look: Look): Drawing =>
  building(
    stroke('M4 66Q14 54 26 26M26 26Q48 62 70 26M70 26Q82 54 92 66', look.wall, 5),
    ...[26, 70].map((x) => rect(x - 4, 20, 8, 66, look.shade, 2)),
    ...[14, 36, 48, 60, 82].map((x) => stroke(`M${x} ${x === 48 ? 46 : 50}V68`, look.wall, 2.5)),
    rect(2, 66, 92, 7, look.shade, 2),
    stroke('M6 88q7-5 14 0t14 0t14 0t14 0t14 0t14 0', look.accent, 3),
  );

/** The tower of a temple. */
const chennai = (look: Look): Drawing =>
  building(
    ground(look),
    times(5, (floor) => {
      // Half the width, from 30 at the bottom to 11.6 at the fifth floor, which makes the tower
      // taper.
      const half = 30 - floor * 4.6;
      // Floors rise by 11 but are 16 high, so each one covers the top 5 of the floor below and no
      // gap opens. The wall painted after the loop covers the lowest floor again and hides where
      // the second overlaps it.
      const y = 70 - floor * 11;
      return rect(48 - half, y, 2 * half, 16, floor % 2 ? look.shade : look.wall, 2);
    }),
    rect(18, 70, 60, 16, look.wall, 2),
    ...[40, 48, 56].map((x) => circle(x, 22, 3, look.accent)),
    doorway(41, 70, 14, look.light),
  );

/** Four minarets around a gate. */
const hyderabad = (look: Look): Drawing =>
  building(
    ground(look),
    rect(22, 44, 52, 42, look.wall, 2),
    ...[14, 70].map((x) => rect(x, 22, 12, 64, look.shade, 2) + dome(x + 6, 22, 7, look.accent)),
    rect(22, 38, 52, 7, look.shade, 2),
    doorway(35, 66, 26, look.light),
    windows(35, 48, 4, 1, look.light),
  );

/** The gate of a fort. */
const pune = (look: Look): Drawing =>
  building(
    ground(look),
    rect(26, 40, 44, 46, look.wall, 2),
    ...[6, 66].map((x) => path(`M${x} 86l3-46h18l3 46z`, look.shade)),
    ...[9, 69].map((x) => times(3, (index) => rect(x + index * 7, 33, 4, 9, look.shade, 1))),
    rect(28, 24, 40, 14, look.wall, 2),
    path('M24 25 48 12l24 13z', look.shade),
    doorway(37, 62, 22, look.light),
    stroke('M48 12V4l10 3-10 3', look.accent, 2.5),
  );

/** An arch on a wide road. */
const delhi = (look: Look): Drawing =>
  building(
    ground(look),
    rect(22, 30, 52, 56, look.wall, 2),
    rect(18, 26, 60, 8, look.shade, 2),
    rect(28, 18, 40, 8, look.wall, 2),
    rect(36, 11, 24, 7, look.shade, 2),
    doorway(35, 58, 26, look.light),
    rect(22, 48, 13, 4, look.shade),
    rect(61, 48, 13, 4, look.shade),
    circle(48, 78, 4, look.accent),
  );

/** Towers of flats. */
const noida = (look: Look): Drawing =>
  building(
    ground(look),
    rect(10, 34, 24, 52, look.shade, 3),
    rect(36, 12, 26, 74, look.wall, 3),
    rect(64, 44, 22, 42, look.shade, 3),
    windows(15, 42, 2, 4, look.light),
    windows(41, 20, 2, 6, look.accent),
    windows(69, 52, 2, 3, look.light),
  );

/** Offices of glass. */
const gurgaon = (look: Look): Drawing =>
  building(
    ground(look),
    path('M12 86V30l28-12v68z', look.wall),
    path('M40 86V18l14 8v60z', look.shade),
    path('M58 86V44q0-12 14-12t14 12v42z', look.wall),
    times(5, (row) => stroke(`M17 ${40 + row * 9}l18-5`, look.light, 2.5)),
    times(4, (row) => stroke(`M63 ${48 + row * 9}h18`, look.accent, 2.5)),
  );

/** A mosque's carved windows. */
const ahmedabad = (look: Look): Drawing =>
  building(
    ground(look),
    rect(10, 38, 76, 48, look.wall, 2),
    rect(6, 32, 84, 8, look.shade, 2),
    ...[26, 48, 70].map((x) => dome(x, 32, 9, look.shade)),
    ...[17, 39, 61].map((x) => doorway(x, 60, 18, look.light)),
    ...[26, 48, 70].map((x) => stroke(`M${x} 86V58M${x} 72l-6-7M${x} 72l6-7`, look.accent, 2.2)),
  );

const anyCity = (look: Look): Drawing =>
  building(
    ground(look),
    rect(12, 46, 24, 40, look.shade, 3),
    rect(38, 22, 24, 64, look.wall, 3),
    path('M62 60l13-12 13 12v26H62z', look.shade),
    windows(18, 54, 2, 3, look.light),
    windows(44, 30, 2, 5, look.light),
    doorway(70, 72, 10, look.accent),
  );

/**
 * The cities that get both versions. The export adds anyCity by day, and hyderabad and ahmedabad
 * by night, which makes 9 light and 10 dark files. A key is the file's name, so renaming a
 * function here renames its picture.
 */
const cities = { mumbai, bengaluru, kolkata, chennai, pune, delhi, noida, gurgaon };
/**
 * With a margin of 2 on each side, a drawing of 96 is enlarged to 140.
 */
const size = 144;

/**
 * The mapped pairs are inferred as plain arrays, for which Object.fromEntries answers with any.
 * The cast gives draw.ts a proper type again.
 */
export const pictures = {
  'packages/common/assets/img/cities': Object.fromEntries([
    ...Object.entries({ ...cities, anyCity }).map(([name, draw]) => [
      `${name}.webp`,
      boxed(draw(DAY), size, size, 2),
    ]),
    ...Object.entries({ ...cities, hyderabad, ahmedabad }).map(([name, draw]) => [
      `${name}Dark.webp`,
      boxed(draw(NIGHT), size, size, 2),
    ]),
  ]) as Record<string, Drawing>,
};
