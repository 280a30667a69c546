/** How wide a bar still is that drains with the time. */
export const getRemainingWidth = (width: number, total: number, remaining: number): number =>
  total > 0 && remaining ? (width * remaining) / total : 0;

export const minutesToMS = (minutes = 0): number => minutes * 60 * 1000;

/** Seconds, as a decimal text. */
export const durationTillNow = (start = 0): string => String((Date.now() - start) / 1000);

/** Shuffles the list itself. */
export const randomizeArrayIndices = <Item>(list: Item[] = []): Item[] => {
  for (let left = list.length; left > 0; left -= 1) {
    const picked = Math.floor(Math.random() * left);
    [list[left - 1], list[picked]] = [list[picked] as Item, list[left - 1] as Item];
  }
  return list;
};
