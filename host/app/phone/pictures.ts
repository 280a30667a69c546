/**
 * Loads pictures and answers with a smaller copy or with a figure about them. One helper fetches
 * and scales for all; the copy is encoded straight from its canvas, while brightness and blur are
 * both worked out from a list of grey values.
 */
const draw = async (url: string, width?: number, height?: number): Promise<OffscreenCanvas> => {
  const picture = await createImageBitmap(await (await fetch(url)).blob());
  // One scale for both sides keeps the proportions. A 4000 × 3000 picture asked for at 800 × 800
  // gets the least of 1, 0.2 and 0.267, and becomes 800 × 600. A side left out sets no limit.
  const scale = Math.min(
    1,
    (width ?? picture.width) / picture.width,
    (height ?? picture.height) / picture.height,
  );
  const canvas = new OffscreenCanvas(Math.round(picture.width * scale), Math.round(picture.height * scale));
  canvas.getContext('2d')?.drawImage(picture, 0, 0, canvas.width, canvas.height);
  return canvas;
};

const MEASURED_SIZE = 400;

/** The brightness of each pixel, from 0 to 255, row by row. */
const greys = async (url: string): Promise<{ width: number; values: number[] }> => {
  const canvas = await draw(url, MEASURED_SIZE, MEASURED_SIZE);
  const pixels = canvas.getContext('2d')?.getImageData(0, 0, canvas.width, canvas.height).data ?? [];
  const values: number[] = [];
  // Four bytes make a pixel, and the fourth, its opacity, is left out. The weights add up to 1, so
  // white stays 255.
  for (let at = 0; at < pixels.length; at += 4)
    values.push(0.299 * (pixels[at] ?? 0) + 0.587 * (pixels[at + 1] ?? 0) + 0.114 * (pixels[at + 2] ?? 0));
  return { width: canvas.width, values };
};

/**
 * An empty list gives 0, because the sum is divided by 1 instead of by 0.
 */
const mean = (values: number[]): number =>
  values.reduce((sum, value) => sum + value, 0) / (values.length || 1);

/** The address of a copy that fits the size; never larger than the picture itself. */
export const resizeImage = async (
  url: string,
  width: number,
  height: number,
  quality: number,
): Promise<string> => {
  const canvas = await draw(url, width, height);
  return URL.createObjectURL(await canvas.convertToBlob({ type: 'image/jpeg', quality: quality / 100 }));
};

export const calculateBrightness = async (url: string): Promise<number> => mean((await greys(url)).values);

/** How much neighbouring pixels differ: a blurred picture has few edges and a low figure. */
export const calculateBlur = async (url: string): Promise<number> => {
  const { width, values } = await greys(url);
  const at = (index: number): number => values[index] ?? 0;
  // In an even area the four neighbours cancel the pixel out: 4 × 100 − 4 × 100 = 0. A pixel of
  // 200 among 100s gives −400. Pixels on the rim are dropped, as they lack a neighbour or would
  // take one from another row.
  const edges = values
    .map((value, i) => at(i - width) + at(i - 1) + at(i + 1) + at(i + width) - 4 * value)
    .filter((_, i) => i % width > 0 && i % width < width - 1 && i >= width && i < values.length - width);
  const middle = mean(edges);
  return mean(edges.map((edge) => (edge - middle) ** 2));
};
