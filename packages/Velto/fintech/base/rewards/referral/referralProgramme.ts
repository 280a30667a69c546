/*
 * Keeps the terms of the referral programme in one module-level object, and builds the link and
 * the message that a payer shares. setReferralCofig and setReferralFaqs write into the object when
 * answers come, and the getters read it at the moment of the call. It isn't part of the Redux
 * store, so a change here re-renders nothing by itself, and clearing the store's slices leaves it
 * as it is.
 */
import { buildConfig, isPocApp, isProdEnv } from '@tavreno/common/platform/buildConfig';
import { share } from '@tavreno/common/platform/share';
import { TAVRENO_URL } from '@tavreno/common/shared/constants/appLinks';
import { textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import type { ReferralConfigRow } from './parseConfigData';

// What inviting a friend brings, and how it is told. It is the same for everybody.

interface Discount {
  readonly amount: unknown;
  readonly isPercent: boolean;
  /** As it is shown. */
  readonly string: string;
}

interface ReferralFaq {
  readonly id: unknown;
  readonly qus: string;
  readonly ans: string;
  readonly expanded: boolean;
}

const TENTH: Discount = { amount: 10, isPercent: true, string: '10%' };

/**
 * The two maxima are typed unknown because a row's value replaces them unparsed: what starts as
 * the number 150 may later be a text.
 */
const programme = {
  isEnabled: false,
  coinValue: TENTH,
  maxCoinValue: 150 as unknown,
  referralValue: TENTH,
  maxReferralValue: 150 as unknown,
  howItWorks: [
    'Share this code with your friends via WhatsApp.',
    "Receive 1 Tavreno coin on your friend's first successful payment.",
    `Use the coin to get ${TENTH.string} off on your next payment's convenience fee`,
  ] as readonly string[],
  faqs: [] as readonly ReferralFaq[],
};

export const getReferralEnabled = (): boolean => programme.isEnabled;
export const getCoinValue = (): Discount => programme.coinValue;
export const getMaxCoinValue = (): unknown => programme.maxCoinValue;
export const getReferralValue = (): Discount => programme.referralValue;
export const getMaxReferralValue = (): unknown => programme.maxReferralValue;
export const getHowItWorks = (): readonly string[] => programme.howItWorks;
export const getReferralFaqs = (): readonly ReferralFaq[] => programme.faqs;

/**
 * '10' with 'PERCENT' is shown as '10%', and '50' with any other type as 'Rs 50'. amount keeps the
 * value as it came, so it may be a text and not a number.
 */
const discountOf = ({ value, valueType }: ReferralConfigRow): Discount => {
  const isPercent = valueType === 'PERCENT';
  return { amount: value, isPercent, string: isPercent ? `${value}%` : `Rs ${value}` };
};

/**
 * One handler for each configName that matters here. Rows with other names are passed over, so a
 * new setting needs an entry of its own.
 */
const apply: Readonly<Record<string, (row: ReferralConfigRow) => void>> = {
  CoinValue: (row) => {
    programme.coinValue = discountOf(row);
  },
  ReferredDiscount: (row) => {
    programme.referralValue = discountOf(row);
  },
  MaxCoinAvailValue: ({ value }) => {
    programme.maxCoinValue = value;
  },
  CoinNumber: ({ value }) => {
    programme.maxReferralValue = value;
  },
  // A list of texts, written as JSON without spaces.
  HowItWork: ({ value }) => {
    // From ["a","b"] the slice takes two characters off each end, and the split at "," leaves a
    // and b. An empty value keeps the texts that are there.
    if (typeof value === 'string' && value) programme.howItWorks = value.slice(2, -2).split('","');
  },
  EnableReferral: ({ value }) => {
    programme.isEnabled = value === 'true';
  },
};

/**
 * Rows are applied in order, so the last of two with the same name wins. A setting without a row
 * keeps its value.
 */
export const setReferralCofig = (rows?: readonly ReferralConfigRow[] | null): void => {
  for (const row of rows ?? []) {
    const { configName } = row.configMapping;
    // Without the hasOwn check, a row named 'toString' would find the function that every plain
    // object inherits.
    if (Object.hasOwn(apply, configName)) apply[configName]?.(row);
  }
};

/**
 * Replaces the whole list, so an empty answer empties it. Only the first question starts expanded.
 */
export const setReferralFaqs = (faqs: readonly AnswerFields[]): void => {
  programme.faqs = faqs.map(({ id, question, answer }, index) => ({
    id,
    qus: textOf(question),
    ans: textOf(answer),
    expanded: index === 0,
  }));
};

// The link and the message

const linkOn =
  (domain: string) =>
  (isForPocApp = false, path = ''): string =>
    `https://${isForPocApp ? buildConfig.POC_APP_LINK_LABEL : buildConfig.APP_LINK_LABEL}.${domain}/${path}`;

/**
 * The domain is fixed at load, the label and the path at each call. The path is set behind a slash
 * and so comes without one of its own.
 */
export const prodBranchUrl = linkOn(buildConfig.APP_LINK_DOMAIN);
export const devBranchUrl = linkOn(buildConfig.DEV_APP_LINK_DOMAIN);

export const getRefferalUrl = (path: string): string =>
  (isProdEnv() ? prodBranchUrl : devBranchUrl)(isPocApp(), path);

/** The template with the link in its place, taken as it is. */
export const getRefferalMessage = (link = '', template = ''): string =>
  template.replace('$referralUrl', () => link);

/**
 * Used when there is no message to send. The discount is read at the time of sharing, so it
 * follows the configuration and says 10% before one has come.
 */
const ownMessage = (code: string): string =>
  [
    'Hi 👋',
    'I have started paying my rent via Credit Card using the Tavreno App and it is awesome. 😎',
    'I get reward points on every rent payment and also great offers on amazing brands. 🎁',
    `You should give it a go, and use my referral code ${code} to get ${getReferralValue().string} discount on your first payment fee.`,
    `Sign up here - ${TAVRENO_URL}/pay-rent`,
  ].join('\n');

/** Nobody waits for the sheet: one that is closed, or can't be opened, changes nothing. */
export const sendReferralViaOptions = (code: string, message = ''): void => {
  share({
    title: 'Offer inside!',
    chooserTitle: 'Refer and earn',
    message: message || ownMessage(code),
    url: '',
  }).catch(() => undefined);
};
