import type { PocTabRow } from '../payrent/home/PocTabRow';
import { PocSupportTab } from './PocSupportTab';

/** Help, beside the payments. */
export const supportTab: PocTabRow = { route: 'supportTab', getComponent: () => PocSupportTab };
