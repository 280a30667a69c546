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
import { getRateReturningUser } from '../shared/payrentExperiments';
import { POCSelectors } from '../state/POCSelectors';
import { outcomeEvents } from './outcomeEvents';

const ASKED_AFTER = 10_000;

/** What the host calls a payment that went well. */
const REVIEW_TRIGGER = 'trigger 11';

const hasHostsRating = (state: SuiteState): boolean =>
  POCSelectors.getProfile(state)?.experimentDetails?.showRatingModal === true;

/** The host asks some payers itself, for a rating of its own or a review in the store. Nobody gets a second question. */
export const isRatedByHost = (state: SuiteState): boolean =>
  isAndroid() && (hasHostsRating(state) || getRateReturningUser(state));

/** Some payers are asked what they think of the app, once they have had time to see that all went well. */
export const usePaymentRatingPrompt = (): void => {
  const { getState } = useStore<SuiteState>();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return undefined;
    const ask = (): void => {
      const isAsked = isAndroid() && hasHostsRating(getState());
      if (!isAsked && isRatedByHost(getState())) return NewBridgeModule.processInAppReview?.(REVIEW_TRIGGER);
      trackEvent(outcomeEvents.POC_RATING, isAsked ? outcomeEvents.PSP_TRUE : outcomeEvents.PSP_FALSE);
      fireLog(isAsked ? otherServicesStrings.POC_RATING_PSP_TRUE : otherServicesStrings.POC_RATING_PSP_FALSE);
      return isAsked ? NewBridgeModule.showInAppRatings?.(EMPTY_STATE.METHOD) : undefined;
    };
    const timer = setTimeout(ask, ASKED_AFTER);
    return () => clearTimeout(timer);
  }, [getState, isFocused]);
};
