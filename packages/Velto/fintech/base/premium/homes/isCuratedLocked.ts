import { checkIsRmEnabledOnCurrentPackageSelector } from '../manager/rmSelectors';
import { TP_ADDONS_ENUM } from '../state/addonVocabulary';
import type { PremiumState } from '../state/PremiumState';
import { TP_LOADERS_TYPE } from '../state/TP_LOADERS_TYPE';

/** Picked homes come with a manager, or as an add-on. */
export const isCuratedLocked = (state: PremiumState): boolean =>
  !checkIsRmEnabledOnCurrentPackageSelector(state) &&
  !state.tenantMonitization.multipleAddons.includes(TP_ADDONS_ENUM.CURATED_PROPERTIES);

/** They look locked, but what was added to the plan isn’t known yet. */
export const mayCuratedUnlock = (state: PremiumState): boolean =>
  isCuratedLocked(state) &&
  state.tenantMonitization.loaderTypes.includes(TP_LOADERS_TYPE.order_selector_data);
