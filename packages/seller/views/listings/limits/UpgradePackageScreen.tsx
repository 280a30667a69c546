/*
 * Turns the route's parameters into one of two limit pages: for marked listings, or for live ones.
 * Both lead to the packages through LimitPage, and their second button opens the selection screen
 * with the flow that makes room.
 */
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import type { SelectionFlow } from '../selection/selectionFlows';
import { LimitPage } from './LimitPage';
import type { LimitsRoutes } from './limitsRoutes';

const { BULK_DELETION_FLOW, BULK_UNMARK_ZIRERUZI_FLOW, LISTING_TYPE_ACTIVE_PREMIER } = SELLER_CONSTANTS;

const listings = (count: number): string => (count === 1 ? '1 listing' : `${count} listings`);

/** As many listings as may be are live, or have the mark: a package allows more, or others make room. */
export const UpgradePackageScreen = ({
  route: { params },
}: {
  route: { params: LimitsRoutes['UPGRADE_PACKAGE'] };
}) => {
  const navigation = useSellerNavigation();
  // A missing cap reads as 0 in the text, so a caller has to send the one that belongs to its
  // branch.
  const {
    count,
    listingCap = 0,
    zireruziCap = 0,
    isZireruziListing,
    isCommercial = false,
    currentStatus,
    action,
    service,
  } = params;
  // Returns a handler instead of navigating, so it can be called while rendering. The previous
  // status travels along to the selection screen.
  const select = (flow: SelectionFlow, previousStatus?: string) => (): void =>
    navigation.navigate('LISTINGS_SELECTION_SCREEN', { flow, service, previousStatus });
  return isZireruziListing ? (
    <LimitPage
      action={action}
      other={{
        title: 'Unmark some listings',
        onPress: select(BULK_UNMARK_ZIRERUZI_FLOW, LISTING_TYPE_ACTIVE_PREMIER),
      }}
      service={service}
      testID="upgradePackage"
      text={`You have marked ${listings(count)} as Zireruzi, and can mark ${zireruziCap}.`}
      title="All your marks are in use"
    />
  ) : (
    <LimitPage
      action={action}
      // Several homes can be deleted at once: that makes no room for a shop.
      other={
        isCommercial
          ? undefined
          : { title: 'Delete some listings', onPress: select(BULK_DELETION_FLOW, currentStatus) }
      }
      service={service}
      testID="upgradePackage"
      text={`You have ${listings(count)} live, and can have ${listingCap}.`}
      title="You’ve reached your limit"
    />
  );
};
