import type { PolicyStatus, SessionWidget } from '../state/pocTypes';

type AddOn = Exclude<SessionWidget, -1>;

const SUBSCRIPTION = 1;
const RENT_PROTECTION = 2;
const CYBER_INSURANCE = 3;
const NONE = -1;

/** How often each add-on is offered, in the order of their codes, against the others. */
export type WidgetWeights = readonly number[] | null | undefined;

/** Draws one of the add-ons by their weights. Without any, each is as likely. */
const draw = (addOns: readonly AddOn[], weights: WidgetWeights): AddOn => {
  const given = addOns.map((addOn) => Math.max(0, weights?.[addOn - 1] || 0));
  const shares = given.some((weight) => weight > 0) ? given : addOns.map(() => 1);
  let left = Math.random() * shares.reduce((sum, share) => sum + share, 0);
  return addOns.find((_addOn, index) => (left -= shares[index] ?? 0) < 0) ?? SUBSCRIPTION;
};

/** The add-on to offer a payer in this session. What has run out is offered again. */
export const newWidgetTypes = (
  status: PolicyStatus | null | undefined,
  isReturning: boolean,
  weights?: WidgetWeights,
): SessionWidget => {
  const drawInsurance = (): AddOn => draw([RENT_PROTECTION, CYBER_INSURANCE], weights);
  const drawAny = (): AddOn => draw([SUBSCRIPTION, RENT_PROTECTION, CYBER_INSURANCE], weights);
  const policies = status ?? {};

  if (!isReturning) return drawAny();
  if (policies.cyberNeverPurchased && policies.rentProtectNeverPurchased) {
    if (policies.duruvoZivoCurrentlyActive) return drawInsurance();
    return policies.duruvoZivoExpired ? SUBSCRIPTION : drawAny();
  }
  if (policies.rentProtectCurrentlyActive && policies.cyberCurrentlyActive)
    return policies.duruvoZivoCurrentlyActive ? NONE : SUBSCRIPTION;
  if (policies.rentProtectExpired && policies.cyberExpired) return drawInsurance();
  if (policies.cyberExpired) return CYBER_INSURANCE;
  return policies.rentProtectExpired ? RENT_PROTECTION : drawAny();
};
