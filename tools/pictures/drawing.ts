import { readFileSync } from 'node:fs';

/** SVG content in a box of its own size. Small drawings are put into larger ones. */
export interface Drawing {
  width: number;
  height: number;
  svg: string;
}

interface Place {
  /** Where the middle of its lower edge stands. */
  x: number;
  y: number;
  height?: number;
  turn?: number;
  flip?: boolean;
  opacity?: number;
}

export const drawing = (width: number, height: number, ...parts: readonly string[]): Drawing => ({
  width,
  height,
  svg: parts.join(''),
});

/** Stands one drawing in another. */
export const put = (
  thing: Drawing,
  { x, y, height = thing.height, turn = 0, flip = false, opacity = 1 }: Place,
): string => {
  const scale = height / thing.height;
  const moves = [
    `translate(${x} ${y - height / 2}) rotate(${turn}) scale(${flip ? -scale : scale} ${scale})`,
    `translate(${-thing.width / 2} ${-thing.height / 2})`,
  ];
  return `<g transform="${moves.join(' ')}" opacity="${opacity}">${thing.svg}</g>`;
};

/** The same drawing with empty room around it, or cut to a box. */
export const boxed = (thing: Drawing, width: number, height = width, margin = 0): Drawing => {
  const fitted = Math.min((width - 2 * margin) / thing.width, (height - 2 * margin) / thing.height);
  const own = thing.height * fitted;
  return drawing(width, height, put(thing, { x: width / 2, y: height / 2 + own / 2, height: own }));
};

const packageFile = (name: string): string => readFileSync(require.resolve(name), 'utf8');

interface IconLook {
  /** Of the line, on a grid of 24. */
  stroke?: number;
  fill?: string;
  turn?: number;
}

/** An icon of the lucide set, 24 by 24. */
export const lineIcon = (
  name: string,
  colour: string,
  { stroke = 2, fill = 'none', turn = 0 }: IconLook = {},
): Drawing => {
  const shapes = packageFile(`lucide-static/icons/${name}.svg`).replace(/^[^]*?<svg[^>]*>|<\/svg>/g, '');
  return drawing(
    24,
    24,
    `<g fill="${fill}" stroke="${colour}" stroke-width="${stroke}" stroke-linecap="round"`,
    ` stroke-linejoin="round" transform="rotate(${turn} 12 12)">${shapes}</g>`,
  );
};

/** The outline of another company's mark, 24 by 24. */
export const markPath = (name: string): string =>
  /<path d="([^"]+)"/.exec(packageFile(`simple-icons/icons/${name}.svg`))?.[1] ?? '';
