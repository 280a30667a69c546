/*
 * Builds the page after a successful payment or a subscription purchase. The payment is read from
 * the store once, in the first render, and an effect then resets the state, so the parts below
 * work from that kept copy. Status and receipt come first, then the protection; after four seconds
 * the rewards slide in. Offers and questions wait until useEarnedCards reports that it is over.
 * The card provider has to enclose all this, because the gift card takes its scroll reference from
 * that context.
 */
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';
import type { RouteProp } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { RENT_PAY_EVENT_CATEGORIES } from '@tavreno/common/frame/analytics/RENT_PAY_EVENT_CATEGORIES';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { payRentStrings } from '@tavreno/common/shared/strings/payRentStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { Section } from '@tavreno/common/ui/screens/Section';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { AnimationQueue } from '../../rewards/cards/AnimationQueue';
import { useMagicCardContext } from '../../rewards/cards/MagicCardContext';
import { MagicCardProvider } from '../../rewards/cards/MagicCardProvider';
import { MagicCardContentWrapper, MagicCardScreenWrapper } from '../../rewards/cards/MagicCardWrappers';
import { MagicCoinCard } from '../../rewards/cards/MagicCoinCard';
import { OpenableGiftCard } from '../../rewards/cards/OpenableGiftCard';
import { SlideInViewV2, type SlideInHandle } from '../../rewards/cards/SlideInViewV2';
import { SuccessLottieOverlay } from '../../rewards/cards/SuccessLottieOverlay';
import { CouponSelector } from '../../rewards/coupons/CouponSelector';
import { isUnclaimed } from '../../rewards/rewardCards';
import { trackEvent } from '../../shared/analytics';
import type { SuiteState } from '../../shared/state/SuiteState';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import type { SuiteRoutes } from '../../shared/SuiteRoutes';
import { useInAppNotificationOnFocus } from '../../shared/useInAppNotificationOnFocus';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { resetActionOnHomePressed } from '../navigator/openInstead';
import { getPaidPayment, type OrderedPayment } from '../payment/paymentRun';
import { EC } from '../shared/payRentEvents';
import { DuruvoZivoSelectors } from '../subscription/DuruvoZivoSelectors';
import { BoughtProtection } from './BoughtProtection';
import { PaymentRating } from './PaymentRating';
import { PaymentReceipt } from './PaymentReceipt';
import { resetAfterPayment, resetAfterSubscription } from './resetAfterPayment';
import { SuccessOffers } from './SuccessOffers';
import { TransactionStatus } from './TransactionStatus';
import { TransactionSuccessTestIds as IDS } from './TransactionSuccessTestIds';
import { useEarnedCards } from './useEarnedCards';
import { isRatedByHost, usePaymentRatingPrompt } from './usePaymentRatingPrompt';
import { WhatsAppQuestion } from './WhatsAppQuestion';

/**
 * The route type of a purchase that holds the subscription alone. Such a page keeps no payment and
 * has no footer.
 */
const ONLY_SUBSCRIPTION = 'onlySubscription';

/** First the status has the page for itself. */
const MORE_AFTER = 4000;
/**
 * Handed to startAnimation once the wait is over.
 */
const SLIDE = 1000;

/** What is new on the page has its place by then. */
const APPEARED = 350;

