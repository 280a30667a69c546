/*
 * Watches the store for a failed payout whose account is being verified. While there is one, the
 * failed transactions are fetched again on a timer. When the tried id changes or goes away, the
 * earlier id is looked up in the current failed list, which decides the toast and whether
 * onAccepted runs.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { setIntervalX } from '../../payrent/outcome/setIntervalX';
import { ZeroPayoutActions } from '../../payrent/payouts/ZeroPayoutActions';
import { ZeroPayoutSelector } from '../../payrent/payouts/ZeroPayoutSelector';
import { LandingDispatcher } from '../../landing/LandingDispatcher';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { transactionStrings } from '../transactionStrings';

const PERIOD = 5000;
const MOST = 24;

/** Knows which payouts have failed, and follows the accounts that are being tried for them. */
export const useAccountTrials = (onAccepted: () => void): void => {
  const dispatch = useDispatch();
  const failed = useSuiteSelector(ZeroPayoutSelector.getTotalFailedTransactions);
  const verifying = useSuiteSelector(ZeroPayoutSelector.getVerifyingData);
  // Takes the first failed id flagged exactly true. With none it is undefined, and no timer
  // starts.
  const tried = [...failed].find((id) => verifying?.[id] === true);
  const before = useRef(tried);

  useEffect(() => LandingDispatcher.sendZpfDispatch(), []);

  useEffect(() => {
    if (tried === undefined) return undefined;
    const ask = (): void => void dispatch(ZeroPayoutActions.fetchTotalFailedTransaction());
    const timer = setIntervalX(ask, PERIOD, MOST);
    return () => clearInterval(timer);
  }, [dispatch, tried]);

  // An effect event reads the latest failed and onAccepted, so neither has to be a dependency that
  // reruns the effect below.
  const settled = useEffectEvent((id: NonNullable<typeof tried>) => {
    const isRefused = failed.has(id);
    if (!isRefused) onAccepted();
    dispatch(
      showNewToast(isRefused ? transactionStrings.accountRefused : transactionStrings.accountAccepted),
    );
  });
  useEffect(() => {
    // On mount both are equal, so nothing settles; going from id 7 to undefined settles 7.
    if (before.current !== undefined && before.current !== tried) settled(before.current);
    before.current = tried;
  }, [tried]);
};
