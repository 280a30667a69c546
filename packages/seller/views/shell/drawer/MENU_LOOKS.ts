/*
 * Maps each drawer item to the words and the icon that its row shows. The keys come from the
 * section lists, while the order on screen and the question of who sees an item are settled there
 * and not here. Moving an entry within this table therefore changes nothing that anybody sees.
 */
import Building2 from 'lucide-react-native/icons/building-2';
import Calculator from 'lucide-react-native/icons/calculator';
import ChartNoAxesColumn from 'lucide-react-native/icons/chart-no-axes-column';
import CreditCard from 'lucide-react-native/icons/credit-card';
import FilePen from 'lucide-react-native/icons/file-pen';
import HandCoins from 'lucide-react-native/icons/hand-coins';
import HousePlus from 'lucide-react-native/icons/house-plus';
import Landmark from 'lucide-react-native/icons/landmark';
import LifeBuoy from 'lucide-react-native/icons/life-buoy';
import LogOut from 'lucide-react-native/icons/log-out';
import MapPinned from 'lucide-react-native/icons/map-pinned';
import MessageSquareText from 'lucide-react-native/icons/message-square-text';
import MessagesSquare from 'lucide-react-native/icons/messages-square';
import Newspaper from 'lucide-react-native/icons/newspaper';
import Package from 'lucide-react-native/icons/package';
import Search from 'lucide-react-native/icons/search';
import Share2 from 'lucide-react-native/icons/share-2';
import Star from 'lucide-react-native/icons/star';
import TrendingUp from 'lucide-react-native/icons/trending-up';
import UsersRound from 'lucide-react-native/icons/users-round';
import type { MenuItemKey } from './BrokerDrawerSections';

/**
 * Both fields are required, so a row can draw any item without a fallback for a missing label or
 * icon.
 */
interface MenuLook {
  label: string;
  /**
   * The component itself and not an element, so the row that draws it sets colour, size and
   * stroke. Package merely lends its type, which the other icons share.
   */
  Icon: typeof Package;
}

/**
 * The full Record makes the compiler refuse an item that is in a section but has no look, and
 * equally a look whose item has gone from the sections. Icons may repeat, as the calculator and
 * the star do, because rows are told apart by their keys. The blank lines follow the four
 * sections, for the reader only.
 */
export const MENU_LOOKS: Readonly<Record<MenuItemKey, MenuLook>> = {
  packages: { label: 'My packages', Icon: Package },
  projects: { label: 'Projects', Icon: Building2 },
  searchOwner: { label: 'Find owners', Icon: Search },
  contactedOwners: { label: 'Owners you have contacted', Icon: MessagesSquare },
  audienceMaximizer: { label: 'Campaign figures', Icon: ChartNoAxesColumn },
  homeloan: { label: 'Home loan partner', Icon: Landmark },
  manageSubBroker: { label: 'Your team', Icon: UsersRound },

  propertyValueCalculator: { label: 'What a property is worth', Icon: HousePlus },
  emiCalculator: { label: 'EMI calculator', Icon: Calculator },
  eligibilityCalculator: { label: 'Home loan eligibility', Icon: Calculator },
  affordCalculator: { label: 'Affordability calculator', Icon: Calculator },
  registryRecords: { label: 'Registry records', Icon: MapPinned },
  ratingAndReviews: { label: 'Ratings and reviews', Icon: Star },
  tavrenoInsights: { label: 'Price trends', Icon: TrendingUp },

  payOnCredit: { label: 'Pay rent by card', Icon: CreditCard },
  rentAgreement: { label: 'Rent agreement', Icon: FilePen },
  personalLoan: { label: 'Personal loan', Icon: HandCoins },

  tavrenoNews: { label: 'News', Icon: Newspaper },
  helpCenter: { label: 'Help centre', Icon: LifeBuoy },
  giveFeedback: { label: 'Give feedback', Icon: MessageSquareText },
  shareOurApp: { label: 'Share our app', Icon: Share2 },
  rateOurApp: { label: 'Rate our app', Icon: Star },
  logout: { label: 'Log out', Icon: LogOut },
};
