import sdks from 'folder:phone/sdks';
import type { Bridge, NavigationEvent } from '../../../packages/common/platform/NewBridgeModule';
import type { Desk } from '../contract';
import { calculateBlur, calculateBrightness, resizeImage } from './pictures';

/**
 * What native modules may do to the phone around them. main.ts puts all of these but onMessage off
 * by a timer, so the calling bundle carries on before a screen changes or closes.
 */
export interface HostScreens {
  navigate(event: NavigationEvent): void;
  /** Closes the native screen that holds the bundle. */
  close(): void;
  openOwn(title: string): void;
  /** As when somebody taps it: the bundle that it is for comes up. */
  openLink(url: string): void;
  /** Of the bundle that is shown over other screens. */
  resizeModal(height: number): void;
  /** Text messages that the phone gets, until the answer is called. */
  onMessage(listener: (message: string) => void): () => void;
}

const GIB = 1024 ** 3;

export const DEVICE = {
  uniqueId: '5f0c2a97d1e84b36',
  bundleId: 'com.tavreno.app',
  buildNumber: '1420',
  brand: 'Tavreno',
  freeDisk: 64 * GIB,
  usedMemory: 2 * GIB,
  totalMemory: 8 * GIB,
};

/**
 * Made once when the phone loads, so getSid and getFirebaseInstanceId tell the same session until
 * the phone is loaded again.
 */
const SESSION = `session-${Date.now()}`;
/**
 * In bytes: 6 × 1,073,741,824 = 6,442,450,944.
 */
const MEMORY = 6 * GIB;
/** Seconds. */
const FLASH_SALE = 15 * 60;
/**
 * The record lies in localStorage and so outlives a restart of the phone.
 */
const RATINGS_KEY = 'host:ratings';
const NO_RATINGS = { lastShownAt: 0, neverShowRatingModal: false, modalShownCount: 0 };

/**
 * The defaults lie beneath what was stored, so the record is complete even when nothing, or only
 * one field, has been kept yet.
 */
const ratings = (): typeof NO_RATINGS => ({
  ...NO_RATINGS,
  ...(JSON.parse(localStorage.getItem(RATINGS_KEY) ?? '{}') as object),
});
/**
 * Lays the change over the current record and writes the whole of it, so fields that aren't named
 * stay. After one showing, the next turns a modalShownCount of 1 into 2 and leaves
 * neverShowRatingModal as it was.
 */
const keepRatings = (change: Partial<typeof NO_RATINGS>): void =>
  localStorage.setItem(RATINGS_KEY, JSON.stringify({ ...ratings(), ...change }));

/**
 * With parameters of type never, functions of any signature fit in here. That is enough for a
 * table whose arguments are only handed on.
 */
type Methods = Record<string, (...args: never[]) => unknown>;

/** Calls that the host only takes note of. */
const noted = <Name extends string>(...names: Name[]): Record<Name, () => void> =>
  Object.fromEntries(names.map((name) => [name, () => {}])) as Record<Name, () => void>;

/**
 * Calls that bridge needn't supply. Every other method that Bridge requires is still checked by
 * the compiler through the return type of bridge.
 */
type SdkCalls =
  'checkIsNotificationEnabled' | 'checkIsNotifChannelEnabled' | 'processTpOrderStates' | 'shareShortenedUrl';

