/*
 * Lets a guest post a property on a web page inside the app and takes over the login made there.
 * Messages from the page are read in hear, which passes on events, logs in, shows a popup or
 * resets the front screen. A login joins the page's token with the name and phone the app already
 * had, and its success clears the upload form and lays the home beneath. Going back steps through
 * the page first and then offers help before leaving.
 */
import { useRef, useState } from 'react';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { textOf, fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { showNewAdvancedToast } from '@tavreno/common/ui/toasts/toastActions';
import { WebPage } from '@tavreno/common/ui/webPage/WebPage';
import { initWebViewLoginSeller } from '../../accounts/sellerLoginActions';
import { sendOwnerBranchIoUploadEvent } from '../../packages/sendOwnerBranchIoUploadEvent';
import { trackEvent } from '../../shared/analytics';
import { ExitIntentPopup } from '../../shared/ExitIntentPopup';
import { layHomeBeneath } from '../../shared/layHomeBeneath';
import { showModal } from '../../shared/modalBox';
import { openFrontWith } from '../../shared/resets';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { EA, EC, HOOKS_NAME } from '../../shared/sellerEvents';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { storeGetState } from '../../shared/storeHolder';
import { UserSelectors } from '../../shared/UserSelectors';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { forgetUploadForm } from '../../UploadProperty/state/uploadPropertyActions';
import { PosingAsOwnerPopup } from './PosingAsOwnerPopup';
import { passOnBranchEvent, readPageMessage } from './readPageMessage';
import { createPreLoginSetUp } from './setUpScripts';
import { useSitePage } from './useSitePage';
import { WebViewHeader } from './WebViewHeader';
import type { PreLoginData, PreLoginWebViewParams } from './webViewRoutes';

const {
  BRANCH_EVENT,
  ERROR_MESSAGE,
  NONE,
  REPOST_FINISH,
  SELLER_POSING_AS_OWNER,
  UPLOAD_LISTINGS,
  WEB_VIEW_AUTH_TOKEN,
} = SELLER_CONSTANTS;

/** Who has logged in on the page, as they have told the app before. Nobody, where something is missing. */
const readLogin = (login_auth_token: string, { name, phone }: PreLoginData = {}) => {
  // '+91' stands in only for a missing code. An empty one is kept and refused on the next line.
  const code = phone?.countryData?.country_code ?? '+91';
  if (!login_auth_token || !phone?.value || !code) return undefined;
  // The number is the code followed directly by the value: '+91' and '12345' give '+9112345'. A
  // missing or empty name becomes 'User'.
  return { login_auth_token, profileData: { phoneNumber: code + phone.value, firstName: name || 'User' } };
};

/** A guest posts their property on our web site, and logs in there. */
export const PreLoginWebViewScreen = ({
  route: { params },
}: {
  route: { params: PreLoginWebViewParams };
}) => {
  const { url, screenName, isLoggedIn, loginId = '', sendDataTowebView = {} } = params;
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  // Built once from the first params, so that drawing the screen again gives the page the same
  // set-up.
  const [setUp] = useState(() => createPreLoginSetUp(params));
  // A ref changes at once, so a second token arriving before the store knows of the login is
  // already refused.
  const hasLoggedIn = useRef(false);
  const { page, isActive, isFurther, noteAddress } = useSitePage(params);

  // Without selfUploadData the category stays undefined, and the event is sent all the same.
  const tellOfPage = (): void => {
    const { category, service = '' } = sendDataTowebView.selfUploadData ?? {};
    sendOwnerBranchIoUploadEvent();
    trackEvent(EC.PYP, EA.PROPERTY_OPENED, {
      property_type: category,
      service_type: service,
      login_state: isLoggedIn,
      screen_name: screenName,
      city: storeGetState()?.common.city.city,
    });
  };

  /** The login comes with the property, which is posted. */
  const finish = (): void => {
    // Runs as the login's success callback, so a login that fails leaves the upload form in the
    // store.
    dispatch(forgetUploadForm());
    layHomeBeneath();
  };

  /** Only a guest, and only once: else the page could put somebody else in the seller’s place. */
  const logIn = (token: string): void => {
    if (hasLoggedIn.current || UserSelectors.getIsLoggedIn(storeGetState())) return;
    // The page supplies only the token. Name and phone come from the screen's params, so without a
    // phone there no token leads to a login.
    const login = readLogin(token, sendDataTowebView.preLoginData);
    if (!login) return void dispatch(showNewAdvancedToast({ message: ERROR_MESSAGE, longTimeToast: true }));
    // Set only after the login could be read: a message with a missing token shows the toast and
    // leaves room for another try. Once set, it stays for as long as the screen is mounted.
    hasLoggedIn.current = true;
    dispatch(initWebViewLoginSeller({ ...login, onLoginSuccessNavigate: finish }));
  };

  const hear = (message: string): void => {
    // Types that match none of the branches are ignored.
    const { type, payload } = readPageMessage(message);
    if (type === BRANCH_EVENT) passOnBranchEvent(payload);
    // The page wraps it once more.
    else if (type === WEB_VIEW_AUTH_TOKEN) logIn(textOf(fieldsOf(payload.payload).login_auth_token));
    else if (type === SELLER_POSING_AS_OWNER) showModal({ renderedComponent: () => <PosingAsOwnerPopup /> });
    else if (type === REPOST_FINISH) openFrontWith({ source: HOOKS_NAME.WEB_VIEW_BACK });
  };

  const leave = (): void => {
    // With nothing beneath this screen there is no way back inside the navigator, so the native
    // side is asked to open the home search.
    if (navigation.canGoBack()) backPress(navigation);
    else NewBridgeModule.sendNavigationEvent({ action: 'navigateToHomeSearch' });
  };
  const offerHelp = (): void => {
    // The same label goes to the popup and to the close event, so that the two can be matched.
    const label = { preLoginId: loginId, screen: 'PRE_LOGIN_WEBVIEW', cta: NONE };
    trackEvent(EC.PYP, EA.PROPERTY_BACK_CLICKED);
    showModal({
      renderedComponent: () => <ExitIntentPopup label={label} />,
      // The close is tracked whatever caused it, but only the user's own closing leaves the
      // screen.
      onModalClose: (byUser) => {
        trackEvent(EC.OWNER_LISTING_EXIT_POPUP, EA.CLOSE, label);
        // A link that arrives closes it too, and opens its own page.
        if (byUser) leave();
      },
    });
  };
  const goBack = (): void => {
    // Help is offered when the page has no step back to take, and also when there is no page yet
    // to ask.
    if (!page.current?.goBack()) offerHelp();
  };

  return (
    <Screen
      header={
        <WebViewHeader onBack={goBack} onClose={isFurther ? offerHelp : undefined} title={UPLOAD_LISTINGS} />
      }
      loading={!isActive}
      onBack={goBack}
      scroll={false}
      testID="preLoginWebView"
    >
      <WebPage
        ref={page}
        onAddress={noteAddress}
        onLoaded={tellOfPage}
        onMessage={hear}
        setUp={setUp}
        url={url}
      />
    </Screen>
  );
};
