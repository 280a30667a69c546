/*
 * Adds seller rules to the common campaign selectors. A page's campaigns are visible when its
 * experiment switch gives variant A and the stored hooks data, filtered for that page, is not
 * empty. The curried helper binds page and switch once and leaves a plain selector of the state.
 */
import { PocHookSelectors as CommonSelectors } from '@tavreno/common/domain/campaigns/pocCardHook';
import {
  getHookDataBasedOnFilters,
  HOOKS_PAGES,
  type HooksPage,
} from '@tavreno/common/shared/constants/campaigns';
import { MULTI_VARIANT_EXP } from '@tavreno/common/shared/constants/experiments';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { getPocHookSellerHomepage, getPocHookSellerProfile } from '../remoteSwitches';
import type { PartialSellerState as State } from '../state/SellerState';

/** Only some sellers see campaigns, and only while there are some for the page. */
const isVisibleOn =
  (page: HooksPage, getVariant: (state: State) => string) =>
  (state: State): boolean =>
    getVariant(state) === MULTI_VARIANT_EXP.VARIANT_A &&
    !isEmpty(getHookDataBasedOnFilters(state?.pocCardHook?.hooksData, page));

/**
 * The common selectors are spread first, so an entry below wins over a common one of the same
 * name.
 */
export const PocHookSelectors = {
  ...CommonSelectors,
  getSellerHomepageVariant: getPocHookSellerHomepage,
  getSellerProfileVariant: getPocHookSellerProfile,
  shouldPocHookVisible: isVisibleOn(HOOKS_PAGES.SELLER_HOME_PAGE, getPocHookSellerHomepage),
  isProfileHookVisible: isVisibleOn(HOOKS_PAGES.SELLER_PROFILE, getPocHookSellerProfile),
};
