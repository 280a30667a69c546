/*
 * Keeps one table that ties types of apartment to groups of rooms, and looks things up in it both
 * ways: from group names to type ids for a search, and from ids to names for display. Type ids and
 * group ids aren't interchangeable: type 5 belongs to group 71, and no group has the id 5. Lookups
 * take the first group that fits, so a type must stand in one group only.
 */
import { nonBhkIds, type BhkGroup } from '@tavreno/common/domain/listings/listingTables';

interface SellerBhkGroup extends BhkGroup {
  /** Its place where groups are shown. */
  readonly sorting_id: number;
}

type Type = readonly [id: number, name: string];

/**
 * Both lists come from the same pairs, so a type's id and name have the same index.
 * `getBhkNameFromId` relies on that.
 */
const group = (
  id: number,
  label: string,
  name: string,
  sorting: number,
  types: readonly Type[],
): SellerBhkGroup => ({
  id,
  label,
  name,
  mapped_ids: types.map(([type]) => type),
  mapped_names: types.map(([, typeName]) => typeName),
  sorting_id: sorting,
});

/** How sellers’ homes are grouped by their rooms: finer than in the search for a home, which ends with 3+. */
export const mappings: readonly SellerBhkGroup[] = [
  group(2, '1', '1 BHK', 2, [
    [46, '1.5 BHK'],
    [2, '1 BHK'],
    [47, '2R'],
  ]),
  group(3, '2', '2 BHK', 3, [
    [8, '2.5 BHK'],
    [3, '2 BHK'],
    [9, '2 RK'],
    [48, '2 BH'],
    [52, '3 R'],
  ]),
  group(4, '3', '3 BHK', 4, [
    [44, '3.5 BHK'],
    [4, '3 BHK'],
    [10, '3 RK'],
  ]),
  group(1, '1', '1 RK', 1, [
    [1, '1 RK'],
    [11, '1 R'],
    [53, 'Studio'],
  ]),
  group(71, '4', '4 BHK', 5, [
    [5, '4 BHK'],
    [45, '4.5 BHK'],
    [50, '4 RK'],
  ]),
  group(72, '5', '5 BHK', 6, [
    [6, '5 BHK'],
    [49, '5 RK'],
    [63, '5.5 BHK'],
  ]),
  group(7, '5+', '5+ BHK', 7, [
    [7, '5+ BHK'],
    [51, '6 RK'],
    [55, '6 BHK'],
    [56, '7 BHK'],
    [64, '6.5 BHK'],
    [65, '7.5 BHK'],
    [57, '8 BHK'],
    [58, '9 BHK'],
    [66, '8.5 BHK'],
    [59, '10 BHK'],
    [67, '9.5 BHK'],
    [68, '10.5 BHK'],
  ]),
  group(54, '54', 'Plot', 8, [
    [54, 'Residential Plot'],
    [60, 'Residential'],
    [61, 'Shop'],
    [62, 'Office'],
  ]),
];

type Id = number | string;

const groupOfType = (type: Id): SellerBhkGroup | undefined =>
  mappings.find(({ mapped_ids: ids }) => ids.includes(Number(type)));

/** The types of apartment in these groups, for a search. */
export const getMappedIdsFromName = (names: readonly string[]): number[] => [
  ...new Set(
    names.flatMap((wanted) => {
      // Whole names are compared without regard to capitals: "2 bhk" gives 8, 3, 9, 48 and 52. An
      // unknown name adds nothing, and the set drops the ids of a name given twice.
      const name = wanted.toUpperCase();
      return mappings.find((group) => group.name.toUpperCase() === name)?.mapped_ids ?? [];
    }),
  ),
];

/**
 * Gives undefined for a type in no group. `getBhkStringForMultipleIdsArray` may pass that on,
 * since `Number(undefined)` is NaN and equals no group's id, so the type is left out.
 */
export const getGroupIDFromId = (type: Id): number | undefined => groupOfType(type)?.id;

/**
 * Takes the id of a group, not of a type: 71 gives "4 BHK", whereas 5 gives an empty string.
 */
export const getGroupNameFromGroupId = (group: Id): string =>
  mappings.find(({ id }) => id === Number(group))?.name ?? '';

/** "2 BHK", to stand before "Apartment". A plot has none. */
export const getBhkNameFromId = (type: Id): string => {
  // The result is the type's own name rather than its group's: 45 gives "4.5 BHK", though its
  // group is "4 BHK". Ids may come as strings, hence the conversion.
  const found = nonBhkIds.includes(Number(type)) ? undefined : groupOfType(type);
  return found?.mapped_names[found.mapped_ids.indexOf(Number(type))] ?? '';
};

/** "1 RK, 2 BHK" of groups … */
export const getBhkStringForMultipleIds = (groups: readonly { readonly id?: Id }[] = []): string =>
  mappings
    .filter(({ id }) => groups.some((wanted) => Number(wanted.id) === id))
    .toSorted((one, other) => one.sorting_id - other.sorting_id)
    .map(({ name }) => name)
    .join(', ');

/** … and of types of apartment. */
export const getBhkStringForMultipleIdsArray = (types: readonly Id[] = []): string =>
  getBhkStringForMultipleIds(types.map((type) => ({ id: getGroupIDFromId(type) })));
