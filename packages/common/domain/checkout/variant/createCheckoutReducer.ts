/*
 * Keeps the state of one checkout and answers the actions of its variant. Handlers return new
 * objects by shallow merging, so a nested part such as `cards` is replaced entirely. The callbacks
 * of the waiting caller lie in this state, and the epics notice the end of a checkout when
 * `rejectCallback` changes.
 */
import { createImmutableReducer, type On } from '../../../frame/state/createImmutableReducer';
import { initialCheckout, type CheckoutState } from './checkoutState';
import type { CheckoutActions } from './createCheckoutActions';

/** The reducer of one variant, with what that keeps beside the rest. */
export const createCheckoutReducer = <Own extends object>(
  actions: CheckoutActions,
  ownFields: Own,
  describeOwn?: (on: On<CheckoutState & Own>) => void,
) => {
  type State = CheckoutState & Own;
  const initial: State = { ...initialCheckout, ...ownFields };
  return createImmutableReducer<State>(initial, (on) => {
    on(actions.saveRazorPayCustomCheckoutInitialInfo, (state, record) =>
      // Somebody waits: a checkout begins. Of the one before stays nothing, but what the caller has just told.
      record.resolveCallback ? { ...state, ...initialCheckout, ...record } : { ...state, ...record },
    );
    on(actions.saveInitializedValues, (state, values) => ({ ...state, ...values }));
    // Puts back the initial `rejectCallback` too; that change is what makes `rejectAfterEnd` tell
    // the caller.
    on(actions.resetNonPocCustomCheckoutStore, () => initial);
    on(actions.setRazorPayConfig, (state, config) => ({ ...state, razorPayConfig: { ...config } }));
    on(actions.savePaymentModeConfig, (state, config) => {
      // The order's own key wins, and the fetched one only fills a gap. With neither, the config
      // stays as it was.
      const key_id = state.razorPayConfig.key_id || config.apiKey;
      const razorPayConfig = key_id ? { ...state.razorPayConfig, key_id } : state.razorPayConfig;
      return { ...state, paymentModeConfig: config, razorPayConfig };
    });
    on(actions.saveUpiIntents, (state, upiIntents) => ({ ...state, upiIntents }));
    // Card details are taken out before the payload is kept; the epics still get them from the
    // action. The error of an earlier try is cleared.
    on(actions.hitRazorPayPaymentAction, (state, { paymentConfig: { card: _card, ...razorPayload } }) => ({
      ...state,
      razorPayload,
      razorPayError: {},
    }));
    on(actions.saveRazorPayCustomCheckoutError, (state, razorPayError) => ({
      ...state,
      razorPayError,
      isAsking: false,
    }));
    on(actions.saveDearerOrder, (state, dearerOrder) => ({ ...state, dearerOrder }));
    on(actions.askAboutPayment, (state) => ({ ...state, isAsking: true }));
    // Whoever sends only `errors` loses the saved `values`, and the other way round.
    on(actions.saveErrorAndValuesInCardMode, (state, cards) => ({ ...state, cards }));
    on(actions.saveErrorAndValuesInNetModes, (state, netBanking) => ({ ...state, netBanking }));
    on(actions.saveErrorAndValuesInWalletMode, (state, wallets) => ({ ...state, wallets }));
    on(actions.saveIinOfCard, (state, innMapping) => ({ ...state, innMapping }));
    describeOwn?.(on);
  });
};
