import sharp from 'sharp';

const WIDTH = 640;
const HEIGHT = 360;
/** How long each picture stands, in milliseconds. */
const STAYS = 1500;

/** A size in four bytes, the first of which says so. */
const sizeOf = (length: number): Buffer => {
  const size = Buffer.alloc(4);
  size.writeUInt32BE(0x10000000 + length);
  return size;
};

const element = (id: string, ...content: readonly Buffer[]): Buffer => {
  const body = Buffer.concat(content);
  return Buffer.concat([Buffer.from(id, 'hex'), sizeOf(body.length), body]);
};
const number = (id: string, value: number): Buffer => {
  const bytes = Buffer.alloc(4);
  bytes.writeUInt32BE(value);
  return element(id, bytes);
};
const text = (id: string, value: string): Buffer => element(id, Buffer.from(value));
const float = (id: string, value: number): Buffer => {
  const bytes = Buffer.alloc(8);
  bytes.writeDoubleBE(value);
  return element(id, bytes);
};

/** A WebP picture is a frame of VP8 with 20 bytes before it. */
const frameOf = async (picture: string): Promise<Buffer> => {
  const webp = await sharp(picture).resize(WIDTH, HEIGHT).flatten().webp({ quality: 70 }).toBuffer();
  return webp.subarray(20, 20 + webp.readUInt32LE(16));
};

const HEADER = element(
  '1a45dfa3',
  number('4286', 1),
  number('42f7', 1),
  number('42f2', 4),
  number('42f3', 8),
  text('4282', 'webm'),
  number('4287', 2),
  number('4285', 2),
);

const TRACK = element(
  'ae',
  number('d7', 1),
  number('73c5', 1),
  number('83', 1),
  text('86', 'V_VP8'),
  element('e0', number('b0', WIDTH), number('ba', HEIGHT)),
);

/** A silent WebM video that shows one picture after the other. */
export const pictureVideo = async (pictures: readonly string[]): Promise<Buffer> => {
  const frames = await Promise.all(pictures.map(frameOf));
  // The last one stays as long as the others by being shown twice.
  const clusters = [...frames, ...frames.slice(-1)].map((frame, index) =>
    element('1f43b675', number('e7', index * STAYS), element('a3', Buffer.from([0x81, 0, 0, 0x80]), frame)),
  );
  const info = element(
    '1549a966',
    number('2ad7b1', 1_000_000),
    float('4489', frames.length * STAYS),
    text('4d80', 'Tavreno'),
    text('5741', 'Tavreno'),
  );
  return Buffer.concat([HEADER, element('18538067', info, element('1654ae6b', TRACK), ...clusters)]);
};
