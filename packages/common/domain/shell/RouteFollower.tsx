import { use, useEffect, useState } from 'react';
import { NavigationContainerRefContext } from '@react-navigation/native';
import { StatusBar } from 'react-native';
import { useStore } from 'react-redux';
import type { LinkState, LinkUtilities } from '../../frame/links/createLinkUtilities';
import type { Dispatch } from '../../frame/state/epics';

interface RouteFollowerProps<State extends LinkState> {
  /** The bundle's own: they say what belongs to a change of route. */
  utilities: Pick<LinkUtilities<State>, 'cleanUpState' | 'sendScreenEvent' | 'setStatusBarView'>;
}

/** Does what belongs to each change of route. It stands before the screens, so that their own status bars count more. */
export const RouteFollower = <State extends LinkState>({ utilities }: RouteFollowerProps<State>) => {
  const navigator = use(NavigationContainerRefContext);
  const dispatch = useStore().dispatch as Dispatch<State>;
  const [barStyle, setBarStyle] = useState<'dark-content' | 'light-content'>();

  useEffect(() => {
    let before: string | undefined;
    const follow = (): void => {
      const now = navigator?.isReady() ? navigator.getCurrentRoute()?.name : undefined;
      if (!now || now === before) return;
      utilities.sendScreenEvent(now);
      dispatch(utilities.cleanUpState(before, now));
      utilities.setStatusBarView(before, now, setBarStyle);
      before = now;
    };
    follow();
    return navigator?.addListener('state', follow);
  }, [navigator, dispatch, utilities]);

  return barStyle ? <StatusBar animated barStyle={barStyle} /> : null;
};
