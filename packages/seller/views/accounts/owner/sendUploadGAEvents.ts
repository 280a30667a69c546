/*
 * Turns a step of posting a home into one analytics event. Callers pass a value of UPLOAD_CTAS,
 * ACTIONS translates it, and the result goes out under the posting category with the caller's
 * labels. Neither the route nor the order of the steps is looked at, so the caller alone decides
 * when a step counts.
 */
import type { Label } from '@tavreno/common/frame/analytics/createTracker';
import { trackEvent } from '../../shared/analytics';
import { EA, EC } from '../../shared/sellerEvents';

/** The steps by which a home is posted, from the first page to the last. */
export const UPLOAD_CTAS = {
  LISTING_STARTED: 'listing_started',
  BASIC_PAGE_SEEN: 'basic_page',
  BASIC_NEXT_CLICKED: 'basic_next',
  BASIC_CALL: 'basic_call',
  PROP_DETAIL_PAGE_SEEN: 'prop_detail_page_seen',
  PROP_DETAIL_NEXT_CLICKED: 'prop_detail_next',
  PROP_DETAIL_BACK_CLICKED: 'prop_detail_back',
  PROP_DETAIL_CALL_CLICKED: 'prop_detail_call',
  PRICE_PAGE_SEEN: 'price_page_seen',
  PRICE_BACK_CLICKED: 'price_page_back',
  PRICE_NEXT_CLICKED: 'price_page_next',
  PRICE_CALL_CLICKED: 'price_page_call',
  OTP_OPENED: 'otp_opened',
  OTP_SUBMITTED: 'otp_submitted',
  PROPERTY_POSTED: 'property_posted',
} as const;

/**
 * The keys are plain strings, so the compiler doesn't ask for a row when UPLOAD_CTAS grows; add
 * both together. EA.BASIC_OPENED, EA.BASIC_CTA_CLICKED and EA.BASIC_CALL_CLICKED are also sent by
 * sendGAEvents under the same category.
 */
const ACTIONS: Readonly<Record<string, string>> = {
  [UPLOAD_CTAS.LISTING_STARTED]: EA.LISTING_STARTED,
  [UPLOAD_CTAS.BASIC_PAGE_SEEN]: EA.BASIC_OPENED,
  [UPLOAD_CTAS.BASIC_NEXT_CLICKED]: EA.BASIC_CTA_CLICKED,
  [UPLOAD_CTAS.BASIC_CALL]: EA.BASIC_CALL_CLICKED,
  [UPLOAD_CTAS.PROP_DETAIL_PAGE_SEEN]: EA.PROPERTY_OPENED,
  [UPLOAD_CTAS.PROP_DETAIL_NEXT_CLICKED]: EA.PROPERTY_CTA_CLICKED,
  [UPLOAD_CTAS.PROP_DETAIL_BACK_CLICKED]: EA.PROPERTY_BACK_CLICKED,
  [UPLOAD_CTAS.PROP_DETAIL_CALL_CLICKED]: EA.PROPERTY_CALL_CLICKED,
  [UPLOAD_CTAS.PRICE_PAGE_SEEN]: EA.PRICE_OPENED,
  [UPLOAD_CTAS.PRICE_BACK_CLICKED]: EA.PRICE_BACK_CLICKED,
  [UPLOAD_CTAS.PRICE_NEXT_CLICKED]: EA.PRICE_CTA_CLICKED,
  [UPLOAD_CTAS.PRICE_CALL_CLICKED]: EA.PRICE_CALL_CLICKED,
  [UPLOAD_CTAS.OTP_OPENED]: EA.OTP_OPENED,
  [UPLOAD_CTAS.OTP_SUBMITTED]: EA.OTP_SUBMITTED,
  [UPLOAD_CTAS.PROPERTY_POSTED]: EA.PROPERTY_POSTED,
};

/** Tells how far somebody has come, on whatever page they are. */
export const sendUploadGAEvents = ({ cta, labels = {} }: { cta: string; labels?: Label }): void => {
  // Any string may come in. 'price_page_next' gives EA.PRICE_CTA_CLICKED; one without a row gives
  // undefined, and nothing is sent.
  const action = ACTIONS[cta];
  if (action) trackEvent(EC.PYP, action, labels);
};
