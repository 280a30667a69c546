import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { configureLayoutAnimation } from '@tavreno/common/platform/configureLayoutAnimation';
import { numberOf } from '@tavreno/common/shared/utilities/answerFields';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { selfClearTimeout } from '@tavreno/common/shared/utilities/selfClearTimeout';
import { ScratchCardActions, type ScratchCardRequest } from '../../rewards/cards/ScratchCardActions';

interface CoinCardState {
  /** Cashback in rupees. Absent while it isn't known, and when there is none. */
  readonly amount?: number;
  /** The payer has had time to look at it: the next thing may come. */
  readonly isOver: boolean;
}

const WITH_CARD = 7000;
const WITHOUT_CARD = 1000;

const getCard = (request: Required<ScratchCardRequest>) => ScratchCardActions.getScratchCardData(request);

/** What the payment has earned. Without an answer it is as if it had earned nothing. */
export const useCoinCard = (orderId?: number | string): CoinCardState => {
  const dispatch = useDispatch();
  const [card, setCard] = useState<CoinCardState>({ isOver: false });

  useEffect(() => {
    let isOpen = true;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const goOnAfter = (ms: number): void => {
      if (isOpen) timer = selfClearTimeout(() => setCard((before) => ({ ...before, isOver: true })), ms);
    };

    if (orderId === undefined) goOnAfter(WITHOUT_CARD);
    else
      createPromiseDispatch(getCard, dispatch, { orderId }).then(
        ({ amount, valid }) => {
          if (valid !== true) return goOnAfter(WITHOUT_CARD);
          if (isOpen) {
            configureLayoutAnimation();
            setCard({ amount: numberOf(amount), isOver: false });
          }
          return goOnAfter(WITH_CARD);
        },
        () => goOnAfter(WITHOUT_CARD),
      );
    return () => {
      isOpen = false;
      clearTimeout(timer);
    };
  }, [dispatch, orderId]);

  return card;
};
