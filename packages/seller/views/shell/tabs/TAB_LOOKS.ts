/*
 * Holds the label and icon for each item that the bar can show, for use by the buttons and by the
 * pages that title themselves with it. Role-specific wording isn't kept here: TabButton changes
 * the owner's leads label itself.
 */
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import House from 'lucide-react-native/icons/house';
import Landmark from 'lucide-react-native/icons/landmark';
import LayoutList from 'lucide-react-native/icons/layout-list';
import MessagesSquare from 'lucide-react-native/icons/messages-square';
import Package from 'lucide-react-native/icons/package';
import UserRound from 'lucide-react-native/icons/user-round';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { TabItem } from './getRoleTabs';

const { TITLE_HOME, LISTINGS, PACKAGES, PROFILE_PAGE, POST_PROPERTY_TEXT } = SELLER_CONSTANTS;

interface TabLook {
  label: string;
  Icon: typeof House;
}

/**
 * The Record over TabItem makes a look compulsory, so a new tab without one fails to compile. The
 * post item's text serves as both its key and its label.
 */
export const TAB_LOOKS: Readonly<Record<TabItem, TabLook>> = {
  homeTab: { label: TITLE_HOME, Icon: House },
  leadsTab: { label: 'Leads', Icon: MessagesSquare },
  listingsTab: { label: LISTINGS, Icon: LayoutList },
  packagesTab: { label: PACKAGES, Icon: Package },
  profileTab: { label: PROFILE_PAGE, Icon: UserRound },
  moreTab: { label: 'More', Icon: Ellipsis },
  MORTGAGE_TAB: { label: 'Home loans', Icon: Landmark },
  [POST_PROPERTY_TEXT]: { label: POST_PROPERTY_TEXT, Icon: CirclePlus },
};