/** The closed card with cashback, once it is known. */
const EarnedGiftCard = ({ orderId }: { orderId: number | string }) => {
  // Read from the store by order, so the card can turn up after the page is drawn.
  const { couponId, id, status } = useSuiteSelector((state) => CouponSelector.getCardOfOrder(state, orderId));
  // The coupon's id goes first; the other id serves when there is none.
  const card = couponId ?? id;
  // The status, not the id, tells that there is a card.
  const isThere = Boolean(status);
  const { scrollListRef } = useMagicCardContext();
  // Runs when the card appears: reports it, then scrolls to the end after 350 ms. Scrolling at
  // once could stop short, before the new card has its height. Unmounting in the meantime cancels
  // the timer.
  useEffect(() => {
    if (!isThere) return undefined;
    trackEvent(EC.TRANSACTION_SUCCESS_PAGE, RENT_PAY_EVENT_CATEGORIES.GIFT_CARD_SEEN);
    const timer = setTimeout(() => scrollListRef.current?.scrollToEnd(), APPEARED);
    return () => clearTimeout(timer);
  }, [isThere, scrollListRef]);
  // A status can be there without a usable id, and then nothing is drawn. The typeof checks also
  // narrow the id to the number or string that is passed on.
  return isThere && (typeof card === 'number' || typeof card === 'string') ? (
    <OpenableGiftCard couponId={card} orderId={orderId} source={EC.TRANSACTION_SUCCESS_PAGE} />
  ) : null;
};

/**
 * Heads the coin card and the gift card together, so it is drawn once even when both are there.
 */
const RewardsTitle = () => {
  const navigation = useSuiteNavigation();
  const { accent } = useRoles();
  return (
    <View style={styles.rewards} testID={IDS.TSS_REWARD_TITLE}>
      <RoleText kind="heading" style={styles.rewardsText} testID={IDS.TSS_UR_REWARD_TEXT}>
        {payRentStrings.ur_rewards}
      </RoleText>
      <PressArea
        hitSlop={12}
        onPress={() => navigation.navigate('CASHBACK_REWARDS')}
        style={styles.seeAll}
        testID="tss_see_all_rewards"
      >
        <RoleText tone="accent">{payRentStrings.seeAll}</RoleText>
        <ArrowRight color={accent} size={14} />
      </PressArea>
    </View>
  );
};

/** What the payment has brought, and what is left to ask. One thing at a time. */
const AfterStatus = ({ paid }: { paid: OrderedPayment | null }) => {
  // Undefined when no payment was kept; then neither the gift card nor the rating below can show.
  const orderId = paid?.orderId;
  // The amount is compared with undefined, so 0 coins would still get a card and a title. As long
  // as isOver is false, the WhatsApp question, the offers and the rating stay away.
  const { coinAmount, showsGiftCard, isOver } = useEarnedCards(orderId);
  // Read here as well as in EarnedGiftCard, because the title and the rating depend on it too.
  const giftCardStatus = useSuiteSelector((state) =>
    orderId === undefined ? undefined : CouponSelector.getCardOfOrder(state, orderId).status,
  );
  // Both parts are needed: showsGiftCard gives the card its turn, the status tells that it exists.
  // With the first alone, the title could stand over nothing.
  const hasGiftCard = showsGiftCard && Boolean(giftCardStatus);
  // When this is true, PaymentRating stays off the page.
  const isAskedByHost = useSuiteSelector(isRatedByHost);
  // Nothing comes between a payer and a card that is still to be opened.
  const canBeAsked = orderId !== undefined && !isAskedByHost && !isUnclaimed(giftCardStatus);
  const slide = useRef<SlideInHandle>(null);
  // The wait counts from mounting, not from the moment the rewards are known. The ref is read when
  // the timer fires, and leaving the page earlier cancels it.
  useEffect(() => {
    const timer = setTimeout(() => slide.current?.startAnimation(SLIDE), MORE_AFTER);
    return () => clearTimeout(timer);
  }, []);
  return (
    <SlideInViewV2 ref={slide}>
      <View style={styles.more} testID={IDS.TSS_REWARD_CONTAINER}>
        {(coinAmount !== undefined || hasGiftCard) && <RewardsTitle />}
        {coinAmount !== undefined && <MagicCoinCard amount={coinAmount} />}
        {showsGiftCard && orderId !== undefined && <EarnedGiftCard orderId={orderId} />}
        {isOver && (
          <View style={styles.rest}>
            <WhatsAppQuestion />
            <SuccessOffers fee={paid?.payment.fee} />
            {canBeAsked && <PaymentRating />}
          </View>
        )}
      </View>
    </SlideInViewV2>
  );
};

