/*
 * Lets the payer choose a saved card, add another, or use a wallet, with CardPage around it all.
 * The choice lives in the checkout's state; the selectors at the top derive from it whether a CVV
 * is needed and whether payment may start. Changing the card first sets the token, then drops the
 * coupons and asks for a new fee, except in a cpFlow, where no fee is asked for here. Deleting
 * goes through sheets, and adding a card pushes another screen, with a new price once the payer
 * returns.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { isCvv } from '@tavreno/common/domain/checkout/cardRules';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { CouponActions } from '../../rewards/coupons/CouponActions';
import { trackEvent } from '../../shared/analytics';
import type { SuiteState } from '../../shared/state/SuiteState';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { hideModal, showPocModal } from '../modal/showPocModal';
import { paymentMethodsCode } from '../payment/paymentMethods';
import { getIsPaying } from '../payment/paymentRun';
import { CHECKOUT_TEST_IDS } from '../shared/CHECKOUT_TEST_IDS';
import { EC } from '../shared/payRentEvents';
import { POCSelectors } from '../state/POCSelectors';
import type { IinDetails } from '../state/pocTypes';
import { CardDeletedSheet } from './CardDeletedSheet';
import { checkIsCvvLessPaymentValid } from './cardDetails';
import { CardPage, type CardPageProps } from './CardPage';
import { CheckoutActions } from './CheckoutActions';
import { checkoutEvents } from './checkoutEvents';
import { CheckoutSelectors } from './CheckoutSelectors';
import { checkoutStrings } from './checkoutStrings';
import type { SavedCard } from './checkoutTypes';
import { DeleteCardSheet } from './DeleteCardSheet';
import { getCheckoutLabelData } from './getCheckoutLabelData';
import { refreshFee, WITHOUT_COUPONS } from './refreshFee';
import { SavedCardRow } from './SavedCardRow';
import { WalletSection } from './WalletSection';

/**
 * Null when no card is chosen, which a payer with a wallet selected may well have. It is also
 * handed to CardPage as the way to find the paying card.
 */
const getChosenCard = (state: SuiteState): IinDetails | null =>
  CheckoutSelectors.selectedCardData(state)?.card ?? null;

/** Cashfree starts no payment without a CVV. */
const getNeedsCvv = (state: SuiteState, card: IinDetails): boolean =>
  POCSelectors.getIsCashfreePayment(state) ||
  !checkIsCvvLessPaymentValid(fieldsOf(POCSelectors.getProfile(state)?.experimentDetails.cvvLessExp), card);

/**
 * Decides whether the page counts as valid. A chosen card is judged before any wallet: if it needs
 * a CVV and has none that isCvv accepts, a selected wallet doesn't help.
 */
const getCanPay = (state: SuiteState): boolean => {
  const card = getChosenCard(state);
  // Compared with undefined rather than tested for truth, so an id such as 0 or an empty text
  // would still count as a choice.
  if (!card) return CheckoutSelectors.selectedWalletId(state) !== undefined;
  return !getNeedsCvv(state, card) || isCvv(CheckoutSelectors.cardDetails(state).cvv);
};

/** The wallets may have come although the cards didn’t. */
const CardsFailure = () => {
  // Taken from the store so that the order is read at the press, not at the last render.
  const { dispatch, getState } = useStore<SuiteState>();
  const [isAsked, setAsked] = useState(false);
  const ask = async (): Promise<void> => {
    // Once the flag has been rendered, further presses end here and send no second request.
    if (isAsked) return;
    setAsked(true);
    const payment = {
      orderDetail: CheckoutSelectors.paymentCardData(getState()),
      paymentFlow: CheckoutSelectors.paymentFlow(getState()),
    };
    // The fetch only delivers the cards; they reach the list through setPaymentData.
    try {
      const cards = await createPromiseDispatch(CheckoutActions.fetchSavedCards, dispatch, payment);
      dispatch(CheckoutActions.setPaymentData(cards));
    } catch {
      // Lets the payer press again after a failure. The notice is still there, so nothing more is
      // shown.
      setAsked(false);
    }
  };
  return <TryAgain onPress={() => void ask()} text={checkoutStrings.cardsFailed} />;
};

