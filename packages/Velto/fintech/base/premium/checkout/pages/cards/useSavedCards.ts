import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { tpCustomCheckoutNonPocCheckoutActions as own } from '../../tpCheckoutActions';
import { getTpCheckout } from '../../tpCheckoutSelectors';
import type { SavedCard } from '../../tpCheckoutState';
import { useTpCheckout } from '../useTpCheckout';
import type { SavedCardChoice } from './TpCustomCheckoutSavedCardListAddCard';

/** The payer's saved cards: asked for once a checkout, and again by the next page if that failed. */
export const useSavedCards = () => {
  const dispatch = useDispatch();
  const { savedCards } = useTpCheckout(getTpCheckout);
  const load = useEffectEvent(() => {
    // Without them there is still a new card.
    if (!savedCards) createPromiseDispatch(own.fetchSavedCards, dispatch).catch(() => {});
  });
  useEffect(() => load(), []);

  const customerId = savedCards?.customerId;
  const cards: readonly SavedCard[] = savedCards?.tokens?.items ?? [];
  return {
    customerId,
    cards,
    /** What pays by a saved card, for the gateway. */
    methodOf: ({ card, cvv }: SavedCardChoice) => ({
      method: 'card',
      token: card?.id,
      card: { cvv },
      ...(customerId && { customer_id: customerId }),
    }),
  };
};
