/*
 * Keeps the settings of rent payment as plain values and hands them out as flat rows, each with
 * its group, its name, a text value and a type that says how to read the text. settingsOf goes
 * through the groups in the order asked for and passes each setting through valueOf. Groups that
 * are kept elsewhere come in through its second parameter, and are looked at only when SETTINGS
 * has no group of that name.
 */
import { INVITE_PAGE } from './invitePage';

/**
 * Group, then setting, then a value of whatever shape. A group that is in both places is taken
 * whole from SETTINGS: the two are not merged, so a setting that only the other one has would be
 * left out.
 */
type Settings = Readonly<Record<string, Readonly<Record<string, unknown>>>>;

/** What our people can change about paying rent without a new build of the app: groups, and each setting by its name. */
const SETTINGS: Settings = {
  Discount: {
    NextMonthDiscount: 200,
    LimitedTimeOffer: { maxLimit: 3, discount: { value: 100 } },
  },
  ReferralConfig: {
    MaxReferrerCashbackValue: 300,
    referral_v2: INVITE_PAGE,
    ReferralProgramMsg: 'Invite a friend: both of you save on the fee',
  },
  // Minutes
  LastTransaction: {
    minTimeLimit: 10,
    maxTimeLimit: 2880,
    intentionalMsg: 'Your payee gets your last payment in',
    unintentionalMsg: 'Your last payment takes longer than usual. Most banks need up to 2 days.',
  },
  PanVerificationConfig: { ModalCountDownTimer: 20, DiscountValue: 50 },
  AppConsentConfig: {
    userUndertaking:
      'I pay this amount for the purpose that I have chosen, and to the person whom I have named.',
  },
  RentPayConfig: {
    DynamicUpiSuggestions: { upiHandles: ['okaxis', 'oksbi', 'okhdfcbank', 'ybl', 'paytm'] },
    RAUploadConfig: {
      introScreen: {
        title: 'One document is missing',
        documents: [
          { title: 'Rent agreement', eligibleRentTypes: [1, 2, 3, 4] },
          { title: 'Maintenance bill', eligibleRentTypes: [5] },
          { title: 'Fee receipt', eligibleRentTypes: [8, 9, 10] },
        ],
      },
      formScreen: {
        formFields: [
          {
            fieldName: 'landlordPan',
            placeholder: 'PAN of the landlord',
            type: 'default',
            validation: '^[A-Za-z]{5}[0-9]{4}[A-Za-z]$',
            errorMessage: 'Please enter a valid PAN',
            eligibleRentTypes: [1, 2],
          },
        ],
        supportingDocuments: { documents: [{ title: 'Electricity bill', eligibleRentTypes: [1, 2] }] },
      },
      successScreen: {
        imageText: 'Received',
        Title: 'Thank you for the document',
        subTitle: 'You can go on with your payment now',
        ctaText: 'Continue',
      },
    },
    NuLandingRevamp: {
      title: 'Pay your rent with a credit card',
      subTitle: 'Up to 50 days to pay it back, and your card’s rewards on top',
      image: '/api/pictures/landing/service-rent.webp',
    },
  },
  failureMessageMappingConfig: {
    failureMessages: [
      {
        failure_reasons: ['ACCOUNT_CLOSED', 'ACCOUNT_FROZEN'],
        failure_message: 'The bank says that this account is closed. Please give another one.',
      },
      {
        failure_reasons: ['NAME_MISMATCH'],
        failure_message: 'The account belongs to somebody else. Please check the name.',
      },
    ],
  },
};

/**
 * The value goes out as text whatever it was, and valueType is what tells the reader how to get it
 * back. NextMonthDiscount becomes "200" with ABSOLUTE, and LimitedTimeOffer becomes its JSON text.
 */
const valueOf = (setting: unknown) => {
  // Numbers are caught before the JSON case, which would write the same digits but give them the
  // type JSON.
  if (typeof setting === 'number') return { value: String(setting), valueType: 'ABSOLUTE' };
  // A text goes out as it stands, without the quotes that JSON would add, so a reader must not
  // parse it. Lists, objects and booleans all take the JSON way.
  return typeof setting === 'string'
    ? { value: setting, valueType: 'TEXT' }
    : { value: JSON.stringify(setting), valueType: 'JSON' };
};

/** The rows of some groups, with those that others write. One that doesn't exist has none. */
export const settingsOf = (groups: readonly string[], others: Settings) =>
  groups.flatMap((configGroup) =>
    Object.entries(SETTINGS[configGroup] ?? others[configGroup] ?? {}).map(([configName, setting]) => ({
      ...valueOf(setting),
      configMapping: { configName, configGroup },
    })),
  );
