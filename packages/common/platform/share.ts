import { Share } from 'react-native';
import { isIos } from './platform';

export interface SharedLink {
  title: string;
  message: string;
  url: string;
  /** Over the apps to choose from, on Android. The title, by default. */
  chooserTitle?: string;
}

/** Opens the phone's share sheet. False when nothing was shared, which only iOS tells. */
export const share = async ({ title, message, url, chooserTitle = title }: SharedLink): Promise<boolean> => {
  // Android's sheet has no place for a link beside the text. An empty link would be the app's own folder to iOS.
  const content = isIos()
    ? { title, message, url: url || undefined }
    : { title, message: `${message}\n${url}`.trim() };
  const { action } = await Share.share(content, { dialogTitle: chooserTitle, subject: title });
  return action !== Share.dismissedAction;
};
