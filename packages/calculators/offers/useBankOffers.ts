import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { Dispatch } from 'redux';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { bankEmiRequestSubmit, type BankOffersState } from './bankOffers';

interface State {
  calculatorReducer: BankOffersState;
}

/** The bank offers, asked for when a screen opens. */
export const useBankOffers = () => {
  const dispatch = useDispatch<Dispatch<FluxAction>>();
  const offers = useSelector(({ calculatorReducer }: State) => calculatorReducer.bankList);
  const [status, setStatus] = useState<'loading' | 'ready' | 'failed'>('loading');

  useEffect(() => {
    if (status !== 'loading') return;
    createPromiseDispatch(bankEmiRequestSubmit, dispatch).then(
      () => setStatus('ready'),
      () => setStatus('failed'),
    );
  }, [dispatch, status]);

  return { offers, status, reload: () => setStatus('loading') };
};

export type BankOffers = ReturnType<typeof useBankOffers>;
