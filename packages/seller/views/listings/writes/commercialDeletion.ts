import { delay } from 'rxjs';
import { queryOf } from '@tavreno/common/domain/places/placeUrls';
import type { Ajax } from '@tavreno/common/frame/network/ajax';
import { phoneOS } from '@tavreno/common/platform/platform';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { listingUrls } from '../listingUrls';
import { loginHeader } from '../../shared/loginHeader';

type Id = number | string;

/** Commercial searches know of a deletion two seconds after it was made. */
const WAIT = 2000;

/** The call that deletes a commercial listing, whoever asks for it. */
export const commercialDeletion = (id: Id | undefined, state: SellerState, ajax: Ajax) =>
  ajax
    .delete(
      listingUrls.updateCommercialListingStatusBulk() +
        queryOf({ listing_id: id, platform: phoneOS(), source_name: SELLER_CONSTANTS.SOURCE_NAME }),
      loginHeader(state),
    )
    .pipe(delay(WAIT));

/** Whether its answer names that listing: anything else hasn't deleted it. */
export const deletesListing = (answer: unknown, id: Id | undefined): boolean => {
  const { listing_id: ids } = fieldsOf(fieldsOf(answer).data);
  return Array.isArray(ids) && Number(ids[0]) === Number(id);
};
