import { queryOf } from '@tavreno/common/domain/places/placeUrls';
import { addExtraQueryParamsGostrin } from '@tavreno/common/frame/host/addExtraQueryParamsGostrin';
import { phoneOS } from '@tavreno/common/platform/platform';
import { SELLER_CONSTANTS } from '../shared/SELLER_CONSTANTS';

/** The address of a package service, with what is asked and who asks. */
export const withSource = (url: string, fields: Parameters<typeof queryOf>[0] = {}): string =>
  addExtraQueryParamsGostrin(
    url + queryOf({ ...fields, platform: phoneOS(), source_name: SELLER_CONSTANTS.SOURCE_NAME }),
  );
