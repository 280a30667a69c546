// What a buyer of the premium plan is served with, and what somebody can win who hasn't bought it yet.

export const PREMIUM_GIFT_CARD = {
  header: 'A gift comes with your plan',
  subHeader: 'Choose one of three. It is yours for nothing.',
  ctaText: 'Open my gift',
};

/** Its pictures, in their order. */
export const PREMIUM_STORY = ['home', 'manager', 'keys'];

export const PREMIUM_GIFTS = [
  {
    id: 1,
    picture: 'addon-homes',
    header: 'Packing help worth ',
    boldHeader: '₹500',
    subHeader: 'Two people pack your kitchen on the day you move.',
    successMessage: 'We will call you to find out when you move.',
  },
  {
    id: 2,
    picture: 'addon-moneyback',
    header: 'A rent agreement for ',
    boldHeader: '₹0',
    subHeader: 'Printed, stamped and brought to your door.',
    successMessage: 'You find the form under your payments.',
  },
  {
    id: 3,
    picture: 'offer',
    header: 'A deep clean at ',
    boldHeader: 'half the price',
    subHeader: 'Before you move in, in the ten largest cities.',
    successMessage: 'The voucher is on its way to your inbox.',
  },
];

export const MANAGERS = [
  { name: 'Kavya', phone: '9000012345', face: 'meera', years: '4 years of experience', rating: 4.6 },
  { name: 'Nikhil', phone: '9000012346', face: 'rohit', years: '2 years of experience', rating: 4.2 },
  { name: 'Asha', phone: '9000012347', face: 'ananya', years: '6 years of experience', rating: 4.8 },
];

/** On the four cards, and what a person at the host's page lets somebody win. */
export const GAME_CARDS = {
  percent: {
    offerType: 'PERCENT_DISCOUNT',
    discountValue: 35,
    title: '35% off',
    subTitle: 'Every plan of the premium service',
  },
  cashback: {
    offerType: 'CASHBACK_DISCOUNT',
    discountValue: 200,
    title: '₹200 back',
    subTitle: 'In your wallet, a day after you pay',
  },
  package: {
    offerType: 'PACKAGE_DISCOUNT',
    discountValue: 299,
    title: 'A week for ₹299',
    subTitle: 'Three owner contacts to begin with',
  },
  nothing: {
    offerType: 'GAME_RELAX',
    discountValue: 0,
    title: 'Not this time',
    subTitle: 'Your plan is still waiting for you',
  },
} as const;
