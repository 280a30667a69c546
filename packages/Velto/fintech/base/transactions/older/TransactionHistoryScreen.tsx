/*
 * Shows orders by filter in a paged list that lives in the store, with a bottom sheet for the
 * details of one order. Choosing a chip changes the order type, and an effect then opens the list
 * again for it. The rent filter opens no list and offers a way to MTP_SCREEN instead. The chosen
 * record is kept apart from whether its sheet is open, because other sheets and the closing event
 * still need it afterwards.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RouteProp } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { orderTypes } from '@tavreno/common/shared/constants/orderTypes';
import { ResourceIds } from '@tavreno/common/shared/constants/ResourceIds';
import { payRentStrings } from '@tavreno/common/shared/strings/payRentStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Chip, ChipRow } from '@tavreno/common/ui/choices/Chip';
import { PagedListView } from '@tavreno/common/ui/lists/PagedListView';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import {
  DraggableBottomSheet,
  type DraggableBottomSheetHandle,
} from '@tavreno/common/ui/sheets/DraggableBottomSheet';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { LandingDispatcher } from '../../landing/LandingDispatcher';
import { ZeroPayoutSelector } from '../../payrent/payouts/ZeroPayoutSelector';
import { trackEvent } from '../../shared/analytics';
import type { SuiteState } from '../../shared/state/SuiteState';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import type { SuiteRoutes } from '../../shared/SuiteRoutes';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { NothingFound } from '../cards/TransactionTabList';
import { TransactionSheets } from '../history/TransactionSheets';
import { InsuranceHookHost } from '../hooks/CyberInsuranceMtpHook';
import { getListHookType } from '../hooks/listHooks';
import { MTPStrings } from '../MTPStrings';
import { dayOf } from '../parseTransactionsData';
import { InsuranceCardActions } from '../policies/InsuranceCardActions';
import { reloadList } from '../reloadList';
import { TransactionActions } from '../TransactionActions';
import { EA, EC } from '../transactionEvents';
import { transactionFilters } from '../transactionFilters';
import { idOfTransaction, transactionLists } from '../transactionLists';
import type { TransactionRecord } from '../transactionRecord';
import { useListScroller } from '../useListScroller';
import { useOrderSearch } from '../useOrderSearch';
import { TransactionSummaryCard } from './TransactionSummaryCard';

/**
 * One key serves all the filters, so opening another filter reuses the same list in the store
 * instead of keeping one for each.
 */
const LIST = 'MY_TRANSACTIONS';
const PAUSE = 100;

/** These have a page of their own. */
const MovedPayments = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.moved}>
    <RoleText style={styles.centred}>{MTPStrings.PAY_RENT_TITLE}</RoleText>
    <PressArea hitSlop={12} onPress={onPress}>
      <RoleText kind="heading" tone="accent">
        {MTPStrings.CLICK_HERE}
      </RoleText>
    </PressArea>
  </View>
);

interface TransactionHistoryProps {
  route: RouteProp<SuiteRoutes, 'MY_TRANSACTIONS'>;
}

