/*
 * Turns a handful of offers into campaign artwork in several sizes. An offer holds words, two
 * colours and a scene of 170 by 130, and each form function lays the same offer out on its own
 * canvas, so a change to an offer reaches the forms it is listed for. Later parts are painted over
 * earlier ones, hence the order of background, scene and words. The table at the end crosses
 * offers with forms and names the files, while article pictures are drawn on request from the same
 * offers.
 */
import type { Drawing } from './drawing';
import { drawing, put } from './drawing';
import { text } from './icons';
import * as it from './objects';
import { palette as p } from './palette';
import { circle, clipped, ellipse, fade, path, rect } from './shapes';

/**
 * The forms take what they have room for: the banner alone draws the action, and the card, the
 * round and the article picture leave out the note.
 */
interface Offer {
  /** In two lines. */
  title: readonly [string, string];
  /**
   * Goes whole into a single text call, at sizes from 15 in the strip to 27 in the poster, so its
   * length has to suit each form it is listed for.
   */
  note: string;
  /** What a press promises. */
  action: string;
  /**
   * The two ends of the background gradient. The first also colours the action's letters on the
   * banner's white button, so it has to be dark enough to read there.
   */
  ground: readonly [from: string, to: string];
  /**
   * Forms scale it by height, and the width follows: 300 high in the poster makes it about 392
   * wide, inside a card of 471. A wider scene could run into the words of the banner or the strip.
   */
  scene: Drawing;
}

/**
 * Checked with satisfies and not annotated as a Record, so that the keys stay known and a misspelt
 * offer name fails to compile. The keys also begin the file names, so renaming one renames its
 * pictures.
 */
const offers = {
  'rent-by-card': {
    title: ['Pay rent with', 'your credit card'],
    note: '45 days to pay, and points on top',
    action: 'Pay rent',
    ground: [p.deep, '#7a3fe8'],
    scene: drawing(
      170,
      130,
      put(it.house(), { x: 72, y: 128, height: 104 }),
      put(it.bankCard(p.coral, p.night), { x: 118, y: 130, height: 56, turn: -10 }),
      put(it.coin(), { x: 142, y: 62, height: 34 }),
      put(it.sparkle(), { x: 112, y: 30, height: 14 }),
    ),
  },
  'home-loan': {
    title: ['Home loans', 'from 8.35% p.a.'],
    note: 'Offers of 18 banks on one page',
    action: 'Compare',
    ground: ['#0f7d5c', '#1cb98a'],
    scene: drawing(
      170,
      130,
      put(it.tower({ floors: 4, wall: p.mint, window: p.white }), {
        x: 40,
        y: 128,
        height: 98,
        opacity: 0.5,
      }),
      put(it.house({ roof: p.deep }), { x: 84, y: 129, height: 100 }),
      put(it.coinStack(5), { x: 142, y: 130, height: 50 }),
      put(it.percent(), { x: 140, y: 72, height: 42 }),
    ),
  },
  movers: {
    title: ['Shifting soon?', 'Take ₹500 off'],
    note: 'Packing and insurance included',
    action: 'Get a quote',
    ground: ['#c2411c', '#f2803a'],
    scene: drawing(
      170,
      130,
      put(it.truck(), { x: 88, y: 130, height: 94 }),
      put(it.parcel(), { x: 26, y: 130, height: 34 }),
      put(it.parcel(), { x: 28, y: 96, height: 24 }),
      put(it.cloud(), { x: 130, y: 26, height: 14, opacity: 0.7 }),
    ),
  },
  agreement: {
    title: ['Rent agreement', 'at your doorstep'],
    note: 'Stamped and signed in 2 days',
    action: 'Start now',
    ground: ['#2f5fd0', '#6f9dfb'],
    scene: drawing(
      170,
      130,
      put(it.agreement(), { x: 62, y: 130, height: 118, turn: -5 }),
      put(it.person({ top: p.amber, hair: 'bun', kurta: true, left: [8, 50, 0, 36] }), {
        x: 128,
        y: 130,
        height: 116,
      }),
    ),
  },
  photos: {
    title: ['Free photo shoot', 'of your home'],
    note: 'Homes with good photos get 3 times the calls',
    action: 'Book',
    ground: [p.deep, '#7a3fe8'],
    scene: drawing(
      170,
      130,
      put(it.house(), { x: 58, y: 130, height: 110 }),
      put(it.camera(), { x: 122, y: 130, height: 66 }),
      put(it.sparkle(), { x: 120, y: 50, height: 24 }),
    ),
  },
  'tenant-check': {
    title: ['Know your tenant', 'before you sign'],
    note: 'Identity, address and court records for ₹299',
    action: 'Check',
    ground: ['#0f7d5c', '#1cb98a'],
    scene: drawing(
      170,
      130,
      put(it.idCard(), { x: 70, y: 124, height: 100, turn: -5 }),
      put(it.shield(it.tick(p.white), p.purple), { x: 130, y: 130, height: 82 }),
    ),
  },
} satisfies Record<string, Offer>;

