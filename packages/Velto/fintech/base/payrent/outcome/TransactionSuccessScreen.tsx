import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RouteProp } from '@react-navigation/native';
import Animated, { SlideInDown } from 'react-native-reanimated';
import { useStore } from 'react-redux';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { payRentStrings } from '@tavreno/common/shared/strings/payRentStrings';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { Section } from '@tavreno/common/ui/screens/Section';
import { DuruvoZivoSelectors } from '../../lending/subscription/DuruvoZivoSelectors';
import type { SuiteState } from '../../shared/state/SuiteState';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import type { SuiteRoutes } from '../../shared/SuiteRoutes';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { resetActionOnHomePressed } from '../navigator/openInstead';
import { getPaidPayment } from '../payment/paymentRun';
import { BoughtProtection } from './BoughtProtection';
import { CoinCard } from './CoinCard';
import { PaymentReceipt } from './PaymentReceipt';
import { resetAfterPayment } from './resetAfterPayment';
import { SuccessOffers } from './SuccessOffers';
import { TransactionStatus } from './TransactionStatus';
import { TransactionSuccessTestIds as IDS } from './TransactionSuccessTestIds';
import { useCoinCard } from './useCoinCard';
import { usePaymentRatingPrompt } from './usePaymentRatingPrompt';
import { WhatsAppQuestion } from './WhatsAppQuestion';

const ONLY_SUBSCRIPTION = 'onlySubscription';

/** First the status has the page for itself. */
const MORE_AFTER = 4000;
const SLIDE = SlideInDown.duration(1000);

/** What the payment has brought, and what is left to ask. One thing at a time. */
const AfterStatus = ({ orderId }: { orderId?: number | string }) => {
  const { amount, isOver } = useCoinCard(orderId);
  const [isIn, setIn] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIn(true), MORE_AFTER);
    return () => clearTimeout(timer);
  }, []);
  if (!isIn) return null;
  return (
    <Animated.View entering={SLIDE} style={styles.more} testID={IDS.TSS_REWARD_CONTAINER}>
      {amount !== undefined && <CoinCard amount={amount} />}
      {isOver && <WhatsAppQuestion />}
      {isOver && <SuccessOffers />}
    </Animated.View>
  );
};

interface TransactionSuccessProps {
  route: RouteProp<SuiteRoutes, 'TRANSACTION_SUCCESS_SCREEN'>;
}

/** The payment went through. The state is cleared for the next one at once: the page keeps what it tells. */
export const TransactionSuccessScreen = ({ route }: TransactionSuccessProps) => {
  const store = useStore<SuiteState>();
  const navigation = useSuiteNavigation();
  const onlySubscription = route.params?.type === ONLY_SUBSCRIPTION;
  const [paid] = useState(() => (onlySubscription ? null : getPaidPayment(store.getState())));
  const isSubscriber = useSuiteSelector(
    (state) => DuruvoZivoSelectors.getPocSubscriptionDetails(state).subscribed === true,
  );
  useEffect(() => resetAfterPayment(store, paid), [store, paid]);
  usePaymentRatingPrompt();

  return (
    <Screen
      dark
      footer={
        !onlySubscription && (
          <View style={styles.footer}>
            <PrimaryButton
              onPress={resetActionOnHomePressed}
              testID={IDS.TSS_GO_TO_HOME_BUTTON}
              title={payRentStrings.goToHome}
            />
          </View>
        )
      }
      header={null}
      onBack={() => backPress(navigation)}
      testID={IDS.TSS_SAFE_AREA_VIEW}
    >
      <TransactionStatus
        isReturningUserBeforeTransaction={paid?.wasReturningUser}
        newSubscription={paid?.payment.isDuruvoZivoApplied}
        onPayNow={resetActionOnHomePressed}
        onlySubscription={onlySubscription}
        orderId={paid?.orderId}
        pocSubscription={isSubscriber}
        renderReceipt={(receiptInfo) => paid && <PaymentReceipt paid={paid} receiptInfo={receiptInfo} />}
      />
      {paid && (
        <Section name="The protection of a payment">
          <View style={styles.protection}>
            <BoughtProtection paid={paid} />
          </View>
        </Section>
      )}
      <Section name="After a payment">
        <AfterStatus orderId={paid?.orderId} />
      </Section>
    </Screen>
  );
};

const styles = StyleSheet.create({
  protection: { paddingHorizontal: 16, paddingBottom: 16 },
  more: { gap: 16, paddingHorizontal: 16, paddingBottom: 8 },
  footer: { paddingHorizontal: 16, paddingVertical: 12 },
});