const bridge = (desk: Desk, screens: HostScreens): Omit<Bridge, SdkCalls> => {
  /** Some answers are a JSON text on Android and a record on iOS. */
  const inOwnForm = (answer: Record<string, unknown>) =>
    desk.os === 'ios' ? answer : JSON.stringify(answer);
  return {
    ...noted(
      'updateCommonBundleLoadedState',
      'hideBottomTab',
      'disableSwipeBackGesture',
      'enableSwipeBackGesture',
      'setVeltoStatus',
      'updateUserData',
      'loggedOut',
      'manageUserLogin',
      'moEngageLogout',
      'setCustomerTypeAttribute',
      'setMonetisationStatusAttribute',
      'setSearchCityAttribute',
      'setSellerOnboardingStatus',
      'setCurrentFlow',
      'updateIsActiveListingAvailable',
      'updateChatPreferences',
      'logAnalyticsEvent',
      'sendEventToBranchIO',
      'screenNameEvent',
      'setInAppAndShow',
      'resetInAppContext',
      'processInAppReview',
      'setTpLandingPageSeenTime',
      'startSMSRetrievel',
    ),
    fetchRemoteConfigData: async (bundleKey) => desk.remoteConfig(bundleKey),
    getGaid: (answer) => answer(DEVICE.uniqueId),
    getSid: (answer) => answer(SESSION),
    getFingerPrint: (answer) => answer('fp-5f0c2a97', 'b1946ac92492d2347c6235b4d2611184'),
    getFirebaseInstanceId: (answer) => answer('pseudo-5f0c2a97', SESSION),
    getFCMToken: (answer) => answer('push-5f0c2a97'),
    getMemoryInfo: (answer) => answer(MEMORY),
    sendNavigationEvent: screens.navigate,
    updateVeltoModalHeight: screens.resizeModal,
    changeVeltoModalHeight: screens.resizeModal,
    openMyTransaction: () => screens.openOwn('My transactions'),
    openSettings: () => screens.openOwn('Settings'),
    openChannelSettings: () => screens.openOwn('Notification settings'),
    getPlayStoreRatingsData: (answer) => answer(ratings()),
    updateRatingDataOnPopupShown: () =>
      keepRatings({ lastShownAt: Date.now(), modalShownCount: ratings().modalShownCount + 1 }),
    onRatingSubmitButtonClicked: () => keepRatings({ neverShowRatingModal: true }),
    showInAppRatings: (answer) => answer(),
    getTpLandingPageTimer: (answer) => {
      const isFlashSale = desk.choice('flashSale') === 'on';
      // With the choice on, this is a flashSaleTime of 900 and isFlashSale true; otherwise 0 and
      // false. An Android phone gets it as text, an iPhone as a record.
      answer(inOwnForm({ flashSaleTime: isFlashSale ? FLASH_SALE : 0, isFlashSale }));
    },
    fetchLocalityAndPropertyCount: (answer) =>
      answer(inOwnForm({ localities: ['Baner', 'Wakad'], ownerPropertiesCount: 24, url: '' })),
    resizeImage,
    calculateBlur,
    calculateBrightness,
  };
};

/** What a native call carries: data survives the way, functions don't. */
const asData = (args: readonly unknown[]): unknown[] =>
  JSON.parse(JSON.stringify(args.filter((arg) => typeof arg !== 'function'))) as unknown[];

/**
 * Gives a module with the same method names, each noting its call first. The answer is passed back
 * untouched, so promises and functions that end a subscription reach the caller. Methods are
 * called without their object, so none may rely on "this".
 */
const recorded = (desk: Desk, module: string, methods: object): object =>
  Object.fromEntries(
    Object.entries(methods as Methods).map(([method, answer]) => [
      method,
      (...args: never[]) => {
        // Noted before the call, so a method that throws is in the log too. Callbacks are left
        // out: a call with "a" and a function is logged with ["a"].
        desk.record({ module, method, args: asData(args) });
        return answer(...args);
      },
    ]),
  );

/** The host's native modules, as the phone of this platform has them, each in the log when it is called. */
export const createNativeModules = (desk: Desk, screens: HostScreens): Record<string, object> => {
  const everywhere = {
    NewBridgeModule: bridge(desk, screens),
    ErrorReporter: noted('captureException'),
    CrashLog: noted('captureEvent'),
    FirebaseModule: noted('startTrace', 'stopTrace', 'stopBundleLoadingTrace', 'fireLog'),
    FBSdk: noted('logEvent', 'logPurchase'),
    Navigation: { closeActivity: screens.close },
    SmsRetriever: { listen: screens.onMessage },
  };
  const android = {
    NativeTurboStatusBar: noted('setStatusBarColor'),
    UtilNativeModule: noted('clearRentPayNotifPref'),
    ChorvelrModule: {
      ...noted('askSystemOverlayPermission', 'checkCallerCardPermissions', 'setDataForChorvelCard'),
      ...noted('checkOverlayAllowed', 'askDisplayOverlayPermission'),
      // Has to call back, unlike the noted calls around it, which ignore a callback that they are
      // given.
      isStoragePermissionGranted: (granted: () => void) => granted(),
    },
  };
  const ios = { InAppRatings: noted('request') };
  const modules: Record<string, object> = { ...everywhere, ...(desk.os === 'android' ? android : ios) };
  for (const sdk of Object.values(sdks))
    for (const [name, methods] of Object.entries(sdk.modules({ os: desk.os, screens, choice: desk.choice })))
      if (methods) modules[name] = { ...modules[name], ...methods };
  return Object.fromEntries(
    Object.entries(modules).map(([name, methods]) => [name, recorded(desk, name, methods)]),
  );
};
