/*
 * Maps each sheet route to its component for the navigator. The keys must match those of
 * SheetsRoutes, and all the rows share one set of options.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { transparentModalScreenOption } from '../../shared/screenOptions';
import { LargeCardSheet } from './LargeCardSheet';
import { ListingReportSheet } from './ListingReportSheet';
import { ListingRepostSheet } from './ListingRepostSheet';
import { ListingVerifySheet } from './ListingVerifySheet';
import type { SheetsRoutes } from './sheetsRoutes';

/**
 * Every call returns the same object, so a change to it would reach all four screens.
 */
const options = () => transparentModalScreenOption;

/** Bottom sheets: what lies beneath stays in sight. */
export const sheetsScreens: ScreenRows<SheetsRoutes> = {
  LISTING_DETAILS_MODAL: { getComponent: () => LargeCardSheet, options },
  LISTING_REPORT_SHEET: { getComponent: () => ListingReportSheet, options },
  LISTING_REPOST_SHEET: { getComponent: () => ListingRepostSheet, options },
  LISTING_VERIFY_SHEET: { getComponent: () => ListingVerifySheet, options },
};
