/*
 * Builds chat stickers by standing a drawing on a coloured disc and laying a pill with a word over
 * its lower edge.
 */
import { drawing, lineIcon, put, type Drawing } from '../drawing';
import * as it from '../objects';
import { palette as p } from '../palette';
import { sparkles } from '../scenery';
import { circle, rect } from '../shapes';

/**
 * The positions below are written for 240, so changing this alone would not scale a sticker.
 */
const SIZE = 240;

/**
 * The text enters the markup as it is, so it must hold no ampersand or angle bracket, and has to
 * fit a pill 160 wide.
 */
const word = (text: string, colour: string): string =>
  rect(40, 168, 160, 54, colour, 27, { stroke: p.white, 'stroke-width': 6 }) +
  `<text x="120" y="206" fill="${p.white}" font-family="Rubik" font-size="34" font-weight="500" text-anchor="middle">${text}</text>`;

/** A thing on a disc, with what it says. */
const sticker = (thing: Drawing, text: string, disc: string, colour: string): Drawing =>
  drawing(
    SIZE,
    SIZE,
    circle(120, 112, 104, disc, { stroke: p.white, 'stroke-width': 6 }),
    put(thing, { x: 120, y: 162, height: 112 }),
    sparkles([40, 60, 16, p.amber], [204, 52, 12, p.amber]),
    word(text, colour),
  );

/**
 * Thinner than the usual 2, as a sticker enlarges the icon from 24 to 112.
 */
const filled = (name: string, line: string, fill: string): Drawing =>
  lineIcon(name, line, { fill, stroke: 1.4 });

/** What people send in chats in place of words. */
export const pictures = {
  'packages/seller/views/assets/img/stickers': {
    'hi.webp': sticker(filled('hand', p.brick, p.peach), 'Hi!', p.mist, p.purple),
    'yes.webp': sticker(filled('thumbs-up', p.honey, p.amber), 'Yes!', p.mint, p.leaf),
    'home.webp': sticker(it.house(), 'Lovely!', p.peach, p.coral),
    'thanks.webp': sticker(filled('heart', p.brick, p.coral), 'Thanks', p.cream, p.brick),
  },
};
