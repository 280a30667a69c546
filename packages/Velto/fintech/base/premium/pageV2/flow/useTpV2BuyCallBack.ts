import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { useSuiteDispatch } from '../../../shared/state/useSuiteDispatch';
import { askWhetherOwned } from '../../state/ownsPlan';
import { storeActions } from '../state/pageV2Actions';
import { usePageV2Navigation } from './usePageV2Navigation';

/** Lets a main page sell. Who turns out to own the plan is shown it instead. */
export const useTpV2BuyCallBack = (): void => {
  const dispatch = useSuiteDispatch();
  const navigation = usePageV2Navigation();
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  useFocusEffect(
    useCallback(() => {
      const mayBuy = async (): Promise<void> => {
        if (!(await dispatch(askWhetherOwned()))) return;
        // Some pages give way to the plan by themselves.
        if (isOpen.current) navigation.replace('TAVRENO_PREMIUM');
        throw new Error('They own the plan');
      };
      dispatch(storeActions.setTpV2OnBuyCallBack(mayBuy));
    }, [dispatch, navigation]),
  );
};
