/*
 * Checks that the campaign lookup returns the stored object itself or the shared empty record.
 */
import { getHookDataBasedOnFilters } from './campaigns';
import { EMPTY_STATE } from './EMPTY_STATE';

test('a campaign is found by page and service, and is never missing', () => {
  const campaign = { title: 'Sale' };
  const campaigns = { SERP: { DEFAULT: campaign, PG: null } };
  expect(getHookDataBasedOnFilters(campaigns, 'SERP')).toBe(campaign);
  // A null under PG does not fall back to the DEFAULT campaign.
  expect(getHookDataBasedOnFilters(campaigns, 'SERP', 'PG')).toBe(EMPTY_STATE.OBJECT);
  expect(getHookDataBasedOnFilters(campaigns, 'PDP')).toBe(EMPTY_STATE.OBJECT);
  expect(getHookDataBasedOnFilters(null, 'SERP')).toBe(EMPTY_STATE.OBJECT);
});
