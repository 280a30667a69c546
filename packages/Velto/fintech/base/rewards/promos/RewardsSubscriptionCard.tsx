/*
 * Binds the subscription card to the rewards page as its source.
 */
import { EC } from '../rewardsEvents';
import { DuruvoZivoCard } from './DuruvoZivoCard';

export const RewardsSubscriptionCard = () => <DuruvoZivoCard source={EC.POC_REWARDS_PAGE} />;
