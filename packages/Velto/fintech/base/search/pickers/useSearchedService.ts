import { ServiceSelectors } from '@tavreno/common/domain/search/ServiceSelectors';
import { SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';

/** What kind of home is searched. Until somebody chooses, it is one to buy. */
export const useSearchedService = () => {
  const service = useSuiteSelector(ServiceSelectors.getService);
  return { ...service, name: service.name || SERVICE_TYPE.BUY_LC };
};
