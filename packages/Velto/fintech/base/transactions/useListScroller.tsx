import { createRef, useState, type RefObject } from 'react';
import { FlatList } from 'react-native';
import type { ScrollingListProps } from '@tavreno/common/ui/lists/PagedListView';

const SETTLED = 100;

/** A list of rows of different heights: one that isn't drawn yet is first come near to, then found. */
const createScroller = () => {
  const view = createRef<FlatList>();
  // Not inside the list: the React Compiler would move it out of this scope.
  const comeNear = ({ index, averageItemLength }: { index: number; averageItemLength: number }): void => {
    view.current?.scrollToOffset({ offset: index * averageItemLength, animated: false });
    setTimeout(() => view.current?.scrollToIndex({ index }), SETTLED);
  };
  const List = <Item,>(props: ScrollingListProps<Item>) => (
    <FlatList
      initialNumToRender={30}
      onScrollToIndexFailed={comeNear}
      {...props}
      ref={view as RefObject<FlatList<Item> | null>}
    />
  );
  const scrollTo = (index: number): void => view.current?.scrollToIndex({ index });
  return { List, scrollTo };
};

/** The list for a `PagedListView` whose rows can be scrolled to. */
export const useListScroller = () => useState(createScroller)[0];
