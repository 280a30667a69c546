/*
 * Shows the code box once the store holds a referral code, and a loader until then. If there is no
 * code on opening, it dispatches a fetch whose callback reports the outcome, and a failure takes
 * the payer back a page. A code that comes reaches the page through the selector, not through the
 * callback.
 */
import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';
import { CreditLoader } from '@tavreno/common/ui/loaders/CreditLoader';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { CodeBoxScreen } from './CodeBoxScreen';
import { ReferralSelectors } from './ReferralSelectors';
import { ReferralV2Actions } from './ReferralV2Actions';

/** The payer's own code, which may have to be asked for first. */
export const ReferralCodeScreen = () => {
  const dispatch = useDispatch();
  const navigation = useSuiteNavigation();
  const code = useSuiteSelector(ReferralSelectors.getReferralCode);
  const hasCode = useEffectEvent(() => Boolean(code));

  useEffect(() => {
    if (hasCode()) return undefined;
    // Cleared on leaving, so that a late failure doesn't go back from whatever page is shown by
    // then.
    let isOpen = true;
    const callback = (hasCome: boolean): void => {
      if (isOpen && !hasCome) navigation.goBack();
    };
    dispatch(ReferralV2Actions.fetchReferralCode({ callback }));
    return () => {
      isOpen = false;
    };
  }, [dispatch, navigation]);

  return code ? <CodeBoxScreen code={code} /> : <CreditLoader loading />;
};
