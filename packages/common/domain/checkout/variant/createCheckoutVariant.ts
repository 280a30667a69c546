import type { OpenPaymentsRoot } from '../openPayments/openPaymentSelectors';
import type { On } from '../../../frame/state/createImmutableReducer';
import { createModalStack } from '../../../ui/pager/createModalStack';
import type { CheckoutState } from './checkoutState';
import type { CheckoutVariant } from './CheckoutVariant';
import { createCheckoutActions } from './createCheckoutActions';
import { createCheckoutEpics, type CheckoutEpicsOptions } from './createCheckoutEpics';
import { createCheckoutPayment, type CheckoutPaymentOptions } from './createCheckoutPayment';
import { createCheckoutReducer } from './createCheckoutReducer';
import { createCheckoutSelectors, type CheckoutRoot } from './createCheckoutSelectors';

type Parts = 'actions' | 'selectors' | 'stack';

interface Options<Own, State>
  extends
    Omit<CheckoutEpicsOptions<State>, Parts>,
    Omit<CheckoutPaymentOptions, Parts | 'readExtraInfo'>,
    Pick<CheckoutVariant, 'getPages' | 'track'>,
    Partial<Pick<CheckoutVariant, 'payAction'>> {
  /** Where the store has the slice. */
  sliceKey: string;
  /** The types of the actions begin with it. */
  typePrefix: string;
  /** What the slice has beside the rest, with its first values, */
  ownFields: Own;
  /** what writes it, */
  ownHandlers?: (on: On<CheckoutState & Own>) => void;
  /** and what of it the caller's extra information tells. */
  readExtraInfo?: (extraInfo: object) => Partial<Own>;
}

/** A checkout with pages in front of the gateway: one for each family of orders. */
export const createCheckoutVariant = <Own extends object, State extends CheckoutRoot & OpenPaymentsRoot>({
  sliceKey,
  typePrefix,
  ownFields,
  ownHandlers,
  getPages,
  track,
  payAction,
  ...options
}: Options<Own, State>): CheckoutVariant<Own, State> => {
  const actions = createCheckoutActions(typePrefix);
  const selectors = createCheckoutSelectors(sliceKey);
  const stack = createModalStack();
  const parts = { ...options, actions, selectors, stack };
  return {
    // It holds functions, and what was typed of a card: nothing of it is stored.
    slice: { reducer: createCheckoutReducer(actions, ownFields, ownHandlers), onSignOut: 'clear' },
    epics: createCheckoutEpics(parts),
    actions,
    selectors,
    Payment: createCheckoutPayment(parts),
    payAction: payAction ?? actions.hitRazorPayPaymentAction,
    methods: options.methods,
    stack,
    getPages,
    track,
  };
};
