import { nativeModule } from './nativeModule';

export interface SharedLink {
  title: string;
  message: string;
  url: string;
  /** Over the apps to choose from, on Android. The title, by default. */
  chooserTitle?: string;
}

interface ShareSheet {
  share(link: SharedLink): Promise<boolean | void> | boolean | void;
}

/** The page shows the share sheet, and may tell that it was closed. */
export const share = async (link: SharedLink): Promise<boolean> => {
  const sheet = nativeModule<ShareSheet>('ShareSheet');
  if (!sheet) throw new Error('This page can’t share');
  return (await sheet.share(link)) !== false;
};
