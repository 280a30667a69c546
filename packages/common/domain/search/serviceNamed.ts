import { SERVICE_TYPE } from '../../shared/constants/vocabulary';

const { BUY_LC, RENT_LC, PG_LC, FM_LC } = SERVICE_TYPE;
const NAMES: readonly (string | undefined)[] = [BUY_LC, RENT_LC, PG_LC];

/** A service that can be searched, by the name that pushes and lists of cities give it. */
export const serviceNamed = (
  name: string | undefined,
): { name: string; isFlatmates: boolean } | undefined => {
  if (name === FM_LC) return { name: RENT_LC, isFlatmates: true };
  return name && NAMES.includes(name) ? { name, isFlatmates: false } : undefined;
};
