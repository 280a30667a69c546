/*
 * Puts the active packages card on the home page for users who aren't owners and have at least one
 * active record, pinnings included.
 */
import type { HomeSections } from '../../home/HomeSection';
import { UserSelectors } from '../../shared/UserSelectors';
import { ActivePackagesCard } from './ActivePackagesCard';
import { getMyPackages } from './myPackages';

export const myPackagesHomeSections: HomeSections = {
  BOUGHT_PACKAGES_SECTION: {
    isShown: (state) => !UserSelectors.getIsOwner(state) && getMyPackages(state).active.length > 0,
    getComponent: () => ActivePackagesCard,
  },
};
