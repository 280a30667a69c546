import type { NavigationState, PartialState } from '@react-navigation/native';
import { getSellerNavigator } from './getSellerNavigator';
import { isReadyToSell } from './sellerProfile';
import { storeGetState } from './storeHolder';

/** Somebody has logged in on the page on top, and stays there. Back leads to their home, if they have told enough for it. */
export const layHomeBeneath = (): void => {
  const navigator = getSellerNavigator();
  const page = navigator?.getRootState()?.routes.at(-1);
  if (!page || !isReadyToSell(storeGetState())) return;
  const routes = [{ name: 'sellerHome' }, page];
  navigator?.resetRoot({ index: 1, routes } as PartialState<NavigationState>);
};