/** Where a payer pays with a card that they have saved, or from a wallet. */
export const SavedCardsCheckoutScreen = ({ route }: CardPageProps) => {
  const store = useStore<SuiteState>();
  const navigation = useSuiteNavigation();
  const { line } = useRoles();
  const cards = useSuiteSelector(CheckoutSelectors.savedCards);
  const chosenId = useSuiteSelector(CheckoutSelectors.selectedTokenId);
  // Worked out for the chosen card alone, yet passed to each row: only the selected one reads it.
  // With no card chosen it is false.
  const needsCvv = useSuiteSelector((state) => {
    const card = getChosenCard(state);
    return card !== null && getNeedsCvv(state, card);
  });
  const canPay = useSuiteSelector(getCanPay);
  const isPaying = useSuiteSelector(getIsPaying);
  const isCashfree = useSuiteSelector(POCSelectors.getIsCashfreePayment);
  const methods = useSuiteSelector(CheckoutSelectors.paymentMethods);
  // Matters when the list is empty. If it is true, or no methods are known, the page says that
  // nothing is saved; if methods came but this is false, it offers to fetch the cards again.
  const isCardEnabled = useSuiteSelector(CheckoutSelectors.isCardEnabled);
  // An empty list of methods counts as taking cards. With methods present, the whole section shows
  // only if one has the card code, so a list of wallets alone hides it.
  const takesCards = methods.length === 0 || methods.some(({ code }) => code === paymentMethodsCode.card);
  const { cpFlow = false } = route.params ?? {};

  /** Of one card, or of none: coupons were for the last one. */
  const priceAnew = (card: IinDetails | null): void => {
    // Comes before the fee, so the request isn't made while the last card's coupons still lie in
    // the state.
    store.dispatch(CouponActions.removeAllCoupon());
    if (!cpFlow) void refreshFee(store, card, WITHOUT_COUPONS);
  };

  const choose = (item: SavedCard): void => {
    // Without this, a tap on the chosen card would throw away its coupons and ask for the same
    // price again.
    if (item.id === chosenId) return;
    const { flow, order_id } = getCheckoutLabelData(store.getState());
    trackEvent(EC.CC_FLOW, checkoutEvents.CC_CLICKED, { flow, order_id });
    // Must precede priceAnew: refreshFee gets the whole store, which should already hold the new
    // choice.
    store.dispatch(CheckoutActions.setSelectedToken(item));
    priceAnew(item.card);
  };

  const tellDeleted = (item: SavedCard, isOtherOpen: boolean): void => {
    // Only the loss of the chosen card changes the price. The id compared is the one from the
    // render in which deletion was asked for.
    if (item.id === chosenId) priceAnew(null);
    // DeleteCardSheet reports this flag; when it is set, a toast tells of the deletion and no
    // further sheet is opened.
    if (isOtherOpen) {
      store.dispatch(showNewToast(checkoutStrings.cardDeleted(item.card.last4 ?? '')));
      return;
    }
    showPocModal({
      renderedComponent: () => <CardDeletedSheet cardData={item} closeOnSuccess={() => hideModal()} />,
    });
  };
  const askToDelete = (item: SavedCard): void =>
    showPocModal({
      // The item is bound here, so the later message names the card that was asked about, even if
      // the list has changed.
      renderedComponent: () => (
        <DeleteCardSheet item={item} onDeleted={(isOtherOpen) => tellDeleted(item, isOtherOpen)} />
      ),
    });

  const addCard = (): void => {
    // Once the new page is pushed this one loses focus, so a second quick tap can't push it twice.
    if (!navigation.isFocused()) return;
    // Typed and saved cards exclude each other: the token goes before the other page opens.
    store.dispatch(CheckoutActions.setSelectedToken(null));
    store.dispatch(CouponActions.removeAllCoupon());
    // What the typed card costs counts no more once the payer is back.
    const stop = navigation.addListener('focus', () => {
      // Makes the listener serve one return only. Left in place, it would reprice on every later
      // focus, and each visit to the new card page would add another.
      stop();
      priceAnew(null);
    });
    // A subscription is always paid at Razorpay.
    navigation.push(isCashfree && !cpFlow ? 'CASHFREE_CHECKOUT_NEW' : 'CUSTOM_CHECKOUT_NEW', route.params);
  };

  return (
    <CardPage fromSavedCard getCard={getChosenCard} isValid={canPay} route={route}>
      {takesCards && (
        <View style={styles.section}>
          <RoleText kind="heading">{checkoutStrings.savedCards}</RoleText>
          {cards.map((item) => (
            <SavedCardRow
              key={item.id}
              editable={!isPaying}
              isSelected={item.id === chosenId}
              item={item}
              needsCvv={needsCvv}
              onDelete={() => askToDelete(item)}
              onPress={() => choose(item)}
              route={route}
            />
          ))}
          {cards.length === 0 &&
            (isCardEnabled || methods.length === 0 ? (
              <RoleText tone="quiet">{checkoutStrings.nothingSaved}</RoleText>
            ) : (
              <CardsFailure />
            ))}
          <PressArea
            disabled={isPaying}
            onPress={addCard}
            style={[styles.add, { borderColor: line }]}
            testID={CHECKOUT_TEST_IDS.CC_NEW_CARD_PRESSABLE}
          >
            <RoleText testID={CHECKOUT_TEST_IDS.CC_ADD_NEW_CARD_BUTTON} tone="accent">
              + {checkoutStrings.payWithNewCard}
            </RoleText>
          </PressArea>
        </View>
      )}
      {/* Cashfree pays from no wallet. */}
      {!cpFlow && !isCashfree && <WalletSection />}
    </CardPage>
  );
};

/**
 * The dashed frame takes its colour from the theme's roles at rendering, so it isn't set here.
 */
const styles = StyleSheet.create({
  section: { gap: 12 },
  add: {
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 12,
  },
});
