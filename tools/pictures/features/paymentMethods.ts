/*
 * Draws the ways to pay: an icon on a tile, a network's name on a card, or a badge with letters. A
 * name's baseline is set at 15 + size * 0.35, below the card's middle, so that letters of
 * different sizes look centred: size 14 gives 19.9 and size 7.5 gives 17.625. The card's edge is
 * inset by half a unit, so a line one unit wide isn't cut off at the canvas.
 */
import { drawing, lineIcon, put, type Drawing } from '../drawing';
import { letterBadge, text } from '../icons';
import { palette as p } from '../palette';
import { rect } from '../shapes';

/** A way to pay: its icon on a faint tile. */
const method = (icon: string): Drawing =>
  drawing(
    48,
    48,
    rect(0, 0, 48, 48, p.purple, 12, { opacity: 0.1 }),
    put(lineIcon(icon, p.purple, { stroke: 1.8 }), { x: 24, y: 37, height: 26 }),
  );

/** The name of a card network, on a small card. */
const network = (name: string, colour: string, size: number): Drawing =>
  drawing(
    48,
    30,
    rect(0.5, 0.5, 47, 29, p.white, 5, { stroke: p.silver }),
    text(name, 24, 15 + size * 0.35, size, colour),
  );

export const pictures = {
  'host/backend/data/pictures/payments': {
    'card.webp': method('credit-card'),
    'upi.webp': method('smartphone'),
    'netbanking.webp': method('landmark'),
    'wallet.webp': method('wallet'),
    'paylater.webp': method('clock'),
    'visa.webp': network('VISA', '#1A3C8B', 14),
    'mastercard.webp': network('Mastercard', '#C2410C', 7.5),
    'rupay.webp': network('RuPay', '#0F766E', 12),
    'amex.webp': network('AMEX', '#1D6FB8', 13),
    'parrot.webp': letterBadge('PR', '#0F8A5F', '#7FD8A8'),
    'bolt.webp': letterBadge('BOLT', '#B4530A', '#F5B041'),
    'kite.webp': letterBadge('KITE', '#1F4FA8', '#6FB1F2'),
    'later.webp': letterBadge('LTR', '#6B2FA0', '#C58BEA'),
    'evenly.webp': letterBadge('EVN', '#A81F4F', '#F08AAE'),
  },
};
