/*
 * Hosts the whole upload form: a stack of steps that begins at the loader, inside one frame that
 * stays while the steps change. The header and the steps meet in the provider's context, where the
 * back icon calls the listener of the step in sight; the chips go through openStep. Someone who is
 * a broker or builder when the form opens doesn't get it, but is led away before uploadListing is
 * called.
 */
import { useEffect, useState } from 'react';
import { StackActions, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { ScreenStack } from '@tavreno/common/domain/shell/ScreenStack';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { getPreLoginFomoTimerRef } from '../../accounts/owner/fomoTimerRefs';
import { SCREENS } from '../../shared/SCREENS';
import type { SellerState } from '../../shared/state/SellerState';
import { uploadListing } from '../../shared/uploadListing';
import { UserSelectors } from '../../shared/UserSelectors';
import { ALL_ACTIONS } from '../state/uploadPropertyActions';
import { openStep } from './openStep';
import type { StepsRoutes } from './stepsRoutes';
import { startTimer } from './stepTimers';
import { UploadFrame } from './UploadFrame';
import { UploadPropertyProvider, useUploadPropertyContext } from './UploadPropertyContext';
import { uploadStepScreens } from './uploadStepScreens';

interface UploadPropertyStackProps {
  navigation: Pick<NavigationProp<ParamListBase>, 'canGoBack' | 'dispatch' | 'goBack'>;
  route: { params?: StepsRoutes['UPLOAD_PROPERTY_STACK'] };
}

/** Whoever sells for others posts on the sellers’ site. */
const isForSite = (state: SellerState): boolean =>
  [USER_TYPE.BROKER_PC, USER_TYPE.BUILDER_PC].some((type) => type === UserSelectors.getUserType(state));

/**
 * A component of its own because it reads the context, which UploadPropertyStack itself provides
 * and so can't read.
 */
const UploadSteps = ({ route: { params } }: Pick<UploadPropertyStackProps, 'route'>) => {
  const { dispatch } = useStore<SellerState>();
  const { goBackByScreenName } = useUploadPropertyContext();
  // The effect does nothing on mounting. Its work is in the cleanup, which runs when the form is
  // left.
  useEffect(
    () => () => {
      dispatch(ALL_ACTIONS.setFlowStartState({ isFlowStarted: false }));
      // The page before it shows what is left of the offer.
      startTimer(getPreLoginFomoTimerRef());
    },
    [dispatch],
  );
  // With the routes BASIC_DETAILS and PROPERTY_DETAILS and index 1, the back icon calls what
  // PROPERTY_DETAILS has registered. A name without a listener does nothing.
  return (
    <ScreenStack
      initialParams={params}
      initialRoute="UPLOAD_PROPERTY_LOADER"
      layout={({ navigation: steps, state, children }) => (
        <UploadFrame
          onBack={() => goBackByScreenName(state.routes[state.index]?.name)}
          onStepPress={(screen) => openStep(steps, screen)}
        >
          {children}
        </UploadFrame>
      )}
      rows={uploadStepScreens}
    />
  );
};

/** An owner tells of a property, step by step. */
export const UploadPropertyStack = ({ navigation, route }: UploadPropertyStackProps) => {
  // The user type is read once, on mounting. If it were followed, a login halfway through could
  // take the form away while goOnAfterLogin is still at work.
  const { getState } = useStore<SellerState>();
  // A guest who turns out to be a broker is led on by the login.
  const [isElsewhere] = useState(() => isForSite(getState()));
  useEffect(() => {
    if (!isElsewhere) return;
    // If no page lies beneath, there is nothing to go back to, so the seller's home takes the
    // form's place.
    if (navigation.canGoBack()) navigation.goBack();
    else navigation.dispatch(StackActions.replace(SCREENS.SELLER_HOME_SCREEN));
    uploadListing();
  }, [isElsewhere, navigation]);

  if (isElsewhere) return <Screen loading />;
  return (
    <UploadPropertyProvider>
      <UploadSteps route={route} />
    </UploadPropertyProvider>
  );
};
