/*
 * Shows a seller's web page and reacts to its addresses and messages. What the page opens with is
 * fixed at the first render, while refs note what it reports later. Certain addresses mean that
 * its task is done and reset the front screen, once; verification is only noted, and decides
 * whether the listings are refreshed in the callback given to useSitePage. Back goes through the
 * page's own steps first, then through leave, which picks the home, the exit popup or the previous
 * screen.
 */
import { useRef, useState } from 'react';
import CirclePlay from 'lucide-react-native/icons/circle-play';
import { StyleSheet } from 'react-native';
import { readLink } from '@tavreno/common/frame/links/readLink';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { WebPage } from '@tavreno/common/ui/webPage/WebPage';
import { refreshBrokerPackages } from '../../packages/brokerShop/refreshBrokerPackages';
import { trackEvent } from '../../shared/analytics';
import { ExitIntentPopup } from '../../shared/ExitIntentPopup';
import { HomeSelectors } from '../../shared/home';
import { showModal } from '../../shared/modalBox';
import { setNavFromDeeplink } from '../../shared/navFromDeeplink';
import { openFrontWith } from '../../shared/resets';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { EA, EC, HOOKS_NAME } from '../../shared/sellerEvents';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { storeGetState } from '../../shared/storeHolder';
import { UserSelectors } from '../../shared/UserSelectors';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { forgetUploadForm } from '../../UploadProperty/state/uploadPropertyActions';
import { getFinalUrl } from './getFinalUrl';
import { openFeedbackModal } from './ListingFeedback';
import { passOnBranchEvent, readPageMessage } from './readPageMessage';
import { refreshListings } from './refreshListings';
import { createSellerSetUp } from './setUpScripts';
import { UploadTutorialTooltip } from './UploadTutorialTooltip';
import { useSitePage } from './useSitePage';
import { WebViewHeader } from './WebViewHeader';
import type { SellerWebViewParams } from './webViewRoutes';

const {
  BRANCH_EVENT,
  SELF_VERIFIED,
  ASK_FOR_FEEDBACK,
  CLOSE_WEBVIEW,
  NONE,
  ONBOARDING_VIEW_SOURCE,
  SELF_VERIFICATION,
  TUTORIAL,
  UPLOAD_LISTINGS,
  WEBVIEW_SOURCE_ADD_ADVANCED_DETAILS,
  WEBVIEW_SOURCE_ADD_LISTING,
  WEBVIEW_SOURCE_BROKER_PACKAGES,
  WEBVIEW_SOURCE_EDIT_LISTINGS,
  WEBVIEW_SOURCE_VERIFY_NOW,
} = SELLER_CONSTANTS;

/** What was opened from here changes listings. */
const EDITS: readonly unknown[] = [
  WEBVIEW_SOURCE_ADD_LISTING,
  WEBVIEW_SOURCE_ADD_ADVANCED_DETAILS,
  WEBVIEW_SOURCE_VERIFY_NOW,
  WEBVIEW_SOURCE_EDIT_LISTINGS,
];
/**
 * Counts 0, 1 and 2 still show the tooltip; at 3 it stays away. UploadTutorialTooltip adds one
 * each time it is closed.
 */
const TOOLTIP_LIMIT = 3;

const goHome = (): void => openFrontWith({ source: HOOKS_NAME.WEB_VIEW_BACK });

/** What the page is opened with. It stays so, whatever the store learns meanwhile. */
const createPage = (params: SellerWebViewParams) => {
  // Read straight from the store without subscribing, as a later token must not change the page
  // that is open.
  const loginAuthToken = UserSelectors.getLoginAuthToken(storeGetState());
  // With useUrl the address is taken as it is; otherwise getFinalUrl adds the query. Without a
  // token no header object is passed at all.
  return {
    url: params.useUrl ? params.url : getFinalUrl(params, loginAuthToken),
    html: params.htmlContent,
    headers: loginAuthToken ? { loginAuthToken } : undefined,
    setUp: createSellerSetUp(params, loginAuthToken),
    knowsPosition: params.screenName === SELF_VERIFICATION,
  };
};

/**
 * The icon is only 16 high, so hitSlop widens the area that takes a press by 8 on each side.
 */
const TutorialButton = () => {
  const navigation = useSellerNavigation();
  return (
    <PressArea hitSlop={8} onPress={() => navigation.navigate('SELLER_VIDEO_SCREEN')} style={styles.tutorial}>
      <CirclePlay color={ROLES.light.accent} size={16} />
      <RoleText style={styles.underlined} tone="accent">
        {TUTORIAL}
      </RoleText>
    </PressArea>
  );
};

