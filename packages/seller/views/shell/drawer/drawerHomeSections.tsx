/*
 * Offers the switch button as a section of the home page that shows in every state, with margins
 * of 16 at its sides.
 */
import type { HomeSections } from '../../home/HomeSection';
import { SwitchToHomeSearchButton } from './SwitchToHomeSearchButton';

const SwitchRow = () => <SwitchToHomeSearchButton containerStyle={{ marginHorizontal: 16 }} />;

export const drawerHomeSections: HomeSections = {
  SWITCH_TO_HOME_SEARCH_SECTION: { isShown: () => true, getComponent: () => SwitchRow },
};
