/** Short forms of the SVG elements that the objects are made of. */
type Paint = Record<string, string | number>;

const attributes = (paint: Paint): string =>
  Object.entries(paint)
    .map(([name, value]) => ` ${name}="${value}"`)
    .join('');

export const rect = (
  x: number,
  y: number,
  width: number,
  height: number,
  fill: string,
  rx = 0,
  more: Paint = {},
): string => `<rect${attributes({ x, y, width, height, fill, rx, ...more })}/>`;

export const circle = (cx: number, cy: number, r: number, fill: string, more: Paint = {}): string =>
  `<circle${attributes({ cx, cy, r, fill, ...more })}/>`;

export const ellipse = (
  cx: number,
  cy: number,
  rx: number,
  ry: number,
  fill: string,
  more: Paint = {},
): string => `<ellipse${attributes({ cx, cy, rx, ry, fill, ...more })}/>`;

export const path = (d: string, fill: string, more: Paint = {}): string =>
  `<path${attributes({ d, fill, ...more })}/>`;

/** A line with round ends. */
export const stroke = (d: string, colour: string, width: number, more: Paint = {}): string =>
  path(d, 'none', {
    stroke: colour,
    'stroke-width': width,
    'stroke-linecap': 'round',
    'stroke-linejoin': 'round',
    ...more,
  });

/** A filled shape whose corners are rounded by `round`. */
export const soft = (d: string, fill: string, round: number): string =>
  path(d, fill, { stroke: fill, 'stroke-width': round, 'stroke-linejoin': 'round' });

export const group = (more: Paint, ...parts: readonly string[]): string =>
  `<g${attributes(more)}>${parts.join('')}</g>`;

export const times = (count: number, part: (index: number) => string): string =>
  Array.from({ length: count }, (_, index) => part(index)).join('');

let clips = 0;
/** Shows `content` only where `outline` is filled. */
export const clipped = (outline: string, ...content: readonly string[]): string => {
  clips += 1;
  return `<clipPath id="clip${clips}">${outline}</clipPath><g clip-path="url(#clip${clips})">${content.join('')}</g>`;
};

let fades = 0;
/** A colour that changes along the shape, given as `{ part of the way: colour }`; `x2` and `y2` say where it leads. */
export const fade = (
  stops: Readonly<Record<number, string>>,
  { x2 = 0, y2 = 1 } = {},
): { fill: string; defs: string } => {
  fades += 1;
  const all = Object.entries(stops)
    .sort(([one], [other]) => Number(one) - Number(other))
    .map(([offset, colour]) => `<stop offset="${offset}" stop-color="${colour}"/>`);
  return {
    fill: `url(#fade${fades})`,
    defs: `<linearGradient id="fade${fades}" x1="0" y1="0" x2="${x2}" y2="${y2}">${all.join('')}</linearGradient>`,
  };
};
