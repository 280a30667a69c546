/*
 * Builds the web addresses under which a listing, a PG or a project can be seen and shared. The
 * path depends on the service and on whether the listing is commercial, and mainPage makes the
 * full address of it.
 */
import { mainPage } from '@tavreno/common/domain/accounts/SELLER_URLS';
import { PROPERTY_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';

const { SERVICE_BUY, SERVICE_PG } = SELLER_CONSTANTS;
type Id = number | string;

/**
 * named('rent', 5, 'rent', 'New Delhi') gives /rent/5-property-on-rent-in-New%20Delhi. An empty or
 * missing city leaves the ending out.
 */
const named = (kind: string, id: Id, what: string, city?: string): string =>
  `/${kind}/${id}-property-on-${what}${city ? `-in-${encodeURIComponent(city)}` : ''}`;

const rentPath = (id: Id, city?: string): string => named('rent', id, 'rent', city);

const previewPath = (service: string, id: Id, city: string | undefined, isCommercial: boolean): string => {
  if (isCommercial)
    return service === SERVICE_BUY ? `/commercial/buy/resale/${id}` : `/commercial/rent/${id}`;
  // Whatever isn't for sale counts as rent. Only the rent path carries the city.
  return service === SERVICE_BUY ? `/in/buy/resale/page/${id}` : rentPath(id, city);
};

/** The listing as seekers see it on the web. */
export const getPreviewURL = (service: string, id: Id, city?: string, isCommercial = false): string =>
  mainPage(previewPath(service, id, city, isCommercial));

/** The same for a message, which may also tell of a PG or a project. */
export const getPreviewUrlListingForWhatApp = (
  service: string,
  id: Id,
  city?: string,
  isCommercial = false,
): string => {
  const isProject = service === PROPERTY_TYPE.PROJECT_LC;
  if (isProject)
    return mainPage(`${isCommercial ? '/commercial/buy/projects/' : '/in/buy/projects/page/'}${id}`);
  // Must come before getPreviewURL, which knows no PG and would give it a rent address.
  if (service === SERVICE_PG && !isCommercial) return mainPage(named('paying-guests', id, 'rent', city));
  return getPreviewURL(service, id, city, isCommercial);
};

export const getShareURL = (id: Id, service: string, city?: string, { isCommercial = false } = {}): string =>
  getPreviewUrlListingForWhatApp(service, id, city, isCommercial);
