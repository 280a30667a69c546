import type { ComponentType } from 'react';
import { CyberInsuranceHook } from './CyberInsuranceHook';
import { RewardsSubscriptionCard } from './RewardsSubscriptionCard';

/** What the rewards tab offers beside the rewards, in its order. A card joins with the page that it opens. */
export const TAB_PROMOS: readonly { name: string; Promo: ComponentType }[] = [
  { name: 'Insurance against fraud', Promo: CyberInsuranceHook },
  { name: 'Fee subscription', Promo: RewardsSubscriptionCard },
];
