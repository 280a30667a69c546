/*
 * Holds the fixed wording of the owners' landing page, from form labels to the questions and
 * answers, as constants. The wording of the phone field's placeholder and error comes from the
 * shared form strings, the rest is written here. Nothing is computed, and "as const" makes the
 * entries readonly to the type checker.
 */
import { PLACEHOLDERS, ERROR_MSG } from '@tavreno/common/shared/strings/formStrings';

export const preInfo = {
  pType: 'Property type',
  yAreLooking: 'You’re looking to',
  extUser: 'Existing user?',
  logHere: 'Log in here',
} as const;

/**
 * The space that ends msgGive and the one that begins helpText leave room for what is put between
 * them.
 */
export const missedCallInfo = {
  msgGive: 'Or give a missed call on ',
  helpText: ' and we’ll post it for you',
} as const;

export const inputs = {
  num: { plc: PLACEHOLDERS.PHONE_NUMBER, errt: ERROR_MSG.PHONE_FIELD, resId: 'ownerPhone' },
  name: { plc: 'Name', errt: 'Enter your name, in letters only', resId: 'ownerName' },
} as const;

export const insightsInfo = {
  heading: 'Know what matters about your property before you post it',
  link: 'View property insights',
  viewInsights: 'View insights',
} as const;

/**
 * A tuple without keys: its readers can tell the two texts apart by position alone, so their order
 * matters.
 */
export const mainScreenConst = ['Post your property', 'Frequently asked questions'] as const;

export const howItWorksData = [
  { title: 'Tell us about your home', text: 'What it is, where it is, and what you want for it.' },
  { title: 'Add photos', text: 'Homes with photos get twice as many enquiries.' },
  { title: 'Talk to tenants and buyers', text: 'They call or write to you. Nobody stands between you.' },
] as const;

export const faqs = [
  {
    question: 'What does it cost to post my property?',
    answer: 'Nothing. If you want to be seen by more people, there are packages to choose from later.',
  },
  {
    question: 'How long does it take until my property is online?',
    answer: 'Most properties are online within an hour. We tell you as soon as yours is.',
  },
  {
    question: 'Who sees my phone number?',
    answer: 'Only people who have logged in and asked for your property. You can hide it at any time.',
  },
  {
    question: 'Can I change my property later?',
    answer: 'Yes. Price, photos and all else can be changed in your listings, as often as you want.',
  },
] as const;
