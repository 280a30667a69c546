/*
 * Plays out what a payment has earned as a chain of steps: look up the coin card, show the gift
 * card, then declare the show over. The steps are handed to AnimationQueue, and each of the first
 * two sets a timer that asks the queue for the next one. The state grows by merging, so a card
 * that has been shown stays while later ones join it. One flag and one set of timers, shared by
 * all steps, end everything when the order changes or the page goes.
 */
import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { configureLayoutAnimation } from '@tavreno/common/platform/configureLayoutAnimation';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { numberOf } from '@tavreno/common/shared/utilities/answerFields';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { selfClearTimeout } from '@tavreno/common/shared/utilities/selfClearTimeout';
import { AnimationQueue } from '../../rewards/cards/AnimationQueue';
import { coinsReference } from '../../rewards/cards/coinsReference';
import { ScratchCardActions, type ScratchCardRequest } from '../../rewards/cards/ScratchCardActions';
import { CouponActions } from '../../rewards/coupons/CouponActions';
import { trackEvent } from '../../shared/analytics';
import { EC } from '../shared/payRentEvents';
import { outcomeEvents } from './outcomeEvents';

interface EarnedCards {
  /** Cashback in rupees. Absent while it isn't known, and when there is none. */
  readonly coinAmount?: number;
  readonly showsGiftCard: boolean;
  /** The payer has seen them: what is left of the page may come. */
  readonly isOver: boolean;
}

// Milliseconds until the next thing
const REVEAL_AFTER = 800;
const WITH_COIN = 7000;
const WITHOUT_COIN = 1000;
const WITH_GIFT_CARD = 1500;

const getCard = (request: Required<ScratchCardRequest>) => ScratchCardActions.getScratchCardData(request);

/**
 * What the payment has earned, one thing after the other: the first step waits in the queue for the page to begin.
 * Without an answer it is as if nothing had been earned.
 */
export const useEarnedCards = (orderId?: number | string): EarnedCards => {
  const dispatch = useDispatch();
  const [cards, setCards] = useState<EarnedCards>({ showsGiftCard: false, isOver: false });

  useEffect(() => {
    let isOpen = true;
    const timers = new Set<ReturnType<typeof setTimeout>>();
    // Each timer goes through here. After the cleanup no new one can start, so a late answer can't
    // move the queue on.
    const after = (ms: number, act: () => void): void => {
      if (isOpen) timers.add(selfClearTimeout(act, ms));
    };
    const goOnAfter = (ms: number): void => after(ms, () => AnimationQueue.executeNextAnimation());
    // The layout animation has to be configured before the state changes, as it applies to the
    // next layout.
    const show = (change: Partial<EarnedCards>): void => {
      configureLayoutAnimation();
      setCards((before) => ({ ...before, ...change }));
    };

    const revealCoin = (): void => {
      // The reference is read only now, REVEAL_AFTER milliseconds after the card was put on the
      // page, so that it has had time to mount. Without a reference nothing is played or tracked.
      const [coin] = coinsReference.getRefs();
      const seen = (): void => {
        if (isOpen) trackEvent(EC.TRANSACTION_SUCCESS_PAGE, outcomeEvents.COIN_CARD_SEEN);
      };
      coin?.startAnimation().then(seen, EMPTY_STATE.METHOD);
    };

    const findCards = (): void => {
      if (orderId === undefined) return goOnAfter(WITHOUT_COIN);
      dispatch(CouponActions.getCouponCardData({ orderId }));
      createPromiseDispatch(getCard, dispatch, { orderId }).then(
        ({ amount, valid }) => {
          if (!isOpen) return undefined;
          if (valid !== true) return goOnAfter(WITHOUT_COIN);
          show({ coinAmount: numberOf(amount) });
          after(REVEAL_AFTER, revealCoin);
          // Both timers start at the answer: the reveal comes at 800 ms, which leaves 6200 ms of
          // the 7000 before the gift card.
          return goOnAfter(WITH_COIN);
        },
        () => goOnAfter(WITHOUT_COIN),
      );
      return undefined;
    };

    const showGiftCard = (): void => {
      show({ showsGiftCard: true });
      goOnAfter(WITH_GIFT_CARD);
    };
    const steps = [findCards, showGiftCard, () => show({ isOver: true })];
    // The same array is kept for the cleanup, which hands it to drop to name the steps it means.
    AnimationQueue.setAnimationsFunctions(steps);
    return () => {
      isOpen = false;
      timers.forEach(clearTimeout);
      AnimationQueue.drop(steps);
    };
  }, [dispatch, orderId]);

  return cards;
};
