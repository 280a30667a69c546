/*
 * Draws what offers further plans: a banner of three cards, an icon for questions and a gem for
 * the service. The cards come from one helper inside morePlans and share one gradient, whose defs
 * are therefore placed once.
 */
import { boxed, drawing, lineIcon, put, type Drawing } from '../drawing';
import { gem, house, sparkle } from '../objects';
import { circle, fade, rect } from '../shapes';

const PINK = '#ee5097';

/** Plans beside each other, with a home to find behind them. */
const morePlans = (): Drawing => {
  const light = fade({ 0: PINK, 1: '#732270' });
  // Gives one card, 58 wide, with two lines of mock text. The middle one runs from 96 to 154, so
  // its centre is 125, half of the banner; the side cards centre on 55 and 195, where their icons
  // are put.
  const card = (x: number, y: number, opacity: number) =>
    rect(x, y, 58, 76, light.fill, 10, { opacity }) +
    rect(x + 12, y + 50, 34, 5, '#ffffff', 2.5, { opacity: 0.8 }) +
    rect(x + 12, y + 60, 22, 5, '#ffffff', 2.5, { opacity: 0.5 });
  return drawing(
    250,
    107,
    light.defs,
    card(26, 24, 0.55),
    card(166, 24, 0.55),
    card(96, 12, 1),
    circle(125, 36, 16, '#ffffff', { opacity: 0.2 }),
    put(house(), { x: 125, y: 48, height: 26 }),
    put(lineIcon('key-round', '#ffffff'), { x: 55, y: 62, height: 22 }),
    put(lineIcon('headset', '#ffffff'), { x: 195, y: 62, height: 22 }),
    put(sparkle(), { x: 84, y: 22, height: 14 }),
    put(sparkle(), { x: 168, y: 18, height: 10 }),
  );
};

export const pictures = {
  'packages/Velto/fintech/base/assets/img/premiumPlan': {
    'faq.webp': boxed(lineIcon('messages-square', PINK), 64),
  },
  'host/backend/data/pictures/landing': { 'service-premium.webp': boxed(gem(), 50) },
  'host/backend/data/pictures/premium': {
    'more-plans.webp': morePlans(),
  },
};
