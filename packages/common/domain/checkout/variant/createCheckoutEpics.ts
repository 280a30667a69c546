/*
 * Carries out the side effects of a checkout: paying at the gateway, stepping back, ending, and
 * fetching payment modes and card details. A press on a pay button waits out a pause and then goes
 * to `payAtGateway`, which settles the press's own promise and, when the checkout ends there, the
 * caller's callbacks from the slice. A checkout is recognised by its `rejectCallback`: code that
 * has waited compares it with the current one to learn whether another order or a reset came in
 * between. `atGateway` holds the one whose payment is open, and is shared by the press filter, the
 * payment and `rejectAfterEnd`.
 */
import {
  concatMap,
  debounceTime,
  distinctUntilChanged,
  filter,
  finalize,
  ignoreElements,
  map,
  merge,
  mergeMap,
  Observable,
  pairwise,
  switchMap,
  takeUntil,
  tap,
  timer,
} from 'rxjs';
import type { StateObservable } from 'redux-observable';
import type { Headers } from '../../../frame/network/commonHeaders';
import { requestEpic } from '../../../frame/network/requestEpic';
import type { FluxAction } from '../../../frame/state/action';
import type { AppEpic } from '../../../frame/state/epics';
import { RazorpaySdk } from '../../../platform/payments/RazorpaySdk';
import { toPaise } from '../../../shared/format/toPaise';
import { fieldsOf, recordsOf, textOf, type AnswerFields } from '../../../shared/utilities/answerFields';
import { goBackFromStack, type ModalStack } from '../../../ui/pager/createModalStack';
import { logGatewayError } from '../logGatewayError';
import type { OpenPaymentsRoot } from '../openPayments/openPaymentSelectors';
import { payOnRecord } from '../openPayments/payOnRecord';
import { storeOfEpic, type NewPayment, type PaymentStore } from '../openPayments/settleOpenPayments';
import { beginCard } from './beginCard';
import { DEFAULT_CARD_LENGTH, getFormattedCardLength, getRespectiveIinObject } from './cardInfo';
import {
  getSaveErrorObject,
  handlingEmptyErrorObjectForScreens,
  notConfirmed,
  somethingWentWrong,
  validatingTheErrorObject,
} from './checkoutErrors';
import {
  initialCheckout,
  type CardInfo,
  type CheckoutState,
  type PaymentConfig,
  type PaymentMode,
} from './checkoutState';
import type { CheckoutMethods } from './CheckoutVariant';
import type { CheckoutActions, PayPress } from './createCheckoutActions';
import type { CheckoutRoot, CheckoutSelectors } from './createCheckoutSelectors';
import { setDefaltEmailWithConfig } from './getPaymentConfig';

/** The services that a checkout asks. */
export interface CheckoutApi<State> {
  paymentModesUrl: (orderType: string) => string;
  /** By the first digits of a card. */
  iinUrl: (cardNo: string) => string;
  /** They tell who asks. */
  headers: (state: State) => Headers;
}

/** What surrounds the time in which the gateway lies over the app. */
export type AroundGateway = <Answer>(open: () => Promise<Answer>) => Promise<Answer>;

export interface CheckoutEpicsOptions<State> {
  actions: CheckoutActions;
  selectors: CheckoutSelectors;
  stack: ModalStack;
  api: CheckoutApi<State>;
  methods: CheckoutMethods<State>;
  /**
   * What the order buys, for the record of open payments: from the caller's extra information, or from the state. Nothing
   * for an order that is followed elsewhere.
   */
  describePayment?: (state: State, extraInfo: object) => Omit<NewPayment, 'id' | 'total'> | undefined;
  aroundGateway?: AroundGateway;
}

// A pause in which another press takes the place of the first.
const PAY_PAUSE = 800;
const BACK_PAUSE = 200;
const FILL_PAUSE = 300;

/** So many first digits a card service knows. The whole number stands in no address. */
const MOST_DIGITS = 9;

/**
 * Turns paise into rupees: an amount of 49900 is a total of 499.
 */
const PAISE = 100;

const OPENING_FAILED = 'CUSTOM CHECKOUT: Issue at the time of payment method:-Razorpay.open';

const PAY_LATER = 'paylater';

export const extractAllPaymentModesExceptPaylater = (modes: readonly PaymentMode[]): readonly PaymentMode[] =>
  modes.filter(({ code }) => textOf(code).toLowerCase() !== PAY_LATER);

/** Without any of these the money would go nowhere. */
const isComplete = ({ key_id, order_id, amount }: PaymentConfig): boolean =>
  Boolean(key_id && order_id) && Number(amount) > 0;

