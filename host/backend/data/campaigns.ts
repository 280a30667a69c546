/*
 * Keeps the texts of a fixed set of offers and lays them out as campaigns for the pages of a
 * property app. `createCampaigns` is given a function that makes full addresses and answers with a
 * table by page and service; its two helpers pass each offer name through `shown`, which joins the
 * title to the address of a picture and of the offer's own page. That page's address ends in the
 * offer's name, the same key by which `findOffer` gives back the full texts. Nothing is stored
 * between calls.
 */
import type { CampaignService, HOOK_TYPES, HooksPage } from '@tavreno/common/shared/constants/campaigns';

/**
 * The shape that `satisfies` checks each entry of `OFFERS` against, without widening the keys to
 * plain strings.
 */
interface Offer {
  title: string;
  about: string;
  steps: readonly string[];
  terms: string;
}

/** What the pictures advertise. Each offer has a page of its own. */
const OFFERS = {
  'rent-by-card': {
    title: 'Pay rent with your credit card',
    about:
      'Your landlord gets the rent in the bank account, as always. You pay it with your card, collect points and settle the bill up to 45 days later.',
    steps: [
      'Tell us your landlord’s account number or UPI ID',
      'Enter the rent and choose a card',
      'The money arrives on the same working day, and you get a receipt for your HRA claim',
    ],
    terms: 'The fee is 1% of the rent, plus GST. Corporate cards and prepaid cards are not accepted.',
  },
  'home-loan': {
    title: 'Home loans from 8.35% a year',
    about:
      'Compare what 18 banks and housing finance companies would lend you, for a new flat, a resale home or a plot.',
    steps: [
      'Say what you earn and what you already repay each month',
      'See rates, fees and EMIs side by side',
      'An adviser collects your papers at home and stays with you until the money is paid out',
    ],
    terms:
      'The lowest rate is for salaried people with a credit score of 800 and above. The bank decides on every loan.',
  },
  movers: {
    title: 'Take ₹500 off your move',
    about:
      'Trained packers, a closed truck and insurance for everything in it, inside your city or to another one.',
    steps: [
      'List what has to move, room by room',
      'Choose a day and get a fixed price at once',
      'Pay a tenth now and the rest when everything has arrived',
    ],
    terms: 'For moves above ₹5,000 in Bengaluru, Mumbai, Pune, Hyderabad, New Delhi and Chennai.',
  },
  agreement: {
    title: 'Rent agreement at your doorstep',
    about:
      'A lawyer’s draft for 11 months, on stamp paper of your state, signed by both sides without a trip to the registrar.',
    steps: [
      'Fill in the names, the rent and the deposit',
      'Both sides check the draft on their phones',
      'Sign with Aadhaar, or on paper that we bring along',
    ],
    terms: 'Stamp duty is charged as your state asks for it. Agreements above 11 months need a registration.',
  },
  photos: {
    title: 'Free photo shoot of your home',
    about:
      'Homes with good photos get three times the calls. Our photographer comes to you, and the pictures go live the next day.',
    steps: [
      'Choose a day and an hour with daylight',
      'Clear the rooms and open the curtains',
      'Approve the pictures before anybody sees them',
    ],
    terms: 'One shoot for each listing. It takes about 30 minutes.',
  },
  'tenant-check': {
    title: 'Know your tenant before you sign',
    about:
      'We check identity, last address and court records, and help you with the form that the police station asks for.',
    steps: [
      'Enter your tenant’s name and phone number',
      'Your tenant agrees and uploads a photo ID',
      'The report is ready within two working days',
    ],
    terms: '₹299 for each tenant, GST included. Nothing is checked without the tenant’s consent.',
  },
} as const satisfies Record<string, Offer>;

/**
 * Taken from the keys of the table, so a campaign that names an offer which doesn't exist fails to
 * compile. The key is also part of the picture names and the page address, so renaming one changes
 * those too.
 */
type OfferName = keyof typeof OFFERS;

