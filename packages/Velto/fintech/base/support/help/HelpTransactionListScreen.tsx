/*
 * Lets somebody pick the payment they need help with and opens the chat with it. The payments live
 * in a shared store of lists under the key LIST: mounting opens that list, the buttons at its end
 * ask for more or for another try, and unmounting closes it. The screen itself keeps no state; the
 * state of the list alone decides what stands below the cards.
 */
import type { RouteProp } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { payRentStrings } from '@tavreno/common/shared/strings/payRentStrings';
import { capitalizeFirstLetter } from '@tavreno/common/shared/utilities/textCases';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { trackEvent } from '../../shared/analytics';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import type { SuiteRoutes } from '../../shared/SuiteRoutes';
import { transactionFilters } from '../../transactions/transactionFilters';
import { transactionLists } from '../../transactions/transactionLists';
import type { TransactionRecord } from '../../transactions/transactionRecord';
import { HelpAndSupportLayout } from '../HelpAndSupportLayout';
import { pocProfileTestId } from '../pocProfileTestId';
import { EA, EC } from '../supportEvents';
import { supportStrings } from '../supportStrings';
import { HelpTransactionItem } from './HelpTransactionItem';

interface HelpTransactionListProps {
  navigation: StackNavigationProp<SuiteRoutes, 'HELP_TRANSACTION_LIST_SCREEN'>;
  route: RouteProp<SuiteRoutes, 'HELP_TRANSACTION_LIST_SCREEN'>;
}

/**
 * Names this list in the store. Opening, reading, loading more, trying again and closing must all
 * use the same key, or the screen would watch a list that nobody fills.
 */
const LIST = 'help';
/**
 * The filter is taken by its position, so adding or moving an entry before it in
 * transactionFilters changes which payments are asked for. As a constant outside the component the
 * query stays the same object, and the effect needn't depend on it.
 */
const QUERY = { rows: 5, orderType: transactionFilters[3].key };
const { actions, getList } = transactionLists;

/** Before somebody asks about a payment, they say which one. Older ones come when they are asked for. */
export const HelpTransactionListScreen = ({ navigation, route }: HelpTransactionListProps) => {
  const dispatch = useDispatch();
  // May be missing. The greeting drops an empty name before joining, so no space is left hanging
  // after the hello.
  const userName = route.params?.userName ?? '';
  const { items, state } = useSuiteSelector((suite) => getList(suite, LIST));

  useEffect(() => {
    // Has to come before more or tryAgain can mean anything; those buttons appear only for states
    // of this list.
    dispatch(actions.open(QUERY, LIST));
    // The void makes the cleanup return nothing, as React expects, and not the dispatched action.
    return () => void dispatch(actions.close(LIST));
  }, [dispatch]);

  // Hands the whole record to the chat and not just its number, so the chat gets the payment
  // without looking it up again.
  const open = (payment: TransactionRecord): void => {
    trackEvent(EC.PAY_RENT_HELP, EA.ORDER_SELECTED);
    navigation.navigate('HS_CHAT_SCREEN', { data: payment });
  };

  // Stands after the cards, so payments already loaded stay in view while more are loading or
  // after a failure.
  const renderEnd = () => {
    switch (state) {
      // The notice is only for a list that ended without a single payment. With payments the
      // expression is false, which renders nothing.
      case 'complete':
        return (
          items.length === 0 && (
            <Notice text={supportStrings.noPaymentsText} title={supportStrings.noPayments} />
          )
        );
      case 'failed':
        return (
          <TryAgain onPress={() => dispatch(actions.tryAgain(LIST))} text={supportStrings.paymentsFailed} />
        );
      // Nothing is loading and the list has not ended, so older payments wait for a press.
      case 'idle':
        return (
          <PressArea
            onPress={() => dispatch(actions.more(LIST))}
            style={styles.older}
            testID="helpOlderTransactions"
          >
            <RoleText tone="accent">{payRentStrings.showPreviousTransactions}</RoleText>
          </PressArea>
        );
      // Every other state shows the spinner, so a state added to the lists later would look like
      // loading until it gets a case here.
      default:
        return (
          <Loading style={styles.older}>
            <ActivityIndicator color={COLORS.white} />
          </Loading>
        );
    }
  };

  return (
    <HelpAndSupportLayout
      backIconId={pocProfileTestId.helpAndSupportChatWithUs}
      contentStyle={styles.content}
      navigation={navigation}
    >
      <View style={styles.greeting}>
        <RoleText kind="heading">{[payRentStrings.hello, userName].filter(Boolean).join(' ')}</RoleText>
        <RoleText>{payRentStrings.whatCanWeDoForYouToday}</RoleText>
        <RoleText tone="quiet">{capitalizeFirstLetter(payRentStrings.pleaseSelectTransaction)}</RoleText>
      </View>
      {items.map((payment) => (
        <HelpTransactionItem key={payment.order.id} item={payment} onPress={() => open(payment)} />
      ))}
      {renderEnd()}
    </HelpAndSupportLayout>
  );
};

/**
 * The button for older payments and the spinner share the style older, so they keep the same
 * padding when one replaces the other.
 */
const styles = StyleSheet.create({
  content: { rowGap: 12, paddingHorizontal: 24, paddingTop: 8 },
  greeting: { rowGap: 4, marginBottom: 4 },
  older: { alignItems: 'center', paddingVertical: 14 },
});
