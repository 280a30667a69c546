import { crc32, deflateRawSync } from 'node:zlib';

// The little of the Lottie format that our animations need.

type Value = number | readonly number[];
type Json = { readonly [key: string]: unknown };

/** A value, or what it is at certain frames, each `{ frame: value }`; between them it eases from one to the next. */
export type Motion<T extends Value = Value> = T | { readonly [frame: number]: T };

const list = (value: Value): readonly number[] => (typeof value === 'number' ? [value] : value);

const isStill = (motion: Motion): motion is Value => typeof motion === 'number' || Array.isArray(motion);

const property = (motion: Motion, [leave, arrive]: readonly [number, number] = [0.42, 0.58]): Json => {
  if (isStill(motion)) return { a: 0, k: motion };
  const ease = { o: { x: [leave], y: [0] }, i: { x: [arrive], y: [1] } };
  const keys = Object.entries(motion).map(([frame, value]) => ({
    t: Number(frame),
    s: list(value),
    ...ease,
  }));
  return { a: 1, k: keys };
};

/** "#rrggbb" as the format writes it. */
const channels = (colour: string): number[] => [
  ...[1, 3, 5].map((at) => Number.parseInt(colour.slice(at, at + 2), 16) / 255),
  1,
];

export const oval = (x: number, y: number, size: number): Json => ({
  ty: 'el',
  p: property([x, y]),
  s: property([size, size]),
});

export const box = (x: number, y: number, width: number, height: number, round = 0): Json => ({
  ty: 'rc',
  p: property([x + width / 2, y + height / 2]),
  s: property([width, height]),
  r: property(round),
});

/** Straight lines through points, given as x, y, x, y … */
export const outline = (numbers: readonly number[], closed = false): Json => {
  const points = numbers.flatMap((x, index) => (index % 2 ? [] : [[x, numbers[index + 1]]]));
  const straight = points.map(() => [0, 0]);
  return { ty: 'sh', ks: { a: 0, k: { c: closed, v: points, i: straight, o: straight } } };
};

export const fill = (colour: string, opacity: Motion<number> = 100): Json => ({
  ty: 'fl',
  c: property(channels(colour)),
  o: property(opacity),
  r: 1,
});

/** A light that fades from its middle outwards, given as `{ part of the way: [colour, opacity] }`. */
export const glow = (
  [x, y]: readonly [number, number],
  reach: number,
  stops: Readonly<Record<number, readonly [colour: string, opacity: number]>>,
  opacity: Motion<number> = 100,
): Json => {
  const all = Object.entries(stops)
    .map(([at, [colour, part]]) => ({ at: Number(at), colour, part }))
    .sort((one, other) => one.at - other.at);
  const colours = all.flatMap(({ at, colour }) => [at, ...channels(colour).slice(0, 3)]);
  const opacities = all.flatMap(({ at, part }) => [at, part]);
  return {
    ty: 'gf',
    t: 2,
    o: property(opacity),
    r: 1,
    g: { p: all.length, k: { a: 0, k: [...colours, ...opacities] } },
    s: property([x, y]),
    e: property([x + reach, y]),
    h: property(0),
    a: property(0),
  };
};

/** Colours along a line, given as `{ part of the way: colour }`. */
export const blend = (
  from: readonly [number, number],
  to: readonly [number, number],
  stops: Readonly<Record<number, string>>,
): Json => {
  const all = Object.entries(stops).sort(([one], [other]) => Number(one) - Number(other));
  return {
    ty: 'gf',
    t: 1,
    o: property(100),
    r: 1,
    g: {
      p: all.length,
      k: { a: 0, k: all.flatMap(([at, colour]) => [Number(at), ...channels(colour).slice(0, 3)]) },
    },
    s: property(from),
    e: property(to),
  };
};

export const line = (colour: string, width: number, opacity: Motion<number> = 100): Json => ({
  ty: 'st',
  c: property(channels(colour)),
  o: property(opacity),
  w: property(width),
  lc: 2,
  lj: 2,
});

/** Shows a line from `start` to `end` percent of its length. */
export const trim = (start: Motion<number>, end: Motion<number>): Json => ({
  ty: 'tm',
  s: property(start),
  e: property(end),
  o: property(0),
  m: 1,
});

interface Stance {
  /** What it turns and grows around. */
  around?: readonly [number, number];
  move?: Motion<readonly [number, number]>;
  /** In degrees, at an even pace. */
  turn?: Motion<number>;
  grow?: Motion<readonly [number, number]>;
  opacity?: Motion<number>;
}

const stance = ({
  around = [0, 0],
  move = around,
  turn = 0,
  grow = [100, 100],
  opacity = 100,
}: Stance): Json => ({
  a: property(around),
  p: property(move),
  r: property(turn, [0, 1]),
  s: property(grow),
  o: property(opacity),
});

/** Shapes that are painted together. The first lies on top. */
export const shapes = (parts: readonly Json[], how: Stance = {}): Json => ({
  ty: 'gr',
  it: [...parts, { ty: 'tr', ...stance(how) }],
});

export interface Animation {
  width: number;
  height: number;
  frames: number;
  /** The first lies on top. */
  shapes: readonly Json[];
}

const FRAMES_A_SECOND = 60;

const animationJson = ({ width, height, frames, shapes: parts }: Animation): Json => ({
  v: '5.7.0',
  fr: FRAMES_A_SECOND,
  ip: 0,
  op: frames,
  w: width,
  h: height,
  ddd: 0,
  assets: [],
  layers: [{ ty: 4, ind: 1, ip: 0, op: frames, st: 0, sr: 1, bm: 0, ks: stance({}), shapes: parts }],
});

/** A zip file that comes out the same every time. */
const zip = (files: Readonly<Record<string, string>>): Buffer => {
  const bodies: Buffer[] = [];
  const index: Buffer[] = [];
  let offset = 0;
  for (const [name, content] of Object.entries(files)) {
    const packed = deflateRawSync(content, { level: 9 });
    const shared = Buffer.alloc(26);
    shared.writeUInt16LE(20, 0); // version needed
    shared.writeUInt16LE(8, 4); // deflated
    shared.writeUInt16LE(0x21, 8); // 1 January 1980
    shared.writeUInt32LE(crc32(content), 10);
    shared.writeUInt32LE(packed.length, 14);
    shared.writeUInt32LE(Buffer.byteLength(content), 18);
    shared.writeUInt16LE(name.length, 22);
    const place = Buffer.alloc(14);
    place.writeUInt32LE(offset, 10);
    const body = Buffer.concat([Buffer.from('PK\x03\x04'), shared, Buffer.from(name), packed]);
    index.push(Buffer.from('PK\x01\x02\x14\x00'), shared, place, Buffer.from(name));
    bodies.push(body);
    offset += body.length;
  }
  const contents = Buffer.concat(index);
  const end = Buffer.alloc(18);
  end.writeUInt16LE(bodies.length, 4);
  end.writeUInt16LE(bodies.length, 6);
  end.writeUInt32LE(contents.length, 8);
  end.writeUInt32LE(offset, 12);
  return Buffer.concat([...bodies, contents, Buffer.from('PK\x05\x06'), end]);
};

export const toDotLottie = (animation: Animation): Buffer =>
  zip({
    'manifest.json': JSON.stringify({
      version: '1.0',
      author: 'Tavreno',
      generator: 'tools/pictures',
      animations: [{ id: 'main', loop: true, autoplay: false, speed: 1, direction: 1 }],
    }),
    'animations/main.json': JSON.stringify(animationJson(animation)),
  });
