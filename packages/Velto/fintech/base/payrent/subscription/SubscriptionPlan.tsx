/*
 * Fills the subscription sheet with the plan's details, and below them the buttons that take it or
 * leave it. The plan, its questions and its terms are each requested through useAsked when the
 * store lacks them at mount. The answers are read from the store; of the request's promise only a
 * failure is used, to offer another try. Questions and Terms are mounted once the price is known,
 * so their requests wait for the plan's. The choice itself goes to the caller through onSubscribe
 * and onRemindLater.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { UserSelectors } from '@tavreno/common/domain/accounts/UserSelectors';
import { RequestDropped } from '@tavreno/common/frame/network/requestEpic';
import { getFormattedPrice } from '@tavreno/common/shared/format/amountText';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { useDeviceInsets } from '@tavreno/common/ui/sheets/useDeviceInsets';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { TYPES } from '../../rewards/promos/duruvoZivoStrings';
import { PROMO_IMAGES } from '../../rewards/promos/PROMO_IMAGES';
import type { SuiteState } from '../../shared/state/SuiteState';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { POCSelectors } from '../state/POCSelectors';
import { DuruvoZivoActions, type SubscriptionModalOptions } from './DuruvoZivoActions';
import { DuruvoZivoBenefits } from './DuruvoZivoBenefits';
import { DuruvoZivoCtaButton } from './DuruvoZivoCtaButton';
import { DuruvoZivoDiscountBanner } from './DuruvoZivoDiscountBanner';
import { DuruvoZivoFaqList } from './DuruvoZivoFaqList';
import { DuruvoZivoPriceBox } from './DuruvoZivoPriceBox';
import { DuruvoZivoSelectors } from './DuruvoZivoSelectors';
import { calculateSavings, getDiscountedConvFees } from './subscriptionMath';
import { getDuruvoZivoFaqsWithValue, getDuruvoZivoTncWithValue } from './subscriptionTemplates';
import { SubscriptionTermsPart } from './SubscriptionTermsPart';
import { subscriptionTexts } from './subscriptionTexts';

const { getFendlowSubscriptionData, fetchFaq, fetchTnc } = DuruvoZivoActions;

/** Asks for what is missing when the sheet opens. Tells whether that failed, and asks again. */
const useAsked = (
  request: typeof getFendlowSubscriptionData | typeof fetchFaq | typeof fetchTnc,
  isKnown: boolean,
): { hasFailed: boolean; ask: () => void } => {
  // The store itself is taken rather than a selector, because the login state matters only at the
  // moment when a request fails.
  const { dispatch, getState } = useStore<SuiteState>();
  const [hasFailed, setFailed] = useState(false);
  // Success needs no handling here, since isKnown turns true once the data is in the store. A
  // dropped request is ignored for a logged-in user but counts as a failure for a guest, who would
  // otherwise be left waiting without a way to try again.
  const send = (): void => {
    createPromiseDispatch(request, dispatch).catch((error: unknown) => {
      // A newer question answers for this one. A guest gets no answer.
      if (!(error instanceof RequestDropped) || !UserSelectors.getIsLoggedIn(getState())) setFailed(true);
    });
  };
  // As an effect event it reads the current isKnown without being a dependency, so the effect
  // below can keep an empty list.
  const sendFirst = useEffectEvent(() => {
    if (!isKnown) send();
  });
  // Tied to the mount alone: if the data goes missing later, no new request starts by itself.
  useEffect(() => sendFirst(), []);
  // The old failure is cleared first, so that the caller leaves its error notice and shows its
  // waiting state while the new request runs.
  const ask = (): void => {
    setFailed(false);
    send();
  };
  // A failure stops counting as soon as the data is known, even if another request brought it.
  return { hasFailed: hasFailed && !isKnown, ask };
};

/** What the plan takes off the payment that it is offered with. */
const FeeFalls = ({ options }: { options: SubscriptionModalOptions }) => {
  const {
    discount = 0,
    displayPrice = 0,
    validityInMonths = 0,
  } = useSuiteSelector(DuruvoZivoSelectors.getPocSubscriptionDetails);
  // An order decides alone: if it has no recentConvFees the fee is undefined, and the form isn't
  // consulted. Without an order, the form's charge is used only for a new payment whose box is not
  // ticked, as the discount would otherwise be taken off twice.
  const fee = useSuiteSelector((state) => {
    if (options.orderDetail) return options.orderDetail.recentConvFees?.chargeInRupees;
    // A ticked box has lowered it already.
    return options.fromNewPayment && !DuruvoZivoSelectors.getIsFormSubscriptionChecked(state)
      ? POCSelectors.getNewPaymentConvChargeData(state)?.chargeInRupees
      : undefined;
  });
  // Covers a fee of 0 as well as a missing one; with neither is there anything to take a discount
  // from.
  if (!fee) return null;
  // The saving is mentioned only if it exceeds the price of the plan. At a price of 499, savings
  // of 499 leave the note out and savings of 500 show it.
  const savings = calculateSavings(fee, 100, discount, validityInMonths, 1);
  return (
    <View style={styles.notes}>
      <RoleText style={styles.centred}>
        {subscriptionTexts.feeFalls(fee, getDiscountedConvFees(fee, discount))}
      </RoleText>
      {savings > displayPrice && (
        <RoleText kind="note" style={styles.centred} tone="quiet">
          {subscriptionTexts.saves(savings, validityInMonths)}
        </RoleText>
      )}
    </View>
  );
};

