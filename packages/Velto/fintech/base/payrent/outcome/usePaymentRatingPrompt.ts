import { useEffect } from 'react';
import { useIsFocused } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { fireLog } from '@tavreno/common/frame/log/hostLog';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { isAndroid } from '@tavreno/common/platform/platform';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { trackEvent } from '../../shared/analytics';
import type { SuiteState } from '../../shared/state/SuiteState';
import { POCSelectors } from '../state/POCSelectors';
import { outcomeEvents } from './outcomeEvents';

const ASKED_AFTER = 10_000;

/** The host has a rating of its own for some payers. Nobody gets two. */
export const isRatedByHost = (state: SuiteState): boolean =>
  isAndroid() && POCSelectors.getProfile(state)?.experimentDetails?.showRatingModal === true;

/** Some payers are asked what they think of the app, once they have had time to see that all went well. */
export const usePaymentRatingPrompt = (): void => {
  const { getState } = useStore<SuiteState>();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return undefined;
    const ask = (): void => {
      const isAsked = isRatedByHost(getState());
      trackEvent(outcomeEvents.POC_RATING, isAsked ? outcomeEvents.PSP_TRUE : outcomeEvents.PSP_FALSE);
      fireLog(isAsked ? otherServicesStrings.POC_RATING_PSP_TRUE : otherServicesStrings.POC_RATING_PSP_FALSE);
      if (isAsked) NewBridgeModule.showInAppRatings?.(EMPTY_STATE.METHOD);
    };
    const timer = setTimeout(ask, ASKED_AFTER);
    return () => clearTimeout(timer);
  }, [getState, isFocused]);
};
