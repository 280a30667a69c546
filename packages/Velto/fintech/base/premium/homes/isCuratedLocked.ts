import { checkIsRmEnabledOnCurrentPackageSelector } from '../manager/rmSelectors';
import { TP_ADDONS_ENUM } from '../state/addonVocabulary';
import type { PremiumState } from '../state/PremiumState';

/** Picked homes come with a manager, or as an add-on. */
export const isCuratedLocked = (state: PremiumState): boolean =>
  !checkIsRmEnabledOnCurrentPackageSelector(state) &&
  !state.tenantMonitization.multipleAddons.includes(TP_ADDONS_ENUM.CURATED_PROPERTIES);
