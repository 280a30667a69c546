import { getIsInDoubt } from '@tavreno/common/domain/checkout/openPayments/openPaymentSelectors';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { INSURANCE_TYPE } from '../../insurance/insuranceTypes';
import { getTakenProtection, type Protection } from '../../insurance/protection';
import { boughtThings } from '../../shared/boughtThings';
import type { SuiteState } from '../../shared/state/SuiteState';
import { CheckoutSelectors } from '../checkout/CheckoutSelectors';
import { accountType } from '../state/accountType';
import { pocPaymentFlows } from '../state/pocPaymentFlows';
import { POCSelectors } from '../state/POCSelectors';
import type { ConvFee, PaymentRequest, PocOrderDetail, Rupees } from '../state/pocTypes';
import { DuruvoZivoSelectors } from '../subscription/DuruvoZivoSelectors';
import { blankOrderDetail, landlordInformationOf } from './payAgainCards';
import type { FixedPayment } from './paymentRun';

export type PayeeAccount = ReturnType<typeof landlordInformationOf>['accountInformation'];

/** Whom is paid, how much and for what: plain data, which can be kept as it is. */
export interface CurrentPayment {
  readonly payeeName: string;
  readonly payeeAccount: PayeeAccount;
  /** Empty: the payer's own name. */
  readonly payerName: string;
  /** As it was typed: perhaps with thousands separators. */
  readonly amount: Rupees;
  readonly rentTypeId?: number;
  readonly fee?: ConvFee;
  readonly isRentProtectApplied: boolean;
  readonly isCyberInsuranceApplied: boolean;
  readonly isDuruvoZivoApplied: boolean;
}

/** One choice holds for every payment, whatever an earlier one says of itself. */
export const protectionOf = (state: SuiteState, isEarlier = false) => {
  const taken = getTakenProtection(state, isEarlier);
  return {
    isRentProtectApplied: taken === INSURANCE_TYPE.RENT_PROTECT,
    isCyberInsuranceApplied: taken === INSURANCE_TYPE.CYBER_INSURANCE,
  };
};

/** The protection that is bought with a payment. */
export const getProtectionOf = (
  payment: Pick<CurrentPayment, 'isRentProtectApplied' | 'isCyberInsuranceApplied'>,
): Protection | undefined => {
  if (payment.isCyberInsuranceApplied) return INSURANCE_TYPE.CYBER_INSURANCE;
  return payment.isRentProtectApplied ? INSURANCE_TYPE.RENT_PROTECT : undefined;
};

const typedPayment = (state: SuiteState): CurrentPayment => ({
  payeeName: POCSelectors.getLandlordName(state),
  payeeAccount: POCSelectors.getIsUpiValid(state)
    ? { upi: POCSelectors.getUpiData(state).upiId, accountType: accountType.upi }
    : {
        ifscCode: POCSelectors.getIfscData(state).code,
        accountNumber: POCSelectors.getAcctNumber(state),
        accountType: accountType.bankTransfer,
      },
  payerName: POCSelectors.getTenantName(state),
  amount: POCSelectors.getAmount(state),
  rentTypeId: POCSelectors.getRentTypeId(state),
  fee: POCSelectors.getNewPaymentConvChargeData(state),
  ...protectionOf(state),
  isDuruvoZivoApplied:
    DuruvoZivoSelectors.getIsFormSubscriptionChecked(state) &&
    !getIsInDoubt(state, boughtThings.subscription),
});

/** What it cost the last time counts only until it has been asked anew: then a fee of 0 is a fee. */
const feeOf = ({ recentConvFees, conveniencefees }: PocOrderDetail): ConvFee | undefined =>
  recentConvFees ?? (conveniencefees === undefined ? undefined : { chargeInRupees: conveniencefees });

const repeatedPayment = (state: SuiteState, order: PocOrderDetail): CurrentPayment => ({
  payeeName: order.landlordName,
  payeeAccount: landlordInformationOf(order).accountInformation,
  payerName: order.tenantName ?? '',
  amount: order.amount,
  rentTypeId: order.rentTypeId || undefined,
  fee: feeOf(order),
  ...protectionOf(state, true),
  isDuruvoZivoApplied: order.isDuruvoZivoApplied === true && !getIsInDoubt(state, boughtThings.subscription),
});

type Asked = Pick<PaymentRequest, 'paymentFlow' | 'orderDetail'>;

const isRepeated = ({ paymentFlow }: Asked): boolean => paymentFlow === pocPaymentFlows.PAY_AGAIN_CARD;

/** What stands in the slices now. Only a pay button takes a payment from here. */
export const readPayment = (state: SuiteState, asked: Asked): CurrentPayment => {
  if (!isRepeated(asked)) return typedPayment(state);
  const order = [
    asked.orderDetail,
    CheckoutSelectors.paymentCardData(state),
    POCSelectors.getLastOngoingOrderDetail(state),
  ].find((one) => !isEmpty(one));
  return repeatedPayment(state, { ...blankOrderDetail(0), ...order });
};

const fixedFor = ({ paymentRun: { fixed } }: SuiteState, asked: Asked): FixedPayment | undefined => {
  if (!fixed || isRepeated(fixed) !== isRepeated(asked)) return undefined;
  const isOther = asked.orderDetail && asked.orderDetail.orderId !== fixed.repeatedOrderId;
  return isRepeated(asked) && isOther ? undefined : fixed;
};

/**
 * The payment at hand, for everybody who checks, orders or shows it. Once a pay button was pressed it is what that button
 * said, whatever happens to the form. A repeated payment is never mixed with what stands in the form meanwhile: when it
 * names nobody, nobody is paid.
 */
export const getCurrentPayment = (state: SuiteState, asked: Asked = {}): CurrentPayment => {
  const fixed = fixedFor(state, asked);
  if (fixed?.isPriced) return fixed.payment;
  const now = readPayment(state, asked);
  if (!fixed) return now;
  const { payeeName, payeeAccount, payerName, amount, rentTypeId } = fixed.payment;
  return { ...now, payeeName, payeeAccount, payerName, amount, rentTypeId };
};
