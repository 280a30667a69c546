import { SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';

/** The service of a request that names none. */
export const DEFAULT_SERVICE_NAME = SERVICE_TYPE.RENT_LC;

const BUY_INDEX = 2;

/** The service whose plans a page sells. Those of paying guests count as rent. */
export const getServiceNameByIndex = (index?: number | string): string =>
  Number(index) === BUY_INDEX ? SERVICE_TYPE.BUY_LC : SERVICE_TYPE.RENT_LC;
