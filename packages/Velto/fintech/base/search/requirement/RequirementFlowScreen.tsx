/*
 * Hosts the requirement steps, or a notice to log in first. While it is focused it keeps
 * isGatheringActive set in the store, and it takes the flag back on losing focus or closing. On
 * closing it also clears what the flow had stored. The steps run in their own ScreenStack inside
 * one provider, so that all of them share one form.
 */
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { useIsFocused } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { UserSelectors } from '@tavreno/common/domain/accounts/UserSelectors';
import { setRequirmentGatheringInfo } from '@tavreno/common/domain/places/requirmentGathering';
import { ScreenStack } from '@tavreno/common/domain/shell/ScreenStack';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { requirementSteps } from './requirementSteps';
import { RequirmentGatheringHeader } from './RequirmentGatheringHeader';
import { RequirmentGatheringProvider } from './RequirmentGatheringProvider';

/**
 * The city is an empty object and not null, because RequirementSelectors.getRgCity reads its uuid
 * directly.
 */
const NOTHING_TOLD = { selectedCity: {}, service: null, requiredFiltersData: null };

/**
 * Somebody tells what home they look for, then when and in which language to call. The pages lie in a stack of their
 * own: however they are left, what is picked afterwards counts for the search again.
 */
export const RequirementFlowScreen = () => {
  const dispatch = useDispatch();
  const navigation = useSuiteNavigation();
  const isOnScreen = useIsFocused();
  const isActive = useSuiteSelector(({ requirmentGathering }) => requirmentGathering.isGatheringActive);
  const isLoggedIn = useSuiteSelector((state) => Boolean(UserSelectors.getIsLoggedIn(state)));

  // An effect event, so the effects below can call it without listing it among their dependencies.
  const tellActive = useEffectEvent((isGatheringActive: boolean) =>
    dispatch(setRequirmentGatheringInfo({ isGatheringActive })),
  );
  // A sign-out empties the state under an open page.
  useEffect(() => {
    if (isOnScreen && !isActive) tellActive(true);
  }, [isOnScreen, isActive]);
  // Kept apart from the effect above on purpose: with isActive among its dependencies, the cleanup
  // would run as soon as the flag turned true, set it to false again, and the two would chase each
  // other.
  useEffect(() => (isOnScreen ? () => void tellActive(false) : undefined), [isOnScreen]);
  // Runs its cleanup only when the screen closes, not when another page covers it, so a detour
  // leaves the stored answers in place.
  useEffect(() => () => void dispatch(setRequirmentGatheringInfo(NOTHING_TOLD)), [dispatch]);

  // Stands after the hooks, which have to run in the same order whether somebody is logged in or
  // not.
  if (!isLoggedIn)
    return (
      <Screen
        header={
          <RequirmentGatheringHeader headerName="My requirement" onCross={() => backPress(navigation)} />
        }
      >
        <View style={{ flexGrow: 1, justifyContent: 'center' }}>
          <Notice
            buttonTitle="Log in"
            onPress={() => navigation.navigate('LOGIN_GATEWAY')}
            testID="requirementLogin"
            text="Tell us what you look for, and we keep it for you."
            title="Log in first"
          />
        </View>
      </Screen>
    );
  // The provider lies above the stack, so the form outlives each step. A sign-out takes both away,
  // and the form with them.
  return (
    <RequirmentGatheringProvider>
      <ScreenStack initialRoute="requirementHome" rows={requirementSteps} />
    </RequirmentGatheringProvider>
  );
};
