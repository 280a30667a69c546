/*
 * Fetches a listing's photos and hands them on twice: the raw records to the callback, if the
 * action brings one, and those read by readPhotos to the store. The loader and the error message
 * are shown only for a caller with a callback; without it a failure passes silently.
 */
import { fieldsOf, recordsOf } from '@tavreno/common/shared/utilities/answerFields';
import { hideLoader, showErrorMessage, showLoader } from '../../shared/generalActions';
import { sellerRequest } from '../../shared/state/sellerRequest';
import { initFetchPropertyImages } from '../listingActions';
import { listingUrls } from '../listingUrls';
import { loginHeader } from '../../shared/loginHeader';
import { propertyImagesCame } from '../ownPage/ownPageActions';
import { readPhotos } from '../ownPage/readDetails';

/** The photos of a listing, for whoever goes on with them. */
const listingImagesEpic = sellerRequest({
  on: initFetchPropertyImages,
  // A listing isn't marked by itself, long after its seller was told that it failed.
  resumes: false,
  begin: ({ payload }) => (payload.callbackToListingsPage ? showLoader() : []),
  request: ({ payload: { id, type: service, isCommercial } }, state, { ajax }) =>
    ajax.get(listingUrls.listingImages({ id, service, isCommercial }), loginHeader(state)),
  done: (answer: unknown, { payload: { id, type, isCommercial, callbackToListingsPage } }) => {
    const images = recordsOf(fieldsOf(answer).data);
    // Runs before propertyImagesCame is returned, so the caller can't count on the store having
    // these photos yet.
    callbackToListingsPage?.(images);
    return propertyImagesCame({ id, type, isCommercial, images: readPhotos(images) });
  },
  failed: (err, { payload }) => (payload.callbackToListingsPage ? showErrorMessage({ err }) : []),
  ended: ({ payload }) => (payload.callbackToListingsPage ? hideLoader() : []),
});

export const listingImagesEpics = [listingImagesEpic];
