import { boxed, drawing, lineIcon, put, type Drawing } from '../drawing';
import { house, key, sparkle, tower, tree } from '../objects';
import { circle, fade, rect, times } from '../shapes';

const PINK = '#f955a3';

const line = (text: string, y: number, size: number, colour: string, weight = 400): string =>
  `<text x="180" y="${y}" font-family="Rubik" font-size="${size}" font-weight="${weight}" text-anchor="middle" fill="${colour}">${text}</text>`;

/** One picture of the plan's story: what it shows stands on a hill of light, and two lines say what it is. */
const slide = (title: string, text: string, ...shown: readonly string[]): Drawing => {
  const night = fade({ 0: '#731241', 1: '#2b114b' });
  const light = fade({ 0: '#f955a3', 1: '#732270' });
  return drawing(
    360,
    640,
    night.defs,
    light.defs,
    rect(0, 0, 360, 640, night.fill),
    times(18, (index) =>
      circle((index * 97) % 360, 60 + ((index * 61) % 260), 1 + (index % 3), '#ffffff', {
        opacity: 0.15 + (index % 4) * 0.1,
      }),
    ),
    circle(180, 330, 130, light.fill, { opacity: 0.5 }),
    circle(180, 330, 100, light.fill, { opacity: 0.6 }),
    ...shown,
    line(title, 500, 25, '#ffffff', 700),
    line(text, 530, 15, 'rgba(255,255,255,0.75)'),
  );
};

export const pictures = {
  'host/backend/data/pictures/premium': {
    // The app gives them its own colour.
    'fact-languages.webp': boxed(lineIcon('languages', '#ffffff'), 48),
    'fact-years.webp': boxed(lineIcon('briefcase-business', '#ffffff'), 48),

    'story-home.webp': slide(
      'Call owners yourself',
      'No broker, and no brokerage',
      put(tower({ floors: 5 }), { x: 235, y: 400, height: 150 }),
      put(tree(), { x: 105, y: 400, height: 70 }),
      put(house(), { x: 165, y: 402, height: 110 }),
    ),
    'story-manager.webp': slide(
      'Somebody looks with you',
      'Your manager picks homes, and arranges visits',
      circle(180, 330, 70, '#ffffff', { opacity: 0.15 }),
      put(lineIcon('headset', '#ffffff', { stroke: 1.6 }), { x: 180, y: 378, height: 96 }),
      put(sparkle(), { x: 262, y: 280, height: 26 }),
    ),
    'story-keys.webp': slide(
      'Move in sooner',
      'New homes reach you a day before everybody else',
      circle(180, 330, 70, PINK, { opacity: 0.35 }),
      put(key(), { x: 180, y: 385, height: 110 }),
      put(sparkle(), { x: 100, y: 290, height: 20 }),
      put(sparkle(), { x: 256, y: 270, height: 28 }),
    ),
  },
};
