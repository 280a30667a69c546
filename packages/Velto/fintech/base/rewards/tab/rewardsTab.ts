import type { PocTabRow } from '../../payrent/home/PocTabRow';
import { RewardsTabScreen } from './RewardsTabScreen';

/** For the home of paying rent. */
export const rewardsTab: PocTabRow = { route: 'rewardsTab', getComponent: () => RewardsTabScreen };
