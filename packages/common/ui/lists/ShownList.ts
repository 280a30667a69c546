import type { PagedList } from '../../frame/network/createPagedList';

/** What of a list is shown. Without a page its rows never come anew. */
export type ShownList<Item> = Pick<PagedList<Item>, 'items' | 'state'> & { page?: number };

interface Progress {
  isLoading: boolean;
  hasFailed: boolean;
  hasMore: boolean;
}

/** Of a slice that keeps its pages by itself. */
export const growingList = <Item>(
  items: readonly Item[],
  { isLoading, hasFailed, hasMore }: Progress,
): ShownList<Item> => {
  if (hasFailed) return { items, state: 'failed' };
  if (isLoading) return { items, state: 'loading' };
  return { items, state: hasMore ? 'idle' : 'complete' };
};

/** A list that comes all at once. What is there stays while it is asked for again. */
export const wholeList = <Item>(
  items: readonly Item[],
  state: 'loading' | 'failed' | 'here',
): ShownList<Item> => ({ items, state: items.length || state === 'here' ? 'complete' : state });

interface Section<Title, Item> {
  readonly title: Title;
  readonly data: readonly Item[];
}

/** The rows of all sections. The first of each, at place 0, has to show the title. */
export const rowsOfSections = <Title, Item>(sections: readonly Section<Title, Item>[]) =>
  sections.flatMap(({ title, data }) => data.map((item, place) => ({ item, place, title })));
