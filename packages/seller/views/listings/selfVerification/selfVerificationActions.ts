import { createAction } from '@reduxjs/toolkit';
import type { PhonePosition } from '@tavreno/common/platform/position';
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import type { Waiting } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import type { SVLanguage } from './svTranslation';

// A seller proves that a listing is real, by photos taken on the spot.

/** A photo of a room. Its file lies on the phone until the photo or the flow is left. */
export interface SVPhoto {
  readonly blobId: string;
  readonly size?: number;
  readonly type?: string;
  readonly name?: string;
  /** The file's address. */
  readonly path: string;
  /** The room's name, as it was shown. */
  readonly roomType: string;
  /** What the camera wrote into it. */
  readonly metadata: AnswerFields;
  /** When it was taken, in milliseconds, and where. */
  readonly takenAt?: number;
  readonly takenIn?: SVPlace;
}

export interface SVPlace {
  readonly latitude?: number;
  readonly longitude?: number;
}

export interface SVRoomEntry {
  readonly name: string;
  /** Which photo shows how it should look. Empty for a room that the seller has added. */
  readonly sampleKey: '' | 'livingroom' | 'kitchen' | 'bedroom' | 'bathroom';
  readonly isRequired: boolean;
  /** The newest first. */
  readonly photos: readonly SVPhoto[];
}

export interface SVListing {
  readonly id?: string;
  readonly service?: string;
  readonly bedrooms?: number;
  readonly bathrooms?: number;
  readonly apartmentTypeId?: number;
  readonly title?: string;
  readonly locality?: string;
  readonly cityUuid?: string;
}

interface Target {
  id: number | string;
  service: string;
}

/** Begins a verification, with nothing of the one before it. */
export const startVerification = createAction<Target>('START_SELF_VERIFICATION');
export const verificationStarted = createAction<{
  currentListing: SVListing;
  startCoordinates: SVPlace;
  token: string | null;
  creditCount: AnswerFields;
  svShareLink: string;
}>('SELF_VERIFICATION_STARTED');
export const verificationNotStarted = createAction<{ message: string }>('SELF_VERIFICATION_NOT_STARTED');
/** The flow is left: its photos go, too. */
export const leaveVerification = createAction('LEAVE_SELF_VERIFICATION');
/** Which touch point opened the flow. */
export const setTouchPointSource = createAction<string>('SET_SV_TOUCH_POINT_SOURCE');
export const setInitiationSource = createAction<string>('SET_SV_INITIATION_SOURCE');

/** The rooms get their names in that language, and keep their photos. */
export const setSVLanguage = createAction<SVLanguage>('SET_SV_LANGUAGE');
export const setCurrentPosition = createAction<PhonePosition>('SET_SV_CURRENT_POSITION');
/** The rooms after a change of their photos. */
export const setCameraConfig = createAction<readonly SVRoomEntry[]>('SET_SV_CAMERA_CONFIG');
export const addSVRoom = createAction<{ name: string }>('ADD_SV_ROOM');

/** The listing lies in another locality than its record says. Who waits is refused with an `HttpError`. */
export const changeSVLocation = createAction<Target & Waiting & { locality: { uuid: string; name: string } }>(
  'CHANGE_SV_LOCATION',
);
export const svLocationChanged = createAction<{
  startCoordinates: SVPlace;
  locationChangeData: AnswerFields;
}>('SV_LOCATION_CHANGED');

/** Sends all photos that aren't up yet, then asks for the verdict. */
export const uploadVerification = createAction<Target>('UPLOAD_SELF_VERIFICATION');
export const uploadSVPhoto = createAction<Target & { photo: SVPhoto }>('UPLOAD_SV_PHOTO');
export const svPhotoUploaded = createAction<{ photo: SVPhoto; imageId: string }>('SV_PHOTO_UPLOADED');
export const svPhotoFailed = createAction<{ photo: SVPhoto; message?: string }>('SV_PHOTO_FAILED');
export const finishVerification = createAction<Target>('FINISH_SELF_VERIFICATION');
/** 200 when the photos were taken, 400 when they weren't. */
export const verificationFinished = createAction<{ status: number; message: string }>(
  'SELF_VERIFICATION_FINISHED',
);
/** Some photos didn't get through, or nobody gave a verdict. `uploadVerification` goes on with what is left. */
export const uploadStopped = createAction<{ message?: string }>('SELF_VERIFICATION_UPLOAD_STOPPED');

/** A picture that belongs to the report of a problem. */
export interface SVErrorImage {
  readonly md5: string;
  readonly imageURL: string;
  readonly id: string;
  readonly token: string | null;
  readonly type: string;
  readonly index: number;
}
/** Who waits is refused when the picture didn't arrive. */
export const uploadErrorImage = createAction<Waiting & { body: SVErrorImage }>('UPLOAD_ERROR_IMAGE');
export const setReportErrorImages = createAction<SVErrorImage>('SET_REPORT_ERROR_IMAGES');
/** The seller has taken it out of the report. */
export const removeErrorImage = createAction<SVErrorImage>('REMOVE_ERROR_IMAGE');
export const resetErrorImages = createAction('RESET_ERROR_IMAGES');

export interface SVErrorQuestion {
  readonly id: string;
  readonly title: string;
  readonly options: readonly { readonly id: string; readonly title: string }[];
}
export const updateErrorQuestions = createAction('UPDATE_ERROR_QUESTIONS');
export const setErrorQuestions = createAction<readonly SVErrorQuestion[]>('SET_ERROR_QUESTIONS');
export const submitSVFeedback = createAction<{
  body?: AnswerFields;
  onSuccess?: () => void;
  /** Told of a failure, after its toast. */
  onFailure?: () => void;
}>('SUBMIT_SV_FEEDBACK');

/** Photos that a verification was refused for, for the support to look at. */
export const selfUploadSVErrorImages = createAction<{
  id: string;
  uuid: string;
  token: string | null;
  data: readonly SVSentPhoto[];
}>('SELF_UPLOAD_SV_ERROR_IMAGES');
/** A photo that is up, and what the back end calls it. */
export type SVSentPhoto = SVPhoto & { readonly imageId: string };

export const scheduleReminder = createAction<{
  body?: AnswerFields;
  onSuccess?: () => void;
  onFailure?: () => void;
}>('SET_SV_REMINDER');

export interface SVNearbyListing {
  readonly id: string;
  readonly service: string;
  readonly title: string;
  readonly address: string;
  readonly price: string;
  readonly imageUrl: string;
}
export const fetchNearbySVProperties = createAction<Target>('FETCH_NEARBY_SV_PROPERTIES');
export const setNearbyPropertiesData = createAction<{
  listings: readonly SVNearbyListing[];
  range: unknown;
}>('SET_NEARBY_SV_PROPERTIES');

export const fetchLeadSummary = createAction('FETCH_LEAD_SUMMARY');
/** As the back end sends it. */
export const setLeadSummary = createAction<AnswerFields>('SET_LEAD_SUMMARY');