/**
 * `Object.hasOwn` keeps inherited names out: 'movers' gives an offer, while 'toString' gives
 * undefined instead of a function. The cast holds only because of this check.
 */
export const findOffer = (name: string): Offer | undefined =>
  Object.hasOwn(OFFERS, name) ? OFFERS[name as OfferName] : undefined;

/** Turns a path of the back end into a full address. */
type Address = (path: string) => string;

/** `picture` is the kind that fits the place: see `tools/pictures/campaigns.ts`. */
const shown = (address: Address, name: OfferName, picture: string) => ({
  id: `${name}-${picture}`,
  title: OFFERS[name].title,
  contentUrl: address(`pictures/campaigns/${name}-${picture}.webp`),
  redirectionUrl: address(`pages/offers/${name}`),
});

interface Campaign {
  campaignType: 'HOOKS' | 'STORY';
  /**
   * Set for hooks and left out for stories.
   */
  componentType?: keyof typeof HOOK_TYPES;
  /**
   * Stories add two more picture addresses to each entry, which this type doesn't name.
   */
  content: readonly ReturnType<typeof shown>[];
}

/**
 * Both levels are optional: a page may have campaigns for some services only, as SERP has RENT and
 * BUY but no DEFAULT, so a reader has to expect undefined at either step.
 */
type Campaigns = { [page in HooksPage]?: { [service in CampaignService]?: readonly Campaign[] } };

export const createCampaigns = (address: Address): Campaigns => {
  // One picture kind serves all offers of a campaign, and they keep the order of the arguments.
  // hooks('DUAL', 'poster', 'agreement', 'movers') gives the ids agreement-poster and
  // movers-poster, with pictures of the same names.
  const hooks = (
    componentType: keyof typeof HOOK_TYPES,
    picture: 'banner' | 'poster' | 'strip',
    ...offers: readonly OfferName[]
  ): Campaign => ({
    campaignType: 'HOOKS',
    componentType,
    content: offers.map((name) => shown(address, name, picture)),
  });
  // An offer in a story needs three pictures. For movers these are movers-card, movers-story and
  // movers-round.
  const stories = (...offers: readonly OfferName[]): Campaign => ({
    campaignType: 'STORY',
    content: offers.map((name) => ({
      ...shown(address, name, 'card'),
      fullScreenUrl: address(`pictures/campaigns/${name}-story.webp`),
      foldedImageUrl: address(`pictures/campaigns/${name}-round.webp`),
    })),
  });
  // Each pair of an offer and a picture kind used here needs its own file: agreement appears as
  // poster, banner and story, but photos only as strip. Adding an offer to another row can call
  // for a new picture.
  return {
    HOME_PAGE: {
      // Also for who looks for a PG: they have none of their own.
      DEFAULT: [hooks('CAROUSEL', 'banner', 'rent-by-card', 'home-loan', 'movers'), stories('rent-by-card')],
      RENT: [hooks('DUAL', 'poster', 'agreement', 'movers'), stories('rent-by-card', 'agreement', 'movers')],
      BUY: [hooks('SINGLE', 'banner', 'home-loan'), stories('home-loan', 'movers')],
    },
    SERP: {
      RENT: [hooks('SINGLE', 'banner', 'agreement')],
      BUY: [hooks('SINGLE', 'banner', 'home-loan')],
    },
    PDP: { DEFAULT: [hooks('SINGLE', 'banner', 'movers')] },
    CRF: { DEFAULT: [hooks('SINGLE', 'banner', 'agreement')] },
    NEWS: { DEFAULT: [hooks('CAROUSEL', 'banner', 'home-loan', 'rent-by-card', 'agreement')] },
    SELLER_HOME_PAGE: { DEFAULT: [hooks('CAROUSEL', 'strip', 'photos', 'tenant-check')] },
    SELLER_PROFILE: { DEFAULT: [hooks('SINGLE', 'strip', 'tenant-check')] },
  };
};