interface TransactionSuccessProps {
  route: RouteProp<SuiteRoutes, 'TRANSACTION_SUCCESS_SCREEN'>;
}

/** The payment went through. The state is cleared for the next one at once: the page keeps what it tells. */
export const TransactionSuccessScreen = ({ route }: TransactionSuccessProps) => {
  // The store itself, not a selector: the payment is read once, without subscribing the page to a
  // state that it is about to reset.
  const store = useStore<SuiteState>();
  const navigation = useSuiteNavigation();
  const onlySubscription = route.params?.type === ONLY_SUBSCRIPTION;
  // The initialiser runs in the first render, before the effect below resets the state. Reading
  // the store again in a later render could find the payment gone. A subscription alone keeps
  // null, which also leaves out the receipt and the protection.
  const [paid] = useState(() => (onlySubscription ? null : getPaidPayment(store.getState())));
  // Unlike the payment, this stays live: a subscription that becomes active while the page is open
  // changes the colour of the status card.
  const isSubscriber = useSuiteSelector(
    (state) => DuruvoZivoSelectors.getPocSubscriptionDetails(state).subscribed === true,
  );
  // Effects run after the render, so paid has been read by now. Moving the reset into the render
  // would put that order at risk. Both resets take the store, and the one after a payment also
  // gets the kept copy.
  useEffect(() => {
    if (onlySubscription) resetAfterSubscription(store);
    else resetAfterPayment(store, paid);
  }, [store, paid, onlySubscription]);
  usePaymentRatingPrompt();
  useInAppNotificationOnFocus({ screenName: 'TRANSACTION_SUCCESS_SCREEN' });

  // One ref goes to both the card wrapper and Screen, so that they deal with the same scroll view.
  const scroller = useRef<ScrollView>(null);

  // The overlay stands beside the screen wrapper but inside the provider; when its dark animation
  // finishes, the next one in the queue is started. The footer is missing after a subscription
  // alone, where the button in TransactionStatus calls the same resetActionOnHomePressed.
  return (
    <MagicCardProvider>
      <MagicCardScreenWrapper scrollRef={scroller}>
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
                <PressArea
                  hitSlop={8}
                  onPress={() => navigation.navigate('MTP_SCREEN')}
                  style={styles.history}
                  testID={IDS.TSS_GO_TO_MTP_BUTTON}
                >
                  <RoleText tone="accent">{payRentStrings.goToTransaction}</RoleText>
                </PressArea>
              </View>
            )
          }
          header={null}
          onBack={() => backPress(navigation)}
          scrollView={scroller}
          testID={IDS.TSS_SAFE_AREA_VIEW}
        >
          <MagicCardContentWrapper>
            <TransactionStatus
              isReturningUserBeforeTransaction={paid?.wasReturningUser}
              newSubscription={paid?.payment.isDuruvoZivoApplied}
              onPayNow={resetActionOnHomePressed}
              onlySubscription={onlySubscription}
              orderId={paid?.orderId}
              pocSubscription={isSubscriber}
              renderReceipt={(receiptInfo) =>
                paid && <PaymentReceipt paid={paid} receiptInfo={receiptInfo} />
              }
            />
            {paid && (
              <Section name="The protection of a payment">
                <View style={styles.protection}>
                  <BoughtProtection paid={paid} />
                </View>
              </Section>
            )}
            <Section name="After a payment">
              <AfterStatus paid={paid} />
            </Section>
          </MagicCardContentWrapper>
        </Screen>
      </MagicCardScreenWrapper>
      <SuccessLottieOverlay onFinishDarkLottieAnim={() => AnimationQueue.executeNextAnimation()} />
    </MagicCardProvider>
  );
};

const styles = StyleSheet.create({
  protection: { paddingHorizontal: 16, paddingBottom: 16 },
  more: { gap: 16, paddingBottom: 8 },
  rewards: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  rewardsText: { flex: 1 },
  seeAll: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  rest: { gap: 16, paddingHorizontal: 16 },
  footer: { gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  history: { alignSelf: 'center' },
});
