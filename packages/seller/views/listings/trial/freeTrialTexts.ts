/*
 * Holds the words and pictures of the free trial's pages in one place. The pages take their texts
 * from here, and a benefit names its picture by a key of the image registry, which the welcome
 * page looks up as it draws.
 */
import { imageRegistry } from '@tavreno/common/ui/images/imageRegistry';

export const FREE_TRIAL_IMAGES = imageRegistry({
  // Each `require` sits in a function, so listing a picture here doesn't load it yet. The paths
  // must stay literal, because the bundler reads them at build time.
  welcomeBg: () => require('../../assets/img/freeTrial/welcomeBg.webp'),
  leadsBg: () => require('../../assets/img/freeTrial/leadsBg.webp'),
  buyersLeads: () => require('../../assets/img/freeTrial/buyersLeads.webp'),
  graphUp: () => require('../../assets/img/freeTrial/graphUp.webp'),
  leadsDelivered: () => require('../../assets/img/freeTrial/leadsDelivered.webp'),
  deleteExtraIcon: () => require('../../assets/img/freeTrial/deleteExtraIcon.webp'),
});

interface Benefit {
  id: string;
  /**
   * Bound to the registry's keys, so a benefit with an unknown picture fails to compile.
   */
  icon: keyof typeof FREE_TRIAL_IMAGES;
  content: string;
}

/**
 * The 3 days are also written out in the text for an ended trial, and `trialStep` counts up to the
 * same number. Change them together.
 */
const otherInfo: readonly Benefit[] = [
  { id: '1', icon: 'buyersLeads', content: 'Get upto 7 enquiries from interested buyer/tenant' },
  { id: '2', icon: 'graphUp', content: 'Improved visibility on Tavreno search page\u00A0' },
  { id: '3', icon: 'leadsDelivered', content: 'Trial benefits valid for 3 days' },
];

/** What an owner reads while they try a package. */
export const freeTrialTexts = {
  welcomeScreen: {
    title: 'Welcome to your Tavreno Assist Trial !',
    subTitle: 'You have unlocked a free trial of our premium package for your property',
    otherInfo,
  },
  freemiumDayWise: {
    title: ({ daysDiff }: { daysDiff: number }): string => `Welcome to Day ${daysDiff} of your Free Trial`,
    subTitle: 'Hope you are enjoying your assist trial benefits! Connect with your new enquiries now',
    bottomActionCTA: 'View Enquiries',
  },
  freemiumExpired: {
    title: 'Your Free Trial is Over',
    subTitle:
      'Your free trial of 3 days has expired. We hoped you’ve enjoyed it. Upgrade to our packages to enjoy all our Premium benefits again',
    bottomActionCTA: 'Upgrade to premium plans',
  },
  /** Tells the page that a button leads to where somebody comes from. */
  freemiumExtraInfo: { originalSource: 'freemium', from: 'freemium_modal' },
} as const;
