/*
 * Gathers the names, texts, colours and small checks that belong to instant loans in one constant
 * object. The checks keep no state: they sort an order type, a page or an address by the tables
 * above them, and take a missing argument as an empty one. Colours and locations are given in
 * pairs, one location for each colour of a gradient.
 */
import { EL } from '@tavreno/common/frame/analytics/suiteEvents';
import { buildConfig } from '@tavreno/common/platform/buildConfig';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PAGE_TYPE } from '@tavreno/common/shared/strings/pageKeys';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { VELTO_IMAGES } from './VELTO_IMAGES';

/**
 * Each key equals its value. isInstantLoanOrderType looks at the keys and the redirection check at
 * the values, so a new type must keep the two alike.
 */
const InstantLoanOrderTypes = {
  PERSONAL_LOANS: 'PERSONAL_LOANS',
  QUICK_CASH: 'QUICK_CASH',
  BNPL: 'BNPL',
  HOME_LOANS: 'HOME_LOANS',
  CREDIT_LINE: 'CREDIT_LINE',
} as const;

/**
 * These names aren't keyed by order type throughout: BNPL, for one, is no key here, so an order
 * type can't be used to look one up.
 */
const productNames = {
  PERSONAL_LOANS: 'personal_loans',
  QUICK_CASH: 'quick_cash',
  RENT_NOW_PAY_LATER: 'rent_now_pay_later',
  CREDIT_LINE: 'credit_lines',
  // Lenders outside
  NAVI: 'navi',
  HOME_LOANS: 'home_loans',
  FINBOX: 'finbox',
} as const;

/**
 * Translates a page's key into its label for analytics. A page without a line here is reported as
 * EL.OTHERS.
 */
const PAGE_LABELS: Readonly<Record<string, string>> = {
  [PAGE_TYPE.BOTTOM_NAV_BAR]: EL.BOTTOM_NAV_BAR,
  [PAGE_TYPE.ONBOARDING_SCREEN]: EL.ONBOARDING_SCREEN,
  [PAGE_TYPE.PROFILE_PAGE]: EL.PROFILE_PAGE,
  [PAGE_TYPE.DIRECT_LINK]: EL.DIRECT_LINK,
};

/** What the front page and the lending screens know of the instant loans. */
export const InstantLoanUtils = {
  InstantLoanOrderTypes,
  productNames,
  CalculatorsEventTypes: { APPLY_FOR_LOAN: 'apply_for_loan', AVAIL_NOW: 'avail_now' },

  /** A getter, so that the pictures are loaded when somebody shows them. */
  get commonLendingBenefits() {
    // Each read makes a new array with new objects, so it can't serve as a stable dependency of a
    // hook. A benefit needs the same key among the images and the strings.
    return (['instantDisbursal', 'safeAndSecure', 'lowInterest'] as const).map((benefit) => ({
      imageUrl: VELTO_IMAGES[benefit],
      title: otherServicesStrings[benefit],
    }));
  },

  // The gradients of the offer cards
  seeAllLocation: [0.2, 0.8],
  offerBgGradientColors: [VELTO_COLORS.grey_43_3F, VELTO_COLORS.black2],
  offerGradientColors: [VELTO_COLORS.darkPurple_28_25, VELTO_COLORS.black2],
  offerBgGradientLocations: [0.6, 1],
  offerGradientLocations: [0.3, 0.6],
  detailedOfferLocations: [0.1, 0.4],
  detailedOffersBgGradientColors: [VELTO_COLORS.grey_2B_60, VELTO_COLORS.pink_8d_30],
  detailedOffersGradientColors: [VELTO_COLORS.grey_2B, VELTO_COLORS.grey_2B_75],
  offerBgGradientStart: { x: 0.5, y: 0.1 },
  offerBgGradientEnd: { x: 0.6, y: 1 },

  tncUrl: `${buildConfig.WEBSITE_ORIGIN}/personal-loan/terms-and-conditions`,

  /** These lead to a lender's own pages. */
  isOrderTypeForRedirectionEvent: (orderType = ''): boolean =>
    orderType.includes(InstantLoanOrderTypes.QUICK_CASH) ||
    orderType.includes(InstantLoanOrderTypes.CREDIT_LINE),
  // Only a whole name counts: 'QUICK_CASH_2' is none, though the redirection check above accepts
  // it, since that looks for a part. Object.hasOwn also turns down inherited names such as
  // 'toString'.
  isInstantLoanOrderType: (orderType = ''): boolean => Object.hasOwn(InstantLoanOrderTypes, orderType),
  getElFromScreen: (page = ''): string => PAGE_LABELS[page] ?? EL.OTHERS,
  getUrlProductName: (url = ''): string => {
    // FinBox is looked for first and wins if an address holds both marks. An address with neither
    // gives an empty name.
    if (url.includes(buildConfig.FINBOX_HOST)) return productNames.FINBOX;
    return url.includes(buildConfig.NAVI_LINK_MARKER) ? productNames.NAVI : '';
  },
} as const;