/** A way to pay, or one of its banks and wallets: what pages draw of it is text. */
const readOption = <Option extends AnswerFields>(option: Option) => {
  // Empty text becomes undefined, so a missing field and an empty one look the same to readers.
  const text = (name: string): string | undefined => textOf(option[name]) || undefined;
  return {
    ...option,
    code: text('code'),
    name: text('name'),
    description: text('description'),
    abbreviation: text('abbreviation'),
    smallIcon: text('smallIcon'),
    fullIcon: text('fullIcon'),
  };
};

/** Each once. Without a code it can't be chosen. */
const readOptions = (list: unknown) => {
  // Anything but an array counts as an empty list, so a malformed answer gives no options instead
  // of an exception.
  const options = (Array.isArray(list) ? recordsOf(list) : []).map(readOption);
  // The Map keeps the place of the first option with a code but the values of the last: codes A,
  // B, A give the second A, then B. Options without a code share the key undefined, and the filter
  // drops that one entry.
  return [...new Map(options.map((option) => [option.code, option])).values()].filter(({ code }) => code);
};

const readModes = (answer: unknown) => {
  const data = fieldsOf(fieldsOf(answer).data);
  // Banks and wallets inside a mode go through the same reading as the modes themselves, so they
  // too are unique by code.
  const paymentModes: readonly PaymentMode[] = readOptions(data.paymentModes).map((mode: AnswerFields) => ({
    ...mode,
    extraInfo: fieldsOf(mode.extraInfo),
    subPaymentModes: readOptions(mode.subPaymentModes),
  }));
  return { ...data, apiKey: textOf(data.apiKey) || undefined, paymentModes };
};

/** Nothing to show: the press was given up. */
const giveUp = ({ reject }: PayPress): void => reject(handlingEmptyErrorObjectForScreens());

/**
 * Adds the number length of the card's network. It doesn't reject when the SDK fails: the card
 * then gets the default length and is marked with `isErrorResult`.
 */
const withLength = async (info: CardInfo, network: string, key: string): Promise<CardInfo> => {
  try {
    // The key goes to the SDK before the question about the network; without a key this step is
    // left out and the question is asked all the same.
    if (key) await RazorpaySdk.initRazorpay(key);
    const { data } = fieldsOf(await RazorpaySdk.getCardNetworkLength(network));
    // Zero, a negative number or a value that isn't a number leads to the default length, yet
    // doesn't count as an error.
    const isKnown = typeof data === 'number' && data > 0;
    const cardLength = isKnown ? getFormattedCardLength(data) : DEFAULT_CARD_LENGTH;
    return { ...info, cardLength, isErrorResult: false };
  } catch (error) {
    logGatewayError(
      'CUSTOM CHECKOUT: Issue at the time getting card network length, method:-Razorpay.getCardNetworkLength',
      error,
    );
    return { ...info, cardLength: DEFAULT_CARD_LENGTH, isErrorResult: true };
  }
};

const readCardInfo = async (answer: unknown, key: string): Promise<CardInfo | undefined> => {
  const { statusCode, data } = fieldsOf(answer);
  const { network, network_code, network_icon, recurring, ...more } = fieldsOf(data);
  const name = textOf(network_code) || textOf(network);
  // Undefined means that there is nothing to save: `done` of the card request then builds no
  // action, and the SDK isn't asked.
  if (statusCode !== '2XX' || !name) return undefined;
  const info = {
    ...more,
    network: textOf(network) || name,
    network_code: name,
    network_icon: textOf(network_icon) || undefined,
    recurring: { available: fieldsOf(recurring).available === true },
  };
  return withLength(info, name, key);
};

