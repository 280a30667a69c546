/*
 * Checks how raw leads become records, how bonus leads are merged into pages by date, and how the
 * price of a bonus lead's home is written. The helpers build leads that differ by id and day of
 * the month, and one bonus lead of the 5th is carried from call to call.
 */
import { parseLeadsData, parseLeadsDataRevamp } from './parseLeads';
import { parseSuggestedLeadData } from './suggested/parseSuggestedLeads';

const day = (date: number) => `2025-03-${String(date).padStart(2, '0')}T10:00:00Z`;
const lead = (id: number, date: number) => ({
  id,
  lead_demand_user_id: `u${id}`,
  created_at: day(date),
  lead_seller_status_details: { status_id: 1, note: id },
});
const bonus = { lead_id: 7, service_object_id: 1, created_at: day(5), isSuggestedLead: false };

test('numbers that are written as such, and what isn’t a text, break no row', () => {
  const told = { id: 1, phone_number: 9876543210, name: { first: 'Asha' }, service_type: null };
  expect(parseLeadsData([told])).toMatchObject([{ phone_number: '9876543210', name: '', service_type: '' }]);
});

test('a bonus lead waits for the page into which it falls, and is placed once', () => {
  // The 8th parts new from old: lead 1 of the 9th is new, lead 2 of the 6th isn't. Neither is
  // older than the bonus of the 5th, so it finds no place yet.
  const since = new Date(day(8)).getTime();
  const first = parseLeadsDataRevamp([lead(1, 9), lead(2, 6)], since, [bonus]);
  expect(first.parsedLeadsData).toHaveLength(2);
  expect(first.updatedSuggestedLeads).toEqual([bonus]);
  expect(first.statusInfoLeads).toEqual({
    u1: { status_id: 1, isNew: true },
    u2: { status_id: 1, note: 2, isNew: false },
  });

  // The bonus goes before lead 7 of the 4th, at index 1 of 3; without lead 5 behind it, that would
  // be the last place and the bonus would wait on.
  const page = [lead(3, 6), lead(7, 4), lead(5, 3)];
  const next = parseLeadsDataRevamp(page, since, first.updatedSuggestedLeads);
  expect(next.parsedLeadsData.map((one) => one.lead_id ?? one.id)).toEqual([3, 7, 7, 5]);
  // The bonus has its status under its lead_id and the ordinary lead under its user id, so the two
  // sevens don't overwrite each other.
  expect(next.statusInfoLeads).toMatchObject({
    7: { status_id: -1, isSuggestedLead: true },
    u7: { isNew: false },
  });
  // The bonus handed back is now flagged as placed, so the same page stays at three rows.
  expect(parseLeadsDataRevamp(page, since, next.updatedSuggestedLeads).parsedLeadsData).toHaveLength(3);
});

test.each([
  ['25,000', false, '₹ 25,000/ Month'],
  ['1,20,00,000', true, '1.2 Cr'],
  ['45lac', true, '45 Lac'],
  ['40-45 L', true, '40-45 L'],
])('the home of a bonus lead for %s (as a text: %s) costs "%s"', (price, isText, text) => {
  const home = { id: 1, type: 'rent', formatted_max_price: price, status: 'ACTIVE' };
  const rows = [bonus, { ...bonus, lead_id: 8, service_object_id: 2 }];
  // Both homes have the id 1 and only the second is active, while lead 8 asks for a home 2 that
  // isn't among them: one card and lead 7 are left.
  const { data, allLeadIds } = parseSuggestedLeadData([{ ...home, status: 'INACTIVE' }, home], rows, isText);
  expect(data.map((card) => card.price)).toEqual([text]);
  expect(allLeadIds).toEqual({ 7: true });
});
