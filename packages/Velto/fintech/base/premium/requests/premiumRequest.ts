import { requestEpic } from '@tavreno/common/frame/network/requestEpic';
import type { PremiumState } from '../state/PremiumState';

/** Describes a request of the premium plan. */
export const premiumRequest = requestEpic.withTypes<PremiumState>();
