import { createAction } from '@reduxjs/toolkit';
import type { Label } from '@tavreno/common/frame/analytics/createTracker';

/** Does this number get our messages in WhatsApp? */
export const checkOptinStatus = createAction<{
  phone?: string;
  /** Who doesn't get them is to have them from now on. */
  isWhatsappOptinEnabled?: boolean;
  /** It is asked on the way of a login, which analytics hears of with the answer. */
  dispatchLoginSuccessEvent?: boolean;
  analyticsData?: Label;
}>('CHECK_OPTIN_STATUS');

export const enableWhatsappOptIn = createAction<{ onSuccess?: () => void } | undefined>(
  'ENABLE_WHATSAPP_OPT_IN',
);

/** With the sealed text of a link from WhatsApp. Anybody can send one: it counts only for who has asked for it. */
export const loginWithWhatsapp = createAction<{ encryptedData: string }>('LOGIN_WITH_WHATSAPP');
