import { useEffect, type ReactElement, type ReactNode } from 'react';
import { ActivityIndicator, FlatList, StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import type { PagedList } from '../../frame/network/createPagedList';
import { Loading } from '../loaders/Loading';
import { TryAgain } from '../notices/TryAgain';
import { COLORS } from '../theme/COLORS';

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
  contentContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

type ScrollingList = <Item>(props: ScrollingListProps<Item>) => ReactNode;

const PlainList: ScrollingList = (props) => <FlatList {...props} />;

interface PagedListViewProps<Item> {
  list: PagedList<Item>;
  idOf: (item: Item) => string | number;
  renderItem: (item: Item, index: number) => ReactElement | null;
  /** The end of the rows comes near. */
  onMore: () => void;
  onTryAgain: () => void;
  /** When there is nothing to show. */
  empty: ReactNode;
  /** In place of the rows until the first ones come. */
  firstLoad?: ReactNode;
  failureText?: string;
  header?: ReactNode;
  /** Below the last row of a complete list. */
  footer?: ReactNode;
  /** FlashList for long lists of equal rows. */
  List?: ScrollingList;
  contentContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

const Spinner = () => (
  <Loading style={styles.spinner}>
    <ActivityIndicator color={COLORS.purple} />
  </Loading>
);

/** Shows a list of `createPagedList`: its first load, its rows, what failed, and that there is nothing. */
export const PagedListView = <Item,>({
  list: { items, page, state },
  idOf,
  renderItem,
  onMore,
  onTryAgain,
  empty,
  firstLoad = <Spinner />,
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
    if (hasOnlyMore) onMore();
  }, [hasOnlyMore, onMore]);

  const failure = state === 'failed' && (
    <TryAgain onPress={onTryAgain} style={styles.failure} text={failureText} />
  );
  const progress = failure || (state === 'loading' && <Spinner />);
  // The first page comes anew: what became of it is told above the old rows, not below them.
  const isAnew = hasRows && page === 1;

  const renderEmpty = () => {
    if (state === 'complete') return empty;
    return failure || firstLoad;
  };

  return (
    <List
      ListEmptyComponent={<View>{renderEmpty()}</View>}
      ListFooterComponent={
        hasRows ? <View>{state === 'complete' ? footer : !isAnew && progress}</View> : null
      }
      ListHeaderComponent={
        <View>
          {header}
          {isAnew && progress}
        </View>
      }
      contentContainerStyle={contentContainerStyle}
      data={items}
      keyExtractor={(item) => String(idOf(item))}
      onEndReached={onMore}
      onEndReachedThreshold={0.5}
      renderItem={({ item, index }) => renderItem(item, index)}
      testID={testID}
    />
  );
};

const styles = StyleSheet.create({
  spinner: { alignItems: 'center', paddingVertical: 24 },
  failure: { margin: 16 },
});
