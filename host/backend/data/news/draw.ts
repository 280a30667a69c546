// Draws the pictures of the stand-in news site:
//   npx tsx host/backend/data/news/draw.ts [part of a name]
// What it draws is committed.
import { mkdir, writeFile } from 'node:fs/promises';
import path from 'node:path';
import { toWebp } from '../../../../tools/pictures/render';
import { scenes } from './scenes';

const folder = path.join(import.meta.dirname, 'pictures');

const main = async (): Promise<void> => {
  await mkdir(folder, { recursive: true });
  for (const [name, scene] of Object.entries(scenes)) {
    if (!name.includes(process.argv[2] ?? '')) continue;
    await writeFile(path.join(folder, `${name}.webp`), await toWebp(scene()));
    console.log(name);
  }
};

void main();
