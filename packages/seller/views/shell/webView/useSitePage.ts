import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { clearCookies } from '@tavreno/common/platform/cookies';
import { isAndroid } from '@tavreno/common/platform/platform';
import { whenIdle } from '@tavreno/common/platform/whenIdle';
import { APP_CONSTANTS } from '@tavreno/common/shared/constants/APP_CONSTANTS';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { requestPermission } from '@tavreno/common/ui/permissions/requestPermission';
import type { PageHandle } from '@tavreno/common/ui/webPage/pageFrameProps';
import { trackEvent } from '../../shared/analytics';
import { SCREENS } from '../../shared/SCREENS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics } from '../../shared/sellerEvents';
import { storeGetState } from '../../shared/storeHolder';
import { UserSelectors } from '../../shared/UserSelectors';
import type { SellerWebViewParams } from './webViewRoutes';

const { SELF_VERIFICATION, PROPERTY_VALUATION, HELP_CENTRE } = SELLER_CONSTANTS;
const { EVENT_CATEGORY, EVENT_ACTION } = Analytics;
const {
  ANDROID_WEBIVEW_PERMISSIONS,
  WEBIVEW_PERMISSION_DENY_MESSAGE,
  ANDROID_CAMERA_PERMISSIONS,
  IMAGE_PERMISSION_DENY_MESSAGE,
} = APP_CONSTANTS;

/** Nobody takes photos for these. */
const WEBVIEW_NO_PERMISSION_SCREENS: readonly string[] = [
  '',
  PROPERTY_VALUATION,
  HELP_CENTRE,
  SCREENS.INSIGHTS_SCREEN,
];

/** iOS asks by itself, once a page wants to take a photo. */
const askForPermissions = (screenName: string): void => {
  if (!isAndroid()) return;
  const ask = (permissions: readonly string[], message: string): void =>
    void requestPermission(EMPTY_STATE.METHOD, permissions, message);
  if (screenName === SELF_VERIFICATION) ask(ANDROID_WEBIVEW_PERMISSIONS, WEBIVEW_PERMISSION_DENY_MESSAGE);
  else if (!WEBVIEW_NO_PERMISSION_SCREENS.includes(screenName))
    ask(ANDROID_CAMERA_PERMISSIONS, IMAGE_PERMISSION_DENY_MESSAGE);
};

type Opened = Pick<SellerWebViewParams, 'url' | 'screenName' | 'gaData'>;

/** How a page of the sites begins and ends in the app. `onLeft` follows it, however it was left. */
export const useSitePage = ({ url, screenName = '', gaData }: Opened, onLeft?: () => void) => {
  const page = useRef<PageHandle>(null);
  const start = useRef('');
  const [isActive, setActive] = useState(false);
  const [isFurther, setFurther] = useState(false);

  const open = useEffectEvent(() => {
    askForPermissions(screenName);
    trackEvent(EVENT_CATEGORY.MOBILE_WEB, EVENT_ACTION.EXITED_APP, {
      profileType: UserSelectors.getUserType(storeGetState()),
      url,
      cta: gaData?.cta,
      screen: gaData?.sourceScreen,
    });
    // Sooner, the page would make the screen's way in stutter.
    whenIdle(() => setActive(true));
  });
  const leave = useEffectEvent(() => {
    // The next page begins without this one's login.
    clearCookies();
    onLeft?.();
  });
  useEffect(() => {
    open();
    return () => leave();
  }, []);

  return {
    page,
    isActive,
    /** The person has followed a link: back leads to the page before. */
    isFurther,
    noteAddress: (address: string): void => {
      start.current ||= address;
      setFurther(address !== start.current);
    },
  };
};
