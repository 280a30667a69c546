/*
 * Composes the pictures for the free trial out of shared objects and scenery, and exports them
 * under two folders for draw.ts. The town and the filmed home fill their whole box with colour,
 * while the others stand on discs and keep clear corners.
 */
import { drawing, lineIcon, put, type Drawing } from '../drawing';
import * as it from '../objects';
import { palette as p } from '../palette';
import { ground, skyline, sparkles } from '../scenery';
import { circle, rect } from '../shapes';

/**
 * The thing reaches from 16 to 60, which centres it on 38. Its width follows from its height, so a
 * wide one could leave the disc.
 */
const inDisc = (thing: Drawing, colour: string): Drawing =>
  drawing(76, 76, circle(38, 38, 38, colour), put(thing, { x: 38, y: 60, height: 44 }));

const town = drawing(
  720,
  360,
  rect(0, 0, 720, 360, p.lilac),
  skyline(360, { 40: 7, 130: 5, 590: 6, 680: 8 }, { wall: p.violet, window: p.lilac, lit: p.amber }),
);

/** People who have come to see a home. */
const visitors = drawing(
  400,
  260,
  circle(200, 130, 124, p.mist),
  ground(200, 236, 170),
  put(it.house(), { x: 200, y: 236, height: 150 }),
  put(it.person({ top: p.coral, hair: 'long' }), { x: 84, y: 238, height: 110 }),
  put(it.person({ top: p.green }), { x: 316, y: 238, height: 110 }),
  sparkles([60, 60, 16], [344, 50, 14]),
);

/**
 * The house is drawn in greys here, while the clock keeps its own colours and stands out.
 */
const over = drawing(
  312,
  224,
  circle(156, 112, 104, p.mist),
  ground(156, 206, 110),
  put(it.house({ wall: p.silver, roof: p.steel, door: p.pale }), { x: 136, y: 206, height: 130 }),
  put(it.clock(), { x: 232, y: 206, height: 84 }),
);

/** A home on a phone, ready to be filmed. */
const filmedHome = drawing(
  144,
  144,
  rect(0, 0, 144, 144, p.lilac),
  ground(72, 130, 56),
  put(it.house(), { x: 72, y: 130, height: 96 }),
);

/**
 * One file may fill several folders, as each key is a folder of its own.
 */
export const pictures = {
  'packages/seller/views/assets/img/freeTrial': {
    'welcomeBg.webp': town,
    'leadsBg.webp': visitors,
    'buyersLeads.webp': inDisc(it.person({ top: p.coral }), p.peach),
    'graphUp.webp': inDisc(lineIcon('trending-up', p.leaf, { stroke: 2.6 }), p.mint),
    'leadsDelivered.webp': inDisc(it.clock(), p.mist),
    'deleteExtraIcon.webp': over,
  },
  'packages/seller/views/assets/img/home': { 'trainingVideo.webp': filmedHome },
};
