/*
 * Turns a partner's two totals into dashboard cards. The hook reads the totals and the permitted
 * sections from the store, returns an empty list when both totals are zero, and otherwise builds
 * both cards and keeps those whose section is present. A press first tracks the click and then
 * opens the matching partner page.
 */
import { PHRASES } from '@tavreno/common/shared/strings/PHRASES';
import type { ComponentType } from 'react';
import type { GradientPair } from '@tavreno/common/ui/theme/gradient';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { trackEvent } from '../../../shared/analytics';
import { displayPrice } from '../../../shared/displayPrice';
import { Analytics } from '../../../shared/sellerEvents';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { MortgageCoreSelector } from '../mortgageCore';
import { MortgageUserSelector } from '../mortgageUser';
import { CustomersHouseIllustration, RupeeHandIllustration } from './illustrations';
import { usePartnerPage } from './usePartnerPage';

const { MORTGAGE_DASHBOARD, MORTGAGE_TOTAL_CUSTOMER_CTA, MORTGAGE_TOTAL_EARNINGS_CTA } =
  Analytics.EVENT_CATEGORY;

export interface StatCardItem {
  title: string | number;
  subtitle: string;
  icon: ComponentType;
  gradientColors: GradientPair;
  onPress?: () => void;
}

/** What a partner has reached. Nothing yet: no cards. */
export const useDashboardStatsCards = (): StatCardItem[] => {
  const { totalCustomers, totalEarnings } = useSellerSelector(MortgageUserSelector.getMortgageUserStats);
  const sections = useSellerSelector(MortgageCoreSelector.getDashboardSections);
  const openPage = usePartnerPage();
  // Both must be zero: with 0 customers and earnings of 500 the cards still appear. The return
  // comes after the hooks, so their order stays the same on each render.
  if (totalEarnings === 0 && totalCustomers === 0) return [];

  // Curried, so that building a card just prepares the handler; tracking and navigation wait for
  // the press.
  const open = (page: Parameters<typeof openPage>[0], category: string) => (): void => {
    trackEvent(category, Analytics.EVENT_ACTION.CLICKED, { from: MORTGAGE_DASHBOARD });
    openPage(page);
  };
  const earnings: StatCardItem = {
    title: displayPrice(totalEarnings),
    subtitle: PHRASES.TOTAL_EARNINGS,
    icon: RupeeHandIllustration,
    gradientColors: [VELTO_COLORS.pink19, VELTO_COLORS.pink19],
    onPress: open('myEarnings', MORTGAGE_TOTAL_EARNINGS_CTA),
  };
  const customers: StatCardItem = {
    title: totalCustomers,
    subtitle: PHRASES.TOTAL_CUSTOMERS,
    icon: CustomersHouseIllustration,
    gradientColors: [ROLES.light.tint, ROLES.light.tint],
    onPress: open('myCustomers', MORTGAGE_TOTAL_CUSTOMER_CTA),
  };
  // Earnings come before customers. Sub-brokers have no MY_EARNINGS section in
  // MortgageCoreSelector, so they get the customers card alone.
  return [...(sections.MY_EARNINGS ? [earnings] : []), ...(sections.VIEW_CUSTOMERS ? [customers] : [])];
};
