/*
 * Takes what a guest has told before logging in and opens the next step of posting. The answers
 * are first put in place for the upload flow, then the category, the service and a remote switch
 * decide between the native screens and the web page.
 */
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { getSelfUploadRnValue } from '../../shared/remoteSwitches';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { SELLER_URLS } from '../../shared/SELLER_URLS';
import { setUpPypFlowData } from '../../shared/setUpPypFlowData';
import type { SellerState } from '../../shared/state/SellerState';
import { PreLoginSelectors } from '../ownerPreLogin';

const { COMMERCIAL_LC, SERVICE_PG, USER_LOGIN } = SELLER_CONSTANTS;

/** A guest has told the first of their home, and goes on with the rest: in the app, or on the sellers’ site. */
export const goOnPosting =
  () =>
  (dispatch: Dispatch<SellerState>, getState: () => SellerState): void => {
    const state = getState();
    const preLoginData = PreLoginSelectors.getPreLoginData(state);
    const selfUploadData = PreLoginSelectors.getSelfUploadData(state);
    const { category, service, city } = selfUploadData;
    dispatch(
      setUpPypFlowData({
        propertyType: category,
        lookingTo: service,
        city: fieldsOf(city),
        phone: preLoginData.phone.value,
      }),
    );
    // One reason is enough for the site. A residential home for rent stays in the app only while
    // the switch is on; a commercial property goes to the site either way.
    const isForSite = category === COMMERCIAL_LC || service === SERVICE_PG || !getSelfUploadRnValue(state);
    if (!isForSite) return getSellerNavigator()?.navigate('UPLOAD_PROPERTY_STACK', { isJustBegun: true });
    // The web page gets category and service in its address, and both full records as data beside
    // it.
    return getSellerNavigator()?.navigate('PRE_LOGIN_WEBVIEW', {
      url: `${SELLER_URLS.uploadListing}?category=${category}&service=${service}`,
      screenName: USER_LOGIN,
      isLoggedIn: false,
      sendDataTowebView: { preLoginData, selfUploadData },
    });
  };
