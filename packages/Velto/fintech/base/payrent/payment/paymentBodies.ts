import { UserSelectors } from '@tavreno/common/domain/accounts/UserSelectors';
import { getIsInDoubt } from '@tavreno/common/domain/checkout/openPayments/openPaymentSelectors';
import { orderTypes } from '@tavreno/common/shared/constants/orderTypes';
import { removeComaFromAmount } from '@tavreno/common/shared/format/amountText';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { CouponSelector } from '../../rewards/coupons/CouponSelector';
import { ReferralSelectors } from '../../rewards/referral/ReferralSelectors';
import { RewardsSelectors } from '../../rewards/RewardsSelectors';
import { WalletSelectors } from '../../rewards/wallet/WalletSelectors';
import { boughtThings } from '../../shared/boughtThings';
import type { SuiteState } from '../../shared/state/SuiteState';
import { CheckoutSelectors } from '../checkout/CheckoutSelectors';
import { INVITE_CODE_DISCOUNT, MAX_INTEGER } from '../offers/discountIds';
import { ExitIntentSelectors } from '../offers/ExitIntentSelectors';
import { FlashDiscountSelectors } from '../offers/FlashDiscountSelectors';
import { defaultTenantEmailForRent } from '../state/accountType';
import { pocPaymentFlows } from '../state/pocPaymentFlows';
import { POCSelectors } from '../state/POCSelectors';
import type { ConvFee, ConvFeeRequest, IinDetails, PayeeRequest, PaymentRequest } from '../state/pocTypes';
import { MAX_NAME_LENGTH } from '../state/SelectorsUtils';
import { DuruvoZivoSelectors } from '../subscription/DuruvoZivoSelectors';
import { getCurrentPayment, type CurrentPayment } from './currentPayment';
import { methodsMap, paymentMethodsCode } from './paymentMethods';

// What the back end is told of a payment. Fields without a value stay out of the JSON.

const SOURCE_ID = 1;
/** House rent, for a payment without a category. */
const USUAL_CATEGORY = 1;

const { PAY_AGAIN_CARD } = pocPaymentFlows;

const shortName = (name: unknown): string | undefined =>
  typeof name === 'string' ? name.slice(0, MAX_NAME_LENGTH) : undefined;

const tenantInformation = (state: SuiteState, name: string) => ({
  profile_uuid: UserSelectors.getProfileUuid(state) ?? null,
  name: shortName(name || UserSelectors.getUserName(state)),
  email: UserSelectors.getEmail(state) || defaultTenantEmailForRent,
  contactNumber: UserSelectors.getUserPhoneNos(state) || null,
});

const landlordInformation = ({ payeeName, payeeAccount }: CurrentPayment) => ({
  name: shortName(payeeName),
  accountInformation: payeeAccount,
});

/** Some look-ups tell the issuer's code under another name. */
const withIssuerCode = (card: IinDetails): IinDetails =>
  isEmpty(card) || card.issuer_code ? card : { ...card, issuer_code: card.issuer };

const cardFields = (card: IinDetails) => ({
  cardNetwork: card.network_code,
  international: card.international,
  cardType: card.type,
  cardSubType: card.sub_type,
  iinDetails: card,
});

const hasEmiPlan = (state: SuiteState): boolean => !isEmpty(CheckoutSelectors.getSelectedEmiPlan(state));

// The fee

const couponCodes = (state: SuiteState, { currCoupon, isApply }: ConvFeeRequest): string[] => {
  const applied = CouponSelector.getAppliedCoupons(state).map(({ couponCode }) => couponCode);
  const code = currCoupon?.couponCode;
  if (!code || isApply === undefined) return applied;
  return isApply ? [...applied, code] : applied.filter((one) => one !== code);
};

const flashOffer = (state: SuiteState) =>
  FlashDiscountSelectors.getIsExperimentEligible(state) && {
    flashOfferInformation: {
      lastOrderAmount: FlashDiscountSelectors.getLastOrderAmount(state),
      lastOrderSuccessAt: FlashDiscountSelectors.getLastOrderTime(state),
      expVariation: 'variation-1',
    },
  };

const getManualPennyDropForNewUser = ({ abTesting }: SuiteState): boolean =>
  fieldsOf(abTesting).manualPennyDropForNewUser === true;

