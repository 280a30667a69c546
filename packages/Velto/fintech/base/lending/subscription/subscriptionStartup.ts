import type { StartupRequests } from '../../shared/StartupRequests';
import { DuruvoZivoActions } from './DuruvoZivoActions';

/** The rewards and the history, which can be opened alone, show the subscription too. */
export const subscriptionAtStart: StartupRequests = [() => DuruvoZivoActions.getFendlowSubscriptionData()];
