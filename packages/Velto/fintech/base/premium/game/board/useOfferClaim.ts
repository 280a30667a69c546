import { useEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import { createPromise } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { useSuiteDispatch } from '../../../shared/state/useSuiteDispatch';
import * as Actions from '../../premiumPlanActions';
import type { PremiumState } from '../../state/PremiumState';
import { TpPlanSelectors } from '../../state/TpPlanSelectors';
import { discountOfOffer } from './discountOfOffer';

/** The least time that a card burns. */
const FIRE = 1600;

/** Finds out what a burnt card gives. False when nobody could say: then it wasn’t burnt after all. */
export const useOfferClaim = () => {
  const dispatch = useSuiteDispatch();
  const store = useStore<PremiumState>();
  const hasLeft = useRef(false);
  useEffect(() => {
    hasLeft.current = false;
    return () => {
      hasLeft.current = true;
    };
  }, []);

  return async (): Promise<boolean> => {
    const burning = new Promise<void>((resolve) => setTimeout(resolve, FIRE));
    try {
      await createPromise((resolve, reject) =>
        dispatch(Actions.getGamificationOfferAction({ resolve, reject })),
      );
    } catch {
      return false;
    }
    const offer = TpPlanSelectors.gamificationOfferData(store.getState());
    if (isEmpty(offer)) return false;
    if (offer.productType) dispatch(Actions.getGamificationOfferDetailAction({ body: offer.productType }));
    await burning;
    // Who has left the game has left its prize.
    if (hasLeft.current) return false;
    dispatch(Actions.setGamificationDiscountAction(discountOfOffer(offer)));
    dispatch(Actions.setGamificationClaimAction(true));
    return true;
  };
};
