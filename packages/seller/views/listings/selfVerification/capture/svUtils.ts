import type { Label } from '@tavreno/common/frame/analytics/createTracker';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import { SV_ACTIONS } from '../../../shared/sellerEvents';
import type { SVPlace } from '../selfVerificationActions';
import { sendSVEvents } from '../sendSVEvents';

const EQUATOR = 6378.137;
const POLE = 6356.752;
const RADIANS = Math.PI / 180;

/** How far a photo may be taken from the listing, in kilometres. */
export const RADIUS = 0.4;
/** Between points of which one isn't known. */
const UNKNOWN = 1;

/** From the middle of the earth to its ground, in kilometres: it is flatter at the poles. */
const getEarthRadius = (latitude: number): number => {
  const east = EQUATOR * Math.cos(latitude * RADIANS);
  const north = POLE * Math.sin(latitude * RADIANS);
  return Math.sqrt(((EQUATOR * east) ** 2 + (POLE * north) ** 2) / (east ** 2 + north ** 2));
};

/** In kilometres. */
export const getHaversineDistance = (lat1?: number, lon1?: number, lat2?: number, lon2?: number): number => {
  if (isEmpty(lat1) || isEmpty(lon1) || isEmpty(lat2) || isEmpty(lon2)) return UNKNOWN;
  const [fromLat, fromLon, toLat, toLon] = [lat1, lon1, lat2, lon2].map(Number) as [
    number,
    number,
    number,
    number,
  ];
  const radius = (getEarthRadius(fromLat) + getEarthRadius(toLat)) / 2;
  const north = Math.sin(((toLat - fromLat) * RADIANS) / 2) ** 2;
  const east = Math.sin(((toLon - fromLon) * RADIANS) / 2) ** 2;
  const a = north + east * Math.cos(fromLat * RADIANS) * Math.cos(toLat * RADIANS);
  return radius * 2 * Math.atan2(Math.sqrt(a), Math.sqrt(1 - a));
};

type Point = SVPlace & { readonly accuracy?: number };

/** Whether the phone is where the listing lies. Analytics learns how far it is, and not where either of them is. */
export const isWithinRadius = (
  reference: Point = {},
  device: Point = {},
  eventRecord: Label = {},
  radius = RADIUS,
): boolean => {
  try {
    const distance = getHaversineDistance(
      reference.latitude,
      reference.longitude,
      device.latitude,
      device.longitude,
    );
    sendSVEvents(SV_ACTIONS.LOCATION_CHECK_EVENT, {
      ...eventRecord,
      payload: {
        reference_coordinates: { accuracy: reference.accuracy },
        device_coordinates: { accuracy: device.accuracy },
        distance,
      },
    });
    return distance <= radius;
  } catch (error) {
    sendSVEvents(SV_ACTIONS.SV_ERRORS_REPORTING, {
      ...eventRecord,
      error_message: (error as Partial<Error> | null)?.message || SELLER_CONSTANTS.ERROR_MESSAGE,
      triggeredFrom: { file_name: 'svUtils', line_number: '260' },
      cause: 'APP',
    });
    return false;
  }
};
