import { useState } from 'react';
import { useStore } from 'react-redux';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import type { PremiumState } from '../state/PremiumState';
import { buyAtOfferedPrice, buyAtUsualPrice, getOfferedPrice, type OfferedPrice } from './buyAgain';
import type { DropOffModalHandle } from './withTpDropOffModal';

const MINUTE = 60_000;

interface Offered {
  /** As it was when the sheet opened. */
  readonly price: OfferedPrice | undefined;
  /** In milliseconds. */
  readonly endsAt: number;
  readonly buy: (withOffer: boolean) => void;
}

export const useOfferedPrice = (closeModal: DropOffModalHandle['closeModal']): Offered => {
  const dispatch = useSuiteDispatch();
  const store = useStore<PremiumState>();
  const [price] = useState(() => getOfferedPrice(store.getState()));
  const [endsAt] = useState(() => Date.now() + (price?.offer.validFor ?? 0) * MINUTE);
  const buy = (withOffer: boolean): void =>
    closeModal(() => void dispatch(withOffer ? buyAtOfferedPrice(endsAt) : buyAtUsualPrice()));
  return { price, endsAt, buy };
};
