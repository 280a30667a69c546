/*
 * Replaces the whole navigation history with two pages, the landing screen and a home's page, and
 * hands that page its params marked as coming from a deep link.
 */
import { getNavigationRef } from '../../shared/navigationRefs';
import { SCREENS } from '../../shared/SCREENS';
import type { PropertyParams } from './propertyRoutes';

const SOURCE = 'deeplink';

type Linked = Pick<PropertyParams, 'projectListingId' | 'isProjectListing' | 'isComm'>;

/** A link leads to a home: its page opens, with nothing but the front page behind it. */
export const resetToDedicatedScreen = (
  id: PropertyParams['id'],
  type: string,
  item?: PropertyParams['item'],
  shareData: PropertyParams['shareData'] = {},
  { projectListingId, isProjectListing, isComm = false }: Linked = {},
): void => {
  // forceFetch makes useProperty ask for the home even when the store holds it complete, and the
  // source lets it set the city from the home.
  const params: PropertyParams = {
    id,
    type,
    item,
    forceFetch: true,
    shareData,
    source: SOURCE,
    analyticsData: { source: SOURCE },
    projectListingId,
    isProjectListing,
    isComm,
  };
  // The index counts from zero, so 1 shows the home and going back shows the landing screen.
  // Without a current navigator nothing happens.
  getNavigationRef().current?.reset({
    index: 1,
    routes: [{ name: SCREENS.VELTO_LANDING_SCREEN }, { name: 'dedicated', params }],
  });
};
