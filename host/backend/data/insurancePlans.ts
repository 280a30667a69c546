/*
 * Describes the insurance plans once, for two uses. Orders are checked against INSURANCE_PLANS,
 * and plansOf turns the same entries into what the app shows, with picture names resolved by the
 * function it is given. Where a plan has a renewal price, renewalsOf adds the choice of months:
 * for plan 1, six months cost 449 × 6 = 2694 instead of 599 × 6 = 3594. Two prices come from
 * ADD_ON_PRICES, so a change there also changes the amount that an order must carry.
 */
import { ADD_ON_PRICES } from './rentPayments';

/**
 * The rest parameter makes subHeaders an array in each case: a point without further lines gets an
 * empty one and not undefined, so it can be looped over without a check.
 */
const point = (value: string, ...subHeaders: string[]) => ({ value, subHeaders });

/**
 * plansOf puts this one list into each plan, so a step has to hold for rent, cyber and device
 * cover alike.
 */
const CLAIM_STEPS = [
  'Tell us what has happened within 7 days, by phone or by e-mail',
  'Send the papers that we ask for: photos, bills, a police report',
  'An expert looks at them and calls you within two days',
  'The money is in your account a week later',
];

/**
 * Goes out with each plan too, under the short keys qus and ans. INSURANCE_FAQS uses question and
 * answer instead, so entries can't be moved between the two as they are.
 */
const FAQS = [
  {
    qus: 'When does the cover begin?',
    ans: 'With the certificate, which is there within minutes of your payment.',
  },
  { qus: 'Can I cancel it?', ans: 'Until the day before it begins. Then all of your money comes back.' },
  { qus: 'Who pays when I claim?', ans: 'The insurer whose name stands on your certificate.' },
];

/** Rupees a month, and for how many months. */
const renewalsOf = (usual: number, price: number) => ({
  titleText: 'Never be without cover',
  subTitleText: 'It renews itself each month, and costs less',
  primaryCta: 'Auto-renew',
  secondaryCta: 'Buy once',
  subTitle: 'For 30 days',
  nextScreen: {
    titleText: 'For how long?',
    options: [3, 6, 12].map((months) => ({
      id: months,
      titleText: `${months} months`,
      monthlyActualAmount: usual,
      monthlyDiscountedAmount: price,
      totalActualAmount: usual * months,
      totalDiscountedAmount: price * months,
    })),
  },
});

/**
 * The 30 days stand here twice, as text and as a number. boughtPoliciesOf adds the number to the
 * time of payment to get a policy's end, so changing one without the other would make the date
 * contradict the text.
 */
const MONTH = { policyType: 'MONTHLY', validText: 'Valid for 30 days from your payment', days: 30 } as const;
/**
 * The 365 days are added as they are, leap year or not: a policy bought on 1 March of the year
 * before a leap year ends on 29 February.
 */
const YEAR = { policyType: 'YEARLY', validText: 'Valid for a year from your payment', days: 365 } as const;

/**
 * The monthly and the yearly rent plan share this array and don't get copies of it, so an edit
 * reaches both, and so would a change made while the program runs.
 */
const RENT_COVER = [
  {
    name: 'What is covered',
    headers: [
      point('Your rent, when you lose your job', 'After 30 days without work', 'For up to three months'),
      point('Your rent, when an accident keeps you from work'),
      point('Your belongings, against fire and theft'),
      point('A hotel, when you can’t stay in your home'),
    ],
  },
  {
    name: 'What isn’t covered',
    headers: [point('Work that you leave by yourself'), point('Damage that was there before')],
  },
];
/**
 * icon holds a picture's name and not its address. plansOf takes it out of each entry and puts
 * back what pictureOf makes of it, while the other fields pass through unchanged.
 */
const RENT_BENEFITS = [
  { icon: 'job', subTitle: '₹1 Lakh', title: 'Loss of job' },
  { icon: 'health', subTitle: '3 months', title: 'Rent after an accident' },
  { icon: 'home', subTitle: '₹50,000', title: 'Fire and theft' },
];
const DEVICE_COVER = [
  {
    name: 'What is covered',
    headers: [
      point('A broken screen', 'Once a month'),
      point('Water in the device'),
      point('Theft, with a police report'),
    ],
  },
  { name: 'What isn’t covered', headers: [point('Devices older than three years'), point('Scratches')] },
];
/**
 * The icons are typed as plain strings, so the compiler doesn't notice a name that pictureOf has
 * no picture for.
 */
const DEVICE_BENEFITS = [
  { icon: 'phone', subTitle: '₹15,000', title: 'A broken screen' },
  { icon: 'home', subTitle: '₹25,000', title: 'Theft' },
];

