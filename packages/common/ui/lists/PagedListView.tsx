import { useEffect, type ReactElement, type ReactNode } from 'react';
import { ActivityIndicator, FlatList, StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { Loading } from '../loaders/Loading';
import { TryAgain } from '../notices/TryAgain';
import { useRoles } from '../theme/DarkLook';
import type { ShownList } from './ShownList';

/** What this view asks of the component that scrolls. */
export interface ScrollingListProps<Item> {
  data: readonly Item[];
  keyExtractor(item: Item, index: number): string;
  renderItem(row: { item: Item; index: number }): ReactElement | null;
  ListHeaderComponent?: ReactElement | null;
  ListEmptyComponent?: ReactElement | null;
  ListFooterComponent?: ReactElement | null;
  onEndReached?(): void;
  onEndReachedThreshold?: number;
  onRefresh?(): void;
  refreshing?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

type ScrollingList = <Item>(props: ScrollingListProps<Item>) => ReactNode;

const PlainList: ScrollingList = (props) => <FlatList {...props} />;

interface PagedListViewProps<Item> {
  list: ShownList<Item>;
  idOf: (item: Item, index: number) => string | number;
  renderItem: (item: Item, index: number) => ReactElement | null;
  /** The end of the rows comes near, and there are others. */
  onMore?: () => void;
  onTryAgain: () => void;
  /** Pulled down, the list comes anew. */
  onRefresh?: () => void;
  /** When there is nothing to show. */
  empty: ReactNode;
  /** While rows are on their way. */
  spinner?: ReactNode;
  /** In place of the rows until the first ones come. */
  firstLoad?: ReactNode;
  failureText?: string;
  header?: ReactNode;
  /** Below the last row of a complete list. */
  footer?: ReactNode;
  /** In place of a plain FlatList: one with columns, or whose rows can be scrolled to. */
  List?: ScrollingList;
  contentContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

const Spinner = () => (
  <Loading style={styles.spinner}>
    <ActivityIndicator color={useRoles().accent} />
  </Loading>
);

// React Compiler takes no component that makes an element among its parameters.
const SPINNER = <Spinner />;

interface RowProps<Item> extends Pick<PagedListViewProps<Item>, 'renderItem'> {
  item: Item;
  index: number;
}

/** A list redraws all its rows whenever it grows. What they show stays the same element here, and isn’t drawn anew. */
const Row = <Item,>({ item, index, renderItem }: RowProps<Item>) => <>{renderItem(item, index)}</>;

/**
 * Every long list: its first load, its rows, what failed, and that there is nothing. It takes those of `createPagedList`,
 * and others by `growingList` and `wholeList`.
 */
export const PagedListView = <Item,>({
  list: { items, page, state },
  idOf,
  renderItem,
  onMore,
  onTryAgain,
  onRefresh,
  empty,
  spinner = SPINNER,
  firstLoad = spinner,
  failureText = 'This list didn’t load',
  header,
  footer,
  List = PlainList,
  contentContainerStyle,
  testID,
}: PagedListViewProps<Item>) => {
  const hasRows = items.length > 0;
  // Every row so far was removed or can't be shown: no scrolling would ask for the next ones.
  const hasOnlyMore = !hasRows && state === 'idle';
  useEffect(() => {
    if (hasOnlyMore) onMore?.();
  }, [hasOnlyMore, onMore]);

  const failure = state === 'failed' && (
    <TryAgain onPress={onTryAgain} style={styles.failure} text={failureText} />
  );
  const progress = failure || (state === 'loading' && spinner);
  // The first page comes anew: what became of it is told above the old rows, not below them.
  const isAnew = hasRows && page === 1;

  const renderEmpty = () => {
    if (state === 'complete') return empty;
    return failure || firstLoad;
  };
  const end = state === 'complete' ? footer : !isAnew && progress;

  return (
    <List
      ListEmptyComponent={<View>{renderEmpty()}</View>}
      ListFooterComponent={hasRows && end ? <View>{end}</View> : null}
      ListHeaderComponent={
        header || isAnew ? (
          <View>
            {header}
            {isAnew && (onRefresh ? failure : progress)}
          </View>
        ) : null
      }
      contentContainerStyle={contentContainerStyle}
      data={items}
      keyExtractor={(item, index) => String(idOf(item, index))}
      onEndReached={() => {
        if (state === 'idle') onMore?.();
      }}
      onEndReachedThreshold={0.5}
      onRefresh={onRefresh}
      refreshing={onRefresh && isAnew && state === 'loading'}
      renderItem={({ item, index }) => <Row index={index} item={item} renderItem={renderItem} />}
      testID={testID}
    />
  );
};

const styles = StyleSheet.create({
  spinner: { alignItems: 'center', paddingVertical: 24 },
  failure: { margin: 16 },
});