/** Rounded, with clear edges, so that neighbours in a row stand apart. */
const banner = ({ title, note, action, ground, scene }: Offer): Drawing => {
  // Runs mostly sideways and slightly down. The button further below is sized by counting letters:
  // "Pay rent" has 8, which gives 8 * 9.6 + 34 = 110.8, and its text is centred at 28 + 55.4 =
  // 83.4. Width and centre repeat the same sum, so change both together.
  const sky = fade({ 0: ground[0], 1: ground[1] }, { x2: 1, y2: 0.3 });
  return drawing(
    483,
    190,
    sky.defs,
    clipped(
      rect(6, 0, 471, 190, p.white, 20),
      rect(0, 0, 483, 190, sky.fill),
      circle(396, 96, 112, p.white, { opacity: 0.09 }),
      circle(396, 96, 78, p.white, { opacity: 0.09 }),
      path('M250 190q50-34 130-30t110 4v26z', p.night, { opacity: 0.22 }),
      put(scene, { x: 388, y: 174, height: 134 }),
      text(title[0], 28, 50, 29, p.white, { anchor: 'start' }),
      text(title[1], 28, 84, 29, p.white, { anchor: 'start' }),
      text(note, 28, 112, 15.5, p.white, { anchor: 'start', weight: 400 }),
      rect(28, 130, action.length * 9.6 + 34, 38, p.white, 19),
      text(action, 28 + (action.length * 9.6 + 34) / 2, 155, 17, ground[0], { weight: 500 }),
    ),
  );
};

/** Low, for the seller's pages. */
const strip = ({ title, note, ground, scene }: Offer): Drawing => {
  // The title's two lines are joined into one here. The scene is about 94 wide around x 420, so
  // words that start at 24 have until roughly 373 before they meet it.
  const sky = fade({ 0: ground[0], 1: ground[1] }, { x2: 1, y2: 0 });
  return drawing(
    481,
    84,
    sky.defs,
    clipped(
      rect(5, 0, 471, 84, p.white, 14),
      rect(0, 0, 481, 84, sky.fill),
      circle(420, 46, 62, p.white, { opacity: 0.1 }),
      put(scene, { x: 420, y: 80, height: 72 }),
      text(title.join(' '), 24, 37, 20, p.white, { anchor: 'start', weight: 500 }),
      text(note, 24, 62, 15, p.white, { anchor: 'start', weight: 400 }),
    ),
  );
};

/** A card with its shadow; two of them overlap by their clear edges. */
const poster = ({ title, note, ground, scene }: Offer): Drawing => {
  // The shadow is painted before the card and outside its clipping. It reaches from 578 to 606 and
  // the card ends at 588, so just the lower part shows beneath the edge.
  const sky = fade({ 0: ground[0], 1: ground[1] });
  return drawing(
    575,
    674,
    sky.defs,
    ellipse(287, 592, 220, 14, p.night, { opacity: 0.12 }),
    clipped(
      rect(52, 12, 471, 576, p.white, 42),
      rect(52, 12, 471, 576, sky.fill),
      circle(287, 420, 230, p.white, { opacity: 0.1 }),
      circle(287, 420, 160, p.white, { opacity: 0.1 }),
      path('M40 588v-60q120-46 260-30t240 10v80z', p.night, { opacity: 0.2 }),
      put(scene, { x: 287, y: 558, height: 300 }),
      text(title[0], 287, 86, 48, p.white),
      text(title[1], 287, 142, 48, p.white),
      text(note, 287, 194, 27, p.white, { weight: 400 }),
    ),
  );
};

