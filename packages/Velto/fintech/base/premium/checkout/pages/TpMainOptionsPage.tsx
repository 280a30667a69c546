/*
 * Gathers add-ons, saved cards and UPI on one page and turns the payer's choice into a method for
 * the gateway. The footer's button reads the chosen card or the typed UPI id, both held in this
 * page's state, while a press on an app pays at once. These ways meet in payBy, which tracks the
 * option and hands the method to usePayPress. A typed id first takes a detour over the validating
 * page, which closes itself before it calls back. A press with nothing to pay by is refused by an
 * alert.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View, type ScrollView } from 'react-native';
import { useDispatch } from 'react-redux';
import { CheckoutPage } from '@tavreno/common/domain/checkout/pages/CheckoutPage';
import { ContentTitle } from '@tavreno/common/domain/checkout/pages/ContentTitle';
import { PaymentModes } from '@tavreno/common/domain/checkout/pages/PaymentModes';
import type { PickedUpiApp } from '@tavreno/common/domain/checkout/pages/PayWithUpiModal';
import { useCheckout } from '@tavreno/common/domain/checkout/pages/useCheckout';
import { usePayPress } from '@tavreno/common/domain/checkout/pages/usePayPress';
import {
  readErrorForScreen,
  validatingTheErrorObject,
} from '@tavreno/common/domain/checkout/variant/checkoutErrors';
import type { PaymentMode } from '@tavreno/common/domain/checkout/variant/checkoutState';
import { checkoutStrings } from '@tavreno/common/domain/checkout/variant/checkoutStrings';
import type { PageProps } from '@tavreno/common/ui/pager/createModalStack';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { tpCustomCheckoutNonPocCheckoutActions as own } from '../tpCheckoutActions';
import { tpCheckoutEvents, trackTpCheckout } from '../trackTpCheckout';
import { TpAddOnsList } from './addOns/TpAddOnsList';
import {
  NO_SAVED_CARD,
  TpCustomCheckoutSavedCardListAddCard,
} from './cards/TpCustomCheckoutSavedCardListAddCard';
import { useSavedCards } from './cards/useSavedCards';
import { CheckoutAlertPopup } from './feedback/CheckoutAlertPopup';
import { TpCustomCheckoutFooter } from './footer/TpCustomCheckoutFooter';
import { PurchaseHead } from './head/PurchaseHead';
import { TP_CHECKOUT_PAGES } from './TP_CHECKOUT_PAGES';
import { TpCustomCheckoutPayModes } from './TpCustomCheckoutPayModes';
import { UpiPart } from './UpiPart';
import { useRefuseByAlert } from './useRefuseByAlert';

/** The others stand on the page of the cards. */
const CARDS_HERE = 2;

/**
 * Modes are told apart by their code. Without 'card' or 'upi' among them, that part of the page
 * isn't drawn.
 */
const has = (modes: readonly PaymentMode[], wanted: string): boolean =>
  modes.some(({ code }) => code === wanted);

