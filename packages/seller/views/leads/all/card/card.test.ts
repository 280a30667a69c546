/*
 * Checks the helpers behind a lead’s card on small records made by hand: the homes that a lead is
 * interested in, its main and lesser status, and the message that begins a contact. No component
 * is rendered.
 */
import type { LeadRecord } from '../../LeadRecord';
import { countInterestedProperties, getInterestedProperties } from './interestedHomes';
import { prepareContactMessage } from './leadMessages';
import { getLeadStatus } from './leadStatus';
import { NativeModules } from 'react-native';

/**
 * Builds just the `property_config` part, so it can be spread into a lead or stand as an entry of
 * `other_enquiries`.
 */
const home = (listing_id: number, more: object = {}) => ({ property_config: { listing_id, ...more } });

// `agg_lead_count` is 2, so the count is 2 + 1 = 3, and that key must not become a row itself.
// Home 2 has nothing but an id, which shows what stands in for missing fields.
test('a lead’s own home comes first, then the others that they asked about', () => {
  const lead = {
    id: 1,
    lead_demand_user_id: '10',
    agg_apartment_type_ids: [],
    ...home(1, { apartment_type: '2 BHK', property_type: 'Apartment', min_price: 12_000, max_price: 12_000 }),
    other_enquiries: { agg_lead_count: 2, a: home(2), b: home(3, { project_name: 'Green Park' }) },
  } satisfies LeadRecord;
  expect(countInterestedProperties(lead)).toBe(3);
  expect(getInterestedProperties(lead)).toMatchObject([
    { apartmentPropertyType: '2 BHK Apartment', price: '₹12 K', propertyId: '1' },
    { apartmentPropertyType: 'Property Name', address: '', price: '', propertyId: '2' },
    { address: 'Green Park', propertyId: '3' },
  ]);
});

test('a bonus lead has one home', () => {
  const bonus = { lead_id: 7, service_object_id: 1, isSuggestedLead: false, flat_id: 42, area: 900 };
  expect(countInterestedProperties(bonus)).toBe(1);
  expect(getInterestedProperties(bonus)).toMatchObject([{ propertyId: '42', area: '900 sq.ft' }]);
});

// 8 has a parent, so its own name moves to `childTag`; an undefined id falls back to the first
// status.
test.each([
  [3, 'Interested', ''],
  [8, 'Rejected', 'Found another home'],
  [undefined, 'New', ''],
])('status %s is "%s", "%s"', (status_id, parentTag, childTag) => {
  expect(getLeadStatus('10', { 10: { status_id } })).toEqual({ parentTag, childTag });
});

test('a builder’s message is empty, and nobody is asked for its link', async () => {
  const { shareShortenedUrl } = NativeModules.NewBridgeModule as { shareShortenedUrl: jest.Mock };
  const message = await prepareContactMessage({ id: 1, service: 'buy', isCommercial: false }, 'Builder', {});
  expect([message, shareShortenedUrl.mock.calls]).toEqual(['', []]);
});
