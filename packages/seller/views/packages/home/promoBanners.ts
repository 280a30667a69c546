import { createSelector } from '@reduxjs/toolkit';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { HomeSelectors } from '../../shared/home';
import type { BoughtPackage } from '../owner/BoughtPackage';
import { OwnerOrderReviewSelectors } from '../owner/ownerOrderReview';

/** Banners of the back end that lead to a page of the app. */
export const FIELD_ASSIST_BANNER = 'field_assist_banner';
export const ASSIGN_PACKAGE_LISTING = 'assign-package-to-listing';

export interface PromoBanner {
  readonly key: string;
  readonly title: string;
  readonly subTitle: string;
  readonly cta: string;
  readonly imageUrl: string;
  readonly link: string;
  /** What its owner has paid for and doesn’t use yet. */
  readonly packageInfo?: BoughtPackage;
}

/** The banners for this owner that lead somewhere. */
export const getPromoBannersToShow = createSelector(
  [HomeSelectors.getPromoBanners, OwnerOrderReviewSelectors.getBoughtPackages],
  (banners, [packageInfo]): readonly PromoBanner[] =>
    banners.flatMap(({ id, title, subTitle, cta, imageUrl, link }) => {
      const banner = {
        key: textOf(id),
        title: textOf(title),
        subTitle: textOf(subTitle),
        cta: textOf(cta),
        imageUrl: textOf(imageUrl),
        link: textOf(link),
      };
      if (!banner.title) return [];
      if (banner.key === ASSIGN_PACKAGE_LISTING) return packageInfo ? [{ ...banner, packageInfo }] : [];
      return banner.link || banner.key === FIELD_ASSIST_BANNER ? [banner] : [];
    }),
);
