/*
 * Runs a callback at the end of a stack screen's opening transition.
 */
import { useEffect, useEffectEvent } from 'react';
import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { SellerRoutes } from './SellerRoutes';

/** Calls whenever the screen has come into its place. */
export const useNavigationTransitionEnd = (callback?: () => void): void => {
  const { addListener } = useNavigation<StackNavigationProp<SellerRoutes>>();
  const tell = useEffectEvent(() => callback?.());
  // A closing transition ends with the same event and is skipped. `addListener` returns its own
  // unsubscriber, which the effect uses as cleanup.
  useEffect(() => addListener('transitionEnd', ({ data }) => data?.closing || tell()), [addListener]);
};
