import { useEffect } from 'react';
import { useIsFocused } from '@react-navigation/native';
import { useStore } from 'react-redux';
import type { SellerState } from '../state/SellerState';
import { npsFlagsOf, openSellerNpsModal } from './openSellerNpsModal';

/** For a tab that asks whenever it comes into sight. The question doesn’t follow whoever leaves it at once. */
export const useSellerNps = (screenName: string, mayAsk = true): void => {
  const { getState } = useStore<SellerState>();
  const isAsking = useIsFocused() && mayAsk;
  useEffect(
    () => (isAsking ? openSellerNpsModal(...npsFlagsOf(getState()), screenName) : undefined),
    [isAsking, screenName, getState],
  );
};
