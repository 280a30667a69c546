/*
 * Pins down which list of rooms a listing gets, mostly by the first name in it, since the lists
 * differ in their order too.
 */
import { getTagsList } from './photoTags';

const first = (...asked: Parameters<typeof getTagsList>) => getTagsList(...asked)[0]?.name;

test.each([
  [{ property_type_id: 1 }, 'Bedroom'],
  [{ property_type_id: 1, is_uc_property: true }, 'Living Room'],
  [{ property_type_id: 37 }, 'Plot View'],
  [{ property_type_id: 1, pg_name: 'Sai PG' }, 'Single Room'],
])('the rooms of %p begin with %s', (listing, room) => expect(first(listing)).toBe(room));

test('a studio gets every room, and a shop its own', () => {
  // Type 53 is neither the plot nor among HOMES, so it falls through to the full list.
  expect(getTagsList({ property_type_id: 53 })).toHaveLength(16);
  expect(first({ pg_name: 'Sai PG' }, true)).toBe('Entrance');
  // Both flags are set: not being logged in wins over commercial.
  expect(first({ property_type_id: 1 }, true, true)).toBe('Bedroom');
});
