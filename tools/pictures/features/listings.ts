import { drawing, lineIcon, put, type Drawing } from '../drawing';
import { padlock, roundBadge, star, tick } from '../objects';
import { palette as p } from '../palette';
import { circle, clipped, path, rect } from '../shapes';

/** Head and shoulders, for somebody without a photo. */
const portrait = (ground: string, body: string, face: string, ...more: readonly string[]): Drawing =>
  drawing(
    96,
    96,
    clipped(
      circle(48, 48, 48, p.white),
      rect(0, 0, 96, 96, ground),
      path('M14 96q2-32 34-32t34 32z', body),
      circle(48, 38, 17, face),
      ...more,
    ),
  );

const broker = (): Drawing =>
  portrait(p.mist, p.purple, p.lilac, path('M42 64h12l-6 10z', p.white), path('M45 72h6l3 24H42z', p.amber));

const buyer = (): Drawing => portrait(p.cream, p.coral, p.peach, path('M38 64q10 12 20 0v-4H38z', p.white));

/** The outline of a flower, for a mark that somebody has earned. */
const seal = (colour: string, mark: Drawing): Drawing =>
  drawing(
    48,
    48,
    ...Array.from({ length: 8 }, (_, index) => {
      // Eight steps of 45 degrees make a full turn. Index 2 gives 90 degrees and a petal at 24,
      // 38, below the middle, since y grows downwards.
      const angle = (index * Math.PI) / 4;
      // A petal reaches 14 + 8.4 = 22.4 from the middle, inside the 24 there are. Neighbours are
      // about 10.7 apart and so overlap, and the disc of 17 fills the centre.
      return circle(24 + 14 * Math.cos(angle), 24 + 14 * Math.sin(angle), 8.4, colour);
    }),
    circle(24, 24, 17, colour),
    put(mark, { x: 24, y: 37, height: 26 }),
  );

/** Behind a card that a plan opens. */
const closedCard = (): Drawing =>
  drawing(
    328,
    240,
    rect(0, 0, 328, 240, p.night),
    circle(300, 20, 110, p.deep, { opacity: 0.7 }),
    circle(20, 230, 90, p.purple, { opacity: 0.35 }),
  );

export const pictures = {
  'packages/common/assets/img/listings': {
    'primeBrokerBadge.webp': roundBadge(star(p.white), p.amber, p.honey),
    'verifiedOwnerBadge.webp': roundBadge(tick(p.white), p.green, p.leaf),
    'badgeCertified.webp': seal(p.purple, tick(p.white)),
    'starCertifiedSerp.webp': star(p.amber),
    'certifiedAgentTick.webp': seal(p.leaf, tick(p.white)),
    'brokerProfile.webp': broker(),
    'buyerProfile.webp': buyer(),
    'propertyCard.webp': closedCard(),
    'getLockIcon.webp': padlock(),
    'greenStarTick.webp': seal(p.green, tick(p.white)),
    'requestTourInfoIcon.webp': lineIcon('info', p.leaf),
  },
};
