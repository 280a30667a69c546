/*
 * Fetches small pictures for the listings named in the body of `getThumbImageForListing`, and
 * hands them on with `setThumbImageListing` as a map from listing id to picture address.
 * `listingThumbnails` merges that map into the pictures it already knows.
 */
import { queryOf } from '@tavreno/common/domain/places/placeUrls';
import { phoneOS } from '@tavreno/common/platform/platform';
import { fieldsOf, recordsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { loginHeader } from '../../../shared/loginHeader';
import { sellerRequest } from '../../../shared/state/sellerRequest';
import { getThumbImageForListing, setThumbImageListing } from '../../leadActions';
import { leadUrls } from '../../leadUrls';
import { refusalOf } from '../marks/refusalOf';

/**
 * Ids become string keys; if a listing comes twice, its last picture wins.
 */
export const parseImageUrls = (found: unknown): Record<string, string> =>
  Object.fromEntries(
    recordsOf(found).map(({ listing_id: id, image_url: url }) => [
      String(id as string | number),
      textOf(url),
    ]),
  );

export const thumbnailsEpic = sellerRequest({
  on: getThumbImageForListing,
  request: ({ payload: { body } }, state, { ajax }) =>
    ajax.post(
      `${leadUrls.getThumbImageUrlForListing()}${queryOf({ source: phoneOS() })}`,
      body,
      loginHeader(state),
    ),
  // An empty answer dispatches nothing, so the pictures known so far stay as they are.
  done: (answer: unknown) =>
    isEmpty(answer) ? [] : setThumbImageListing(parseImageUrls(fieldsOf(fieldsOf(answer).data).found)),
  failed: (error) => showNewToast(refusalOf(error)),
});
