/*
 * Sorts a home by its type, in any letter case, into the service and flags that the address
 * builders choose by. A type that matches nothing counts as buy.
 */
import type { SearchedService } from '@tavreno/common/domain/places/placeActions';
import { PROPERTY_TYPE, SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';

interface KnownHome {
  type: string;
  isComm?: unknown;
}

/** Among which homes a home is found. */
export const serviceOfHome = ({ type, isComm }: KnownHome): SearchedService & { name: string } => {
  const kind = type.toLowerCase();
  // Commerce is tested first and keeps its rent or buy side by the type's ending. Only a real true
  // in isComm counts, not any other truthy value.
  if (isComm === true || kind.startsWith(SERVICE_TYPE.COM_LC))
    return {
      name: kind.endsWith(SERVICE_TYPE.RENT_LC) ? SERVICE_TYPE.RENT_LC : SERVICE_TYPE.BUY_LC,
      isCommercial: true,
    };
  if (kind === SERVICE_TYPE.FM_LC) return { name: SERVICE_TYPE.RENT_LC, isFlatmates: true };
  if (kind === SERVICE_TYPE.RENT_LC || kind === SERVICE_TYPE.PG_LC) return { name: kind };
  return { name: SERVICE_TYPE.BUY_LC };
};

/**
 * The spelling must match exactly here, as nothing is lowercased first.
 */
export const isProjectType = (type: string): boolean =>
  type === PROPERTY_TYPE.PROJECT_LC || type === PROPERTY_TYPE.PROJECT_LT;