/** The side effects of one variant. */
export const createCheckoutEpics = <State extends CheckoutRoot & OpenPaymentsRoot>({
  actions,
  selectors,
  stack,
  api,
  methods,
  describePayment,
  aroundGateway = (open) => open(),
}: CheckoutEpicsOptions<State>): readonly AppEpic<State>[] => {
  const { getCheckout, getIins, getUserName } = selectors;
  const request = requestEpic.withTypes<State>();
  const isBack = actions.hitHandleNavigationCustomCheckoutFlow.match;

  /** Whose payment lies at the gateway. A caller is known by the function that rejects it. */
  let atGateway: CheckoutState['rejectCallback'] | undefined;

  // Joins the caller's description with the order's id and its total in rupees. Without a
  // description it returns undefined, and `payOnRecord` gets no payment to record. It is called
  // after `isComplete`, so the order id is present by then.
  const paymentOf = (state: State, { paymentConfig }: PayPress): NewPayment | undefined => {
    const described = describePayment?.(state, getCheckout(state).extraInfo ?? {});
    const total = Number(paymentConfig.amount) / PAISE;
    return described && { ...described, id: paymentConfig.order_id ?? '', total };
  };

  // Takes one press to its end and returns the actions that follow from it. An incomplete or
  // dearer order ends before the gateway opens; otherwise the payment succeeds, fails with the
  // page still open for another try, or fails and closes the checkout.
  const payAtGateway = async (
    press: PayPress,
    state: StateObservable<State>,
    store: PaymentStore,
  ): Promise<FluxAction[]> => {
    const { paymentConfig, navigation, isRemoveStack, shown = Infinity } = press;
    // Read before the long wait, because by its end the slice may hold the callbacks of another
    // checkout.
    const { resolveCallback, rejectCallback } = getCheckout(state.value);
    if (!isComplete(paymentConfig)) {
      press.reject(somethingWentWrong);
      return [];
    }
    // Both sides are in paise. With 499 on the button and an order of 52000, the gateway stays
    // shut and the page learns of `{ shown: 499, total: 520 }`; the caller goes on waiting.
    if (Number(paymentConfig.amount) > toPaise(shown)) {
      giveUp(press);
      return [actions.saveDearerOrder({ shown, total: Number(paymentConfig.amount) / PAISE })];
    }
    const close = actions.hitHandleNavigationCustomCheckoutFlow({ navigation, removeStack: true });
    // Set before the first await, so that the next press of this checkout already finds it and is
    // given up.
    atGateway = rejectCallback;
    const end = await payOnRecord(store, {
      payment: paymentOf(state.value, press),
      open: () => aroundGateway(() => RazorpaySdk.open(setDefaltEmailWithConfig(paymentConfig))),
      // Dispatched at once, since the returned actions go out only when the payment has ended.
      onAsk: () => store.dispatch(actions.askAboutPayment()),
    }).finally(() => {
      // Another payer's may lie there by now.
      if (atGateway === rejectCallback) atGateway = undefined;
    });
    if (end.isPaid) {
      press.resolve(end.answer);
      // The caller gets the answer before the closing goes out. The reset after the last page
      // makes `rejectAfterEnd` call `rejectCallback`, which must not come first.
      resolveCallback(end.answer);
      return [close];
    }
    if (end.error instanceof Error) logGatewayError(OPENING_FAILED, end.error);
    // A payment in doubt is told as not confirmed, whatever error came with it, since the money
    // may have moved.
    const told = end.isInDoubt ? notConfirmed : validatingTheErrorObject(end.error);
    // `state.value` is read afresh here. A different callback means that the checkout was reset or
    // replaced while the gateway was open.
    const isLeft = getCheckout(state.value).rejectCallback !== rejectCallback;
    if (!isLeft && !isRemoveStack) {
      // The page stays and shows the error, and the caller isn't told yet: the payer can press
      // again.
      press.reject(handlingEmptyErrorObjectForScreens(told));
      return [actions.saveRazorPayCustomCheckoutError(told)];
    }
    // No page is left to show an error, so the press ends silently and the caller gets the reason
    // instead.
    giveUp(press);
    rejectCallback(getSaveErrorObject(told));
    return [close];
  };

  // The pause lies inside `switchMap`, so a newer press cancels one that still waits. The payment
  // runs in the `mergeMap` behind it, so neither a later press nor a step back cancels a payment
  // that has begun.
  const initiatePayment: AppEpic<State> = (received, state, { dispatch }) => {
    const store = storeOfEpic(state, dispatch);
    const getNow = (): CheckoutState => getCheckout(state.value);
    return received.pipe(
      filter(actions.hitRazorPayPaymentAction.match),
      filter(({ payload }) => {
        // Refuses a press while the payment of this same checkout is open. Another checkout has
        // another callback and may pass.
        const isFree = atGateway !== getNow().rejectCallback;
        if (!isFree) giveUp(payload);
        return isFree;
      }),
      // Only the last press of a burst counts, and none of a page that the payer has left since.
      switchMap(({ payload }) => {
        const { rejectCallback } = getNow();
        // Tells the two ways to `finalize` apart. It runs after a press has been passed on, and
        // also when a newer press, a step back or a filter has stopped it; only a stopped press is
        // given up, so each promise gets an end.
        let isDue = false;
        return timer(PAY_PAUSE).pipe(
          takeUntil(received.pipe(filter(isBack))),
          filter(() => getNow().rejectCallback === rejectCallback),
          filter(() => payload.navigation.getState().routes.length > 0),
          map(() => {
            isDue = true;
            return payload;
          }),
          finalize(() => {
            if (!isDue) giveUp(payload);
          }),
        );
      }),
      mergeMap((press) => payAtGateway(press, state, store)),
      mergeMap((outcome) => outcome),
    );
  };

  const handleNonPocBackHandlerEpic: AppEpic<State> = (received) => {
    // Several steps back within the pause count as one, and so do several closings. The work is
    // done in `tap`, and no action comes out.
    const backs = received.pipe(
      filter(isBack),
      map(({ payload }) => payload),
    );
    // Apart from each other: a step back never takes the place of a closing.
    return merge(
      backs.pipe(
        filter(({ removeStack }) => removeStack === true),
        debounceTime(BACK_PAUSE),
        tap(({ navigation }) => navigation && goBackFromStack(navigation)),
      ),
      backs.pipe(
        filter(({ removeStack }) => !removeStack),
        debounceTime(BACK_PAUSE),
        tap(({ navigation }) => navigation?.goBack()),
      ),
    ).pipe(ignoreElements());
  };

  /** The checkout ends with its last page, whatever took that away. */
  const emptyAfterLastPage: AppEpic<State> = () =>
    new Observable<boolean>((listener) =>
      stack.subscribe(() => listener.next(stack.getPages().some(({ isLeaving }) => !isLeaving))),
    ).pipe(
      distinctUntilChanged(),
      filter((isOpen) => !isOpen),
      map(() => actions.resetNonPocCustomCheckoutStore()),
    );

  /** Nobody waits for ever: not who left, nor whose user did, nor whose place another order took. */
  const rejectAfterEnd: AppEpic<State> = (_received, state) =>
    state.pipe(
      pairwise(),
      tap(([before, now]) => {
        // Taken from the state before the change, because a reset has already emptied the error in
        // the new one.
        const { rejectCallback, razorPayError } = getCheckout(before);
        const next = getCheckout(now).rejectCallback;
        if (rejectCallback === next) return;
        // What the gateway still does decides, as long as there is somebody to tell.
        if (rejectCallback !== atGateway || !now.common.user.isLoggedIn)
          rejectCallback(getSaveErrorObject(razorPayError));
        // The initial callback means that the slice was reset, for example at sign-out with pages
        // still open. A following order brings its own callback, and then the pages stay.
        if (next === initialCheckout.rejectCallback) stack.getPages().at(-1)?.navigation.close();
      }),
      ignoreElements(),
    );

  const getPaymentModeData = request({
    on: actions.getPaymentModeData,
    overlap: 'latest',
    request: ({ payload }, state, { ajax }) =>
      ajax.get(api.paymentModesUrl(payload.orderType), api.headers(state)),
    done: (answer, _action, state) => {
      // `config` keeps the `apiKey`, which the reducer takes as the key of an order that came
      // without one.
      const { paymentModes, ...config } = readModes(answer);
      return actions.savePaymentModeConfig({
        ...config,
        paymentModes: methods.payLater(state)
          ? paymentModes
          : extractAllPaymentModesExceptPaylater(paymentModes),
      });
    },
  });

  const fetchIINByCardNo = request({
    on: actions.fetchIInByCardNumber,
    // One at a time: of a card that was replaced nobody wants to know any more.
    overlap: 'latest',
    // Of sixteen typed digits only the first nine go into the address. The network length is
    // awaited within the request, so a newer card also drops an older one that is still waiting
    // for the SDK.
    request: ({ payload: { cardNo } }, state, { ajax }) =>
      ajax.get(api.iinUrl(cardNo.slice(0, MOST_DIGITS)), api.headers(state)).pipe(
        concatMap(async ({ response }) => ({
          response: await readCardInfo(response, getCheckout(state).razorPayConfig.key_id ?? ''),
        })),
      ),
    // New entries join the ones already known, and one under the same key replaces the older.
    done: (info, { payload: { cardNo } }, state) =>
      info && actions.saveIinOfCard({ ...getIins(state), ...getRespectiveIinObject(cardNo, info) }),
    // A failure is saved too, with the default length, so the card has an entry that says its
    // details are unknown.
    failed: (_error, { payload: { cardNo } }, state) => {
      const nothing = { cardLength: DEFAULT_CARD_LENGTH, isErrorResult: true };
      return actions.saveIinOfCard({ ...getIins(state), ...getRespectiveIinObject(cardNo, nothing) });
    },
  });

  const ininitializeThePaymentModeValues: AppEpic<State> = (received, state) =>
    received.pipe(
      filter(actions.initializeThePaymentModeValues.match),
      switchMap(() => {
        // `beginCard` gets the values from both sides of the pause, so it can tell what was typed
        // during it.
        const before = getCheckout(state.value).cards.values;
        return timer(FILL_PAUSE).pipe(
          map(() => {
            const now = getCheckout(state.value).cards.values;
            const values = beginCard(getUserName(state.value), before, now);
            // Replaces `cards` as a whole, so earlier card errors go as well.
            return actions.saveInitializedValues({ cards: { values } });
          }),
        );
      }),
    );

  return [
    initiatePayment,
    handleNonPocBackHandlerEpic,
    emptyAfterLastPage,
    rejectAfterEnd,
    getPaymentModeData,
    fetchIINByCardNo,
    ininitializeThePaymentModeValues,
  ];
};
