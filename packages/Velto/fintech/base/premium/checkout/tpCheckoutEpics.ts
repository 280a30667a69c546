/*
 * Runs the side effects of the plan's checkout: it refills the card form, changes add-ons and
 * requests saved cards, pay-later eligibility and the offer configuration. The epics read the
 * state when an action arrives and store their results through `own` actions, whose reducers are
 * in tpCheckout.ts. An add-on change is written to two places, the plan's payment config and the
 * checkout's calculator, and the two must stay in step: the order body comes from the first, the
 * payable amount from the second.
 */
import { filter, map, mergeMap, switchMap, timer } from 'rxjs';
import { beginCard } from '@tavreno/common/domain/checkout/variant/beginCard';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { fieldsOf, recordsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import { saveTpPaymentConfig } from '../premiumPlanActions';
import { premiumRequest } from '../requests/premiumRequest';
import type { PremiumState } from '../state/PremiumState';
import { TpPaymentCalculation } from '../state/TpPaymentCalculation';
import { TpPlanSelectors } from '../state/TpPlanSelectors';
import {
  getCheckEligibilityConfigForPayLater,
  getFilteredPaylaterByEligibilityStatus,
} from './payLaterEligibility';
import { tpCheckout } from './tpCheckout';
import { tpCustomCheckoutNonPocCheckoutActions as own } from './tpCheckoutActions';
import { getTpAddonsData, getTpCheckout, getTpPayableAmount } from './tpCheckoutSelectors';
import type { Offer, SavedCards } from './tpCheckoutState';
import { checkEligibilityRazorPay, getTpSavedCards, offerOnRazorPayApi } from './tpCheckoutUrls';
import { tpCreateOrderRazorPay } from './tpOrderEpic';

/**
 * Milliseconds. Another trigger within this time cancels the wait through switchMap and starts it
 * again.
 */
const FILL_PAUSE = 300;

const tpIninitializeThePaymentModeValues: AppEpic<PremiumState> = (received, state) =>
  received.pipe(
    filter(own.tpInitializeThePaymentModeValuesAction.match),
    switchMap(() => {
      // Read outside the timer, so this holds the values at the time of the action. `now` is read
      // after the pause and includes whatever was typed meanwhile; moving this line into the map
      // would make both the same.
      const before = getTpCheckout(state.value).tpcardflow.values;
      return timer(FILL_PAUSE).pipe(
        map(() => {
          const now = getTpCheckout(state.value).tpcardflow.values;
          const values = beginCard(tpCheckout.selectors.getUserName(state.value), before, now);
          // Without `errors` in the payload, the messages of the earlier input disappear, since
          // the reducer replaces the whole field.
          return own.saveTpErrorAndValuesInCardMode({ values });
        }),
      );
    }),
  );

/**
 * Drops the first match and keeps later duplicates: taking 'A' from ['A', 'B', 'A'] leaves ['B',
 * 'A']. With no match the place is -1, which equals no index, so the whole list comes back as a
 * copy.
 */
const withoutFirst = <Item>(list: readonly Item[], isIt: (item: Item) => boolean): readonly Item[] => {
  const place = list.findIndex(isIt);
  return list.filter((_item, index) => index !== place);
};

const updateAddOnsToAllTheSource: AppEpic<PremiumState> = (received, state) =>
  received.pipe(
    filter(own.updateTpAddOnsToAllStore.match),
    mergeMap(({ payload: { selectedAddon, selectedAddonToBeDeleted: dropped } }) => {
      const { body, dropOff } = TpPlanSelectors.getTpPaymentConfig(state.value);
      const before = getTpCheckout(state.value).tpPriceCalculator;
      // An empty array emits no action, so without an order body or a calculator the change leaves
      // the state as it is.
      if (!body || !before) return [];

      const names = body.tpBundlingValues ?? [];
      const taken = getTpAddonsData(state.value).find(({ name }) => name === selectedAddon);
      // `before` lies in the store and updateAddOns works on the object itself, so the change is
      // made on a new calculator filled from the old price break-up. The new reference also lets
      // readers of the store notice it.
      const tpPriceCalculator = new TpPaymentCalculation();
      tpPriceCalculator.initializeTheConfigByPriceBreakup(before.getPriceBreakUp());
      if (dropped)
        tpPriceCalculator.updateAddOns(withoutFirst(before.addons, ({ type }) => type === dropped));
      else if (taken) {
        // The amount with GST becomes `amount` and the one without becomes `displayAmount`: an
        // add-on of 100, or 118 with GST, gives amount 118 and displayAmount 100.
        const { name: type, addOnAmount: displayAmount, addOnAmountWithGst: amount } = taken;
        tpPriceCalculator.updateAddOns([...before.addons, { amount, displayAmount, type, label: '' }]);
      }

      // Dropping wins if both names are given, as in the price above. From ['A', 'B'], selecting
      // 'C' gives ['A', 'B', 'C'], and dropping 'A' gives ['B'].
      const chosen = dropped
        ? withoutFirst(names, (name) => name === dropped)
        : [...names, ...(selectedAddon ? [selectedAddon] : [])];
      // No add-ons are stored as null, not as an empty list; `?? []` above turns that back into a
      // list on the next change.
      const tpBundlingValues = chosen.length > 0 ? chosen : null;
      const priceBreakUp = tpPriceCalculator.getPriceBreakUp();
      // Both places get the same calculator, and the body gets its break-up. The changed body is
      // also what the next press compares with the last order, to decide whether a new one is
      // needed.
      return [
        saveTpPaymentConfig({
          body: { ...body, tpBundlingValues, priceBreakUp },
          tpPriceCalculator,
          dropOff,
        }),
        own.updateTpAddOns({ tpPriceCalculator }),
      ];
    }),
  );

/**
 * Reduces the untyped answer to the fields that the checkout uses. Cards without an id are left
 * out, because the id is what pays in place of the number.
 */
const readSavedCards = (answer: unknown): SavedCards => {
  const { customerId, tokens } = fieldsOf(fieldsOf(answer).data);
  const { items } = fieldsOf(tokens);
  const cards = Array.isArray(items) ? recordsOf(items) : [];
  return {
    customerId: textOf(customerId) || undefined,
    tokens: {
      items: cards
        .filter(({ id }) => textOf(id))
        .map(({ id, card }) => {
          // `last4` goes through String because it may come as a number: 4242 becomes '4242', and
          // null or undefined becomes ''.
          const { network, network_icon, last4 } = fieldsOf(card);
          return {
            id: textOf(id),
            card: {
              network: textOf(network),
              network_icon: textOf(network_icon),
              last4: String(last4 ?? ''),
            },
          };
        }),
    },
  };
};

const fetechSavedCards = premiumRequest({
  on: own.fetchSavedCards,
  // It only reads.
  once: false,
  request: (_action, state, { ajax }) =>
    ajax.post(getTpSavedCards(getTpCheckout(state).orderType ?? ''), {}, headersWithAuthToken(state)),
  done: (answer) => own.saveTpCards(readSavedCards(answer)),
  answer: readSavedCards,
});

const checkEligibilityByConfig = premiumRequest({
  on: own.checkEligibilityOfDifferentPaymentMode,
  request: ({ payload: { subPaymentModes, contact } }, state, { ajax }) => {
    // Add-ons count for it before they are in an order.
    const razorPayConfig = { ...getTpCheckout(state).razorPayConfig, amount: getTpPayableAmount(state) };
    return ajax.post(
      checkEligibilityRazorPay(),
      getCheckEligibilityConfigForPayLater({ razorPayConfig }, subPaymentModes, contact),
      headersWithAuthToken(state),
    );
  },
  // With `saveToStore` false no action is returned, so the stored split stays as it was, for a
  // caller who just wants the answer.
  done: (answer, { payload: { subPaymentModes, saveToStore = true } }) => {
    const split = getFilteredPaylaterByEligibilityStatus(fieldsOf(answer).data, subPaymentModes);
    return saveToStore ? own.saveFilteredPayLaterMode(split) : undefined;
  },
  answer: (answer) => fieldsOf(answer).data,
});

const OFFERS = 'offerDetails';
const INFORMATION = 'rzpDetails';

const fetchForRazorPayConfifDataForOffer = premiumRequest({
  on: own.fetchRZConfigDataForCCV2,
  request: (_action, state, { ajax }) =>
    ajax.get(offerOnRazorPayApi('rzpConfig'), headersWithAuthToken(state)),
  done: (answer) => {
    const entries = recordsOf(fieldsOf(answer).data);
    // Each entry holds its configuration as JSON text under `value`. If there is no such entry, or
    // its text is empty, '{}' is parsed instead and the result has no fields.
    const read = (name: string) => {
      const entry = entries.find(({ configMapping }) => fieldsOf(configMapping).configName === name);
      return fieldsOf(JSON.parse(textOf(entry?.value) || '{}'));
    };
    // `data` is taken out so that its entries can pass through recordsOf; the other fields are
    // kept beside it. Without `data` the key is left off, which the type of `offerData` allows.
    const { data, ...offers } = read(OFFERS);
    return own.saveRZConfigDataForCCV2({
      offerData: data ? { ...offers, data: recordsOf(data) as readonly Offer[] } : offers,
      razorPayInfo: read(INFORMATION),
    });
  },
});

/** What every checkout does, and the orders of the plan. */
export const customCheckoutEpics: readonly AppEpic<PremiumState>[] = [
  ...tpCheckout.epics,
  tpIninitializeThePaymentModeValues,
  tpCreateOrderRazorPay,
  updateAddOnsToAllTheSource,
];

/**
 * Separate from customCheckoutEpics, so both lists have to be registered for all actions of this
 * checkout to take effect.
 */
export const customCheckoutTpEpics: readonly AppEpic<PremiumState>[] = [
  fetechSavedCards,
  checkEligibilityByConfig,
  fetchForRazorPayConfifDataForOffer,
];
