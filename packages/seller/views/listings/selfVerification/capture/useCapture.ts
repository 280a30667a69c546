import { useEffect, useRef } from 'react';
import type { Label } from '@tavreno/common/frame/analytics/createTracker';
import { takePhoto, type TakenPhoto } from '@tavreno/common/platform/camera';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { deleteFile, readFileData } from '@tavreno/common/platform/photoFiles';
import { readPhotoMetadata } from '@tavreno/common/platform/photoMetadata';
import { isAndroid } from '@tavreno/common/platform/platform';
import type { PhonePosition } from '@tavreno/common/platform/position';
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { reportNonFatalError } from '../../../shared/nonFatalReports';
import { SV_ACTIONS } from '../../../shared/sellerEvents';
import type { SVPhoto, SVPlace } from '../selfVerificationActions';
import { sendSVEvents } from '../sendSVEvents';
import { isWithinRadius } from './svUtils';

/** Above this size, in points of the picture, a photo is made smaller. */
const LARGE = { width: 1280, height: 720 };
const SHRINK = 0.9;
const QUALITY = 90;

/** A sharp picture has more, … */
const LEAST_SHARPNESS = 30;
/** … and one in good light lies between. */
const LEAST_LIGHT = 50;
const MOST_LIGHT = 170;

/** A photo that isn't good enough, and why. */
export interface RetakeRequest {
  readonly photoData: SVPhoto;
  readonly orientation: string;
  readonly isBlur: boolean;
  readonly isBright: boolean;
  readonly isDull: boolean;
}

export interface CaptureScreen {
  /** The name of the room that is photographed. */
  roomType: string;
  orientation: string;
  startCoordinates: SVPlace;
  currentPosition: Partial<PhonePosition>;
  eventRecord: Label;
  onProcessing: (isProcessing: boolean) => void;
  onRetake: (request: RetakeRequest) => void;
  onAccept: (photo: SVPhoto) => void;
  onLocationFail: () => void;
  /** No photo came. */
  onFailure?: () => void;
}

const readMetadata = async (path: string): Promise<AnswerFields> => {
  try {
    return await readPhotoMetadata(path);
  } catch (error) {
    const errorMsg = `Error in getting image metadata: ${(error as Error).message}`;
    reportNonFatalError({ errorMsg });
    return {};
  }
};

const isLarge = ({ width, height }: TakenPhoto): boolean => height >= LARGE.height || width >= LARGE.width;

/** The path of a smaller copy, in place of the camera's file. Without one the camera's own stays. */
const makeSmaller = async (photo: TakenPhoto): Promise<string> => {
  const smaller = await NewBridgeModule.resizeImage(
    photo.path,
    Math.floor(SHRINK * photo.width),
    Math.floor(SHRINK * photo.height),
    QUALITY,
  );
  if (!smaller) return photo.path;
  if (smaller !== photo.path) await deleteFile(photo.path);
  return smaller;
};

/** Other kinds of addresses stand for themselves. */
const urlOf = (path: string): string => (/^[a-z]+:/.test(path) ? path : `file://${path}`);

/** What is wrong with the picture, if anything. */
const lookAt = async (url: string): Promise<Omit<RetakeRequest, 'photoData' | 'orientation'> | undefined> => {
  const sharpness = await NewBridgeModule.calculateBlur(url);
  const light = await NewBridgeModule.calculateBrightness(url);
  const found = {
    isBlur: sharpness < LEAST_SHARPNESS,
    isBright: light > MOST_LIGHT,
    isDull: light < LEAST_LIGHT,
  };
  return found.isBlur || found.isBright || found.isDull ? found : undefined;
};

/** Nobody hears of the photo once the camera has been left. */
const capture = async (screen: CaptureScreen, isOpen: () => boolean): Promise<void> => {
  const { roomType, orientation, startCoordinates, currentPosition, eventRecord } = screen;
  const { latitude, longitude, accuracy } = currentPosition.coords ?? {};
  let path = '';
  let isKept = false;
  try {
    const taken = await takePhoto();
    path = taken?.path ?? '';
    const metadata = await readMetadata(path);
    if (path) screen.onProcessing(true);
    if (taken && path && isAndroid() && isLarge(taken)) path = await makeSmaller(taken);
    const url = urlOf(path);
    const photo: SVPhoto = {
      ...(await readFileData(url)),
      path: url,
      roomType,
      metadata,
      takenAt: Date.now(),
      takenIn: { latitude, longitude },
    };
    if (!isOpen()) return;
    sendSVEvents(SV_ACTIONS.CAMERA_CLICK, eventRecord);
    if (!isWithinRadius(startCoordinates, { latitude, longitude, accuracy }, eventRecord)) {
      sendSVEvents(SV_ACTIONS.EXIT_FLOW_LOCATION_NEXT, eventRecord);
      screen.onProcessing(false);
      return screen.onLocationFail();
    }
    const flaws = isAndroid() ? await lookAt(url) : undefined;
    if (!isOpen()) return;
    isKept = true;
    if (flaws) screen.onRetake({ photoData: photo, orientation, ...flaws });
    else screen.onAccept(photo);
  } catch (error) {
    if (!isOpen()) return;
    sendSVEvents(SV_ACTIONS.SV_ERRORS_REPORTING, { ...eventRecord, error: (error as Error).message });
    screen.onProcessing(false);
    screen.onFailure?.();
  } finally {
    // Nobody sees it any more.
    if (path && !isKept) deleteFile(path).catch(() => {});
  }
};

/**
 * The camera screen's shutter: takes a photo, and tells the screen whether it counts. While one is being taken, further
 * presses are ignored. The file of a photo that must be taken again is for the screen to delete.
 */
export const useCapture = (screen: CaptureScreen): (() => Promise<void>) => {
  const isRunning = useRef(false);
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => void (isOpen.current = false);
  }, []);
  return async () => {
    // Without a position nobody could say whether the photo counts.
    if (isRunning.current || !screen.currentPosition.coords) return;
    isRunning.current = true;
    try {
      await capture(screen, () => isOpen.current);
    } finally {
      isRunning.current = false;
    }
  };
};
