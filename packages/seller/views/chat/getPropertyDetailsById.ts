import { firstValueFrom } from 'rxjs';
import { askForHomes } from '@tavreno/common/domain/listings/bulkHomes';
import type { ListingHit } from '@tavreno/common/domain/listings/parseListResponse';
import { ajax } from '@tavreno/common/frame/network/ajax';
import { SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';

/** The home that somebody wants to chat about. Nothing when there is none of that id. */
export const getPropertyDetailsById = async ({
  propertyId,
  serviceType,
}: {
  propertyId: string | number;
  serviceType: string;
}): Promise<ListingHit | undefined> => {
  const ids = [String(propertyId)];
  const isRent = serviceType.toLowerCase().includes(SERVICE_TYPE.RENT_LC);
  const kinds = isRent ? { rent: ids } : { resale: ids, project: ids };
  const { response } = await firstValueFrom(askForHomes(kinds, ajax));
  return response[0];
};
