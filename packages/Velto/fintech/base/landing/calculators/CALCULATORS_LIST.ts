/** The home-loan calculators. They live in a bundle of their own, whose routes are the screen names. */
export const CALCULATORS_LIST = [
  {
    id: 'emiCalculator',
    name: 'EMI',
    title: 'EMI Calculator',
    subtitle: 'EMI starts at ₹10.60K',
    image: 'emiCalculator',
    screenName: 'emiCalculator',
  },
  {
    id: 'affordCalculator',
    name: 'Affordability',
    title: 'Affordability Calculator',
    subtitle: 'Find the best budget for your home search',
    image: 'affordCalculator',
    screenName: 'affordCalculator',
  },
  {
    id: 'eligibilityCalculator',
    name: 'Eligibility',
    title: 'Eligibility Calculator',
    subtitle: 'Find your home loan limit',
    image: 'eligibilityCalculator',
    screenName: 'eligibilityCalculator',
  },
] as const;

export type Calculator = (typeof CALCULATORS_LIST)[number];
