/*
 * Describes the tabs of paying rent: their routes, labels and icons, and the items of the bottom
 * bar built from them. The route is the key that ties these tables together. The bar's items start
 * from bottomBarConstants, and updateActiveTab makes a new list from them for a chosen label,
 * leaving the constants as they are.
 */
import { imageRegistry } from '@tavreno/common/ui/images/imageRegistry';
import { PAY_RENT_TAB_IMAGES as icons } from './PAY_RENT_TAB_IMAGES';

/** The tabs of paying rent, as routes. */
export const PocTabRoutes = {
  paymentsTab: 'paymentsTab',
  loansTab: 'loansTab',
  profileTab: 'profileTab',
  insuranceTab: 'insuranceTab',
  rewardsTab: 'rewardsTab',
  supportTab: 'supportTab',
  /** A newcomer's payments. */
  optionTab: 'optionTab',
} as const;

export type PocTabRoute = keyof typeof PocTabRoutes;

/**
 * A route without a label here does not compile, and the labels keep their literal types.
 */
export const PocTabLabels = {
  paymentsTab: 'Payments',
  loansTab: 'Loans',
  insuranceTab: 'Policies',
  rewardsTab: 'Rewards',
  profileTab: 'Profile',
  optionTab: 'Payments',
  supportTab: 'Support',
} as const satisfies Record<PocTabRoute, string>;

/**
 * The payments tab and the option tab share their icons, here and among the inactive ones.
 */
export const PocTabActiveIcons = imageRegistry<PocTabRoute>({
  paymentsTab: () => icons.paymentActiveIcon,
  loansTab: () => icons.loansActiveIcon,
  insuranceTab: () => icons.insuranceActiveIcon,
  rewardsTab: () => icons.rewardsActiveIcon,
  profileTab: () => icons.profileActiveIcon,
  optionTab: () => icons.paymentActiveIcon,
  supportTab: () => icons.supportActiveIcon,
});

export const PocTabInactiveIcons = imageRegistry<PocTabRoute>({
  paymentsTab: () => icons.paymentInactiveIcon,
  loansTab: () => icons.loansInactiveIcon,
  insuranceTab: () => icons.insuranceInactiveIcon,
  rewardsTab: () => icons.rewardsInactiveIcon,
  profileTab: () => icons.profileInactiveIcon,
  optionTab: () => icons.paymentInactiveIcon,
  supportTab: () => icons.payRentHelpIcon,
});

/**
 * The labels of the bar, not quite those of PocTabLabels: insurance is 'Insurance' here and
 * 'Policies' there. As updateActiveTab compares labels, passing it 'Policies' would leave no tab
 * active.
 */
export const tabLabels = {
  payments: 'Payments',
  loans: 'Loans',
  insurance: 'Insurance',
  rewards: 'Rewards',
  profile: 'Profile',
  optionTab: 'Payments',
  supportTab: 'Support',
} as const;

export interface BottomBarItem {
  readonly id: number;
  /**
   * A number because that is what React Native's require gives for a bundled image.
   */
  readonly iconActive: number;
  readonly iconInactive: number;
  readonly label: string;
  readonly visible: boolean;
  readonly isActive: boolean;
}

/**
 * Only the item with id 1 starts out active.
 */
const item = (id: number, label: string, route: PocTabRoute): BottomBarItem => ({
  id,
  iconActive: PocTabActiveIcons[route],
  iconInactive: PocTabInactiveIcons[route],
  label,
  visible: true,
  isActive: id === 1,
});

/**
 * Items 1 and 6 are both labelled 'Payments'. At first only item 1 is active, but updateActiveTab
 * with 'Payments' marks both.
 */
export const bottomBarConstants: readonly BottomBarItem[] = [
  item(1, tabLabels.payments, 'paymentsTab'),
  item(2, tabLabels.loans, 'loansTab'),
  item(3, tabLabels.insurance, 'insuranceTab'),
  item(4, tabLabels.rewards, 'rewardsTab'),
  item(5, tabLabels.profile, 'profileTab'),
  item(6, tabLabels.optionTab, 'optionTab'),
  item(7, tabLabels.supportTab, 'supportTab'),
];

/** Two tabs can have the same label: both are then active. */
export const updateActiveTab = (items: readonly BottomBarItem[], label: string): BottomBarItem[] =>
  items.map((tab) => ({ ...tab, isActive: tab.label === label }));
