import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PagedList } from '@tavreno/common/frame/network/createPagedList';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { PagedListView } from '@tavreno/common/ui/lists/PagedListView';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { AppText } from '@tavreno/common/ui/text/AppText';

interface Row {
  id: number;
}
type List = PagedList<Row>;

const PAGE = 15;
const LAST_PAGE = 4;
/** Its first try fails. */
const FRAGILE_PAGE = 3;
const LATENCY = 800;

const start: List = {
  items: [],
  filter: undefined,
  page: 1,
  received: 0,
  total: undefined,
  barren: 0,
  state: 'loading',
  error: undefined,
};

const rowsOf = (page: number): Row[] =>
  Array.from({ length: PAGE }, (_, index) => ({ id: (page - 1) * PAGE + index + 1 }));

const withPage = (list: List, isOffline: boolean): List => {
  const { items, page } = list;
  if (isOffline) return { ...list, state: 'failed' };
  return {
    ...list,
    items: page === 1 ? rowsOf(1) : [...items, ...rowsOf(page)],
    page: page + 1,
    state: page === LAST_PAGE ? 'complete' : 'idle',
  };
};

/** Rows without a back end, in the states that a list goes through. */
export const ListsPart = () => {
  const [list, setList] = useState(start);
  const [isOffline, setOffline] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  const { state, page } = list;

  useEffect(() => {
    if (state !== 'loading') return undefined;
    const timer = setTimeout(() => {
      const isFragile = page === FRAGILE_PAGE && !hasFailed;
      if (isFragile) setFailed(true);
      setList((now) => withPage(now, isOffline || isFragile));
    }, LATENCY);
    return () => clearTimeout(timer);
  }, [state, page, isOffline, hasFailed]);

  const load = (): void => setList((now) => ({ ...now, state: 'loading' }));
  return (
    <View style={styles.page}>
      <View style={styles.buttons}>
        <ActionButton onPress={() => setOffline(!isOffline)} title={isOffline ? 'Go online' : 'Go offline'} />
        <ActionButton
          onPress={() => setList((now) => ({ ...now, page: 1, state: 'loading' }))}
          title="Open anew"
        />
        <ActionButton onPress={() => setList(start)} title="Empty" />
      </View>
      <PagedListView
        empty={<Notice text="Homes that you like will wait for you here." title="No saved homes yet" />}
        footer={<AppText style={styles.row}>That’s all</AppText>}
        idOf={({ id }) => id}
        list={list}
        onMore={() => state === 'idle' && load()}
        onTryAgain={load}
        renderItem={({ id }) => <AppText style={styles.row}>Home {id}</AppText>}
        testID="rows"
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#ffffff' },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, padding: 8 },
  row: { paddingHorizontal: 16, paddingVertical: 14 },
});
