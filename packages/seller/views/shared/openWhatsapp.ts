import { buildConfig } from '@tavreno/common/platform/buildConfig';
import { canOpenUrl, openUrl } from '@tavreno/common/platform/openUrl';
import { isIos } from '@tavreno/common/platform/platform';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import { TOAST_MESSAGES } from '@tavreno/common/shared/strings/TOAST_MESSAGES';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';

const { WHATSAPP_APP_STORE_URL, WHATSAPP_PLAY_STORE_URL } = buildConfig;

/** A chat with this number, with a text to send. Who hasn't got WhatsApp is led to where it can be had. */
export const openWhatsapp = async (
  phone: string,
  dispatch: (toast: FluxAction) => unknown,
  text = '',
): Promise<void> => {
  const link = `whatsapp://send?${text && `text=${encodeURI(text)}&`}phone=${phone}`;
  const store = isIos() ? WHATSAPP_APP_STORE_URL : WHATSAPP_PLAY_STORE_URL;
  try {
    await openUrl((await canOpenUrl(link)) ? link : store);
  } catch {
    dispatch(showNewToast(TOAST_MESSAGES.SOMETHING_WENT_WRONG));
  }
};
