import { nativeModule } from './nativeModule';

export interface PictureSheet {
  sharePicture(title: string, address: string): Promise<unknown>;
}

/** The page shows the picture in its share sheet. */
export const sharePicture = async (title: string, picture: string): Promise<void> => {
  const sheet = nativeModule<PictureSheet>('ShareSheet');
  if (!sheet) throw new Error('This page can’t share');
  await sheet.sharePicture(title, `data:image/png;base64,${picture}`);
};
