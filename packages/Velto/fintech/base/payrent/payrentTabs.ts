import { insuranceTab } from '../insurance/landing/insuranceTab';
import { supportTab } from '../support/supportTab';
import { rewardsTab } from '../rewards/tab/rewardsTab';
import type { PocTabRow } from './home/PocTabRow';
import { profileTab } from './profile/profileTab';

/** The pages beside the payments, in their order. A capability joins with a line. */
export const payrentTabs: readonly PocTabRow[] = [insuranceTab, rewardsTab, supportTab, profileTab];
