import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import type { SuiteState } from '../../shared/state/SuiteState';
import { getRefferalMessage, getRefferalUrl, sendReferralViaOptions } from './referralProgramme';
import { ReferralSelectors } from './ReferralSelectors';
import { ReferralV2Actions } from './ReferralV2Actions';

/** Opens the share sheet with the payer's message. Without the payer's code there is nothing to share: it is asked for first. */
export const useShareInvitation = () => {
  const { getState, dispatch } = useStore<SuiteState>();
  const [isBusy, setBusy] = useState(false);
  const isHere = useRef(false);
  useEffect(() => {
    isHere.current = true;
    return () => {
      isHere.current = false;
    };
  }, []);

  const send = (): boolean => {
    const code = ReferralSelectors.getReferralCode(getState());
    if (!code) return false;
    // The friend finds the code filled in.
    const link = `${getRefferalUrl(otherServicesStrings.pocRefferal)}?referralCode=${encodeURIComponent(code)}`;
    sendReferralViaOptions(code, getRefferalMessage(link, ReferralSelectors.getReferralMessage(getState())));
    return true;
  };

  const referEarn = (): void => {
    if (isBusy || send()) return;
    setBusy(true);
    const callback = (hasCome: boolean): void => {
      if (!isHere.current) return;
      setBusy(false);
      if (!hasCome) dispatch(showNewToast(otherServicesStrings.somethingWentWrongError));
      // The code is stored right after this call.
      else setTimeout(() => isHere.current && send(), 0);
    };
    dispatch(ReferralV2Actions.fetchReferralCode({ callback }));
  };

  return { referEarn, isBusy };
};
