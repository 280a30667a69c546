import type { StartupRequests } from '@tavreno/common/domain/shell/StartupRequests';
import { DuruvoZivoActions } from './DuruvoZivoActions';

/** The rewards and the history, which can be opened alone, show the subscription too. */
export const subscriptionAtStart: StartupRequests = [() => DuruvoZivoActions.getFendlowSubscriptionData()];
