/*
 * Shows the payer's rewards and supplies the body with what it needs from outside: a way back, a
 * way to start a payment, and whether to draw a back button. The route name alone decides the last
 * one. On opening, it also sends the pay-rent dispatches of the landing once.
 */
import { useEffect, useState } from 'react';
import { StatusBar } from 'react-native';
import { useIsFocused, useRoute } from '@react-navigation/native';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { isIos } from '@tavreno/common/platform/platform';
import { leadingDebounce } from '@tavreno/common/shared/utilities/debounce';
import { LandingDispatcher } from '../../landing/LandingDispatcher';
import { PocTabRoutes } from '../../payrent/shared/payRentTabs';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { usePayNow } from '../usePayNow';
import { RewardsTabBody } from './RewardsTabBody';

const SLIP = 800;

const useIosStatusBar = (): void => {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isIos() || !isFocused) return undefined;
    StatusBar.setBarStyle('dark-content', true);
    // This runs on losing focus as well as on unmounting, because isFocused is a dependency.
    // Without it the next page would keep the dark text.
    return () => StatusBar.setBarStyle('light-content', true);
  }, [isFocused]);
};

/** The payer's rewards: a tab of paying rent, or a page of its own. */
export const RewardsTabScreen = () => {
  const navigation = useSuiteNavigation();
  const { name } = useRoute();
  // Held in state so that one debounced function lives through all renders. A new one on each
  // render would forget the press before it.
  const [goBack] = useState(() => leadingDebounce(SLIP, () => backPress(navigation)));
  const payNow = usePayNow();
  useIosStatusBar();
  useEffect(() => LandingDispatcher.sendPayRentDispatches(), []);
  return (
    <RewardsTabBody navigateToLanding={payNow} onBack={goBack} showBack={name !== PocTabRoutes.rewardsTab} />
  );
};
