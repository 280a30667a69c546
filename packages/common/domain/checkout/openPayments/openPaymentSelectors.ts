import { markOf } from '../../../frame/state/markOf';
import type { UserState } from '../../../frame/state/common/user';
import type { OpenPaymentsState } from './createOpenPaymentsSlice';
import { isOver, judge, type OpenPayment } from './OpenPayment';

export interface OpenPaymentsRoot {
  readonly openPayments: OpenPaymentsState;
  readonly common: { readonly user: UserState };
}

const uuidOf = ({ common }: OpenPaymentsRoot): string =>
  common.user.data.uuid || common.user.data.profile_uuid || '';

export const payerMark = (state: OpenPaymentsRoot): string => markOf(uuidOf(state));

/** The payer's mark for a thing that can be bought. */
export const keyOf = (state: OpenPaymentsRoot, thing: string): string => markOf(`${uuidOf(state)} ${thing}`);

export const getOwnPayments = (state: OpenPaymentsRoot): readonly OpenPayment[] => {
  const { payments } = state.openPayments;
  if (!payments.length || !state.common.user.isLoggedIn) return [];
  const owner = payerMark(state);
  return payments.filter((payment) => payment.owner === owner && !isOver(payment));
};

/** The payments that may have bought any of these things. */
export const getPaymentsFor = (
  state: OpenPaymentsRoot,
  things: readonly string[],
): readonly OpenPayment[] => {
  const own = getOwnPayments(state);
  if (!own.length) return own;
  const keys = new Set(things.map((thing) => keyOf(state, thing)));
  return own.filter((payment) => payment.keys.some((key) => keys.has(key)));
};

/** The payment of an order that its payer hasn't seen the end of. */
export const getPaymentOfOrder = (
  state: OpenPaymentsRoot,
  kind: string,
  entityId: unknown,
): OpenPayment | undefined =>
  getOwnPayments(state).find(
    (payment) =>
      payment.kind === kind && payment.orders.some((order) => String(order.entityId) === String(entityId)),
  );

/** Whether something may have been bought already: then it isn't offered beside something else. */
export const getIsInDoubt = (state: OpenPaymentsRoot, thing: string): boolean =>
  getPaymentsFor(state, [thing]).some((payment) => judge(payment) !== 'free');

/** What stands at its place until the payer has seen how it went. */
export const getDoubts = (
  state: OpenPaymentsRoot,
  kinds: readonly string[],
  thing?: string,
): readonly OpenPayment[] =>
  (thing === undefined ? getOwnPayments(state) : getPaymentsFor(state, [thing])).filter(
    (payment) => kinds.includes(payment.kind) && judge(payment) !== 'free',
  );
