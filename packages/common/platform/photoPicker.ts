import { nativeModule } from './nativeModule';

/** A photo that the person has taken or chosen. */
export interface PickedPhoto {
  /** Of a copy that lasts as long as the app runs. */
  uri: string;
  name: string;
  /** As the web names kinds of files: "image/jpeg". */
  type: string;
  /** In bytes. */
  size?: number;
  width?: number;
  height?: number;
}

export type PhotoSource = 'camera' | 'gallery';

/**
 * The host's own picker. It asks for the permission that it needs, and gives copies that are drawn anew: upright, and
 * without what a camera writes into a photo, first of all the place where it was taken.
 */
export interface PhotoPickerModule {
  /** Nothing when the person picks none. Rejects with the code "REFUSED" when they or their phone don’t allow it. */
  pickPhotos(from: PhotoSource, most: number): Promise<PickedPhoto[] | null>;
}

/** The phone doesn’t let the app at its camera or its photos. */
export class PhotoRefused extends Error {
  override name = 'PhotoRefused';
}

const isRefusal = (error: unknown): boolean => (error as { code?: unknown } | null)?.code === 'REFUSED';

/** Opens the phone’s camera or its photos. The list is empty when the person picks nothing. */
export const pickPhotos = async (from: PhotoSource, most = 1): Promise<PickedPhoto[]> => {
  const picker = nativeModule<PhotoPickerModule>('PhotoPicker');
  if (!picker) throw new Error('PhotoPicker not found');
  try {
    const photos = (await picker.pickPhotos(from, most)) ?? [];
    return photos.slice(0, most);
  } catch (error) {
    if (isRefusal(error)) throw new PhotoRefused(`The phone refuses its ${from}`);
    throw error;
  }
};
