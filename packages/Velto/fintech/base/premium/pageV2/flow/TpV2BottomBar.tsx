/*
 * Shows the chosen plan with its price and starts purchases from the bottom of the shop's page.
 * The bar takes its clock from the flash sale if there is one, else from the discount, and then
 * its form from whether a UPI app is found or being looked for. Every way to buy here, be it a
 * button, a trial or a link, goes through useTpV2OnBuyingHook with different options. Two hooks
 * run beside the bar: one asks for the UPI apps once the experiment is on, the other starts the
 * purchase that a link asks for.
 */
import Info from 'lucide-react-native/icons/info';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { boolenChecker } from '@tavreno/common/shared/utilities/valueChecks';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Shimmer } from '@tavreno/common/ui/dark/Shimmer';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { Buttons, SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { useSuiteDispatch } from '../../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { HightImpactBtn } from '../../kit/HightImpactBtn';
import { priceWithSymbol } from '../../kit/planFormats';
import { TpExitNudgeModal } from '../../planPage/TpExitNudgeModal';
import { epicActions } from '../state/pageV2Actions';
import { TP_TERMS_URL } from '../state/pageV2Constants';
import { getPreSelectExp } from '../state/pageV2Experiments';
import { STRINGS } from '../state/STRINGS';
import {
  detailOf,
  getDefaultSelectedProduct,
  getPreSelectMethod,
  getTpV2PriceBreakUp,
  tpV2Selectors,
} from '../state/tpV2Selectors';
import { flowStrings } from './flowStrings';
import { usePremiumV2Flow } from './PremiumV2Context';
import { TimeLeftPill } from './TimeLeftPill';
import { TpPreSelectBtnContent } from './TpPreSelectBtnContent';
import { usePageV2Navigation } from './usePageV2Navigation';
import { useTpV2OnBuyingHook } from './useTpV2OnBuyingHook';
import { useFlashSaleTime, useTpV2DiscountTime } from './useTpV2TimeLeft';

interface BarProps {
  /** What runs out, and how soon: in seconds. */
  label: string;
  /**
   * Without it no time is shown, and the label goes unused too.
   */
  timeLeft?: SharedValue<number>;
}

/**
 * Gives both forms of the bar the same plan, price and add-on note. The price is undefined as long
 * as no plan is chosen, and the bars use that as their test for a plan.
 */
const useChosenPlan = () => {
  const plan = useSuiteSelector(getDefaultSelectedProduct);
  // The price comes from the break-up and not from the plan itself, so it covers the add-ons that
  // the note speaks of.
  const { finalPriceWithGst, addons } = useSuiteSelector(getTpV2PriceBreakUp).getPriceBreakUp();
  return {
    name: textOf(detailOf(plan).name),
    // The plan's card shows a price without it.
    addOn: addons.length ? flowStrings.withAddOn : '',
    price: plan && priceWithSymbol(finalPriceWithGst),
  };
};

/** The chosen plan, what is paid for it, and the way to the checkout. */
const CheckoutBar = ({ label, timeLeft }: BarProps) => {
  // Pressing the price opens the break-up; without a plan there is no price to press, only a
  // shimmer or the request to choose one.
  const navigation = usePageV2Navigation();
  const buy = useTpV2OnBuyingHook();
  // Tells a plan still on its way from one not chosen: the first shows a shimmer, the second a
  // text.
  const isFetching = useSuiteSelector(tpV2Selectors.getTpV2ProductFetching);
  const { name, addOn, price } = useChosenPlan();
  return (
    <>
      {timeLeft && price && (
        <View accessible style={styles.time}>
          <BaseText look={styles.quiet}>{label}</BaseText>
          <TimeLeftPill seconds={timeLeft} />
        </View>
      )}
      <View style={styles.row}>
        {price ? (
          <PressArea
            onPress={() => navigation.navigate('TP_V2_GST_MODAL')}
            style={styles.plan}
            testID="tpV2BarPrice"
          >
            <View style={styles.price}>
              <BaseText look={styles.planName} numberOfLines={1}>
                {name}
              </BaseText>
              {addOn !== '' && <BaseText look={styles.quiet}>{addOn}</BaseText>}
            </View>
            <View style={styles.price}>
              <BaseText look={styles.link}>{flowStrings.gst(price)}</BaseText>
              <Info color={Generic.white60} size={12} />
            </View>
          </PressArea>
        ) : (
          <View style={styles.plan}>
            {isFetching ? (
              <Shimmer style={styles.loader} />
            ) : (
              <BaseText look={styles.name}>{flowStrings.choosePlan}</BaseText>
            )}
          </View>
        )}
        <HightImpactBtn onPress={() => buy()} testID="tpV2Buy" theme="fuchsia" title={STRINGS.BUY} />
      </View>
    </>
  );
};

/** The same with the UPI app that was chosen beforehand. */
const PreSelectBar = ({ timeLeft }: BarProps) => {
  // Opens a price sheet of its own, not the one that CheckoutBar opens. The title joins price and
  // add-on by a line break, as in '₹2,478 with GST' over '+ add-on'; with no add-on, trim removes
  // the break left at the end. A missing method can only mean that the search still runs, because
  // BuyBar shows this bar in no other case, so it doubles as the loading flag.
  const navigation = usePageV2Navigation();
  const buy = useTpV2OnBuyingHook();
  const method = useSuiteSelector(getPreSelectMethod);
  const { addOn, price } = useChosenPlan();
  return (
    <TpPreSelectBtnContent
      buttonName={flowStrings.payNow}
      gstBtnTitle={price ? `${flowStrings.gst(price)}\n${addOn}`.trim() : flowStrings.choosePlan}
      gstOnPress={() => navigation.navigate('TP_V2_PRE_SELECT_PRICE_BREAK_UP')}
      isLoader={!method}
      onCtaPress={() => buy({ isPreSelectPayment: true })}
      timeLeft={price ? timeLeft : undefined}
      tncBtnTitle={flowStrings.terms}
      tncOnPress={() => navigation.navigate('IN_APP_WEB_VIEW', { url: TP_TERMS_URL })}
      upiAppIcon={method?.appLogo}
      upiAppName={method?.appName ?? ''}
    />
  );
};

/**
 * Shows the UPI form already during the search, so the bar does not change its form when an app is
 * found. If the search ends without one, the ordinary checkout bar takes over.
 */
const BuyBar = (props: BarProps) => {
  const hasMethod = useSuiteSelector(
    (state) => state.tpRevampV2.isPreSelectMethodsFetching || getPreSelectMethod(state) !== undefined,
  );
  return (
    <View style={styles.bar}>{hasMethod ? <PreSelectBar {...props} /> : <CheckoutBar {...props} />}</View>
  );
};

/**
 * Two components rather than one condition, because each calls its own clock hook and hooks may
 * not be called conditionally. Only the clock of the bar on screen is mounted.
 */
const FlashSaleBar = () => <BuyBar label={flowStrings.saleEnds} timeLeft={useFlashSaleTime()} />;
const DiscountBar = () => <BuyBar label={flowStrings.offerEnds} timeLeft={useTpV2DiscountTime()} />;

/** The experiments may be known only once the shop is open. */
const useLatePreSelect = (): void => {
  const dispatch = useSuiteDispatch();
  const isOn = useSuiteSelector(getPreSelectExp);
  // True while the search runs or once it has found something, so an earlier request is not
  // repeated.
  const isAsked = useSuiteSelector(
    (state) => state.tpRevampV2.isPreSelectMethodsFetching || getPreSelectMethod(state) !== undefined,
  );
  const ask = useEffectEvent(() => {
    if (!isAsked) dispatch(epicActions.fetchPreSelectMethods());
  });
  // Depends on the experiment alone. A search that finds nothing turns isAsked false again, and
  // listing it here would let that start another search, over and over.
  useEffect(() => {
    if (isOn) ask();
  }, [isOn]);
};

/** A link may lead to the checkout: as soon as its plan and its coupon are known. */
const useLinkedPurchase = (): void => {
  const { params } = usePremiumV2Flow();
  const buy = useTpV2OnBuyingHook();
  // Begins as done when the link asks for no purchase, so the effect below needs only one test.
  const isDone = useRef(!boolenChecker(params.initBuyFlow));
  // Needs a plan, and neither the search for UPI apps nor the check of a coupon still running.
  // Starting earlier could charge the price without the coupon.
  const isReady = useSuiteSelector(
    (state) =>
      getDefaultSelectedProduct(state) !== undefined &&
      !state.tpRevampV2.isPreSelectMethodsFetching &&
      !state.tpRevampV2.applyCouponLoader,
  );
  // Never to an app that pays at once.
  const start = useEffectEvent(() => buy());
  useEffect(() => {
    if (!isReady || isDone.current) return;
    // Set before the purchase starts. A coupon applied later turns isReady off and on again, and
    // without this mark that would start a second purchase.
    isDone.current = true;
    start();
  }, [isReady]);
};

/** Lies under the page of the shop, with the trials that a link may offer over it. */
export const TpV2BottomBar = () => {
  // A flash sale takes precedence over the staged discounts; these still go to the exit nudge
  // either way.
  const { flashSale } = useSuiteSelector(tpV2Selectors.getTpV2FlashSaleData);
  const discounts = useSuiteSelector(tpV2Selectors.getTpV2MultipleDiscounts);
  const buy = useTpV2OnBuyingHook();
  useLatePreSelect();
  useLinkedPurchase();
  return (
    <>
      {flashSale ? <FlashSaleBar /> : <DiscountBar />}
      <TpExitNudgeModal discounts={discounts} onBuy={(trial) => buy({ trial })} />
    </>
  );
};

/**
 * The plan takes the width that the button leaves, and its name shrinks before the add-on note
 * does.
 */
const styles = StyleSheet.create({
  bar: {
    gap: 12,
    paddingHorizontal: 24,
    paddingVertical: 16,
    backgroundColor: Generic.bgHighImpact,
    boxShadow: '0px -4px 12px rgba(0, 0, 0, 0.5)',
  },
  time: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 20 },
  plan: { flex: 1, gap: 4 },
  name: { ...Titles.t14_500, color: Generic.white100 },
  planName: { ...Titles.t14_500, flexShrink: 1, color: Generic.white100 },
  price: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  link: { ...Buttons.b12_400_u, color: Generic.white60 },
  quiet: { ...SubTitles.s12_400, color: Generic.white80 },
  loader: { width: 100, height: 40 },
});