/** Where a buyer takes add-ons, and pays by a saved card or by UPI, or chooses another way. */
export const TpMainOptionsPage = ({ navigation }: PageProps) => {
  const dispatch = useDispatch();
  const { pay, isPaying } = usePayPress(navigation);
  const { footer, alert, refuse } = useRefuseByAlert();
  // Its key_id goes along to the validating page, which needs it to ask the gateway.
  const { razorPayConfig } = useCheckout('getCustomCheckoutNonPocPaymentConfig');
  const { cards, methodOf } = useSavedCards();
  // Held here and not in the list of cards, because the footer's press needs the card and its CVV
  // together.
  const [savedCard, setSavedCard] = useState(NO_SAVED_CARD);
  const [collectUpi, setCollectUpi] = useState('');
  const [collectError, setCollectError] = useState('');
  const scrollView = useRef<ScrollView>(null);
  // A ref, since the place is read only when the page scrolls to an error, and measuring it
  // needn't draw the page again.
  const upiPlace = useRef(0);

  // Runs on mounting, as the effect's list is empty. The effect event lets it use dispatch without
  // naming it in that list.
  const loadOffers = useEffectEvent(() => dispatch(own.fetchRZConfigDataForCCV2()));
  useEffect(() => void loadOffers(), []);

  // The first two arguments are for tracking alone; method is what is paid with. A typed UPI id,
  // for example, is tracked as 'upi' and 'collect', and its vpa goes only into the method.
  const payBy = (option_name: string, option_detail: string, method: object): void => {
    trackTpCheckout(tpCheckoutEvents.PAYMENT_OPTIONS_PAY, { option_name, option_detail });
    void pay({ ...method });
  };

  const payByUpiId = (): void => {
    // Trimmed once, so the id that is checked is the very one that is asked to pay.
    const vpa = collectUpi.trim();
    Keyboard.dismiss();
    navigation.navigate(TP_CHECKOUT_PAGES.TP_EXP_VPA_VALIDATE_MODAL, {
      vpa,
      apiKey: razorPayConfig.key_id,
      // Being called doesn't mean that the id exists: the check has run, and the verdict tells.
      // Only success: true leads to a payment. Otherwise the field gets its error, and the page
      // scrolls to it.
      success: (verdict: { success: boolean }) => {
        if (verdict.success) payBy('upi', 'collect', { method: 'upi', vpa, '_[flow]': 'collect' });
        else {
          setCollectError(checkoutStrings.pls_etr_upi_id);
          // The reason may lie out of sight.
          scrollView.current?.scrollTo({ y: upiPlace.current });
        }
      },
      // Comes with a reason when the check itself failed, and with none when the payer went back.
      error: (refusal?: unknown) => {
        // The payer didn't wait.
        if (!refusal) return;
        // The validating page has gone back by now, so the message opens over this page and not
        // over the loader.
        const told = readErrorForScreen(validatingTheErrorObject(refusal));
        navigation.navigate(TP_CHECKOUT_PAGES.TP_EXP_COMMON_MODA_PAGE, told);
      },
    });
  };

  const payFromMainOptions = (): void => {
    // A chosen card goes before a typed UPI id. With a card but no CVV the press is refused, even
    // if an id was typed as well. An id of nothing but spaces counts as none.
    const { card, cvv } = savedCard;
    if (card && cvv) payBy('saved_cards', card.card?.network ?? '', methodOf(savedCard));
    else if (card) refuse(checkoutStrings.pls_etr_cvv);
    else if (collectUpi.trim()) payByUpiId();
    else refuse(checkoutStrings.pls_slt_any_pay_opt);
  };

  // Doesn't wait for the footer's button, and leaves a chosen card or a typed id out of account.
  // The package name tells the gateway which app to open.
  const payByApp = ({ packageName }: PickedUpiApp): void =>
    payBy('upi', 'intent', { method: 'upi', '_[flow]': 'intent', upi_app_package_name: packageName });

  return (
    <CheckoutPage
      footer={
        <>
          <TpCustomCheckoutFooter
            ref={footer}
            isLoading={isPaying}
            isOfferShown
            onChipClick={() => navigation.navigate(TP_CHECKOUT_PAGES.TP_EXP_OFFER_MODAL)}
            onPress={payFromMainOptions}
            onRazorPayInfo={() => navigation.navigate(TP_CHECKOUT_PAGES.TP_EXP_RAZOR_INFO_MODAL)}
          />
          <CheckoutAlertPopup ref={alert} />
        </>
      }
      isPaying={isPaying}
      navigation={navigation}
      scrollView={scrollView}
    >
      <View style={styles.parts}>
        <PurchaseHead />
        <TpAddOnsList title={checkoutStrings.add_more_for_less} />
        <PaymentModes>
          {(modes) => (
            <>
              {has(modes, 'card') && cards.length > 0 && (
                <View style={styles.part}>
                  <ContentTitle title={checkoutStrings.saved_cards} />
                  <Card style={styles.cards}>
                    <TpCustomCheckoutSavedCardListAddCard
                      cards={cards.slice(0, CARDS_HERE)}
                      choice={savedCard}
                      onChange={setSavedCard}
                    />
                  </Card>
                </View>
              )}
              {has(modes, 'upi') && (
                <View
                  onLayout={({ nativeEvent }) => {
                    upiPlace.current = nativeEvent.layout.y;
                  }}
                >
                  <UpiPart
                    error={collectError}
                    navigation={navigation}
                    onChangeUpiId={(upiId) => {
                      // Typing also clears the error, which was about the id as it stood before.
                      setCollectUpi(upiId);
                      setCollectError('');
                    }}
                    onUpiIntentClick={payByApp}
                    upiId={collectUpi}
                  />
                </View>
              )}
              <TpCustomCheckoutPayModes
                navigation={navigation}
                paymentModes={modes.filter(({ code }) => code !== 'upi')}
                title={checkoutStrings.other_options}
              />
            </>
          )}
        </PaymentModes>
      </View>
    </CheckoutPage>
  );
};

const styles = StyleSheet.create({
  parts: { flexGrow: 1, gap: 20 },
  part: { gap: 10 },
  cards: { padding: 4 },
});
