import { nativeModule } from './nativeModule';
import { nativeModuleOr } from './nativeModuleOr';

/** What the app asks the host to do on its own screens, or with another bundle. */
export interface NavigationEvent {
  action: string;
  params?: Record<string, unknown>;
}

type Answer<T extends unknown[]> = (...answer: T) => void;
/** Several answers are JSON text on Android and a record on iOS. */
type JsonAnswer = Answer<[string | Record<string, unknown> | null | undefined]>;

export interface RatingsData {
  lastShownAt: number;
  neverShowRatingModal: boolean;
  modalShownCount: number;
}

/** The host's methods. Older hosts lack those that may be absent. */
export interface Bridge {
  updateCommonBundleLoadedState(): void;
  fetchRemoteConfigData(bundleKey: string): Promise<string | null | undefined>;
  getGaid(callback: Answer<[string | null | undefined]>): void;
  getSid?(callback: Answer<[string | null | undefined]>): void;
  getFingerPrint(callback: Answer<[id?: string | null, hash?: string | null]>): void;
  getFirebaseInstanceId(callback: Answer<[pseudoId: string, sessionId: string]>): void;
  /** The device's address for pushes, once the host has it. */
  getFCMToken(callback: Answer<[string]>): void;
  getMemoryInfo(callback: Answer<[bytes: number]>): void;

  sendNavigationEvent(event: NavigationEvent): void;
  hideBottomTab(hidden: boolean): void;
  disableSwipeBackGesture?(): void;
  enableSwipeBackGesture?(): void;
  setVeltoStatus(): void;
  updateVeltoModalHeight(height: number): void;
  changeVeltoModalHeight(height: number): void;
  openMyTransaction(): void;
  openSettings(): void;
  openChannelSettings(channelId: string): void;
  checkIsNotificationEnabled(callback: Answer<[boolean]>): void;
  checkIsNotifChannelEnabled(channelId: string, callback: Answer<[boolean]>): void;

  updateUserData(data: { userData: string }): void;
  loggedOut(): void;
  manageUserLogin(data: { userData: string }): void;
  moEngageLogout?(): void;
  setCustomerTypeAttribute(profileType: string): void;
  setMonetisationStatusAttribute(status: string): void;
  setSearchCityAttribute(city: string): void;
  setSellerOnboardingStatus(): void;
  setCurrentFlow(flow: string): void;
  updateIsActiveListingAvailable(available: boolean): void;
  updateChatPreferences(): void;

  logAnalyticsEvent(screen: string, action: string, category: string, label: unknown): void;
  sendEventToBranchIO(name: string, properties: unknown, revenue: unknown, extra: unknown): void;
  screenNameEvent(screen: string, campaignQuery: string): void;
  setInAppAndShow?(screenKey: string): void;
  resetInAppContext?(): void;

  getPlayStoreRatingsData(callback: Answer<[RatingsData]>): void;
  updateRatingDataOnPopupShown(): void;
  onRatingSubmitButtonClicked(): void;
  showInAppRatings?(callback: Answer<[]>): void;
  processInAppReview?(trigger: string): void;

  processTpOrderStates(status: string, productType: string): void;
  setTpLandingPageSeenTime(): void;
  getTpLandingPageTimer(callback: JsonAnswer): void;
  fetchLocalityAndPropertyCount(callback: JsonAnswer): void;
  startSMSRetrievel?(): void;
  shareShortenedUrl(
    url: string,
    text: string,
    title: string,
    extra: string,
    callback: Answer<[shortUrl: string]>,
  ): void;
  resizeImage(
    path: string,
    width: number,
    height: number,
    quality: number,
  ): Promise<string | null | undefined>;
  calculateBlur(fileUrl: string): Promise<number>;
  calculateBrightness(fileUrl: string): Promise<number>;
}

/** Without the host's module the app starts with its defaults, and no callback is ever called. */
export const NewBridgeModule = nativeModuleOr<Bridge>('NewBridgeModule', {
  fetchRemoteConfigData: async () => undefined,
});

/** True when nobody answers: callers that need an answer then take their default at once. */
export const isBridgeSubstitute = !nativeModule('NewBridgeModule');
