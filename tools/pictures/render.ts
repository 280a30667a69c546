import sharp from 'sharp';
import type { Drawing } from './drawing';

/** Pixels for each unit of the drawing. Small things need the finest screens' sharpness most. */
const density = ({ width, height }: Drawing): number => {
  const side = Math.max(width, height);
  if (side <= 64) return 4;
  return side <= 400 ? 3 : 2;
};

export const toWebp = (drawing: Drawing): Promise<Buffer> => {
  const { width, height, svg } = drawing;
  const pixels = density(drawing);
  const document =
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width * pixels}" height="${height * pixels}"` +
    ` viewBox="0 0 ${width} ${height}">${svg}</svg>`;
  return sharp(Buffer.from(document)).webp({ nearLossless: true, quality: 60, effort: 6 }).toBuffer();
};
