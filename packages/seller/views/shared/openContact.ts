import type { FluxAction } from '@tavreno/common/frame/state/action';
import { canOpenUrl, openUrl } from '@tavreno/common/platform/openUrl';
import { isIos } from '@tavreno/common/platform/platform';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';

/** Numbers come with or without the country's code, and with blanks. */
const internationalNumber = (phone: string): string => {
  const digits = phone.replace(/\D/g, '').replace(/^0+/, '');
  return digits.length === 10 ? `91${digits}` : digits;
};

export const callLink = (phone: string): string => `tel:+${internationalNumber(phone)}`;

export const whatsappLink = (phone: string, text = ''): string =>
  `whatsapp://send?phone=${internationalNumber(phone)}${text && `&text=${encodeURIComponent(text)}`}`;

/** Each system has its own mark before the text. */
export const smsLink = (phone: string, text: string): string =>
  `sms:+${internationalNumber(phone)}${isIos() ? '&' : '?'}body=${encodeURIComponent(text)}`;

export const mailLink = (address: string, subject = ''): string =>
  `mailto:${encodeURIComponent(address).replace('%40', '@')}${subject && `?subject=${encodeURIComponent(subject)}`}`;

/** Opens the phone's own app to reach somebody, and tells whether it has. Else the seller reads why nothing happens. */
export const openContact = async (
  link: string,
  dispatch: (toast: FluxAction) => unknown,
  failure = 'Unable to proceed ahead',
): Promise<boolean> => {
  try {
    if (await canOpenUrl(link)) {
      await openUrl(link);
      return true;
    }
  } catch {
    // Not even the question could be asked: the same as no.
  }
  dispatch(showNewToast(failure));
  return false;
};