/** A page of our web sites, which knows who is logged in. Any other page learns nothing. */
export const SellerWebViewScreen = ({ route }: { route: { params?: SellerWebViewParams } }) => {
  // Opened without params, the screen has an empty title and counts as no upload.
  const params = route.params ?? {};
  const { title = '', source, fromScreen, handleBackPress, isMortgageUser } = params;
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  const isOwner = useSellerSelector(UserSelectors.getIsOwner);
  const userUuid = useSellerSelector(UserSelectors.getUserUuid);
  const showsTutorial = useSellerSelector(HomeSelectors.getShowTutorial);
  // All three must hold: the tooltips are switched on, this one isn't marked as shown, and the
  // limit isn't reached. Closing it changes the last two.
  const pointsAtTutorial = useSellerSelector(
    (state) =>
      HomeSelectors.getShowTutorialVideoTooltips(state) &&
      !HomeSelectors.getIsUploadListingTooltipShown(state) &&
      HomeSelectors.getUploadListingTooltipCount(state) < TOOLTIP_LIMIT,
  );
  // The initializer runs on the first render only, so new params or a login in the store don't
  // load the page anew and lose what was typed there.
  const [opened] = useState(() => createPage(params));
  // A ref, because the callback below must see the value at the moment it runs, not the one from
  // the render that created it.
  const isVerified = useRef(false);
  const isDone = useRef(false);
  const { page, isActive, isFurther, noteAddress } = useSitePage(params, () => {
    // Two ways lead to a refresh: a source that edits listings, or a page that has reported a
    // verification, whatever its source.
    if (EDITS.includes(source) || isVerified.current) dispatch(refreshListings(params.edited));
    if (source === WEBVIEW_SOURCE_BROKER_PACKAGES) dispatch(refreshBrokerPackages);
  });
  // Recognised by the title alone. It decides on the tutorial, the exit popup and the clearing of
  // the upload form.
  const isUpload = title === UPLOAD_LISTINGS;

  const offerHelp = (): void => {
    const label = { profile_id: userUuid, screen: title, screen_name: title, cta: NONE };
    showModal({
      renderedComponent: () => <ExitIntentPopup label={label} />,
      // Each close is tracked, but only one by the user goes back, so other navigation that closed
      // the popup isn't disturbed.
      onModalClose: (byUser) => {
        trackEvent(EC.OWNER_LISTING_EXIT_POPUP, EA.CLOSE, label);
        if (byUser) backPress(navigation);
      },
    });
  };

  const leave = (): void => {
    // While this flag is set, navigateToDashboardOrUploadForm leads nobody away from the home, so
    // it is cleared before any of the ways out.
    setNavFromDeeplink(false);
    // Comes first, so an owner's upload opened from onboarding goes home without the exit popup.
    // Here handleBackPress is only tested, not called.
    if (fromScreen === ONBOARDING_VIEW_SOURCE && !handleBackPress) goHome();
    else if (isOwner && isUpload) offerHelp();
    else backPress(navigation);
  };
  const goBack = (): void => {
    // A page that took a step back itself ends it here; otherwise the screen is left.
    if (!page.current?.goBack()) leave();
  };

  /** Some pages say by their address that they are done. */
  const follow = (address: string): void => {
    noteAddress(address);
    // A mortgage user's page ends with the closing parameter set to true. For others the path must
    // contain '/dashboard' and the address 'mortgage' nowhere: '/owner/dashboard' ends the visit,
    // '/mortgage/dashboard' doesn't.
    const isAtEnd = isMortgageUser
      ? address.includes(`${CLOSE_WEBVIEW}=true`)
      : readLink(address).path.includes('/dashboard') && !address.includes('mortgage');
    // More than one address may match while the page moves on. Only the first may reset the front
    // screen, and isDone is set before that happens.
    if (!isAtEnd || isDone.current) return;
    isDone.current = true;
    if (isUpload) dispatch(forgetUploadForm());
    if (isMortgageUser) openFrontWith({ screen: 'MORTGAGE_TAB' });
    else goHome();
  };

  const hear = (message: string): void => {
    const { type, payload } = readPageMessage(message);
    if (type === BRANCH_EVENT) passOnBranchEvent(payload);
    else if (type === SELF_VERIFIED) isVerified.current = true;
    else if (type === ASK_FOR_FEEDBACK) openFeedbackModal();
  };

  return (
    <Screen
      header={
        <WebViewHeader onBack={goBack} onClose={isFurther ? leave : undefined} title={title}>
          {isUpload && showsTutorial && <TutorialButton />}
        </WebViewHeader>
      }
      loading={!isActive}
      onBack={goBack}
      scroll={false}
      testID="sellerWebView"
    >
      {isUpload && pointsAtTutorial && <UploadTutorialTooltip />}
      <WebPage {...opened} ref={page} onAddress={follow} onMessage={hear} />
    </Screen>
  );
};

const styles = StyleSheet.create({
  tutorial: { flexDirection: 'row', alignItems: 'center', columnGap: 6 },
  underlined: { textDecorationLine: 'underline' },
});
