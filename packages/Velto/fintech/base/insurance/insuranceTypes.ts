/** The protections, under the back end's order types. */
export const INSURANCE_TYPE = {
  /** Of the rent: for a month … */
  RENT_PROTECT: 'RENT_PROTECT',
  /** … and for a year. */
  RENT_PROTECT_365: 'RENT_PROTECT_365',
  CYBER_INSURANCE: 'CYBER_INSURANCE',
  DEVICE_PROTECT: 'DEVICE_PROTECT',
  DEVICE_PROTECT_365: 'DEVICE_PROTECT_365',
  /** No protection: the rent itself. */
  RENT: 'RENT',
} as const;

export type InsuranceType = keyof typeof INSURANCE_TYPE;

/** The back end's number of each plan. 4 and 5 aren't sold any more. */
export const insurancePlanIdMapper = {
  RENT_PROTECT: 1,
  CYBER_INSURANCE: 2,
  RENT_PROTECT_365: 3,
  DEVICE_PROTECT: 6,
  DEVICE_PROTECT_365: 7,
} as const satisfies Record<Exclude<InsuranceType, 'RENT'>, number>;

type Open = Readonly<Record<string, unknown>>;

export type OrderId = number | string;

/** A step of the way from the payment to the policy. */
export interface PolicyStep extends Open {
  readonly stateId: number;
  /** 1 pending, 2 done, 3 failed. */
  readonly statusId: number;
  readonly date?: number | string | null;
}

/** The order that a policy was bought with. A text that isn't known is empty. */
export interface PolicyOrder extends Open {
  readonly orderId: OrderId;
  readonly orderType: string;
  readonly status: string;
  /** Older orders have none: their type tells the plan. */
  readonly insurancePlanId?: number;
  readonly policyNumber: string;
  readonly productName: string;
  readonly productCode: string;
  readonly planCode: string;
  readonly policyStartDate?: number | string | null;
  readonly policyEndDate?: number | string | null;
  readonly paymentModeId?: number;
  /** It is paid again and goes on by itself. */
  readonly autoRenew: boolean;
  /** Who is insured. */
  readonly userName: string;
  readonly userDto: { readonly fullName?: string; readonly email?: string } & Open;
  /** The certificate. */
  readonly docUrl: string;
}

/** A policy that the payer has, or had. */
export interface Policy extends Open {
  readonly order: PolicyOrder;
  readonly orderStatus: readonly (PolicyStep | null)[];
}

/** The payer's dates of one protection, as the profile tells them. */
export interface PolicyDates {
  readonly policyStartDate?: number | string | null;
  readonly policyEndDate?: number | string | null;
}

/** What the back end's people write about a protection: texts, prices, pictures. */
export type InsuranceConfig = Open;
