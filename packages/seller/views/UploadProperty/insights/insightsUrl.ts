import { INSIGHTS_BASE_URL } from '@tavreno/common/shared/constants/appLinks';
import { queryOf } from '@tavreno/common/domain/places/placeUrls';
import type { InsightsForm } from './insightValidator';

/** The web site’s page about homes there. It learns nothing of who asks. */
export const insightsUrl = ({ propertyType, lookingTo, city, locality }: InsightsForm): string =>
  INSIGHTS_BASE_URL +
  queryOf({
    propertyType,
    serviceType: lookingTo,
    cityUuid: city.uuid ?? '',
    localityUuid: locality.uuid ?? '',
  });
