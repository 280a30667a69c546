import { createAction } from '@reduxjs/toolkit';
import type { PickedPhoto } from '@tavreno/common/platform/photoPicker';
import type { Answering } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import type { UploadedPhoto } from '../../shared/photos/uploadPhoto';

/** Sends a picture. It becomes somebody’s with `notifyImageUpload`. A toast says when it didn’t arrive. */
export const uploadPicture = createAction<Answering<UploadedPhoto> & { photo: PickedPhoto }>(
  'UPLOAD_PROFILE_PICTURE',
);

/** Where a broker works most. */
export const updateWorkingLocality = createAction<{ workLocalityUuid: string; workLocalityName: string }>(
  'UPDATE_WORKING_LOCALITY',
);

/** Tells the back end which device this is. */
export const registerGaId = createAction('GA_ID_API_REGISTER');

/** Who is logged in has just paid for their listings. */
export const setAccountAsPaid = createAction('SET_ACCOUNT_PAID_STATUS');