/** What is sold, by the back end's number. 4 and 5 aren't sold any more. */
export const INSURANCE_PLANS = [
  {
    id: 1,
    orderType: 'RENT_PROTECT',
    term: MONTH,
    name: 'Rent Protect',
    about: 'Your rent is paid when you can’t work',
    productName: 'Group rent cover',
    usual: 599,
    price: ADD_ON_PRICES.RENT_PROTECT,
    renewal: 449,
    title: 'A cover for your rent',
    subtitle: 'When life gets in the way, your rent is paid',
    benefits: RENT_BENEFITS,
    details: RENT_COVER,
    bottomText: {
      Note: 'This is a group policy.',
      hyperlinkText: 'Read its terms',
      downloadHyperlink: 'https://example.com/rent-cover.pdf',
      'Product Name': 'Group rent cover',
      UIN: 'RENTGRP24001V012324',
    },
  },
  {
    id: 2,
    orderType: 'CYBER_INSURANCE',
    term: MONTH,
    name: 'Cyber Safe',
    about: 'Money that is stolen online comes back',
    productName: 'Group cyber cover',
    usual: 249,
    price: ADD_ON_PRICES.CYBER_INSURANCE,
    renewal: 179,
    title: 'A cover for your digital payments',
    subtitle: 'Money that is stolen online comes back',
    benefits: [
      { icon: 'card', subTitle: '₹50,000', title: 'Stolen from a card' },
      { icon: 'phone', subTitle: '₹50,000', title: 'Stolen through UPI' },
      { icon: 'identity', subTitle: '₹25,000', title: 'Stolen identity' },
    ],
    details: [
      {
        name: 'What is covered',
        headers: [
          point('Payments that you didn’t make', 'By card, UPI and net banking'),
          point('Loans that others took in your name'),
        ],
      },
    ],
    bottomText: { UIN: 'CYBERGRP24001V012324' },
  },
  {
    id: 3,
    orderType: 'RENT_PROTECT_365',
    term: YEAR,
    name: 'Rent Protect, 1 year',
    about: 'A year without worries about your rent',
    productName: 'Group rent cover, yearly',
    usual: 5988,
    price: 3999,
    title: 'A year of cover for your rent',
    subtitle: 'Pay once, and forget about it',
    benefits: RENT_BENEFITS,
    details: RENT_COVER,
    bottomText: { UIN: 'RENTGRP24002V012324' },
  },
  {
    id: 6,
    orderType: 'DEVICE_PROTECT',
    term: MONTH,
    name: 'Device Protect',
    about: 'For the phone that you pay with',
    productName: 'Device cover',
    usual: 349,
    price: 289.1,
    title: 'A cover for your phone',
    subtitle: 'A new screen, or a new phone',
    benefits: DEVICE_BENEFITS,
    details: DEVICE_COVER,
    bottomText: { 'Product Name': 'Device cover', UIN: 'DEVICE24001V012324' },
  },
  {
    id: 7,
    orderType: 'DEVICE_PROTECT_365',
    term: YEAR,
    name: 'Device Protect, 1 year',
    about: 'A year of cover for your phone',
    productName: 'Device cover, yearly',
    usual: 3588,
    price: 2499,
    title: 'A year of cover for your phone',
    subtitle: 'A new screen, or a new phone',
    benefits: DEVICE_BENEFITS,
    details: DEVICE_COVER,
    bottomText: { 'Product Name': 'Device cover, yearly', UIN: 'DEVICE24002V012324' },
  },
].map((plan) => ({ renewal: undefined, ...plan, productCode: `P${plan.id}`, planCode: `P${plan.id}-A` }));

/**
 * Read off the finished array, after the map at its end. That map puts an undefined renewal before
 * the plan's own fields: a plan with a renewal price overrides it, and the others keep undefined,
 * which plansOf and orderPolicy take as no auto-renewal. A field added to a plan enters this type
 * by itself.
 */
export type InsurancePlan = (typeof INSURANCE_PLANS)[number];

/** The plans, and what the pages and offers say about them, as the app is told. */
export const plansOf = (pictureOf: (name: string) => string) => ({
  landing: {
    title: 'Tavreno Protect',
    subTitle1: 'Cover for your rent, your money and your phone',
    subTitle2: 'From ₹199 a month',
  },
  rentOffer: {
    title: 'Your payment is ready. Is your rent safe?',
    subtitle: 'Most payers add this cover to their rent',
  },
  cyberOffer: {
    title: 'Your payment is ready. Is your money safe?',
    subtitle: 'Most payers add this cover to their payment',
  },
  plans: INSURANCE_PLANS.map((plan) => ({
    insurancePlanId: plan.id,
    orderType: plan.orderType,
    policyType: plan.term.policyType,
    tileTitleText: plan.name,
    displayPrice: plan.usual,
    offerPrice: plan.price,
    productCode: plan.productCode,
    productName: plan.productName,
    planCode: plan.planCode,
    isAutoRenewal: plan.renewal !== undefined,
    ...(plan.renewal !== undefined && { ctaData: renewalsOf(plan.usual, plan.renewal) }),
    faqs: { data: FAQS },
    packageInfo: {
      tileTitleText: plan.name,
      tileSubTitleText: plan.about,
      validText: plan.term.validText,
      claimSteps: { steps: CLAIM_STEPS },
      detailsPage: { title: plan.title, subtitle: plan.subtitle },
      benefits: plan.benefits.map(({ icon, ...benefit }) => ({ ...benefit, icon: pictureOf(icon) })),
      details: plan.details,
      bottomText: plan.bottomText,
    },
  })),
});
