/*
 * Holds the state of one verification, from its start through the room plan and the upload to the
 * verdict, and the selectors that read it. Actions pass through the reducer, which `keepRequests`
 * wraps to follow the start request. The room plan is the source for the photo count and for which
 * sent or failed photos still matter. Starting and leaving both reset the state, apart from a few
 * values that outlive a verification. The selectors fall back to fixed defaults, so they also work
 * when the slice is absent.
 */
import { keepRequests, NOT_ASKED, type Asked } from '@tavreno/common/frame/network/requestStatus';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import type { PhonePosition } from '@tavreno/common/platform/position';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { numberOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import type { PartialSellerState as State } from '../../shared/state/SellerState';
import {
  addSVRoom,
  fetchNearbySVProperties,
  leaveVerification,
  removeErrorImage,
  resetErrorImages,
  setCameraConfig,
  setCurrentPosition,
  setErrorQuestions,
  setInitiationSource,
  setLeadSummary,
  setNearbyPropertiesData,
  setReportErrorImages,
  setSVLanguage,
  setTouchPointSource,
  startVerification,
  svLocationChanged,
  svPhotoFailed,
  svPhotoUploaded,
  uploadStopped,
  uploadVerification,
  verificationFinished,
  verificationNotStarted,
  verificationStarted,
  type SVErrorImage,
  type SVErrorQuestion,
  type SVListing,
  type SVNearbyListing,
  type SVPhoto,
  type SVPlace,
  type SVRoomEntry,
  type SVSentPhoto,
} from './selfVerificationActions';
import { getSVCameraFlowConfig, photosOf } from './svRoomPlan';
import type { SVLanguage } from './svTranslation';

/**
 * Not running with an empty status means either that nothing was sent yet or that the run stopped
 * without a verdict; a message may tell the two apart.
 */
interface SVUpload {
  isRunning: boolean;
  /** The verdict: 200, 400, or nothing yet. */
  status: number | '';
  /** What the back end says of it, or of what it didn’t take. */
  message: string;
}

interface SelfVerificationState {
  currentListing: SVListing;
  landingScreenLoading: boolean;
  locationChangeData: AnswerFields;
  lang: SVLanguage;
  currentPosition: Partial<PhonePosition>;
  /** By which the back end knows the photos of this verification. */
  token: string | null;
  cameraConfig: readonly SVRoomEntry[];
  /**
   * Worked out from the plan in `withPlan`, so it must be renewed whenever photos are added to or
   * taken out of `cameraConfig`.
   */
  totalImagesCount: number;
  imageUploadSuccess: readonly SVSentPhoto[];
  /**
   * A photo is known by its `path` here and in the list of sent ones. The upload cases move it
   * between the two lists by that key.
   */
  imageUploadFailure: readonly SVPhoto[];
  startCoordinates: SVPlace;
  creditCount: AnswerFields;
  isSVIntiated: boolean;
  svShareLink: string;
  reportErrorImages: readonly SVErrorImage[];
  errorQuestions: readonly SVErrorQuestion[];
  /** The rooms that the seller has added, by name. */
  svCustomRoomConfig: Readonly<Record<string, SVRoomEntry>>;
  nearbyPropertiesData: { listings?: readonly SVNearbyListing[]; range?: unknown };
  /** How many enquiries a verified listing gets, and one that isn't. */
  averageVerifiedListings: number;
  averageUnverifiedListings: number;
  touchPointSource: string;
  initiationSource: string;
  /** What the banner tells, in the order in which it takes it. */
  bannerNumbers: readonly number[];
  upload: SVUpload;
  /**
   * Looked after by `keepRequests`, not by the cases below. `startAnew` carries it over so that a
   * reset doesn't wipe it.
   */
  requests: { start: Asked<{ message: string }> };
}

/**
 * The resting upload, used at the start, after a change of plan and as the selector's fallback.
 * Cases spread it to clear a former verdict.
 */
const NO_UPLOAD: SVUpload = { isRunning: false, status: '', message: '' };

const start: SelfVerificationState = {
  currentListing: {},
  landingScreenLoading: false,
  locationChangeData: {},
  lang: 'english',
  currentPosition: {},
  token: null,
  cameraConfig: [],
  totalImagesCount: 0,
  imageUploadSuccess: [],
  imageUploadFailure: [],
  startCoordinates: {},
  creditCount: {},
  isSVIntiated: false,
  svShareLink: '',
  reportErrorImages: [],
  errorQuestions: [],
  svCustomRoomConfig: {},
  nearbyPropertiesData: {},
  averageVerifiedListings: 0,
  averageUnverifiedListings: 0,
  touchPointSource: '',
  initiationSource: '',
  bannerNumbers: [],
  upload: NO_UPLOAD,
  requests: { start: NOT_ASKED },
};

/** What isn't about one verification stays for the next one. */
const startAnew = ({
  lang,
  initiationSource,
  touchPointSource,
  errorQuestions,
  bannerNumbers,
  averageVerifiedListings,
  averageUnverifiedListings,
  requests,
}: SelfVerificationState): SelfVerificationState => ({
  ...start,
  lang,
  initiationSource,
  touchPointSource,
  errorQuestions,
  bannerNumbers,
  averageVerifiedListings,
  averageUnverifiedListings,
  requests,
});

/**
 * Puts a new plan in place and brings all that hangs on it into line. If one sent photo is taken
 * out of a plan of 5 with 4 sent, the total becomes 4 and the sent list 3. The upload goes back to
 * rest, because a verdict on the former photos says nothing about the new set.
 */
const withPlan = (
  state: SelfVerificationState,
  cameraConfig: readonly SVRoomEntry[],
): SelfVerificationState => {
  const photos = photosOf(cameraConfig);
  // Compares paths and not objects: a sent photo is a copy with an `imageId` added, so it is never
  // the same object as the one in the plan.
  const isThere = ({ path }: SVPhoto): boolean => photos.some((photo) => photo.path === path);
  return {
    ...state,
    cameraConfig,
    totalImagesCount: photos.length,
    imageUploadSuccess: state.imageUploadSuccess.filter(isThere),
    imageUploadFailure: state.imageUploadFailure.filter(isThere),
    upload: NO_UPLOAD,
  };
};

/** The rooms in a language, each with the photos that it has. */
const planIn = (
  lang: SVLanguage,
  { currentListing: listingDetails, svCustomRoomConfig, cameraConfig }: SelfVerificationState,
): SVRoomEntry[] =>
  [...getSVCameraFlowConfig({ lang, listingDetails }), ...Object.values(svCustomRoomConfig)].map(
    (room, index) => ({ ...room, photos: cameraConfig[index]?.photos ?? [] }),
  );

const without = (photos: readonly SVPhoto[], { path }: SVPhoto): SVPhoto[] =>
  photos.filter((photo) => photo.path !== path);

/**
 * The order is a contract. `bannerNumbers` keeps it for the banner, and the `setLeadSummary` case
 * takes the two averages from the second and third place, so a field moved or put in before them
 * would shift those values.
 */
const SUMMARY_FIELDS = [
  'leads_multiple',
  'average_verified',
  'average_unverified',
  'rewards_earned',
  'verified_listings',
  'credits',
  'verified_once',
  'locality_listings',
  'locality_brokers',
] as const;

const reducer = createImmutableReducer<SelfVerificationState>(start, (on) => {
  // The reset comes first and the loading flag after it, as `startAnew` would otherwise set the
  // flag back to false.
  on(startVerification, (state) => ({ ...startAnew(state), landingScreenLoading: true }));
  on(verificationStarted, (state, answer) => {
    // The answer is merged before the plan is made, because `planIn` reads the listing's details
    // from the merged state. Planning from `state` would use the listing as it was before the
    // answer.
    const begun = { ...state, ...answer, landingScreenLoading: false, isSVIntiated: true };
    return { ...begun, cameraConfig: planIn(state.lang, begun) };
  });
  on(verificationNotStarted, (state) => ({ ...state, landingScreenLoading: false }));
  // Photos, token, plan and upload go; language, sources, error questions and banner numbers stay.
  // The start request is dropped by `keepRequests` on the same action.
  on(leaveVerification, (state) => startAnew(state));
  on(setTouchPointSource, (state, touchPointSource) => ({ ...state, touchPointSource }));
  on(setInitiationSource, (state, initiationSource) => ({ ...state, initiationSource }));
  // `planIn` carries photos over by position, not by name, since names may differ between
  // languages. The rooms must therefore come in the same order in each language, with the seller's
  // own after them.
  on(setSVLanguage, (state, lang) => ({ ...state, lang, cameraConfig: planIn(lang, state) }));
  on(setCurrentPosition, (state, currentPosition) => ({ ...state, currentPosition }));
  on(setCameraConfig, withPlan);
  // A name that is already in the plan, built in or added, leaves the state untouched, so the
  // existing room keeps its photos.
  on(addSVRoom, (state, { name }) => {
    if (state.cameraConfig.some((room) => room.name === name)) return state;
    const room: SVRoomEntry = { name, sampleKey: '', isRequired: false, photos: [] };
    // The room goes into both places: the plan shows it now, and `svCustomRoomConfig` lets
    // `planIn` add it again when the language changes. It has no photos yet, so the total stays as
    // it is.
    return {
      ...state,
      svCustomRoomConfig: { ...state.svCustomRoomConfig, [name]: room },
      cameraConfig: [...state.cameraConfig, room],
    };
  });
  on(svLocationChanged, (state, change) => ({ ...state, ...change }));
  // Clears failures, verdict and message but keeps the sent photos, so a second try counts on from
  // those: with 3 of 4 up, the bar begins at 75%.
  on(uploadVerification, (state) => ({
    ...state,
    imageUploadFailure: [],
    upload: { ...NO_UPLOAD, isRunning: true },
  }));
  // A photo that failed earlier and now arrives leaves the failure list in the same step, so it
  // doesn't stand in both.
  on(svPhotoUploaded, (state, { photo, imageId }) => ({
    ...state,
    imageUploadSuccess: [...state.imageUploadSuccess, { ...photo, imageId }],
    imageUploadFailure: without(state.imageUploadFailure, photo),
  }));
  // Taken out before it is added, so a photo that fails twice is listed once, at the end. The run
  // goes on, and the latest failure's message replaces the one before, even with an empty one.
  on(svPhotoFailed, (state, { photo, message = '' }) => ({
    ...state,
    upload: { ...state.upload, message },
    imageUploadFailure: [...without(state.imageUploadFailure, photo), photo],
  }));
  // Without a message of its own, the stop keeps what the last failed photo left. The status is
  // empty again, which the progress view shows as a stopped run.
  on(uploadStopped, (state, { message = state.upload.message }) => ({
    ...state,
    upload: { ...NO_UPLOAD, message },
  }));
  // Ends the run and stores the verdict in one step, so no render sees a finished upload that
  // still lacks its status.
  on(verificationFinished, (state, verdict) => ({ ...state, upload: { isRunning: false, ...verdict } }));
  on(setReportErrorImages, (state, image) => ({
    ...state,
    reportErrorImages: [...state.reportErrorImages, image],
  }));
  // Removes by identity: the action must carry the very object from the list, as an equal copy
  // matches nothing.
  on(removeErrorImage, (state, gone) => ({
    ...state,
    reportErrorImages: state.reportErrorImages.filter((image) => image !== gone),
  }));
  on(resetErrorImages, (state) => ({ ...state, reportErrorImages: [] }));
  on(setErrorQuestions, (state, errorQuestions) => ({ ...state, errorQuestions }));
  on(fetchNearbySVProperties, (state) => ({ ...state, nearbyPropertiesData: {} }));
  on(setNearbyPropertiesData, (state, nearbyPropertiesData) => ({ ...state, nearbyPropertiesData }));
  on(setLeadSummary, (state, summary) => {
    const bannerNumbers = SUMMARY_FIELDS.map((name) => numberOf(summary[name]));
    // Skips the first number and takes the next two. If the numbers begin 3, 12, 5, the verified
    // average is 12 and the unverified one 5.
    const [, averageVerifiedListings = 0, averageUnverifiedListings = 0] = bannerNumbers;
    return { ...state, bannerNumbers, averageVerifiedListings, averageUnverifiedListings };
  });
});

/**
 * The four actions tell `keepRequests` when the start request was asked, answered, failed or
 * dropped. The cases above therefore needn't touch `requests`.
 */
export const selfVerification: Slice<SelfVerificationState> = {
  reducer: keepRequests(reducer, {
    start: {
      asked: startVerification,
      came: verificationStarted,
      failed: verificationNotStarted,
      dropped: leaveVerification,
    },
  }),
  onSignOut: 'clear',
};

/**
 * Partial, since the slice or single fields of it may be absent; hence the fallback in each
 * selector.
 */
type Kept = Partial<SelfVerificationState> | undefined;
const kept = (state: State): Kept => state?.selfVerification;
/**
 * Shared constants instead of a new `{}` or `[]` in each selector. A fresh one per call would look
 * like a change to whatever compares results by reference.
 */
const { OBJECT, ARRAY } = EMPTY_STATE;

export const SVSelector = {
  getListingDetails: (state: State): SVListing => kept(state)?.currentListing ?? OBJECT,
  getLandingScreenLoading: (state: State): boolean => kept(state)?.landingScreenLoading ?? false,
  getLocationChangeData: (state: State): AnswerFields => kept(state)?.locationChangeData ?? OBJECT,
  getCurrentWatchPosition: (state: State): Partial<PhonePosition> => kept(state)?.currentPosition ?? OBJECT,
  getImageToken: (state: State): string | null => kept(state)?.token ?? null,
  getCameraConfig: (state: State): readonly SVRoomEntry[] => kept(state)?.cameraConfig ?? ARRAY,
  getTotalSVImagesCount: (state: State): number => kept(state)?.totalImagesCount ?? 0,
  getImageSuccessData: (state: State): readonly SVSentPhoto[] => kept(state)?.imageUploadSuccess ?? ARRAY,
  getImageFailureData: (state: State): readonly SVPhoto[] => kept(state)?.imageUploadFailure ?? ARRAY,
  getSelectedLanguage: (state: State): SVLanguage => kept(state)?.lang ?? 'english',
  getStartCoordinates: (state: State): SVPlace => kept(state)?.startCoordinates ?? OBJECT,
  getCreditCountData: (state: State): AnswerFields => kept(state)?.creditCount ?? OBJECT,
  getIsSVIntiated: (state: State): boolean => kept(state)?.isSVIntiated ?? false,
  getSVShareLinkValue: (state: State): string => kept(state)?.svShareLink ?? '',
  getReportErrorImages: (state: State): readonly SVErrorImage[] => kept(state)?.reportErrorImages ?? ARRAY,
  getErrorQuestions: (state: State): readonly SVErrorQuestion[] => kept(state)?.errorQuestions ?? ARRAY,
  getSVCustomRoomConfig: (state: State): Readonly<Record<string, SVRoomEntry>> =>
    kept(state)?.svCustomRoomConfig ?? OBJECT,
  getSVNearbyPropertiesData: (state: State): SelfVerificationState['nearbyPropertiesData'] =>
    kept(state)?.nearbyPropertiesData ?? OBJECT,
  getAverageVerifiedListingsValue: (state: State): number => kept(state)?.averageVerifiedListings ?? 0,
  getAverageUnverifiedListingsValue: (state: State): number => kept(state)?.averageUnverifiedListings ?? 0,
  getSVTouchPointSource: (state: State): string => kept(state)?.touchPointSource ?? '',
  getSVInitiationSource: (state: State): string => kept(state)?.initiationSource ?? '',
} as const;

/** How a verification stands. */
export const SVProgressSelectors = {
  /** Whether it could be started, and why not. */
  getStart: (state: State): Asked<{ message: string }> => kept(state)?.requests?.start ?? NOT_ASKED,
  getUpload: (state: State): SVUpload => kept(state)?.upload ?? NO_UPLOAD,
  /** For `getSVBannerTextData`, in its order. Empty until they have come. */
  getBannerNumbers: (state: State): readonly number[] => kept(state)?.bannerNumbers ?? ARRAY,
} as const;
