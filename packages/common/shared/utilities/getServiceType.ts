import { SERVICE_TYPE } from '../constants/vocabulary';

/** Whatever isn't for rent is for sale. */
export const getServiceType = (service: string | null | undefined) =>
  service?.toLowerCase() === SERVICE_TYPE.RENT_LC ? SERVICE_TYPE.RENT_LC : SERVICE_TYPE.BUY_LC;
