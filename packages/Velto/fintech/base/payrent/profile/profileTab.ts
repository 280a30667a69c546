/*
 * Offers the profile page to the home screen as a tab.
 */
import type { PocTabRow } from '../home/PocTabRow';
import { ProfileTab } from './ProfileTab';

export const profileTab: PocTabRow = { route: 'profileTab', getComponent: () => ProfileTab };
