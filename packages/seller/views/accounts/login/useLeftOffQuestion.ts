/*
 * Fetches the guest's upload state through `fetchSupInitApis` when the remote switch is on, and
 * opens the left-off screen if such a screen came back with it. The answer is weighed after the
 * wait, against links and focus, so a slow reply can't pull somebody off another screen. That
 * screen gets two callbacks: going on leads into the upload stack, cancelling clears the pre-login
 * data.
 */
import { useEffect, useEffectEvent } from 'react';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { getNavFromDeeplink } from '../../shared/navFromDeeplink';
import { getSelfUploadRnValue } from '../../shared/remoteSwitches';
import { SCREENS } from '../../shared/SCREENS';
import { isSellerPackageDeeplink } from '../../shared/sellerLinks';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { fetchSupInitApis } from '../../UploadProperty/state/uploadPropertyActions';
import { getPreLoginFomoTimerRef } from '../owner/fomoTimerRefs';
import { clearPreLoginData } from '../preLoginActions';

/** Asks a guest who hasn’t got to the end of posting a property whether to go on. A link counts more. */
export const useLeftOffQuestion = (deeplinkUrl?: string): void => {
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  // As an effect event it sees the values of the latest render, so `isInApp` can stay the effect's
  // sole dependency.
  const ask = useEffectEvent(async (): Promise<void> => {
    const { leftOffScreen, lastScreenName, formTypes, errorState, isLoggedIn } = await createPromiseDispatch(
      fetchSupInitApis,
      dispatch,
    );
    const isAwaited = !isSellerPackageDeeplink(deeplinkUrl) && !getNavFromDeeplink();
    // They may have begun anew meanwhile.
    if (!leftOffScreen || !isAwaited || !navigation.isFocused()) return;
    navigation.navigate(SCREENS.SELF_OWNER_LAST_LEFT_OFF, {
      lastScreenName,
      formTypes,
      errorState,
      // The timer is looked up at the press, not when the question opens. One that isn't running
      // is left alone, and the navigation follows either way.
      onContinue: () => {
        const timer = getPreLoginFomoTimerRef().current;
        if (timer?.isCounterRunning()) {
          timer.pauseTimer();
          timer.toggleLoader();
        }
        navigation.navigate(SCREENS.UPLOAD_PROPERTY_STACK, { lastScreenName, isLoggedIn });
      },
      onCancel: () => void dispatch(clearPreLoginData()),
    });
  });
  const isInApp = useSellerSelector(getSelfUploadRnValue);
  useEffect(() => {
    // Without an answer there is nothing to ask.
    if (isInApp) ask().catch(() => {});
  }, [isInApp]);
};