/** What only newcomers get, or only returning payers. */
const payerFields = (state: SuiteState) => {
  if (POCSelectors.getIsReturningUser(state)) return { selfTransferExp: 'variantA' };
  const inviteCode = ReferralSelectors.getInviteCodeText(state);
  return {
    ...(ReferralSelectors.getIsInviteCodeAppliedSuccess(state) && inviteCode && { referralCode: inviteCode }),
    manualPennyDropForNewUser: getManualPennyDropForNewUser(state),
  };
};

const subscriptionFields = (state: SuiteState, asked: ConvFeeRequest) => {
  const { subscribed, isNewAppSubscribedUser, discount } =
    DuruvoZivoSelectors.getPocSubscriptionDetails(state);
  const isApplied =
    asked.paymentFlow === PAY_AGAIN_CARD
      ? asked.isDuruvoZivoApplied
      : asked.from !== PAY_AGAIN_CARD && DuruvoZivoSelectors.getIsFormSubscriptionChecked(state);
  return {
    ...(subscribed && { newSubscribedUser: isNewAppSubscribedUser }),
    // One that may have been bought already isn't bought with this payment.
    ...(isApplied && !getIsInDoubt(state, boughtThings.subscription) && { subscriptionDiscount: discount }),
  };
};

const cardOfCheckout = (state: SuiteState, { fromCheckoutScreen, iinDetails }: ConvFeeRequest) => {
  if (!fromCheckoutScreen) return undefined;
  const card = iinDetails ?? {};
  return {
    customCheckoutv2: true,
    emi: false,
    ...cardFields(POCSelectors.getIsCashfreePayment(state) ? card : withIssuerCode(card)),
  };
};

/** Asks for the fee of the rent, and for the premium of its protection. */
export const convFeeBody = (asked: ConvFeeRequest, state: SuiteState) => {
  const payment = getCurrentPayment(state, asked);
  const rent = {
    paymentModeIds: [asked.isWalletSelected ? methodsMap.wallet : methodsMap.card],
    sourceId: SOURCE_ID,
    amount: asked.amount || payment.amount,
    tenantInformation: tenantInformation(state, asked.tenantName || payment.payerName),
    landlordInformation: isEmpty(asked.landlordDetails)
      ? landlordInformation(payment)
      : asked.landlordDetails,
    rentTypeId: asked.rentTypeId || payment.rentTypeId,
    selectedCouponIds: couponCodes(state, asked),
    autoApplyCoupons: asked.isAutoApplyCoupons ?? false,
    walletBalance: WalletSelectors.getWalletBal(state),
    orderType: orderTypes.TAVRENO_RENT,
    limitedTimeOfferDiscountApplied: ExitIntentSelectors.getDiscountEligibility(state) ?? false,
    ...flashOffer(state),
    ...cardOfCheckout(state, asked),
    ...(hasEmiPlan(state) && { emi: true }),
    ...payerFields(state),
    applyWalletBalance: false,
    ...subscriptionFields(state, asked),
    ...(asked.isWalletSelected && asked.walletId && { walletId: asked.walletId }),
  };
  return payment.isRentProtectApplied
    ? ([rent, { orderType: orderTypes.RENT_PROTECT, platform: 'APP' }] as const)
    : ([rent] as const);
};

// The order

const discountOf = (fee: ConvFee | undefined, discountId: number): number =>
  fee?.discounts?.appliedDiscounts?.find(({ id }) => id === discountId)?.amount ?? 0;

const paymentModeId = (state: SuiteState, isWalletSelected?: boolean) => {
  const wanted = isWalletSelected ? paymentMethodsCode.wallet : paymentMethodsCode.card;
  return CheckoutSelectors.paymentMethods(state).find(({ code }) => code === wanted)?.id ?? methodsMap.card;
};

const rentInformation = (
  state: SuiteState,
  { fee, amount, rentTypeId }: CurrentPayment,
  { isWalletSelected, walletId }: PaymentRequest,
) => ({
  referralDiscount: discountOf(fee, INVITE_CODE_DISCOUNT),
  paymentModeId: paymentModeId(state, isWalletSelected),
  rentMonth: null,
  sourceId: SOURCE_ID,
  convenienceFees: fee?.chargeInRupees,
  paymentEpoch: Date.now(),
  amount: removeComaFromAmount(String(amount)),
  walletAmount: discountOf(fee, MAX_INTEGER),
  entityInformation: { rentTypeId: rentTypeId ?? USUAL_CATEGORY },
  ...(walletId && { walletId }),
});

