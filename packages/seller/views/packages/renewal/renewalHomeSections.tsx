/*
 * Registers the home sections that lead a seller to a package, each with its condition, its
 * component and, for some, the events for being seen. The conditions and the components read the
 * same selectors, so a section is shown only when its component has something to draw. The
 * wrappers fix the placement to "HOME" and add the side margin.
 */
import { StyleSheet, View } from 'react-native';
import type { HomeSections, SeenEvent } from '../../home/HomeSection';
import { HomeSelectors } from '../../shared/home';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics } from '../../shared/sellerEvents';
import { UserSelectors } from '../../shared/UserSelectors';
import { MonetizationCardList } from './MonetizationCardList';
import { OpportunityHook } from './OpportunityHook';
import { PackageRenewalBanner } from './PackageRenewalBanner';
import { getMonetization } from './readMonetization';
import { showsOpportunityHook } from './useOpportunityHook';
import { hasPackageToRenew } from './usePackageRenewal';

const { ACTIVE_PACK_RENEW, EXPIRED, EXPIRED_PACK_RENEW } = SELLER_CONSTANTS;

const seenCard = (name: string): SeenEvent => [
  Analytics.EVENT_CATEGORY.DASHBOARD_MONETIZATION,
  Analytics.EVENT_ACTION.CARD_SEEN,
  { card_name: name },
];

const HomeOpportunityHook = () => (
  <View style={styles.card}>
    <OpportunityHook screenName="HOME" />
  </View>
);
const HomeRenewalBanner = () => (
  <View style={styles.card}>
    <PackageRenewalBanner screenName="HOME" />
  </View>
);

const styles = StyleSheet.create({ card: { marginHorizontal: 16 } });

/** What leads brokers and builders to a package, and from one to the next. */
export const renewalHomeSections: HomeSections = {
  HOME_SECTION_34: { isShown: showsOpportunityHook, getComponent: () => HomeOpportunityHook },
  HOME_SECTION_39: {
    // Looser than section 34: a package that can still be renewed doesn't hide it.
    isShown: (state) => !UserSelectors.getIsPaidProfile(state),
    getComponent: () => HomeOpportunityHook,
  },
  PACKAGE_RENEWAL_SECTION: {
    isShown: hasPackageToRenew,
    getComponent: () => HomeRenewalBanner,
    // Anything but `EXPIRED` is reported as active. `hasPackageToRenew` lets only the two known
    // statuses through, so in a shown section that means expiring soon.
    seen: (state) => [
      seenCard(
        HomeSelectors.getRenewalPackage(state).opportunityStatus === EXPIRED
          ? EXPIRED_PACK_RENEW
          : ACTIVE_PACK_RENEW,
      ),
    ],
  },
  MONETIZATION_SECTION: {
    isShown: (state) => UserSelectors.getIsPaidProfile(state) && getMonetization(state).length > 0,
    getComponent: () => MonetizationCardList,
    // One event per card, named by its key; cards without a key were already dropped by the
    // selector.
    seen: (state) => getMonetization(state).map(({ key }) => seenCard(key)),
  },
};
