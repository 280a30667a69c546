/*
 * Turns one order into titled rows, with the order type deciding which sections appear: policy
 * data for protections, quota and benefits for the subscription, and payee plus fees for
 * everything else. Values mostly go to `Row` unchecked, because it renders nothing for undefined
 * or an empty string. Explicit conditions stand where `Row` isn't enough, as with a zero, which it
 * would print. Nothing is loaded or kept here; the order is the sole input.
 */
import { orderStatus, orderTypes } from '@tavreno/common/shared/constants/orderTypes';
import { parseDateForDtMonYr } from '@tavreno/common/shared/dates/formatDate';
import { getFormattedPrice } from '@tavreno/common/shared/format/amountText';
import { TRANSACTION_INFO_STRINGS } from '@tavreno/common/shared/strings/orderStrings';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { getMaskedAccountNumber } from '../../payrent/payment/payeeAccount';
import { methodsMap } from '../../payrent/payment/paymentMethods';
import { MTPStrings } from '../MTPStrings';
import { getSubscriptionPeriod, getValidityOf } from '../subscriptionValidity';
import { isProtection, type TransactionOrder } from '../transactionRecord';
import { transactionStrings } from '../transactionStrings';
import { getPaymentTypeInfo } from '../transactionTexts';
import { DetailSection, RenderRowV2 as Row } from './DetailSection';

/**
 * Fixes the two formatting flags in one place, so that fees, discounts and quotas in these
 * sections look alike.
 */
const rupees = (amount: number): string => getFormattedPrice(amount, true, false);

/**
 * A UPI id takes precedence: a payee who has both a UPI id and a bank account is shown by the UPI
 * id alone, and account number and IFSC code are left out.
 */
const RentPaymentDetails = ({ order }: { order: TransactionOrder }) => {
  const { payee, card, paymentModeId, walletName } = order;
  // This runs before the card is known to be there, so `getPaymentTypeInfo` has to accept an empty
  // card. Its result is used just when `isEmpty` says there is one.
  const { cardTitle, cardNumber } = getPaymentTypeInfo(card);
  return (
    <DetailSection title={transactionStrings.details}>
      <Row title={MTPStrings.PAID_TO} value={order.landlordName} />
      {payee.upi ? (
        <Row title={MTPStrings.UPI_ID} value={payee.upi} />
      ) : (
        <>
          <Row title={MTPStrings.ACC_NO} value={getMaskedAccountNumber(payee.accountNumber)} />
          <Row title={MTPStrings.IFSC_CODE} value={payee.ifscCode} />
        </>
      )}
      <Row title={MTPStrings.UTR} value={order.utr} />
      <Row title={MTPStrings.FROM} value={order.tenantName} />
      {!isEmpty(card) && <Row title={cardTitle} value={cardNumber} />}
      {paymentModeId === methodsMap.wallet && <Row title={MTPStrings.WALLET} value={walletName} />}
      <Row title={transactionStrings.transactionId} value={order.orderId} />
    </DetailSection>
  );
};

/** What the payment has cost beside what the payee gets. */
const FeeDetails = ({ order }: { order: TransactionOrder }) => {
  // The total doesn't decide whether the section appears: with no fee and no discounts there is
  // none, even if the total is 500. `discountList` must be an array, since its length is read
  // unguarded once the fee is zero or missing. Discount names serve as React keys and so have to
  // differ within an order.
  const { convenienceFees, discountList, totalAmount } = order;
  if (!convenienceFees && !discountList.length) return null;
  return (
    <DetailSection title={transactionStrings.fees}>
      {convenienceFees ? <Row title={MTPStrings.CONV_FEES} value={rupees(convenienceFees)} /> : null}
      {discountList.map(({ name, amount }) => (
        <Row key={name} title={name} value={`- ${rupees(amount)}`} />
      ))}
      {totalAmount ? <Row title={MTPStrings.TOTAL_AMOUNT} value={rupees(totalAmount)} /> : null}
    </DetailSection>
  );
};

/**
 * A protection type without an entry here gets the rent protection heading, so a new type needs
 * its own entry to be named otherwise.
 */
const HEADINGS: Readonly<Record<string, string | undefined>> = {
  [orderTypes.CYBER_INSURANCE]: TRANSACTION_INFO_STRINGS.CYBER_INSURANCE_INS,
  [orderTypes.DEVICE_PROTECT]: TRANSACTION_INFO_STRINGS.DEVICE_PROTECT_INS,
};

const InsuranceDetails = ({ order }: { order: TransactionOrder }) => {
  const { policyStartDate, policyEndDate } = order;
  // Both ends are needed for a validity. If one date formats to nothing, it is filtered out, the
  // length is 1 and the row is dropped rather than showing half a range.
  const period = [policyStartDate, policyEndDate].map(parseDateForDtMonYr).filter(Boolean);
  return (
    <DetailSection title={HEADINGS[order.orderType] ?? TRANSACTION_INFO_STRINGS.RENT_PROTECT_INS}>
      <Row title={MTPStrings.FOR} value={order.holderName} />
      <Row title={MTPStrings.POLICY_NO} value={order.policyNumber} />
      <Row title={MTPStrings.PROPOSAL_NO} value={order.proposalNumber} />
      {period.length === 2 && <Row title={MTPStrings.PLAN_VALIDITY_COLON} value={period.join(' - ')} />}
    </DetailSection>
  );
};

const SubscriptionDetails = ({ order }: { order: TransactionOrder }) => {
  // The default of -1 keeps "not known" apart from "nothing used yet": a missing `usedDiscount`
  // hides the quota, while 0 still shows it.
  const { usedDiscount = -1, maxDiscount, discount } = order;
  const hasFailed = order.status === orderStatus.PAYMENT_FAILED;
  const renderQuota = () => {
    if (usedDiscount < 0 || !maxDiscount) return null;
    // With a maximum of 1000 and 300 used, a valid subscription shows 1000 in total and 700
    // remaining; one that isn't valid shows 300 as the savings made. After a failed payment the
    // remaining quota is left out, but the total stays.
    if (!getValidityOf(order).valid)
      return <Row title={MTPStrings.TOTAL_SAVINGS} value={rupees(usedDiscount)} />;
    return (
      <>
        <Row title={MTPStrings.QUOTA_TOTAL} value={rupees(maxDiscount)} />
        {!hasFailed && <Row title={MTPStrings.QUOTA_REMAINING} value={rupees(maxDiscount - usedDiscount)} />}
      </>
    );
  };
  return (
    <DetailSection title={TRANSACTION_INFO_STRINGS.SUBSCRIPTION_DETAILS}>
      <Row title={MTPStrings.BENEFITS_PERIOD} value={getSubscriptionPeriod(order)} />
      {renderQuota()}
      {!hasFailed && <Row title={MTPStrings.GATEWAY_ID} value={order.gatewayPaymentId} />}
      {discount ? <Row title={MTPStrings.CONVENIENCE_FEE_DISCOUNT} value={`${discount}%`} /> : null}
    </DetailSection>
  );
};

/** To whom and from whom, or what was bought; then what it cost. */
export const TransactionDetails = ({ order }: { order: TransactionOrder }) => {
  if (isProtection(order.orderType)) return <InsuranceDetails order={order} />;
  if (order.orderType === orderTypes.CREDIT_PLUS_SUBSCRIPTION) return <SubscriptionDetails order={order} />;
  return (
    <>
      <RentPaymentDetails order={order} />
      <FeeDetails order={order} />
    </>
  );
};
