// Draws all pictures and animations, and lays the app's fonts beside them:
//   npx tsx tools/pictures/draw.ts [part of a path]
// What it draws is committed. A feature brings its own: a file in features/ that exports `pictures`, `animations` or
// both, by folder and by file. What several share is a row in pictures.ts or, if it moves, in the table below.
import { copyFile, mkdir, mkdtemp, rm, writeFile } from 'node:fs/promises';
import { readdirSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { buttonDots, cardInRing, coinsIntoHouse, houseTile, spinner } from './animations';
import type { Drawing } from './drawing';
import { toDotLottie, type Animation } from './lottie';
import { pictures } from './pictures';
import { toWebp } from './render';

const animations: Record<string, Animation> = {
  'packages/common/assets/lottie/ButtonLoader.lottie': buttonDots(),
  'packages/common/assets/lottie/centerLoader.lottie': houseTile(),
  'packages/common/assets/lottie/creditLoader.lottie': cardInRing(),
  'packages/common/assets/lottie/loader.lottie': spinner(),
  'packages/common/assets/lottie/rentPayLoader.lottie': coinsIntoHouse(),
  'packages/Velto/fintech/base/assets/lottie/ButtonLoader.lottie': buttonDots(),
  'packages/Velto/fintech/base/assets/lottie/loader.lottie': spinner(),
};

interface Feature {
  pictures?: Record<string, Record<string, Drawing>>;
  animations?: Record<string, Animation>;
}

const features = readdirSync(path.join(import.meta.dirname, 'features')).map(
  (file) => require(`./features/${file}`) as Feature,
);

const fonts: Record<string, string> = {
  'Rubik-Regular.ttf': '400Regular/Rubik_400Regular.ttf',
  'Rubik-Medium.ttf': '500Medium/Rubik_500Medium.ttf',
  'Rubik-Bold.ttf': '700Bold/Rubik_700Bold.ttf',
  'Rubik-LICENSE.txt': 'LICENSE_FONT',
};

const root = path.resolve(import.meta.dirname, '../..');
const fontFolder = path.join(root, 'packages/common/assets/fonts');
const rubik = path.dirname(require.resolve('@expo-google-fonts/rubik/package.json'));

/** Pictures with letters find Rubik on any machine. */
const provideFont = async (folder: string): Promise<void> => {
  const settings = path.join(folder, 'fonts.conf');
  await writeFile(settings, `<fontconfig><dir>${rubik}</dir><cachedir>${folder}</cachedir></fontconfig>`);
  process.env.FONTCONFIG_FILE = settings;
};

const main = async (): Promise<void> => {
  const wanted = process.argv[2] ?? '';
  const save = async (file: string, make: () => Buffer | Promise<Buffer>): Promise<void> => {
    if (!file.includes(wanted)) return;
    const target = path.join(root, file);
    await mkdir(path.dirname(target), { recursive: true });
    await writeFile(target, await make());
    console.log(file);
  };

  const scratch = await mkdtemp(path.join(tmpdir(), 'pictures-'));
  try {
    await provideFont(scratch);
    for (const drawn of [pictures, ...features.map((feature) => feature.pictures ?? {})])
      for (const [folder, files] of Object.entries(drawn))
        for (const [name, drawing] of Object.entries(files))
          await save(`${folder}/${name}`, () => toWebp(drawing));
  } finally {
    await rm(scratch, { recursive: true });
  }
  for (const moving of [animations, ...features.map((feature) => feature.animations ?? {})])
    for (const [file, animation] of Object.entries(moving)) await save(file, () => toDotLottie(animation));
  await mkdir(fontFolder, { recursive: true });
  for (const [name, source] of Object.entries(fonts))
    await copyFile(path.join(rubik, source), path.join(fontFolder, name));
};

void main();
