/*
 * Answers one request of the seller app with a list of named settings. Picture addresses are
 * worked out from the request, the tour follows the `ownerTour` choice at that moment, and the
 * rest are fixed tables; `entry` brings each of them into the same shape.
 */
import { Hono } from 'hono';
import type { ChoiceTable } from '../../choice';
import { addressOf } from '../addressOf';
import { landingPage, referral, walkThrough } from '../data/ownerConfig';
import { BHK_AREAS, BHKS, ELIGIBLE_AMENITIES } from '../data/uploadForm';
import type { State } from '../state';

export const choices: ChoiceTable = {
  ownerTour: {
    title: 'The tour of an owner’s tabs',
    options: { '': 'is switched off', on: 'leads to the end', circle: 'leads back to its start' },
  },
};

/**
 * The value is JSON inside JSON, so the reader parses twice: `{ a: 1 }` becomes the text
 * `{"a":1}`.
 */
const entry = (name: string, value: object) => ({
  value_type: 'JSON',
  value: JSON.stringify(value),
  config_mapping: { config_name: name },
});

/** What the owners' pages of the seller app say. */
export const ownerConfig = (state: State) =>
  new Hono().get('/supply/api/v1/owner-config', (c) =>
    c.json({
      data: [
        entry('OwnerReferralConfig', referral(addressOf(c, 'pictures'))),
        entry('LandingPageConfig', landingPage(addressOf(c, 'pictures'))),
        entry('EligibleAmenitiesConfigV2', ELIGIBLE_AMENITIES),
        entry('BhkPropertyTypeValidationMap', BHKS),
        entry('BhkPropertyTypeAreaRelation', BHK_AREAS),
        entry('OwnerWalkthroughConfig', walkThrough(state.choice('ownerTour'))),
      ],
    }),
  );
