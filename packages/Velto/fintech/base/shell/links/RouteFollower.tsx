/*
 * Listens to the navigator and, when the route's name changes, sends a screen event, cleans up
 * state and sets the status bar, in that order. It renders nothing until setStatusBarView has
 * chosen a bar style.
 */
import { use, useEffect, useState } from 'react';
import { NavigationContainerRefContext } from '@react-navigation/native';
import { StatusBar } from 'react-native';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import { suiteLinkUtilities } from './suiteLinkUtilities';

/** Does what belongs to each change of route. It stands before the screens, so that their own status bars count more. */
export const RouteFollower = () => {
  const navigator = use(NavigationContainerRefContext);
  const dispatch = useSuiteDispatch();
  const [barStyle, setBarStyle] = useState<'dark-content' | 'light-content'>();

  useEffect(() => {
    let before: string | undefined;
    const follow = (): void => {
      const now = navigator?.isReady() ? navigator.getCurrentRoute()?.name : undefined;
      // State events also come when the route stays the same, for instance when only its params
      // change; those are skipped.
      if (!now || now === before) return;
      suiteLinkUtilities.sendScreenEvent(now);
      dispatch(suiteLinkUtilities.cleanUpState(before, now));
      suiteLinkUtilities.setStatusBarView(before, now, setBarStyle);
      before = now;
    };
    // The first route may be up already, with no event to come for it.
    follow();
    return navigator?.addListener('state', follow);
  }, [navigator, dispatch]);

  return barStyle ? <StatusBar animated barStyle={barStyle} /> : null;
};
