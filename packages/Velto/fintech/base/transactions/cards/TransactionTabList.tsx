/*
 * Shows the payments of one tab as a paged list that lives in the Redux store. An effect
 * dispatches `open` with the tab's order type and filters, the selector reads the list kept under
 * that same type, and the list view's calls for more or for another try are dispatched with it
 * too. The type is therefore the key that ties request, state and paging together; a different key
 * in one of these places would leave the view reading another list.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { PagedListView } from '@tavreno/common/ui/lists/PagedListView';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import type { FiltersData } from '../filtersData';
import { InsuranceHookHost } from '../hooks/CyberInsuranceMtpHook';
import { getListHookTypeForNewMtp } from '../hooks/listHooks';
import { MTPSelectors } from '../MTPSelectors';
import { MTPStrings } from '../MTPStrings';
import type { tabsData } from '../tabsData';
import { TRANSACTION_IMAGES } from '../TRANSACTION_IMAGES';
import { idOfTransaction, transactionLists } from '../transactionLists';
import type { TransactionRecord } from '../transactionRecord';
import type { PennyDrop } from '../transactionTexts';
import { useListScroller } from '../useListScroller';
import { useOrderSearch } from '../useOrderSearch';
import { TransactionCard } from './TransactionCard';

interface TransactionTabListProps {
  route: (typeof tabsData)[number];
  /** To be found in this tab. */
  orderId?: number | string;
  openDetails: (record: TransactionRecord, pennyDrop?: PennyDrop) => void;
}

const PAUSE = 300;
const PAYMENTS = 0;
const DATES = 3;

/** The other tabs don't show category and status, so they don't follow them either. */
const filtersOf = (tab: number, filters: FiltersData): FiltersData => {
  // Filters are keyed by number. With entries 0 and 3, tab 1 sends just entry 3, while tab 0 sends
  // the object as it is. If there is no entry 3, the whole object goes out on other tabs as well.
  const { [DATES]: dates } = filters;
  return tab === PAYMENTS || !dates ? filters : { [DATES]: dates };
};

export const NothingFound = () => (
  <View style={styles.empty}>
    <KitImage resizeMode="contain" source={TRANSACTION_IMAGES.nothingFound} style={styles.picture} />
    <RoleText tone="quiet">{MTPStrings.EMPTY_LIST}</RoleText>
  </View>
);

/** The payments of a tab, newest first. A new filter starts them anew. */
export const TransactionTabList = ({
  route: { id, type },
  orderId,
  openDetails,
}: TransactionTabListProps) => {
  const dispatch = useDispatch();
  const list = useSuiteSelector((state) => transactionLists.getList(state, type));
  const filters = useSuiteSelector(MTPSelectors.getFiltersData);
  const { List, scrollTo } = useListScroller();
  const { open, more, tryAgain } = transactionLists.actions;

  // `filtersOf` is called inside the effect because it can build a new object on each call: as a
  // dependency, that object would reopen the list after every render. The stored `filters` object
  // is compared by identity instead, so a change of category also dispatches `open` on tabs that
  // send just the dates.
  useEffect(() => {
    dispatch(open({ orderType: type, filtersData: filtersOf(id, filters) }, type));
  }, [dispatch, open, id, type, filters]);
  // `scrollTo` and the `List` rendered below must come from the same `useListScroller` call, or
  // the search would scroll a list that isn't on screen.
  useOrderSearch({ listKey: type, orderId, scrollTo, pause: PAUSE });

  // The insurance header waits for the first item, so an empty tab shows `NothingFound` without
  // it.
  return (
    <PagedListView
      List={List}
      contentContainerStyle={styles.list}
      empty={<NothingFound />}
      failureText="Your payments didn’t load"
      header={
        list.items.length > 0 && <InsuranceHookHost style={styles.hook} type={getListHookTypeForNewMtp(id)} />
      }
      idOf={idOfTransaction}
      list={list}
      onMore={() => dispatch(more(type))}
      onTryAgain={() => dispatch(tryAgain(type))}
      renderItem={(record) => <TransactionCard data={record} openDetails={openDetails} />}
      testID={`transactions_${type}`}
    />
  );
};

const styles = StyleSheet.create({
  hook: { marginTop: 0, marginHorizontal: 24, marginBottom: 16 },
  list: { flexGrow: 1, paddingTop: 16, paddingBottom: 32 },
  empty: { alignItems: 'center', gap: 12, marginTop: 50 },
  picture: { width: 93, height: 84 },
});
