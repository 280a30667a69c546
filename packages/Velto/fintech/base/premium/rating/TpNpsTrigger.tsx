import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import { fetchTPNpsFeedbackRequired } from '../premiumPlanActions';
import { npsEvents } from './npsEvents';
import { NpsRatingSheet } from './NpsRatingSheet';
import { useNpsAsking } from './useNpsAsking';

/** Asks a buyer who owes it for a rating, once on each visit. */
export const TpNpsTrigger = () => {
  const dispatch = useSuiteDispatch();
  const sheet = useNpsAsking(
    (successCallback) => void dispatch(fetchTPNpsFeedbackRequired({ successCallback })),
  );
  return <NpsRatingSheet ref={sheet} dark isTP source={npsEvents.POST_PURCHASE} />;
};
