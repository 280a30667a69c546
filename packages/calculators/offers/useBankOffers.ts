/*
 * Gives a screen the stored bank offers and how its own request is going. The status drives the
 * effect: 'loading' sends a request, and its promise ends in 'ready' or 'failed'.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import type { CalcState } from '../calcSlices';
import { bankEmiRequestSubmit } from './bankOffers';

const getBankList = ({ calculatorReducer }: CalcState) => calculatorReducer.bankList;

/** The bank offers, asked for when a screen opens. */
export const useBankOffers = () => {
  const dispatch = useDispatch();
  const offers = useSelector(getBankList);
  const [status, setStatus] = useState<'loading' | 'ready' | 'failed'>('loading');

  useEffect(() => {
    // The effect runs again after each change of status, and an answer must not start another
    // request.
    if (status !== 'loading') return;
    createPromiseDispatch(bankEmiRequestSubmit, dispatch).then(
      () => setStatus('ready'),
      () => setStatus('failed'),
    );
  }, [dispatch, status]);

  // A reload during 'loading' changes nothing, so no second request starts.
  return { offers, status, reload: () => setStatus('loading') };
};

export type BankOffers = ReturnType<typeof useBankOffers>;
