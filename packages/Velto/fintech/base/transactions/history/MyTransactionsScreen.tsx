/*
 * Shows the payer's payments as pages side by side, one for each tab, under a filter bar and a tab
 * bar. The horizontal scroll position is shared by the pager, the tab bar and a reaction that
 * turns it into the current tab, so a swipe and a press end in the same state. Chosen filters live
 * in the store, and the panel only hands back a changed group. Opening a payment shows its details
 * in a modal and remembers the record, which the sheets that may follow then work on.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RouteProp } from '@react-navigation/native';
import Animated, {
  useAnimatedReaction,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useStore } from 'react-redux';
import { orderTypes } from '@tavreno/common/shared/constants/orderTypes';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import { showPocModal } from '../../payrent/modal/showPocModal';
import { DuruvoZivoSelectors } from '../../payrent/subscription/DuruvoZivoSelectors';
import { trackEvent } from '../../shared/analytics';
import type { SuiteState } from '../../shared/state/SuiteState';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import type { SuiteRoutes } from '../../shared/SuiteRoutes';
import { useInAppNotificationOnFocus } from '../../shared/useInAppNotificationOnFocus';
import { TransactionTabList } from '../cards/TransactionTabList';
import { TransactionDetailsSheet } from '../details/TransactionDetailsSheet';
import { FilterPanel } from '../filters/FilterPanel';
import { clearFilter } from '../filters/filterSummary';
import { TransactionFilterBar } from '../filters/TransactionFilterBar';
import type { TransactionFilter } from '../filtersData';
import { MTPActions } from '../MTPActions';
import { MTPSelectors } from '../MTPSelectors';
import { MTPStrings } from '../MTPStrings';
import { NewAccountSheet } from '../payouts/NewAccountSheet';
import { useAccountTrials } from '../payouts/useAccountTrials';
import { reloadList } from '../reloadList';
import { tabsData } from '../tabsData';
import { EC } from '../transactionEvents';
import type { TransactionRecord } from '../transactionRecord';
import type { PennyDrop } from '../transactionTexts';
import { TransactionsBackground } from './TransactionsBackground';
import { TransactionSheets } from './TransactionSheets';
import { TransactionsHeader } from './TransactionsHeader';
import { TransactionTabBar } from './TransactionTabBar';

interface MyTransactionsProps {
  route: RouteProp<SuiteRoutes, 'MTP_SCREEN'>;
}

/** Every payment of the payer, sorted into tabs. */
export const MyTransactionsScreen = ({ route }: MyTransactionsProps) => {
  const store = useStore<SuiteState>();
  // The order looked for goes only to the tab the screen opens on, so the other lists don't search
  // for it.
  const { orderId, index: asked = 0 } = route.params ?? {};
  // An index without a tab, say 9, falls back to the first one.
  const first = tabsData[asked] ? asked : 0;
  const filters = useSuiteSelector(MTPSelectors.getFiltersData);
  const isSubscriber = useSuiteSelector(
    (state) => DuruvoZivoSelectors.getPocSubscriptionDetails(state).subscribed === true,
  );
  // A place in tabsData. It is also compared with the id of a row, so each row's id must equal its
  // place there.
  const [tab, setTab] = useState(first);
  /** A tab's payments are fetched once somebody looks at it. */
  const [seen, setSeen] = useState<readonly number[]>([first]);
  /** Of a page: its list scrolls in it. */
  const [height, setHeight] = useState<number>();
  const [openFilter, setOpenFilter] = useState<TransactionFilter>();
  // Kept after the details are closed, because the sheets that follow them still need it.
  const [record, setRecord] = useState<TransactionRecord>();

  const pager = useAnimatedRef<Animated.ScrollView>();
  // Starts where the pager will be moved to, so the tab bar is right from its first frame: 780 for
  // tab 2 in a window 390 wide.
  const scrollX = useSharedValue(first * WINDOW_WIDTH);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollX.set(contentOffset.x));
  // Returns the same array for a tab already seen, so that list isn't changed. Tabs are never
  // taken out, so a list once drawn stays mounted with its place when the payer swipes away.
  const show = (index: number): void => {
    setTab(index);
    setSeen((before) => (before.includes(index) ? before : [...before, index]));
  };
  useAnimatedReaction(
    () => Math.round(scrollX.get() / WINDOW_WIDTH),
    (page, before) => {
      // The page changes halfway: at 390 a page, 580 rounds to 1 and 600 to 2. The first run has
      // no page before it and reports nothing. This runs on the UI thread, so show has to be
      // scheduled on the React Native one.
      if (before !== null && page !== before) scheduleOnRN(show, page);
    },
  );
  // Only moves the pager. The tab follows from the scroll position, or is set by whoever calls
  // this.
  const moveTo = (index: number, animated: boolean): void =>
    pager.current?.scrollTo({ x: index * WINDOW_WIDTH, y: 0, animated });

  // Runs for the tab the screen opens on as well as for each change, so every tab shown is
  // counted.
  useEffect(() => {
    const { openAction } = tabsData[tab] ?? tabsData[0];
    trackEvent(EC.MY_TRANSACTIONS_PAGE, openAction);
  }, [tab]);
  // The next visit begins with everything.
  useEffect(() => () => void store.dispatch(MTPActions.resetFilters()), [store]);
  useInAppNotificationOnFocus({ screenName: 'MY_TRANSACTIONS_SCREEN' });
  useAccountTrials(() => reloadList(store, orderTypes.TAVRENO_RENT));

  const closeFilter = (): void => setOpenFilter(undefined);
  // Serves both the panel's Apply and the bar's clear. The filter replaces the group with its own
  // id, and the other groups stay as they are.
  const keep = (filter: TransactionFilter): void => {
    store.dispatch(MTPActions.updateFilters({ ...filters, [filter.id]: filter }));
    closeFilter();
  };

  const openDetails = (chosen: TransactionRecord, pennyDrop?: PennyDrop): void => {
    setRecord(chosen);
    // Only an id leads to the sheet for a new account. Without a penny drop, or with one that has
    // no id, the usual details open.
    const id = pennyDrop?.transactionUuid;
    showPocModal({
      renderedComponent: () =>
        id === undefined ? (
          <TransactionDetailsSheet data={chosen} />
        ) : (
          <NewAccountSheet transactionUuid={id} />
        ),
    });
  };

  return (
    <>
      <Screen dark header={<TransactionsHeader title={MTPStrings.paymentHistory} />} scroll={false}>
        <TransactionsBackground pocSubscription={isSubscriber}>
          <TransactionFilterBar
            filtersData={filters}
            onPressClear={(filter) => keep(clearFilter(filter))}
            onPressFilter={setOpenFilter}
            rootFilterIndex={tab}
          />
          <TransactionTabBar
            onPress={(index) => {
              // Set at once, so the list begins to load while the pager is still sliding towards
              // it.
              show(index);
              moveTo(index, true);
            }}
            scrollX={scrollX}
          />
          <Animated.ScrollView
            ref={pager}
            horizontal
            onLayout={({ nativeEvent }) => {
              // Until this is known a page has no height of its own. The pager starts at 0, so it
              // is then moved to the current tab without animation, and again whenever its layout
              // changes.
              setHeight(nativeEvent.layout.height);
              moveTo(tab, false);
            }}
            onScroll={onScroll}
            pagingEnabled
            scrollEventThrottle={16}
            showsHorizontalScrollIndicator={false}
            style={styles.pager}
          >
            {tabsData.map((row) => (
              <View key={row.key} style={[styles.page, { height }]}>
                {seen.includes(row.id) && (
                  <TransactionTabList
                    openDetails={openDetails}
                    orderId={row.id === first ? orderId : undefined}
                    route={row}
                  />
                )}
              </View>
            ))}
          </Animated.ScrollView>
        </TransactionsBackground>
      </Screen>
      {openFilter && <FilterPanel filter={openFilter} onApply={keep} onClose={closeFilter} />}
      {record && (
        <TransactionSheets
          dark
          record={record}
          reloadPage={() => reloadList(store, orderTypes.RENT_PROTECT)}
        />
      )}
    </>
  );
};

const styles = StyleSheet.create({
  pager: { flex: 1 },
  page: { width: WINDOW_WIDTH },
});
