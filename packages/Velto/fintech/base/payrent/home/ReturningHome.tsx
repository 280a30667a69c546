/*
 * Lays out the home of a returning payer: notices, earlier payments as cards, a button for a new
 * payment, and offers below. The orders come from the store, and a press on a card goes to
 * onPaymentCardPressed of the landing context together with the flow it starts. A new payment
 * opens the payment sheet of the same context. What a deep link asks to edit is handed over as
 * soon as there are orders to look it up in.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import Plus from 'lucide-react-native/icons/plus';
import { OpenPaymentNotices } from '@tavreno/common/domain/checkout/openPayments/OpenPaymentNotices';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { Section } from '@tavreno/common/ui/screens/Section';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { DuruvoZivoCard } from '../../rewards/promos/DuruvoZivoCard';
import { TransactionSuccessTestIds } from '../outcome/TransactionSuccessTestIds';
import { handleDeeplinkParams } from '../onboarding/handleDeeplinkParams';
import { rentPayments } from '../payment/rentPayment';
import { usePOCLandingContext } from '../payment/usePOCLandingContext';
import { InfoMessagesBanner } from '../shared/InfoMessagesBanner';
import { SecurePayments } from '../shared/SecurePayments';
import { fetchPocUserProfile } from '../state/POCActions';
import { pocPaymentFlows } from '../state/pocPaymentFlows';
import { POCSelectors } from '../state/POCSelectors';
import type { PocOrderDetail } from '../state/pocTypes';
import { homeStrings } from './homeStrings';
import { LastRentBanner } from './LastRentBanner';
import { OffersCarousel } from './OffersCarousel';
import { PayAgainCard } from './PayAgainCard';
import { useHomeParams } from './useHomeParams';

/**
 * A card starts one of the first two, a deep link the second, and the new payment button the
 * third.
 */
const { PAY_AGAIN_CARD, EDIT_CARD, PAYMENT_FORM } = pocPaymentFlows;

/**
 * Reads no orders, so it can be pressed while they still load or after they failed to.
 */
const NewPayment = ({ onPress }: { onPress: () => void }) => {
  const { card, line, tint, accent } = useRoles();
  return (
    <PressArea
      activeOpacity={0.7}
      onPress={onPress}
      style={[styles.another, { backgroundColor: card, borderColor: line }]}
      testID="newPayment"
    >
      <View style={[styles.mark, { backgroundColor: tint }]}>
        <Plus color={accent} size={22} />
      </View>
      <View style={styles.texts}>
        <RoleText accessibilityRole="text" kind="heading">
          {homeStrings.newPayment}
        </RoleText>
        <RoleText kind="note" tone="quiet">
          {homeStrings.newPaymentText}
        </RoleText>
      </View>
    </PressArea>
  );
};

/** One that names nobody, or no amount, can't be paid again. */
const isRepeatable = ({ landlordName, amount }: PocOrderDetail): boolean =>
  landlordName !== '' && Number(amount) > 0;

/**
 * Draws one of four things: a placeholder while orders load, a retry after a failure, nothing when
 * there is no order to repeat, or the cards. Orders win over both flags, so a reload or a failed
 * refresh leaves the cards on the screen.
 */
const EarlierPayments = () => {
  const dispatch = useDispatch();
  const { inset } = useRoles();
  const { isPaying, onPaymentCardPressed } = usePOCLandingContext();
  // Filtered before anything below counts them, so a payer whose orders all fail isRepeatable is
  // treated like one without orders. The index passed on with a card is its place in this filtered
  // list: if the store's first order is dropped, the second gets index 0.
  const orders = useSuiteSelector(POCSelectors.getPayAgainCards).filter(isRepeatable);
  const isLoading = useSuiteSelector(POCSelectors.getIsProfileLoading);
  const hasFailed = useSuiteSelector((state) => Boolean(POCSelectors.getProfileError(state)));

  const { edit } = useHomeParams();
  const catalogue = useSuiteSelector(POCSelectors.getFendlowOptions);
  // As an effect event it sees the orders, edit and catalogue of the latest render when the timer
  // fires, without these being dependencies of the effect.
  const openLinked = useEffectEvent(() =>
    handleDeeplinkParams(edit ?? {}, orders, catalogue, onPaymentCardPressed, EDIT_CARD),
  );
  // A yes or no in place of the list: filter makes a new array on each render, which as a
  // dependency would restart the timer each time. So the link is handled when the first orders
  // arrive, and not again when more join them.
  const areKnown = orders.length > 0;
  useEffect(() => {
    if (!areKnown) return undefined;
    // Payments that are there at once are faster than the tab, from which nothing opens until it is in front.
    const timer = setTimeout(() => openLinked());
    // Drops the call if the component goes away, or the orders do, before the timer has fired.
    return () => clearTimeout(timer);
  }, [areKnown]);

  // Comes before the look at hasFailed, so a retry shows the placeholder while it loads, even if
  // the old error is still in the store.
  if (!orders.length && isLoading)
    return (
      <Loading>
        <View style={[styles.place, { backgroundColor: inset }]} />
      </Loading>
    );
  if (!orders.length)
    return hasFailed ? (
      <TryAgain onPress={() => dispatch(fetchPocUserProfile())} text={homeStrings.payAgainFailed} />
    ) : null;
  return (
    <View style={styles.cards}>
      <RoleText kind="heading">{homeStrings.payAgain}</RoleText>
      {orders.map((order, index) => (
        <PayAgainCard
          key={order.orderId ?? index}
          disabled={isPaying}
          index={index}
          onEdit={() => void onPaymentCardPressed(order, EDIT_CARD, index)}
          onPay={() => void onPaymentCardPressed(order, PAY_AGAIN_CARD, index)}
          order={order}
        />
      ))}
    </View>
  );
};

/** Where who has paid before finds their payments, to repeat or change them, and begins a new one. */
export const ReturningHome = () => {
  const { openPaymentSheet } = usePOCLandingContext();
  return (
    <Screen
      contentStyle={styles.content}
      dark
      header={null}
      testID={TransactionSuccessTestIds.RETURNING_HOME_PAGE}
    >
      <View style={styles.column}>
        <InfoMessagesBanner containerStyle={styles.message} />
        <OpenPaymentNotices kinds={[rentPayments.kind]} />
        <Section name="The last rent" renderFailure={() => null}>
          <LastRentBanner />
        </Section>
        <Section name="Earlier payments">
          <EarlierPayments />
        </Section>
        <NewPayment onPress={() => openPaymentSheet(PAYMENT_FORM)} />
      </View>
      <Section name="Fee subscription">
        <DuruvoZivoCard />
      </Section>
      <Section name="Offers to payers" waitsWithHeight={150}>
        <OffersCarousel />
      </Section>
      <SecurePayments isDull />
    </Screen>
  );
};

/**
 * Applies to the column alone. The fee card, the offers and SecurePayments stand outside it and
 * get no side padding from these styles.
 */
const MARGIN = 24;

const styles = StyleSheet.create({
  content: { gap: 28, paddingTop: 8 },
  column: { gap: 20, paddingHorizontal: MARGIN },
  message: { marginHorizontal: 0, marginBottom: 0 },
  cards: { gap: 12 },
  place: { height: 196, borderRadius: 16 },
  another: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    padding: 16,
    borderWidth: 1,
    borderRadius: 16,
  },
  mark: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, gap: 2 },
});
