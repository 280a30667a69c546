/*
 * Loads the buyer’s plan orders when the page opens, lists them, and takes the pressed one to the
 * chat. A single state value holds either the word for loading, the word for failure or the list
 * itself, and renderOrders picks what to show from it. Each load ends in a callback that sets this
 * value, and trying again runs the same path once more.
 */
import type { RouteProp } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { getUserName } from '@tavreno/common/domain/accounts/UserSelectors';
import { payRentStrings } from '@tavreno/common/shared/strings/payRentStrings';
import { capitalizeFirstLetter } from '@tavreno/common/shared/utilities/textCases';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { trackEvent } from '../../shared/analytics';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import type { SuiteRoutes } from '../../shared/SuiteRoutes';
import { HelpTransactionItem } from '../../support/help/HelpTransactionItem';
import { EA, EC } from '../../support/supportEvents';
import type { TransactionRecord } from '../../transactions/transactionRecord';
import { getChatOrdersAction } from '../premiumPlanActions';
import { readPlanOrders } from './readPlanOrders';
import { TpHelpHeaderLayout } from './TpHelpHeaderLayout';

interface TpHelpOrdersScreenProps {
  navigation: StackNavigationProp<SuiteRoutes, 'TP_HELP_SUPPORT_BOT'>;
  route: RouteProp<SuiteRoutes, 'TP_HELP_SUPPORT_BOT'>;
}

/** Before a buyer asks about a plan order, they say which one. */
export const TpHelpOrdersScreen = ({ navigation, route }: TpHelpOrdersScreenProps) => {
  const dispatch = useSuiteDispatch();
  const storedName = useSuiteSelector(getUserName);
  // `||` rather than `??`, so an empty name in the route also gives way to the stored one. With
  // neither, the heading is the greeting alone.
  const userName = route.params?.userName || storedName;
  const [payments, setPayments] = useState<readonly TransactionRecord[] | 'loading' | 'failed'>('loading');

  const load = (): void => {
    const callback = (error: unknown, answer: unknown): void => {
      try {
        // Reading the answer happens inside the try, so an answer that makes readPlanOrders throw
        // ends as a failure with a retry, and not as a spinner that stays.
        setPayments(error ? 'failed' : readPlanOrders(answer));
      } catch {
        setPayments('failed');
      }
    };
    dispatch(getChatOrdersAction({ callback }));
  };
  // The effect may call this without naming it as a dependency, so the empty list holds and a
  // later render doesn’t load again.
  const begin = useEffectEvent(load);
  useEffect(() => begin(), []);

  // The whole record travels in the route, where TpHelpChatScreen takes it as its payment.
  const open = (payment: TransactionRecord): void => {
    trackEvent(EC.PAY_RENT_HELP, EA.ORDER_SELECTED);
    navigation.navigate('TP_CHAT_SCREENS', { data: payment });
  };

  const renderOrders = () => {
    if (payments === 'loading')
      return (
        <Loading>
          <ActivityIndicator color={COLORS.white} />
        </Loading>
      );
    if (payments === 'failed')
      return (
        <Notice
          onPress={() => {
            // The spinner has to be put back here, because load leaves the state alone until its
            // callback runs. Otherwise the failure notice would stay up during the new try.
            setPayments('loading');
            load();
          }}
          testID="tpHelpOrders"
          text="Check your connection and try again."
          title="Your orders didn’t load"
        />
      );
    // Both words must be ruled out before this check, since a string has a length too. What is
    // left here is the list.
    if (!payments.length)
      return (
        <Notice
          text="Once you have bought a plan, you can ask about it here."
          title="There are no orders yet"
        />
      );
    return (
      <>
        <RoleText tone="quiet">{capitalizeFirstLetter(payRentStrings.pleaseSelectTransaction)}</RoleText>
        {payments.map((payment) => (
          <HelpTransactionItem key={payment.order.id} item={payment} onPress={() => open(payment)} />
        ))}
      </>
    );
  };

  return (
    <TpHelpHeaderLayout navigation={navigation}>
      <RoleText kind="heading">{[payRentStrings.hello, userName].filter(Boolean).join(' ')}</RoleText>
      {renderOrders()}
    </TpHelpHeaderLayout>
  );
};
