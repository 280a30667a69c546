/*
 * Holds the catalogue of covers sold beside rent and works out how a bought policy stands. The
 * catalogue takes its prices from ADD_ON_PRICES, and two small checks tell whether a text is a
 * catalogue key or the entity type of a policy. No policy is stored here: policyOf derives it from
 * the payment time and the clock at each call.
 */
import type { Person } from './people';
import { ADD_ON_PRICES } from './rentPayments';

const claimSteps = (what: string) => ({
  subtext: 'Have your policy number at hand',
  steps: [
    `Tell us ${what} within 7 days`,
    'Send the papers that we ask for',
    'Get the money in your account',
  ],
});

/** What can be bought beside a rent payment, as the app is told of it. */
export const PROTECTIONS = {
  'rent-protect': {
    monthlyPrice: ADD_ON_PRICES.RENT_PROTECT,
    policyConfig: { title: 'Rent protect', validityInDays: 30 },
    policyConfigV2: {
      title: 'Rent protect',
      cover: 100_000,
      benefits: [
        'Your rent is paid when you lose your job',
        'Up to three months of rent after an accident',
        'Your belongings are covered against fire and theft',
      ],
    },
    paymentPage: {
      pastPaymentTitle: 'Rent protect',
      newPaymentTitle: 'Protect your rent',
      newPaymentSubtitle: 'Covers up to ₹1 Lac when you can’t pay',
    },
    paymentPageV2: { title: 'Protect your rent', subTitle: 'Covers up to ₹1 Lac when you can’t pay' },
    claimSteps: claimSteps('what has happened'),
    basketFlowConfig: {},
  },
  cyber: {
    monthlyPrice: ADD_ON_PRICES.CYBER_INSURANCE,
    policyConfig: { title: 'Cyber safe', validityInDays: 30, cover: 50_000 },
    paymentPage: { title: 'Stay safe from payment fraud', subTitle: 'Covers up to ₹50,000 lost online' },
    paymentPageV2: { title: 'Stay safe from payment fraud', subTitle: 'Covers up to ₹50,000 lost online' },
    claimSteps: claimSteps('of the fraud'),
  },
} as const;

/**
 * Own keys alone count, so "toString" is refused while "cyber" passes. A true result lets the
 * caller index PROTECTIONS.
 */
export const isProtection = (name: string): name is keyof typeof PROTECTIONS =>
  Object.hasOwn(PROTECTIONS, name);

/**
 * Takes the entity type of a payment's part, not a catalogue key: "CYBER_INSURANCE" passes,
 * "cyber" doesn't.
 */
export const isPolicy = (entityType: string): boolean =>
  entityType === 'RENT_PROTECT' || entityType === 'CYBER_INSURANCE';

const WRITING_TIME = 12_000;
/**
 * Milliseconds. The catalogue states the same 30 days in validityInDays, so the two have to change
 * together.
 */
const COVERED = 30 * 24 * 60 * 60 * 1000;

/** A policy that was bought with a payment. It is written by itself. */
export const policyOf = (person: Person, id: number, paidAt = Date.now()) => {
  // Until the 12 seconds are over, spreading false adds nothing, so the policy number and dates
  // are absent, not null.
  const isWritten = Date.now() >= paidAt + WRITING_TIME;
  return {
    status: isWritten ? 'SUCCESS' : 'PENDING',
    userDto: { fullName: person.name },
    ...(isWritten && {
      policyNumber: `POL${id}`,
      policyStartDate: paidAt,
      policyEndDate: paidAt + COVERED,
    }),
    orderStatus: [
      { stateId: 1, statusId: 2, date: paidAt },
      { stateId: 2, statusId: 2, date: paidAt },
      { stateId: 6, statusId: isWritten ? 2 : 1, date: isWritten ? paidAt + WRITING_TIME : null },
    ],
  };
};
