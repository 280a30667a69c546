import { OpenPaymentActions } from '@tavreno/common/domain/checkout/openPayments/openPaymentActions';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { reqStatus } from '@tavreno/common/shared/constants/requestStates';
import { saveOrderEntityId } from '../state/POCActions';
import type { CardDetails } from './cardDetails';
import { CheckoutActions } from './CheckoutActions';
import type {
  CheckoutFlow,
  CheckoutPaymentData,
  ChosenWallet,
  EmiPlan,
  IinLookup,
  OrderDetails,
  SavedCard,
} from './checkoutTypes';
import type { ParsedMethods } from './parseMethods';

export interface CheckoutState {
  flow: CheckoutFlow;
  orderDetails: OrderDetails;
  orderId: number | string | null;
  paymentData: CheckoutPaymentData;

  methods: ParsedMethods;
  /** Of Razorpay, before an order has one. */
  apiKeyId?: string;
  selectedToken: SavedCard | null;
  selectedWallet: ChosenWallet | null;

  /** Never leaves the memory, and stays there no longer than its page: number and CVV are in it. */
  cardDetails: CardDetails;
  iinData: IinLookup;

  isEmiEligible: boolean;
  emiPlans: readonly EmiPlan[];
  emiBankName: string;
  selectedEmiPlan: EmiPlan | null;

  isConsentGiven: boolean;
}

const NO_ISSUER: IinLookup = { init6: '', status: reqStatus.init, data: null };

const START: CheckoutState = {
  flow: {},
  orderDetails: {},
  orderId: null,
  paymentData: {},
  methods: { methods: [], isWalletEnabled: false, isCardEnabled: false },
  selectedToken: null,
  selectedWallet: null,
  cardDetails: {},
  iinData: NO_ISSUER,
  isEmiEligible: false,
  emiPlans: [],
  emiBankName: '',
  selectedEmiPlan: null,
  isConsentGiven: false,
};

/** Plans are those of one card's bank: another card has none until they are asked for. */
const NO_EMI = { isEmiEligible: false, selectedEmiPlan: null } satisfies Partial<CheckoutState>;

type Means = Partial<Pick<CheckoutState, 'selectedToken' | 'selectedWallet'>>;

/** One means at a time. What was agreed for the last one goes with it, and the CVV that was typed for it. */
const payingWith = (state: CheckoutState, means: Means): CheckoutState => ({
  ...state,
  ...NO_EMI,
  selectedToken: null,
  selectedWallet: null,
  ...means,
  cardDetails: { ...state.cardDetails, cvv: '' },
});

/** What was typed goes, with all that was agreed for it. A saved card keeps its instalments. */
const withoutTypedCard = (state: CheckoutState): CheckoutState => ({
  ...state,
  ...(state.selectedToken ? undefined : NO_EMI),
  cardDetails: {},
  iinData: NO_ISSUER,
});

/** A look-up holds while its digits stand in the field. */
const issuerOf = (number: string, iinData: IinLookup): IinLookup =>
  number.startsWith(iinData.init6) ? iinData : NO_ISSUER;

const withoutCard = (data: CheckoutPaymentData, tokenId: string): CheckoutPaymentData => {
  const items = data.tokens?.items?.filter(({ id }) => id !== tokenId) ?? [];
  return { ...data, tokens: { ...data.tokens, items, count: items.length } };
};

/** How the payer of a rent pays. It lasts for one payment, and is never stored. */
export const checkoutReducer: Slice<CheckoutState> = {
  reducer: createImmutableReducer<CheckoutState>(START, (on) => {
    on(CheckoutActions.clearAllData, () => START);
    on(CheckoutActions.setCurrentFlow, (state, flow) => ({ ...state, flow: flow ?? {} }));
    on(CheckoutActions.setOrderDetails, (state, orderDetails) => ({ ...state, orderDetails }));
    on(CheckoutActions.setPaymentData, (state, data) => ({ ...state, paymentData: data ?? {} }));
    on(CheckoutActions.updateCurrentPaymentData, (state, paymentCardData) => ({
      ...state,
      flow: { ...state.flow, paymentCardData },
    }));
    on(saveOrderEntityId, (state, { orderId = null }) => ({ ...state, orderId }));

    on(CheckoutActions.fetchPaymentMethodsSuccess, (state, { apiKeyId, ...methods }) => ({
      ...state,
      methods,
      apiKeyId,
    }));
    on(CheckoutActions.disableCardMethod, (state) => ({
      ...state,
      methods: { ...state.methods, isCardEnabled: false },
    }));

    on(CheckoutActions.setSelectedToken, (state, selectedToken) => payingWith(state, { selectedToken }));
    on(CheckoutActions.setSelectedWallet, (state, selectedWallet) => payingWith(state, { selectedWallet }));
    on(CheckoutActions.deleteCardSuccess, (state, tokenId) => ({
      ...(state.selectedToken?.id === tokenId ? payingWith(state, {}) : state),
      paymentData: withoutCard(state.paymentData, tokenId),
    }));

    on(CheckoutActions.setFormData, (state, { key, value }) => ({
      ...state,
      cardDetails: { ...state.cardDetails, [key]: value },
      iinData: key === 'number' ? issuerOf(String(value), state.iinData) : state.iinData,
    }));
    on(CheckoutActions.forgetCard, withoutTypedCard);
    // After a decline it stays, for another try.
    on(OpenPaymentActions.reported, (state, { reported }) =>
      reported === 'paid' ? withoutTypedCard(state) : state,
    );
    on(CheckoutActions.setCardNumValid, (state, numberValid) => ({
      ...state,
      cardDetails: { ...state.cardDetails, numberValid },
    }));
    on(CheckoutActions.getIinData, (state, { number }) => ({
      ...state,
      iinData: { init6: number.slice(0, 6), status: reqStatus.pending, data: null },
    }));
    on(CheckoutActions.setIinData, (state, iinData) => ({ ...state, iinData }));

    on(CheckoutActions.setIsEmiEligible, (state, isEmiEligible) => ({
      ...state,
      ...(isEmiEligible ? { isEmiEligible } : NO_EMI),
    }));
    on(CheckoutActions.setParsedEmiPlansData, (state, plans) => {
      const emiPlans = plans?.emiPlans ?? [];
      const chosen = state.selectedEmiPlan?.duration;
      return {
        ...state,
        emiPlans,
        emiBankName: plans?.bankName ?? '',
        selectedEmiPlan: emiPlans.find(({ duration }) => duration === chosen) ?? null,
      };
    });
    on(CheckoutActions.setSelectedEmiPlan, (state, selectedEmiPlan) => ({ ...state, selectedEmiPlan }));

    on(CheckoutActions.setConsentCheckbox, (state) => ({ ...state, isConsentGiven: true }));
    on(CheckoutActions.resetConsentCheckbox, (state) => ({ ...state, isConsentGiven: false }));
  }),
  onSignOut: 'clear',
};
