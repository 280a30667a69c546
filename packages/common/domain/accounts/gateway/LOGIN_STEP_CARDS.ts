import type { ImageStyle, ViewStyle } from 'react-native';
import { COMMON_ICONS } from '../../../ui/images/COMMON_ICONS';
import type { KitImageSource } from '../../../ui/images/KitImage';
import { getHeight } from '../../../ui/theme/dimensions';

/** A step of a login: where its card stands on the backdrop, and what the backdrop shows around it. */
export interface LoginStep {
  readonly title: string;
  /** In analytics. */
  readonly screenName: string;
  /** `height` is the least: a card grows with its texts. */
  readonly style: { readonly top: number; readonly height?: number };
  readonly showLogo?: boolean;
  readonly showBack?: boolean;
  readonly showSkip?: boolean;
  /** In place of the app's own. */
  readonly logo?: KitImageSource;
  readonly logoMargin?: ViewStyle;
  readonly logoStyle?: ImageStyle;
  /** Of the logo with its margin. */
  readonly logoHeight?: number;
  /** How far everything moves while the keyboard is open. By itself the card goes up to the back arrow. */
  readonly keyboardOpenTop?: number;
  /** The greeting above the card. */
  readonly text?: string;
  /** The greeting fades while the keyboard is open. */
  readonly fadeOut?: boolean;
}

const WELCOME = 'Welcome to Tavreno';
const CITY_TOP = 76.5;

export const LOGIN_STEP_CARDS = {
  LOGIN_SELLER: {
    title: 'loginSeller',
    screenName: 'login_Seller',
    style: { top: CITY_TOP, height: 480 },
    showLogo: true,
    showBack: true,
    logo: COMMON_ICONS.tavrenoLogo,
    logoMargin: { marginTop: 26.5 },
    logoStyle: { width: 130, height: 20 },
    keyboardOpenTop: -95,
    logoHeight: 76,
  },
  PHONE_NO_SELLER: {
    title: 'phoneNoSeller',
    screenName: 'onboarding_Seller_Enter_Number',
    style: { top: 208.5, height: 218 },
    showLogo: true,
    showBack: true,
    text: WELCOME,
  },
  OTP_SELLER: {
    title: 'otpSellerVerify',
    screenName: 'onboarding_OTP_Seller_Verify',
    style: { top: 208.5, height: 260 },
    showBack: true,
    showLogo: true,
    text: WELCOME,
    fadeOut: true,
  },
  EMAIL_OTP_SELLER: {
    title: 'otpSellerEmailVerify',
    screenName: 'onboarding_OTP_Seller_Email_Verify',
    style: { top: 208.5, height: 260 },
    showBack: true,
    showLogo: true,
    showSkip: true,
    text: WELCOME,
    fadeOut: true,
  },
  PASSWORD_SELLER: {
    title: 'passwordSellerVerify',
    screenName: 'onboarding_Password_Seller',
    style: { top: 208.5, height: 260 },
    showBack: true,
    showLogo: true,
    text: WELCOME,
    fadeOut: true,
  },
  RESET_PASSWORD_SELLER: {
    title: 'resetPasswordSeller',
    screenName: 'onboarding_Reset_Password_Seller',
    style: { top: 109.5 },
    showBack: true,
    text: 'Choose a new password',
    fadeOut: true,
  },
  CITY_SELECT_SELLER: {
    title: 'citySelectSeller',
    screenName: 'onboarding_Select_City_Seller',
    style: { top: CITY_TOP, height: getHeight() - CITY_TOP - 50 },
    showBack: true,
    fadeOut: true,
  },
  COMPLETE_PROFILE: {
    title: 'completeProfileSeller',
    screenName: 'onboarding_Complete_Profile',
    style: { top: 109.5, height: 460 },
    showBack: true,
    text: 'Let us know about you!',
    fadeOut: true,
  },
} as const satisfies Record<string, LoginStep>;

export type LoginStepName = keyof typeof LOGIN_STEP_CARDS;
export type LoginSteps = Readonly<Record<LoginStepName, LoginStep>>;
