import { SERVICE_TYPE } from '../../shared/constants/vocabulary';

/** The name under which a service has its cities and addresses: a search for flatmates goes by "rent" elsewhere. */
export const getServiceName = <Name extends string | null | undefined>(
  name: Name,
  isFlatmates?: boolean,
): Name | 'flatmate' => (isFlatmates ? SERVICE_TYPE.FM_LC : name);