/** The older list of orders, which premium plans still lead to. */
export const TransactionHistoryScreen = ({ route }: TransactionHistoryProps) => {
  const store = useStore<SuiteState>();
  const { dispatch } = store;
  const navigation = useSuiteNavigation();
  const { card, page, quiet } = useRoles();
  // The screen can be opened without params; then it starts at filter 0 and has no order to look
  // for.
  const { index = 0, orderId } = route.params ?? {};
  // An index that matches no filter falls back to 0. The route only sets the first choice: later
  // params don't move it, since useState reads its initial value once.
  const [selectedFilter, setSelectedFilter] = useState(transactionFilters[index] ? index : 0);
  const { key = '' } = transactionFilters[selectedFilter] ?? {};
  const isMoved = key === orderTypes.TAVRENO_RENT;
  const list = useSuiteSelector((state) => transactionLists.getList(state, LIST));
  // List is handed to the paged view and scrollTo to the order search, so both have to come from
  // the same call.
  const { List, scrollTo } = useListScroller();
  const { open, more, tryAgain } = transactionLists.actions;
  // Stays set after the details close. TransactionSheets below is drawn from it, so clearing it on
  // close would unmount those sheets too.
  const [selectedCard, setSelectedCard] = useState<TransactionRecord>();
  const [isOpen, setOpen] = useState(false);
  // Null while no sheet is mounted, which askSupport uses to tell whether there is one to close
  // first.
  const sheet = useRef<DraggableBottomSheetHandle>(null);

  // Runs at the start and whenever the filter's key changes. Under the rent filter nothing is
  // requested, so the store keeps the list of the filter before it.
  useEffect(() => {
    if (!isMoved) dispatch(open({ orderType: key }, LIST));
  }, [dispatch, open, key, isMoved]);
  useOrderSearch({ listKey: LIST, orderId, scrollTo, pause: PAUSE });

  // As an effect event it reads the current isMoved without being a dependency, so changing the
  // filter doesn't report the page as opened again. A count handed over by the callback wins, even
  // 0; without one, the failed payouts are counted from the store at that moment.
  const opened = useEffectEvent((count?: number) => {
    const failed = count ?? ZeroPayoutSelector.getTotalFailedTransactions(store.getState()).size;
    trackEvent(EC.MY_TRANSACTIONS_PAGE, EA.OPENED, isMoved ? { failed_transactions: failed } : undefined);
  });
  // If isZpfCalled is set, the event goes out at once with the count from the store. Otherwise it
  // is passed as the callback of sendZpfDispatch and waits for that.
  useEffect(() => {
    dispatch(TransactionActions.fetchPaymentModesReq());
    if (LandingDispatcher.isZpfCalled) opened();
    else LandingDispatcher.sendZpfDispatch({ callback: opened });
  }, [dispatch]);

  const showDetails = (record: TransactionRecord): void => {
    setSelectedCard(record);
    setOpen(true);
  };
  // Runs when the sheet reports that it closed. The selected card is still there, so the event can
  // carry its order id.
  const closeDetails = (): void => {
    setOpen(false);
    trackEvent(EC.MY_TRANSACTIONS_PAGE, EA.CARD_COLLAPSED, { order_id: selectedCard?.order.id });
  };
  // Serves rows in the list. The navigation is handed to closeModal when a sheet is mounted, so
  // the form isn't opened by this code while the details are still up; without a sheet it happens
  // at once.
  const askSupport = ({ order }: TransactionRecord): void => {
    if (order.orderType === orderTypes.TENANT_MONETIZATION)
      trackEvent(EC.MY_TRANSACTIONS_PAGE, EA.TM_SUPPORT_CLICKED);
    const ask = (): void =>
      navigation.navigate('supportForm', { orderId: order.id, serviceName: order.orderType });
    if (sheet.current) sheet.current.closeModal(ask);
    else ask();
  };

  // A day's heading is drawn only where the day differs from the row before: orders of 5, 5 and 4
  // January get headings above the first and third. This relies on the orders of a day standing
  // together, or the heading would repeat. The first row compares with place -1, which is
  // undefined and which dayOf accepts.
  const renderRow = (record: TransactionRecord, place: number) => {
    const day = dayOf(record);
    return (
      <View style={styles.row}>
        {day !== dayOf(list.items[place - 1]) && (
          <RoleText kind="note" testID="my_trans_date" tone="quiet">
            {day}
          </RoleText>
        )}
        <Card>
          <TransactionSummaryCard data={record} onDetailsClick={showDetails} />
          <PressArea
            hitSlop={8}
            onPress={() => askSupport(record)}
            style={styles.help}
            testID={ResourceIds.rentPayHelpAndSuppportCTA}
          >
            <RoleText kind="note" tone="accent">
              {payRentStrings.needHelp}
            </RoleText>
          </PressArea>
        </Card>
      </View>
    );
  };

  // The filter at position 0 gets no chip, so it can be reached only through the route or the
  // fallback, and no chip looks selected then. The promotion is a header of the list and waits for
  // at least one order, so it never stands above the empty notice. TransactionSheets sits outside
  // the details sheet and therefore outlives it.
  return (
    <>
      <Screen scroll={false} style={{ backgroundColor: page }} title="My Transactions">
        <View style={styles.filters}>
          <ChipRow>
            {transactionFilters.map(
              ({ label, key: type }, position) =>
                position > 0 && (
                  <Chip
                    key={label}
                    icon={type === orderTypes.TAVRENO_RENT && <View style={styles.dot} />}
                    isSelected={position === selectedFilter}
                    label={label}
                    onPress={() => setSelectedFilter(position)}
                    testID={`my_trans_${label}_clicked`}
                  />
                ),
            )}
          </ChipRow>
        </View>
        {isMoved ? (
          <MovedPayments onPress={() => navigation.navigate('MTP_SCREEN')} />
        ) : (
          <PagedListView
            List={List}
            contentContainerStyle={styles.list}
            empty={<NothingFound />}
            failureText="Your orders didn’t load"
            header={list.items.length > 0 && <InsuranceHookHost type={getListHookType(selectedFilter)} />}
            idOf={idOfTransaction}
            list={list}
            onMore={() => dispatch(more(LIST))}
            onTryAgain={() => dispatch(tryAgain(LIST))}
            renderItem={renderRow}
          />
        )}
      </Screen>
      {isOpen && selectedCard && (
        <DraggableBottomSheet
          ref={sheet}
          backgroundColor={card}
          draggerColor={quiet}
          onModalClose={closeDetails}
          useBottomInset
        >
          <View style={styles.sheet}>
            <TransactionSummaryCard data={selectedCard} isExpandedView />
            <InsuranceCardActions
              closeDetails={(whenGone) => sheet.current?.closeModal(whenGone)}
              data={selectedCard}
            />
          </View>
        </DraggableBottomSheet>
      )}
      {selectedCard && <TransactionSheets record={selectedCard} reloadPage={() => reloadList(store, LIST)} />}
    </>
  );
};

/**
 * In list, flexGrow lets the content fill the height even with few rows, which gives the empty
 * notice the whole space.
 */
const styles = StyleSheet.create({
  filters: { paddingVertical: 12 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: COLORS.red },
  list: { flexGrow: 1, gap: 16, paddingHorizontal: 16, paddingBottom: 32 },
  row: { gap: 8 },
  help: { alignSelf: 'flex-start', marginTop: 12 },
  moved: { alignItems: 'center', gap: 16, padding: 48 },
  centred: { textAlign: 'center' },
  sheet: { paddingHorizontal: 24, paddingBottom: 24 },
});
