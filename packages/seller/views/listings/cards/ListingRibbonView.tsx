/*
 * Turns the kind of a ribbon into a PackageRibbon with its texts, look and press action. A renewal
 * goes to renewPackage with the discount and the store’s functions, while trial, package and
 * unpaid open the owner packages for the target. Which ribbon applies is already settled when it
 * arrives here.
 */
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import type { ListingDiscountRecord } from '../../packages/pricing/listingDiscounts';
import { trackEvent } from '../../shared/analytics';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { EA, EC } from '../../shared/sellerEvents';
import type { SellerState } from '../../shared/state/SellerState';
import type { ListingTarget } from '../actions/ListingAction';
import type { ListingRibbon } from './listingRibbon';
import { openOwnerPackages, renewPackage } from './openOwnerPackages';
import { PackageRibbon } from './PackageRibbon';

const {
  RENEW_RIBBON_TEXT,
  RENEW_PACKAGE,
  RIBBON_FREEMIUM,
  FREEMIUM_UPGRADE_TEXT,
  ACTIVATION_RIBBON_TEXT,
  LISTING_NOT_LIVE_YET,
  UPGRADE_TO_UPLOAD,
} = SELLER_CONSTANTS;

interface ListingRibbonViewProps {
  target: ListingTarget;
  ribbon: ListingRibbon;
  /** With the discount for whoever renews. */
  discount?: ListingDiscountRecord;
}

/**
 * A component of its own, since a hook cannot be called inside one branch of the switch below.
 */
const TrialRibbon = ({ onPress }: { onPress: () => void }) => {
  // The empty list sends the event once per mount and not with each render.
  useEffect(() => trackEvent(EC.LISTING_CARD, EA.SEEN, { banner_type: 'freemium_ribbon' }), []);
  return (
    <PackageRibbon btnText={FREEMIUM_UPGRADE_TEXT} look="trial" onPress={onPress} secText={RIBBON_FREEMIUM} />
  );
};

export const ListingRibbonView = ({ target, ribbon, discount = {} }: ListingRibbonViewProps) => {
  // useStore does not subscribe, so a change of state alone does not render the ribbon again. With
  // getState, renewPackage can read the state as it is when pressed.
  const { dispatch, getState } = useStore<SellerState>();
  const upgrade = (): void => openOwnerPackages(target);
  switch (ribbon.kind) {
    case 'renewal':
      return (
        <PackageRibbon
          btnText={RENEW_PACKAGE}
          look="renewal"
          onPress={() => renewPackage(discount, { dispatch: dispatch as Dispatch<SellerState>, getState })}
          secText={RENEW_RIBBON_TEXT(ribbon.daysLeft)}
        />
      );
    case 'trial':
      return <TrialRibbon onPress={upgrade} />;
    // An add-on removes only the know-more text; the ribbon still opens the packages when pressed.
    case 'package':
      return (
        <PackageRibbon
          look={ribbon.look}
          onPress={upgrade}
          primaryText={ribbon.name}
          secText={ribbon.end}
          showKnowMoreText={!ribbon.hasAddOn}
        />
      );
    // Has no handler, so it only informs.
    case 'waiting':
      return <PackageRibbon look="waiting" secText={ACTIVATION_RIBBON_TEXT} showKnowMoreText={false} />;
    case 'unpaid':
      return (
        <PackageRibbon
          btnText={UPGRADE_TO_UPLOAD}
          look="unpaid"
          onPress={upgrade}
          secText={LISTING_NOT_LIVE_YET}
        />
      );
  }
};
