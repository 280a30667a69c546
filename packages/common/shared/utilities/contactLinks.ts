import { canOpenUrl, openUrl } from '../../platform/openUrl';

/** A phone without a mail app or a dialler does nothing. */
const openIfPossible = async (url: string): Promise<void> => {
  try {
    if (await canOpenUrl(url)) await openUrl(url);
  } catch {
    // Not even the question could be asked: the same as no.
  }
};

/** People's names get into subjects, and an unescaped "&" would start another field of the mail. */
export const launchEmail = (address: string, subject: string): Promise<void> =>
  openIfPossible(`mailto:${address}?subject=${encodeURIComponent(subject)}`);

export const onCallClick = (phone: string | number) => (): Promise<void> => openIfPossible(`tel:${phone}`);

const OPENS = 9 * 60 + 30;
const CLOSES = 18 * 60 + 30;

/** Whether somebody picks up the support phone: Monday to Saturday, by the device's clock. */
export const showCallOption = (): boolean => {
  const now = new Date();
  const minute = now.getHours() * 60 + now.getMinutes();
  return now.getDay() !== 0 && minute >= OPENS && minute <= CLOSES;
};
