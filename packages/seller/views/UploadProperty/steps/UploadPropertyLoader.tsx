/*
 * Decides at which step the form opens. If the store already has the initial data, the resume
 * state is worked out from it; otherwise it is fetched, and either way begin receives the result.
 * From there it goes straight to a step, or first to a page that asks whether to go on with what
 * was left off. A failed fetch offers another try, which useTryOnline is given as well. The
 * isThere ref keeps an answer that arrives after unmounting from navigating.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useStore } from 'react-redux';
import { useFocusedBack } from '@tavreno/common/frame/navigation/useFocusedBack';
import { useTryOnline } from '@tavreno/common/frame/network/useTryOnline';
import { leaveScreen } from '@tavreno/common/frame/start/BackHandlerWrapper';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { SCREENS } from '../../shared/SCREENS';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { getResumeState } from '../state/resume';
import type { ResumeState } from '../state/UploadForm';
import { fetchSupInitApis } from '../state/uploadPropertyActions';
import { hasInitialData } from '../state/uploadPropertySelectors';
import { navigateToAppropriateScreen } from '../ways/navigateToAppropriateScreen';
import type { UploadStepRoutes } from './stepsRoutes';
import { useUploadPropertyContext } from './UploadPropertyContext';

interface UploadPropertyLoaderProps {
  navigation: StackNavigationProp<UploadStepRoutes, 'UPLOAD_PROPERTY_LOADER'>;
  route: { params?: UploadStepRoutes['UPLOAD_PROPERTY_LOADER'] };
}

/** Fetches what the form offers, and leads to the step at which the owner goes on. */
export const UploadPropertyLoader = ({ navigation, route: { params = {} } }: UploadPropertyLoaderProps) => {
  const { dispatch, getState } = useStore<SellerState>();
  const { regiesterGoBackListener } = useUploadPropertyContext();
  const seller = useSellerNavigation();
  const [hasFailed, setFailed] = useState(false);
  const isThere = useRef(false);

  const leave = (): void => leaveScreen(navigation);
  const goOn = ({ lastScreenName }: Pick<ResumeState, 'lastScreenName'>): void =>
    navigateToAppropriateScreen({ lastScreenName, navigation });

  const begin = (resume: ResumeState): void => {
    if (!isThere.current) return;
    const { leftOffScreen, lastScreenName, formTypes, errorState } = resume;
    // The question is skipped if the route names a step, if the form has just been begun or if
    // nothing was left off. A step named by the route wins over the one in the resume state.
    if (params.lastScreenName || params.isJustBegun || !leftOffScreen)
      return goOn({ lastScreenName: params.lastScreenName ?? lastScreenName });
    return seller.navigate(SCREENS.SELF_OWNER_LAST_LEFT_OFF, {
      lastScreenName,
      formTypes,
      errorState,
      onContinue: () => goOn(resume),
      // Replaces the loader instead of lying on top of it, so going back from the first step
      // doesn't land on the loader.
      onCancel: () => navigation.replace('BASIC_DETAILS'),
      onLeave: leave,
    });
  };

  const load = (): void => {
    if (hasInitialData(getState())) return begin(getResumeState(getState()));
    // Both handlers go into one then, so the second hears of a failed fetch only, and not of an
    // error thrown by begin.
    createPromiseDispatch(fetchSupInitApis, dispatch).then(begin, () => setFailed(true));
    return undefined;
  };
  const tryAgain = (): void => {
    setFailed(false);
    load();
  };
  useTryOnline(hasFailed, tryAgain);
  const start = useEffectEvent(load);
  useEffect(() => {
    // Has to come before start(): with the data in the store, begin runs within that same call and
    // would return at once.
    isThere.current = true;
    start();
    return () => {
      isThere.current = false;
    };
  }, []);

  // Nothing to go back from yet, as long as it loads.
  const goBack = (): void => {
    if (hasFailed) leave();
  };
  useFocusedBack(goBack);
  // Without a dependency list this runs after each render. The context keeps one listener per
  // name, so the new one just replaces the last.
  useEffect(() => regiesterGoBackListener('UPLOAD_PROPERTY_LOADER', () => leaveScreen(navigation)));
  return <Screen failed={hasFailed && tryAgain} header={null} loading purpleHeader testID="uploadLoader" />;
};
