import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';

/** Where somebody came from, for events. */
interface Origin {
  sourceScreen?: string;
  cta?: string;
}

/** What a home is, as far as its owner has told. */
export interface SelfUploadData extends AnswerFields {
  category?: string;
  service?: string;
  city?: unknown;
}

export interface SellerWebViewParams {
  url?: string;
  /** Leaves the address as it is. */
  useUrl?: boolean;
  /** The page itself, in place of its address. */
  htmlContent?: string;
  title?: string;
  /** What opened it. */
  source?: string;
  /** The kind of page: the sites know it by this name. */
  screenName?: string;
  utmMedium?: string;
  gaData?: Origin;
  /** The listing that may be changed there. */
  edited?: { flatID: number; service: string };
  fromScreen?: string;
  /** After the onboarding, back leads to where it would else. */
  handleBackPress?: boolean;
  /** A page of the home-loan programme: it says itself when it’s done. */
  isMortgageUser?: boolean;
  /** The page gets it once it has `selfUploadData`. */
  sendDataTowebView?: AnswerFields & { selfUploadData?: SelfUploadData };
}

/** What a guest has told before they log in. */
export interface PreLoginData extends AnswerFields {
  name?: string;
  phone?: { value?: string; countryData?: { country_code?: string } };
}

export interface PreLoginWebViewParams {
  url: string;
  screenName?: string;
  isLoggedIn?: boolean;
  loginId?: string;
  gaData?: Origin;
  sendDataTowebView?: { preLoginData?: PreLoginData; selfUploadData?: SelfUploadData };
}

export interface InsightsWebViewParams {
  url: string;
  source?: string;
  screenName?: string;
  /** What the insights are about. */
  formData?: { locality?: { name?: string } };
  /** The page is there: whoever has opened it needn’t wait any more. */
  onScreenMount?: () => void;
}

export interface WebViewRoutes {
  SELLER_WEBVIEW_SCREEN: SellerWebViewParams;
  PRE_LOGIN_WEBVIEW: PreLoginWebViewParams;
  PROPERTY_INSIGHTS_WEBVIEW: InsightsWebViewParams;
}
