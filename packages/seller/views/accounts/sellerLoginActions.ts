import { createAction } from '@reduxjs/toolkit';

interface PageLogin {
  login_auth_token: string;
  profileData: { phoneNumber: string; firstName: string };
  onLoginSuccessNavigate: () => void;
}

/** A guest has logged in on a page of the sellers’ site. */
export const initWebViewLoginSeller = createAction<PageLogin>('WEB_VIEW_LOGIN_SELLER');
