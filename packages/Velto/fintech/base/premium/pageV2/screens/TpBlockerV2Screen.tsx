/*
 * Shows the shop's main page in the way of a home, and dispatches tellPurchaseDenied when that
 * page goes.
 */
import type { RouteProp } from '@react-navigation/native';
import { useEffect } from 'react';
import { useSuiteDispatch } from '../../../shared/state/useSuiteDispatch';
import { tellPurchaseDenied } from '../flow/tellPurchaseDenied';
import type { PageV2Routes } from '../pageV2Routes';
import { TpV2MainPage } from './TpV2MainPage';

interface TpBlockerV2ScreenProps {
  route: RouteProp<PageV2Routes, 'TP_BLOCKER_V2'>;
}

/** Sells the plan to who wanted a home that only its buyers reach. */
export const TpBlockerV2Screen = ({ route }: TpBlockerV2ScreenProps) => {
  const dispatch = useSuiteDispatch();
  // The effect does nothing on mount and only returns a cleanup, so the dispatch comes when the
  // screen unmounts, however it was left.
  useEffect(() => () => void dispatch(tellPurchaseDenied()), [dispatch]);
  return <TpV2MainPage params={route.params} />;
};
