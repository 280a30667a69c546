import { SERVICE_TYPE } from '../../shared/constants/vocabulary';

/** The filter definitions of a search, one for each kind of service. */
interface FilterConfigs<Config> {
  BUY_FILTER_CONFIG: Config;
  RENT_FILTER_CONFIG: Config;
  PG_FILTER_CONFIG: Config;
  FLATMATE_FILTER_CONFIG: Config;
}

export const getFilterConfig = <Config>(
  configs: FilterConfigs<Config>,
  serviceName?: string,
  isFlatmates = false,
): Config => {
  if (isFlatmates) return configs.FLATMATE_FILTER_CONFIG;
  if (serviceName === SERVICE_TYPE.BUY_LC) return configs.BUY_FILTER_CONFIG;
  return serviceName === SERVICE_TYPE.RENT_LC ? configs.RENT_FILTER_CONFIG : configs.PG_FILTER_CONFIG;
};
