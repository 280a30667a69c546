/*
 * Ties each route name of the shop's stack to its component and its navigation options. The three
 * main pages fade in with the back gesture off. The sheets build on the same options and add a
 * transparent modal, so they too can't be swiped away by the navigator. Components are handed over
 * through getComponent, which the navigator calls by itself.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import type { PageV2Routes } from './pageV2Routes';
import { TpBlockerV2Screen } from './screens/TpBlockerV2Screen';
import { TpComboScreen } from './screens/TpComboScreen';
import { TpLandingV2Screen } from './screens/TpLandingV2Screen';
import { TpV2CouponScreen } from './screens/TpV2CouponScreen';
import { TpV2SurveyModal } from './screens/TpV2SurveyModal';
import { MobikwikModal } from './sections/MobikwikModal';
import { TpAddOnKnowMoreModal } from './sections/TpAddOnKnowMoreModal';
import { TpAddonsModal } from './sections/TpAddonsModal';
import { TpFaqModal } from './sections/TpFaqModal';
import { TpPackageDropOffNudge } from './sections/TpPackageDropOffNudge';
import { TpPreSelectPriceSheet } from './sections/TpPreSelectPriceSheet';
import { TpV2PriceBreakViewModal } from './sections/TpV2PriceBreakViewModal';
import { TpV2ProductInfoModal } from './sections/TpV2ProductInfoModal';

/** Back leads through the page's own handler, which may hold somebody back. */
const MAIN_PAGE = { animation: 'fade', gestureEnabled: false } as const;

/** The page beneath stays in sight. */
const SHEET = {
  ...MAIN_PAGE,
  presentation: 'transparentModal',
  cardStyle: { flex: 1, backgroundColor: 'transparent' },
} as const;

/**
 * Partial still checks each name and each component against PageV2Routes, but it doesn't ask for
 * every route to be here. Whoever adds a route to the shop's stack has to add its row by hand.
 */
const screens: Partial<ScreenRows<PageV2Routes>> = {
  TP_LANDING_V2: { getComponent: () => TpLandingV2Screen, options: MAIN_PAGE },
  TP_BLOCKER_V2: { getComponent: () => TpBlockerV2Screen, options: MAIN_PAGE },
  TP_COMBO_LBD_V1: { getComponent: () => TpComboScreen, options: MAIN_PAGE },
  TP_COUPON_SCREEN: { getComponent: () => TpV2CouponScreen, options: SHEET },
  MOBIKWIK_SCREEN: { getComponent: () => MobikwikModal, options: SHEET },
  PACKAGE_SCREEN_DROP_OFF: { getComponent: () => TpPackageDropOffNudge, options: SHEET },
  TP_FAQ_V2: { getComponent: () => TpFaqModal, options: SHEET },
  TP_ADDONS_SCREEN: { getComponent: () => TpAddonsModal, options: SHEET },
  TP_ADDON_MORE_DETAILS: { getComponent: () => TpAddOnKnowMoreModal, options: SHEET },
  TP_V2_GST_MODAL: { getComponent: () => TpV2PriceBreakViewModal, options: SHEET },
  TP_V2_PRE_SELECT_PRICE_BREAK_UP: { getComponent: () => TpPreSelectPriceSheet, options: SHEET },
  TP_V2_PACKAGE_INFO_MODAL: { getComponent: () => TpV2ProductInfoModal, options: SHEET },
  TM_SURVEY_SCREEN_MODAL: { getComponent: () => TpV2SurveyModal, options: SHEET },
};

/**
 * The cast takes the Partial away again for the navigator, so the compiler won't tell of a route
 * that has no row above.
 */
export const pageV2Screens = screens as ScreenRows<PageV2Routes>;
