/*
 * Writes names as centred SVG text, x 80 being half the width; the text enters the markup as it
 * is, so an ampersand would need escaping.
 */
import { drawing, type Drawing } from '../drawing';

/** The name of a paper, in its own colour. */
const title = (text: string, colour: string): Drawing =>
  drawing(
    160,
    60,
    `<text x="80" y="40" font-family="Rubik" font-size="26" font-weight="700" text-anchor="middle" fill="${colour}">${text}</text>`,
  );

export const pictures = {
  'host/backend/data/pictures/press': {
    'ledger.webp': title('The Ledger', '#FFFFFF'),
    'morning.webp': title('Morning', '#FFC46B'),
    'homeline.webp': title('Homeline', '#8FD3FF'),
  },
};
