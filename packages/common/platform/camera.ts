import { nativeModule } from './nativeModule';
import { askForPermissions } from './permissions';
import { isAndroid } from './platform';

/** A file on the phone. */
export interface TakenPhoto {
  path: string;
  width: number;
  height: number;
}

/** The host's own camera, which `CameraArea` shows. */
export interface CameraModule {
  /** Asks the person, if they weren't yet. Android has its own way to ask. */
  requestAccess(): Promise<'granted' | 'denied'>;
  /** Of what the camera shows. Rejects while no `CameraArea` stands. */
  takePhoto(): Promise<TakenPhoto | null>;
}

export const askForCamera = async (): Promise<'granted' | 'denied'> => {
  if (isAndroid()) return (await askForPermissions(['android.permission.CAMERA'])) ? 'granted' : 'denied';
  return (await nativeModule<CameraModule>('Camera')?.requestAccess()) ?? 'denied';
};

export const takePhoto = async (): Promise<TakenPhoto | null> => {
  const camera = nativeModule<CameraModule>('Camera');
  if (!camera) throw new Error('Camera not found');
  return camera.takePhoto();
};
