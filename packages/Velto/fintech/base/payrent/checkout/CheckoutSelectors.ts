import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import type { CheckoutState } from './checkoutReducer';
import type { EmiPlan, SavedCard } from './checkoutTypes';

interface State {
  readonly checkoutReducer: CheckoutState;
}

const checkout =
  <Name extends keyof CheckoutState>(name: Name) =>
  ({ checkoutReducer }: State): CheckoutState[Name] =>
    checkoutReducer[name];

const savedCards = ({ checkoutReducer }: State): readonly SavedCard[] =>
  checkoutReducer.paymentData.tokens?.items ?? EMPTY_STATE.ARRAY;

/** One order for the rent, and one for each add-on. */
const paymentRes = ({ checkoutReducer }: State) =>
  checkoutReducer.paymentData.responseDtos ?? EMPTY_STATE.ARRAY;

export const CheckoutSelectors = {
  // What is paid
  paymentFlow: ({ checkoutReducer }: State) => checkoutReducer.flow.paymentFlow,
  paymentCardIndex: ({ checkoutReducer }: State) => checkoutReducer.flow.paymentCardIndex,
  /** The earlier payment that is repeated or edited. */
  paymentCardData: ({ checkoutReducer }: State) => checkoutReducer.flow.paymentCardData,
  orderDetails: checkout('orderDetails'),
  orderId: checkout('orderId'),
  paymentRes,

  // The ways to pay
  paymentMethods: ({ checkoutReducer }: State) => checkoutReducer.methods.methods,
  isWalletEnabled: ({ checkoutReducer }: State) => checkoutReducer.methods.isWalletEnabled,
  isCardEnabled: ({ checkoutReducer }: State) => checkoutReducer.methods.isCardEnabled,
  apiKeyId: (state: State): string | undefined =>
    paymentRes(state)[0]?.initiatePaymentResponse?.apiKeyId ?? state.checkoutReducer.apiKeyId,
  customerId: ({ checkoutReducer }: State) => checkoutReducer.paymentData.customerId,

  // Saved cards and wallets
  savedCards,
  /** The checkout opened with the payer's saved cards. */
  isFromSavedCards: (state: State): boolean => savedCards(state).length > 0,
  selectedTokenId: ({ checkoutReducer }: State) => checkoutReducer.selectedToken?.id,
  selectedCardData: checkout('selectedToken'),
  selectedWalletId: ({ checkoutReducer }: State) => checkoutReducer.selectedWallet?.walletId,
  selectedWalletCode: ({ checkoutReducer }: State) => checkoutReducer.selectedWallet?.code,

  // A new card
  cardDetails: checkout('cardDetails'),
  isSaveChecked: ({ checkoutReducer }: State): boolean => checkoutReducer.cardDetails.save === true,
  iinData: checkout('iinData'),

  /** What is known of the card that pays, a saved or a typed one. */
  getCard: ({ checkoutReducer }: State) =>
    checkoutReducer.selectedToken?.card ?? checkoutReducer.iinData.data,

  // Instalments
  getIsEmiEligible: checkout('isEmiEligible'),
  getParsedEmiPlans: checkout('emiPlans'),
  getEmiBankName: checkout('emiBankName'),
  /** The plan with the lowest instalment. */
  getMaxDuration: ({ checkoutReducer }: State): EmiPlan | undefined =>
    checkoutReducer.emiPlans.reduce<EmiPlan | undefined>(
      (longest, plan) => (longest && longest.duration >= plan.duration ? longest : plan),
      undefined,
    ),
  getSelectedEmiPlan: checkout('selectedEmiPlan'),

  getConsentCheckbox: checkout('isConsentGiven'),
};
