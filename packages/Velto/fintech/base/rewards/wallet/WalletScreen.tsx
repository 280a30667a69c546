/*
 * Loads the first 20 entries of the wallet history on mount and hands the outcome to the frame.
 * The full-screen loader lives in the store, so this screen has to switch it on before asking and
 * off after the answer. The same `load` goes down to the frame, so that it can be run again later.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch } from 'react-redux';
import { selfClearTimeout } from '@tavreno/common/shared/utilities/selfClearTimeout';
import { POCActions } from '../../payrent/state/POCActions';
import { trackEvent } from '../../shared/analytics';
import { useInAppNotificationOnFocus } from '../../shared/useInAppNotificationOnFocus';
import { ReferralV2Actions } from '../referral/ReferralV2Actions';
import { EA, EC } from '../rewardsEvents';
import { WalletActions } from './WalletActions';
import { WalletScreenFrame } from './WalletScreenFrame';

const ROWS = 20;
/** The list is drawn by then. In milliseconds. */
const DRAWN = 100;

/** What came into the wallet, and what went out. */
export const WalletScreen = () => {
  const dispatch = useDispatch();
  const [hasFailed, setFailed] = useState(false);
  useInAppNotificationOnFocus({ screenName: 'POC_WALLET_SCREEN' });

  const load = (): void => {
    dispatch(POCActions.togglePOCFullScreenLoader(true));
    dispatch(WalletActions.fetchExpiredWallerBalance());
    // Called without an error on success, which also takes back an earlier failure. The loader
    // stays for another 100 ms to cover the drawing of the rows.
    const cb = (error?: unknown): void => {
      setFailed(error !== undefined);
      selfClearTimeout(() => dispatch(POCActions.togglePOCFullScreenLoader(false)), DRAWN);
    };
    dispatch(WalletActions.fetchWalletHistory({ start: 0, rows: ROWS, cb }));
  };
  // `load` is a new function on each render; as an effect dependency it would start the requests
  // over and over.
  const begin = useEffectEvent(load);

  useEffect(() => {
    begin();
    dispatch(ReferralV2Actions.fetchReferralConfig());
    trackEvent(EC.WALLET_PAGE, EA.OPENED);
    // Leaving before the answer would otherwise keep the loader up over the next screen.
    return () => void dispatch(POCActions.togglePOCFullScreenLoader(false));
  }, [dispatch]);

  return <WalletScreenFrame hasFailed={hasFailed} load={load} />;
};