/** Fills a phone. The top and the bottom stay free for the player's own bars and button. */
const story = ({ title, note, ground, scene }: Offer): Drawing => {
  // The first title line has its baseline at 130 and the scene stands at 510 of 640, so the strips
  // above and below hold nothing but background. Keep new parts between them.
  const sky = fade({ 0: ground[0], 1: ground[1] });
  return drawing(
    360,
    640,
    sky.defs,
    rect(0, 0, 360, 640, sky.fill),
    circle(180, 390, 170, p.white, { opacity: 0.1 }),
    circle(180, 390, 118, p.white, { opacity: 0.1 }),
    path('M0 490q90-30 190-18t170-4v172H0z', p.night, { opacity: 0.2 }),
    put(scene, { x: 180, y: 510, height: 226 }),
    text(title[0], 180, 130, 34, p.white),
    text(title[1], 180, 172, 34, p.white),
    text(note, 180, 210, 17, p.white, { weight: 400 }),
  );
};

/** A story on its page: the card that opens it, and the small round that is left of it while scrolling. */
const storyCard = ({ title, ground, scene }: Offer): Drawing => {
  // The clip covers the whole canvas and rounds its corners. There is no room for the note, and a
  // title line wider than 120 would be cut at both sides.
  const sky = fade({ 0: ground[0], 1: ground[1] });
  return drawing(
    120,
    160,
    sky.defs,
    clipped(
      rect(0, 0, 120, 160, p.white, 14),
      rect(0, 0, 120, 160, sky.fill),
      circle(60, 108, 54, p.white, { opacity: 0.12 }),
      put(scene, { x: 60, y: 150, height: 74 }),
      text(title[0], 60, 28, 13.5, p.white, { weight: 500 }),
      text(title[1], 60, 46, 13.5, p.white, { weight: 500 }),
    ),
  );
};

/**
 * Cut to a circle of radius 32. At a height of 36 the scene is about 47 wide, which puts its
 * corners some 30 from the centre, so the circle does not cut into it. A larger height would lose
 * the corners.
 */
const storyRound = ({ ground, scene }: Offer): Drawing => {
  const sky = fade({ 0: ground[0], 1: ground[1] });
  return drawing(
    64,
    64,
    sky.defs,
    clipped(
      circle(32, 32, 32, p.white),
      rect(0, 0, 64, 64, sky.fill),
      put(scene, { x: 32, y: 50, height: 36 }),
    ),
  );
};

/** Without words, for an article that tells of the offer. */
export const articlePicture = (name: keyof typeof offers): Drawing => {
  // Takes colours and scene alone, so changing an offer's words leaves its article pictures as
  // they were.
  const { ground, scene } = offers[name];
  const sky = fade({ 0: ground[0], 1: ground[1] }, { x2: 1, y2: 0.6 });
  return drawing(
    360,
    216,
    sky.defs,
    rect(0, 0, 360, 216, sky.fill),
    circle(180, 112, 112, p.white, { opacity: 0.09 }),
    circle(180, 112, 78, p.white, { opacity: 0.09 }),
    path('M0 192q90-20 190-14t170-2v40H0z', p.night, { opacity: 0.2 }),
    put(scene, { x: 180, y: 194, height: 158 }),
  );
};

/**
 * The keys end the file names, as in movers-round.webp. A form added here can be asked for, but
 * makes no file until a list in campaignPictures names it.
 */
const FORMS = { banner, strip, poster, story, card: storyCard, round: storyRound };

/**
 * Pairs each name with each form: four offers in five forms give 20 files, and two in two forms
 * give 4 more. The tuple type on the inner arrow keeps each pair a file and its drawing, and
 * flatMap removes just the outer nesting, which leaves the entries that Object.fromEntries needs.
 */
const inForms = (
  names: readonly (keyof typeof offers)[],
  forms: readonly (keyof typeof FORMS)[],
): [file: string, Drawing][] =>
  names.flatMap((name) =>
    forms.map((form): [string, Drawing] => [`${name}-${form}.webp`, FORMS[form](offers[name])]),
  );

/** The pictures that the campaign service of the stand-in back end hands out. */
export const campaignPictures: Record<string, Drawing> = Object.fromEntries([
  ...inForms(
    ['rent-by-card', 'home-loan', 'movers', 'agreement'],
    ['banner', 'poster', 'story', 'card', 'round'],
  ),
  ...inForms(['photos', 'tenant-check'], ['strip', 'round']),
]);
