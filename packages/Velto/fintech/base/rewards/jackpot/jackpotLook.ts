import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import { REWARDS_IMAGES } from '../REWARDS_IMAGES';

export const jackpotCardWidth = WINDOW_WIDTH - 48;

/** As the pictures are drawn. */
const highFor = (height: number): number => (jackpotCardWidth * height) / 312;

// The banner with the button, with the link to the winners and without
export const jackpotCardHeight = highFor(196);
export const jackpotCardHeightV4 = highFor(164);

// The one of who has paid today
export const jackpotCardHeightV2 = highFor(140);
export const jackpotCardHeightV3 = highFor(112);

const FACES = ['winner1', 'winner2', 'winner3', 'winner4', 'winner5', 'winner6'] as const;

/** A face for the winner at a place of the list. */
export const getImage = (index: number): number => REWARDS_IMAGES[FACES[index % FACES.length] ?? 'winner1'];
