/*
 * Reports one action of a guest to one or two analytics funnels. The caller names it by a value of
 * CTAs, ACTIONS gives the name that the login funnel and the posting funnel have for it, and each
 * name goes out under its own category with the same labels. Nothing is sent unless the onboarding
 * screen is the current route.
 */
import type { Label } from '@tavreno/common/frame/analytics/createTracker';
import { trackEvent } from '../../shared/analytics';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { SCREENS } from '../../shared/SCREENS';
import { EA, EC } from '../../shared/sellerEvents';

/** What a guest does on the page on which owners begin to post. */
export const CTAs = {
  FORM_SHOW: 'form_show',
  PROFILE_SELECTED: 'profile_selected',
  EXIST_USER_CLICK: 'exist_user_click',
  LOGIN_BASIC_PHONE: 'login_basic_phone',
  LOGIN_BASIC_CITY: 'login_basic_city',
  LOGIN_BASIC_FILLED: 'login_basic_filled',
  LOGIN_BASIC_BACK: 'login_basic_back',
  LOGIN_INBOUND_CALL: 'login_inbound_call',
  LOGIN_MISSED_CALL: 'login_missed_call',
  POST_PROP_CLICK: 'post_prop_click',
  BROKER_PAGE_CLICKED: 'broker_page_clicked',
  POST_VIA_WA_CLICKED: 'post_via_wa_clicked',
  BASIC_BACK_BTN_CLICKED: 'basic_back_btn_clicked',
} as const;

/**
 * The union of all values in CTAs. ACTIONS is a Record over it, so a new entry there doesn't
 * compile until it has its row.
 */
type Cta = (typeof CTAs)[keyof typeof CTAs];

/** What the funnel of the login calls it, and what that of posting does. */
const ACTIONS: Readonly<Record<Cta, readonly [login?: string, posting?: string]>> = {
  [CTAs.FORM_SHOW]: ['login_start_seen', EA.BASIC_OPENED],
  [CTAs.PROFILE_SELECTED]: ['login_profile_changed'],
  [CTAs.EXIST_USER_CLICK]: ['exist_user_click', EA.BASIC_LOGIN_CLICKED],
  [CTAs.LOGIN_BASIC_PHONE]: ['login_basic_phone'],
  [CTAs.LOGIN_BASIC_CITY]: ['login_basic_city'],
  [CTAs.LOGIN_BASIC_FILLED]: ['login_basic_filled', EA.BASIC_CTA_CLICKED],
  [CTAs.LOGIN_BASIC_BACK]: ['login_basic_back'],
  [CTAs.LOGIN_INBOUND_CALL]: [EA.LOGIN_CALL_NOW],
  [CTAs.LOGIN_MISSED_CALL]: ['login_missed_call_now', EA.BASIC_CALL_CLICKED],
  [CTAs.POST_PROP_CLICK]: ['post_property_click'],
  [CTAs.BROKER_PAGE_CLICKED]: [undefined, EA.BASIC_BROKER_CLICKED],
  [CTAs.POST_VIA_WA_CLICKED]: [undefined, EA.BASIC_WA_CLICKED],
  [CTAs.BASIC_BACK_BTN_CLICKED]: [undefined, EA.BASIC_BACK_BTN_CLICKED],
};

/** Tells of it, as long as that page is open. */
export const sendGAEvents = ({ cta, labels = {} }: { cta: Cta; labels?: Label }): void => {
  // The route is read at the moment of the call. Where there is no navigator or no route yet, the
  // event is dropped and not kept for later.
  if (getSellerNavigator()?.getCurrentRoute()?.name !== SCREENS.ONBOARDING) return;
  const [login, posting] = ACTIONS[cta];
  // An empty place in the pair skips that funnel: FORM_SHOW is sent twice, PROFILE_SELECTED only
  // here, BROKER_PAGE_CLICKED only below.
  if (login) trackEvent(EC.LISTING_UPLOAD_NEW, login, labels);
  if (posting) trackEvent(EC.PYP, posting, labels);
};
