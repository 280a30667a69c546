import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useSuiteDispatch } from '../../../shared/state/useSuiteDispatch';
import { isPremiumUser } from '../../state/planConstants';
import { storeActions } from '../state/pageV2Actions';
import type { TpBuyer } from '../state/pageV2Types';
import { usePageV2Navigation } from './usePageV2Navigation';

/** Lets a main page sell. Who turns out to own the plan, after a login, is shown it instead. */
export const useTpV2BuyCallBack = (): void => {
  const dispatch = useSuiteDispatch();
  const navigation = usePageV2Navigation();
  useFocusEffect(
    useCallback(() => {
      const mayBuy = ({ data }: TpBuyer): Promise<void> => {
        if (!isPremiumUser(data)) return Promise.resolve();
        navigation.replace('TAVRENO_PREMIUM');
        return Promise.reject(new Error('They own the plan'));
      };
      dispatch(storeActions.setTpV2OnBuyCallBack(mayBuy));
    }, [dispatch, navigation]),
  );
};