/** At most one of them is set. */
const protectionFields = ({ isRentProtectApplied, isCyberInsuranceApplied }: CurrentPayment) => ({
  ...(isRentProtectApplied && { rentProtect: true }),
  ...(isCyberInsuranceApplied && { cyberInsurance: true }),
});

const subscriptionOrder = (state: SuiteState, payment: CurrentPayment) => {
  if (!payment.isDuruvoZivoApplied && !DuruvoZivoSelectors.getIsModalSubscriptionChecked(state))
    return undefined;
  const { subscribed, isNewAppSubscribedUser, ...plan } =
    DuruvoZivoSelectors.getPocSubscriptionDetails(state);
  if (subscribed) return { newSubscribedUser: isNewAppSubscribedUser };
  const { name, displayPrice, discount, validityInMonths, maxDiscount, productId } = plan;
  return {
    subscription: true,
    duruvoZivoSubscriptionDetails: {
      name,
      amount: displayPrice,
      discount,
      validity: validityInMonths,
      maxDiscount,
      productId,
    },
  };
};

/** Orders the payment at hand. The identity check is asked with the same body. */
export const orderBody = (asked: PaymentRequest, state: SuiteState) => {
  const payment = getCurrentPayment(state, asked);
  const inviteCode = ReferralSelectors.getInviteCodeText(state);
  return {
    details: {
      paymentGatewaySource: POCSelectors.getPaymentGateway(state),
      kycRequestId: POCSelectors.getKycRequestId(state),
      shouldAllocateCoin: true,
      isScratchCard: true,
      referralCode: (ReferralSelectors.getIsInviteCodeAppliedSuccess(state) && inviteCode) || null,
      tenantInformation: tenantInformation(state, payment.payerName),
      landlordInformation: landlordInformation(payment),
      isJackpotExperimentUser: RewardsSelectors.getIsJackpotEligible(state),
      isTransientDiscountApplicable: POCSelectors.getIsTransientDiscApplicable(state),
      isFullWalletPayment: false,
      convChargeId: payment.fee?.convChargeId ?? null,
      rentInformation: rentInformation(state, payment, asked),
      ...(CheckoutSelectors.getConsentCheckbox(state) && { userConsentTaken: true }),
      customCheckoutv2: true,
      emi: hasEmiPlan(state),
      ...cardFields(withIssuerCode(asked.iinData ?? {})),
      ...(POCSelectors.getIsReturningUser(state) && { selfTransferExp: 'variantA' }),
      ...protectionFields(payment),
      ...subscriptionOrder(state, payment),
    },
  };
};

export type PocOrderRequest = ReturnType<typeof orderBody>;

// The payee

/** A payee of an earlier payment, when one is given. */
const paymentOf = ({ ruPayAgainCardDetails: orderDetail }: PayeeRequest, state: SuiteState): CurrentPayment =>
  getCurrentPayment(state, isEmpty(orderDetail) ? {} : { paymentFlow: PAY_AGAIN_CARD, orderDetail });

/** Asks whether the payee may still get so much in this category. */
export const beneficiaryLimitBody = (asked: PayeeRequest, state: SuiteState) => {
  const { payeeName, payeeAccount, amount, rentTypeId } = paymentOf(asked, state);
  return {
    landlordInformation: { name: shortName(payeeName), ...payeeAccount },
    rentInformation: { amount, rentTypeId: rentTypeId ?? USUAL_CATEGORY },
  };
};

/** Asks whether the payee's account is the payer's own. Nothing while the account isn't complete. */
export const selfTransferBody = (asked: PayeeRequest, state: SuiteState) => {
  const { payeeName, payeeAccount, payerName } = paymentOf(asked, state);
  if (Object.values(payeeAccount).some(isEmpty)) return undefined;
  const { profile_uuid, email, phone_number } = UserSelectors.getUserData(state);
  return {
    tenantInformation: { profile_uuid, name: payerName, email, contactNumber: phone_number },
    landlordInformation: { name: payeeName, accountInformation: payeeAccount },
    orderType: orderTypes.TAVRENO_RENT,
  };
};
