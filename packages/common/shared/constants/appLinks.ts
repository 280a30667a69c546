/*
 * Builds the website and store links from the build configuration once, at load.
 */
import { buildConfig } from '../../platform/buildConfig';

/**
 * Paths are appended with their own leading slash, so the origin must not end in one.
 */
export const TAVRENO_URL = buildConfig.WEBSITE_ORIGIN;
export const INSIGHTS_BASE_URL = `${TAVRENO_URL}/property-insights`;

export const APP_STORE_ID = buildConfig.APP_STORE_ID;
/**
 * The `itms-apps` scheme opens the App Store app itself instead of a browser page.
 */
export const APPSTORE_LINK_TO_APP = `itms-apps://apps.apple.com/app/id${APP_STORE_ID}?mt=8`;
export const PLAYSTORE_LINK_TO_APP = `https://play.google.com/store/apps/details?id=${buildConfig.ANDROID_APPLICATION_ID}`;
export const DEFAULT_DYNAMIC_LINK_DOMAIN = buildConfig.DYNAMIC_LINK_DOMAIN;

export const tncLink = 'tncLink';

/** What goes with the link of a shared property. */
export const SHARE_STRINGS = {
  fullGallery: 'Check out the images of this beautiful property that I found on Tavreno App',
  detailPage: 'Check out this beautiful property which I have found on Tavreno App',
} as const;
