import type { OpenPayment } from '@tavreno/common/domain/checkout/openPayments/OpenPayment';
import { createPaymentKind } from '@tavreno/common/domain/checkout/openPayments/openPaymentActions';
import { getIsInDoubt } from '@tavreno/common/domain/checkout/openPayments/openPaymentSelectors';
import type { NewPayment } from '@tavreno/common/domain/checkout/openPayments/settleOpenPayments';
import { removeComaFromAmount } from '@tavreno/common/shared/format/amountText';
import { boughtThings } from '../../shared/boughtThings';
import type { SuiteState } from '../../shared/state/SuiteState';
import { getProtectionOf, readPayment, type CurrentPayment } from './currentPayment';
import type { OrderedPayment } from './paymentRun';

/** Of paying rent, in the record of open payments. */
export const rentPayments = createPaymentKind('RENT');

const rupeesOf = ({ amount }: Pick<CurrentPayment, 'amount'>): number =>
  Number(removeComaFromAmount(String(amount)));

/** Whom is paid, and how much: another category doesn't make it another payment. */
export const rentThing = (payment: CurrentPayment): string => {
  const { upi, ifscCode = '', accountNumber = '' } = payment.payeeAccount;
  return boughtThings.rent(upi || `${ifscCode} ${accountNumber}`, rupeesOf(payment));
};

/** Whether this very payment may have gone through already: then it is asked about, also if it has used up a limit. */
export const getMayBePaid = (state: SuiteState, asked: Parameters<typeof readPayment>[1]): boolean =>
  getIsInDoubt(state, rentThing(readPayment(state, asked)));

type Names = Pick<CurrentPayment, 'payeeName' | 'payeeAccount' | 'payerName'>;
type Facts = Omit<OrderedPayment, 'payment' | 'total' | 'parts'> & {
  readonly payment: Omit<CurrentPayment, keyof Names>;
};

/** An order of rent, as it is kept until its payer has seen how it went. */
export const openRentOf = (id: string, { payment, total, parts, ...ordered }: OrderedPayment): NewPayment => {
  const { payeeName, payeeAccount, payerName, ...paid } = payment;
  const protection = getProtectionOf(payment);
  const facts: Facts = { ...ordered, payment: paid };
  const names: Names & { what: string } = { what: `to ${payeeName}`, payeeName, payeeAccount, payerName };
  return {
    id,
    kind: rentPayments.kind,
    things: [
      rentThing(payment),
      ...(protection ? [boughtThings.protection(protection)] : []),
      ...(payment.isDuruvoZivoApplied ? [boughtThings.subscription] : []),
    ],
    orders: parts,
    total,
    amount: rupeesOf(payment),
    what: 'to your payee',
    canBeDueAgain: true,
    facts,
    names,
  };
};

const NOBODY: Names = { payeeName: '', payeeAccount: {} as CurrentPayment['payeeAccount'], payerName: '' };

/** What the pages of the outcome tell. Whom it went to is gone once the payer has signed out meanwhile. */
export const orderedRentOf = ({ facts, names, total, orders }: OpenPayment): OrderedPayment => {
  const { payment, ...ordered } = facts as Facts;
  return {
    ...ordered,
    payment: { ...NOBODY, ...(names as Partial<Names>), ...payment },
    total,
    parts: orders,
  };
};