/**
 * Draws nothing while the request runs, and nothing if it brings no questions. An empty list
 * counts as unknown, so it is asked for again at the next mount.
 */
const Questions = () => {
  const plan = useSuiteSelector(DuruvoZivoSelectors.getPocSubscriptionDetails);
  const faqs = useSuiteSelector(DuruvoZivoSelectors.getSubscriptionFaqs);
  const { hasFailed, ask } = useAsked(fetchFaq, faqs.length > 0);
  if (hasFailed) return <TryAgain onPress={ask} text={subscriptionTexts.faqFailed} />;
  // The stored questions are templates: the plan's values are filled in at each render, so a
  // change of the plan shows without a new request.
  return faqs.length ? (
    <DuruvoZivoFaqList darkMode faqs={getDuruvoZivoFaqsWithValue(plan, faqs) ?? []} />
  ) : null;
};

const Terms = () => {
  const plan = useSuiteSelector(DuruvoZivoSelectors.getPocSubscriptionDetails);
  const terms = useSuiteSelector(DuruvoZivoSelectors.getSubscriptionTnc);
  // Unlike the list of questions this is an object, so emptiness rather than length tells whether
  // it has been fetched.
  const isKnown = !isEmpty(terms);
  const { hasFailed, ask } = useAsked(fetchTnc, isKnown);
  if (hasFailed) return <TryAgain onPress={ask} text={subscriptionTexts.termsFailed} />;
  return isKnown ? <SubscriptionTermsPart terms={getDuruvoZivoTncWithValue(plan, terms)} /> : null;
};

interface SubscriptionPlanProps {
  options: SubscriptionModalOptions;
  /**
   * Can be called only once the plan is known, since the primary button isn't drawn before.
   */
  onSubscribe: () => void;
  onRemindLater: () => void;
}

/** All about the plan, and the buttons that take it or leave it. */
export const SubscriptionPlan = ({ options, onSubscribe, onRemindLater }: SubscriptionPlanProps) => {
  const { inset } = useRoles();
  const { bottom } = useDeviceInsets();
  const plan = useSuiteSelector(DuruvoZivoSelectors.getPocSubscriptionDetails);
  // A price above 0 is the sign that the plan has arrived. A missing price and a price of 0 both
  // lead to a request and keep the details and the primary button hidden.
  const isKnown = (plan.displayPrice ?? 0) > 0;
  const { hasFailed, ask } = useAsked(getFendlowSubscriptionData, isKnown);
  const isWithRent = options.type === TYPES.rentWithSubscription;
  // Without an order this formats 0, but the text is used only when the sheet was opened with
  // rent.
  const paid = getFormattedPrice(options.orderDetail?.amount ?? 0, true, false);

  // The small print takes the first case that holds: paid together with rent, then added to a new
  // payment, then undefined, which the button turns into no small print. The secondary button
  // doesn't depend on isKnown, so the reader can leave while the plan loads or after it failed.
  return (
    <View style={styles.sheet} testID="subscription_sheet">
      <ScrollView contentContainerStyle={styles.content} style={styles.scroll}>
        <KitImage resizeMode="contain" source={PROMO_IMAGES.duruvoZivoCTALogo} style={styles.logo} />
        {isKnown && (
          <>
            <DuruvoZivoDiscountBanner subscriptionDetails={plan} />
            <FeeFalls options={options} />
            <DuruvoZivoPriceBox subscriptionDetails={plan} />
            <DuruvoZivoBenefits />
            <Terms />
            <Questions />
          </>
        )}
        {!isKnown &&
          (hasFailed ? (
            <TryAgain onPress={ask} text={subscriptionTexts.planFailed} />
          ) : (
            <Loading>
              <View style={[styles.place, { backgroundColor: inset }]} />
            </Loading>
          ))}
      </ScrollView>
      <View style={[styles.buttons, { paddingBottom: 8 + bottom }]}>
        {isKnown && (
          <DuruvoZivoCtaButton
            onPress={onSubscribe}
            totalPaySubText={
              (isWithRent && subscriptionTexts.paidWith(paid)) ||
              (options.fromNewPayment && subscriptionTexts.addedToPayment) ||
              undefined
            }
          />
        )}
        <DuruvoZivoCtaButton
          onPress={onRemindLater}
          totalPaySubText={isWithRent ? subscriptionTexts.paysWithout : undefined}
          type="secondary"
        />
      </View>
    </View>
  );
};

/**
 * The scrolling part may shrink but not grow, so a long plan scrolls while the buttons stay in
 * view, and a short one leaves no gap above them.
 */
const styles = StyleSheet.create({
  sheet: { flexShrink: 1 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  content: { gap: 20, paddingHorizontal: 24, paddingBottom: 16 },
  logo: { alignSelf: 'center', width: 69, height: 39 },
  notes: { gap: 4 },
  centred: { textAlign: 'center' },
  place: { height: 240, borderRadius: 16 },
  buttons: { gap: 4, paddingHorizontal: 24, paddingTop: 12 },
});
