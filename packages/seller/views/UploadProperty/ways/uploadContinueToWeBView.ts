/*
 * Decides where posting goes on after the first step, from one reading of the store. If the web
 * form isn’t needed, the caller’s callback opens the next step. Otherwise a web view opens with
 * category and service in its URL and the city added in the data sent along: after a permission
 * request for owners who are logged in, at once for guests, whose name and phone go with it.
 */
import { APP_CONSTANTS } from '@tavreno/common/shared/constants/APP_CONSTANTS';
import { requestPermission } from '@tavreno/common/ui/permissions/requestPermission';
import { commercialStart } from '../../accounts/owner/basicDetails';
import { PreLoginSelectors } from '../../accounts/ownerPreLogin';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { SELLER_URLS } from '../../shared/SELLER_URLS';
import { storeGetState } from '../../shared/storeHolder';
import { UserSelectors } from '../../shared/UserSelectors';
import { BasicDetailsSelectors } from '../state/BasicDetailsSelectors';
import { isForWebForm } from '../state/resume';
import { getPhoneNumberFromPreLoginFlow, getPreLoginUserName } from '../state/uploadPropertySelectors';
import { UPLOAD_WEB_PAGE } from './UPLOAD_WEB_PAGE';

const { COMMERCIAL_LC, OWNER } = SELLER_CONSTANTS;
const INDIA = { country_code: '+91', id: 1, name: 'India', url_name: 'in' };

/** After the first step: a commercial property or a PG goes on in the web form, a home by `openNextStep`. */
export const uploadContinueToWeBView = (openNextStep: () => void): void => {
  const state = storeGetState();
  if (!isForWebForm(state)) return openNextStep();
  const category = BasicDetailsSelectors.getPropertyCategoryBD(state);
  const service = BasicDetailsSelectors.getLookingToBD(state);
  const city = BasicDetailsSelectors.getSearchCityBD(state);
  const type = BasicDetailsSelectors.getCommPropertyTypeBD(state);
  const url = `${SELLER_URLS.uploadListing}?category=${category}&service=${service}`;
  const selfUploadData = { city, service, category };

  if (UserSelectors.getIsLoggedIn(state)) {
    // `screenData` is there only for a commercial property whose type is chosen. Otherwise the
    // empty object adds no key at all.
    const screenData = category === COMMERCIAL_LC && type ? { screenData: commercialStart(type) } : {};
    const sendDataTowebView = { selfUploadData: { ...selfUploadData, nativeSU: 'true', ...screenData } };
    const open = (): void =>
      getSellerNavigator()?.navigate('SELLER_WEBVIEW_SCREEN', { ...UPLOAD_WEB_PAGE, url, sendDataTowebView });
    const { ANDROID_WEBIVEW_PERMISSIONS, WEBIVEW_PERMISSION_DENY_MESSAGE } = APP_CONSTANTS;
    // No callback for a refusal is handed over here, unlike after a post.
    void requestPermission(open, ANDROID_WEBIVEW_PERMISSIONS, WEBIVEW_PERMISSION_DENY_MESSAGE);
    return undefined;
  }
  const number = getPhoneNumberFromPreLoginFlow(state);
  const { value: typed, countryData } = PreLoginSelectors.getPreLoginData(state).phone;
  // The chosen country belongs to the number typed with it. If the number in use is a different
  // one, or the country has no code, INDIA with +91 is sent, whatever `countryData` says.
  const country = number === typed && countryData.country_code ? countryData : INDIA;
  const preLoginData = {
    profile_type: OWNER,
    name: getPreLoginUserName(state),
    phone: { value: number, countryData: country },
    step: 'PRE_LOGIN_MORE_INFO',
    isPreLoginUserSU: true,
    formType: OWNER,
  };
  return getSellerNavigator()?.navigate('PRE_LOGIN_WEBVIEW', {
    url,
    loginId: '',
    sendDataTowebView: { preLoginData, selfUploadData },
  });
};
