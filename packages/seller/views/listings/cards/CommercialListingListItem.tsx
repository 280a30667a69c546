/*
 * Draws the card of a commercial listing for owners and other sellers alike. One target feeds the
 * action picker, the ribbon, the menu, the details and the dates, and the user's role decides
 * between them: an owner gets the ribbon and may get an upgrade button, others get the link to
 * their leads. While the card is being selected, opening and acting are both off.
 */
import Share from 'lucide-react-native/icons/share-2';
import Trash from 'lucide-react-native/icons/trash-2';
import { StyleSheet, View } from 'react-native';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { SELLER_TEST_IDS } from '../../shared/SELLER_TEST_IDS';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { CardFrame } from './CardFrame';
import { CardIcon } from './CardIcon';
import { CardTopRow } from './CardTopRow';
import { ListingCardButtons } from './ListingCardButtons';
import { ListingCardMenu } from './ListingCardMenu';
import type { ListingCardProps } from './ListingCardProps';
import { ViewLeads } from './ListingCardTopMenu';
import { ListingDates } from './ListingDates';
import { ListingDetails } from './ListingDetails';
import { ListingPhoto } from './ListingPhoto';
import { plainRibbon } from './listingRibbon';
import { ListingRibbonView } from './ListingRibbonView';
import { openOwnerPackages } from './openOwnerPackages';
import { useCardActions } from './useCardActions';

const { LISTING_TYPE_ACTIVE: ACTIVE, UPGRADE_CTA } = SELLER_CONSTANTS;

/** A shop, an office or a plot for business. Most of what changes it is done on the sellers’ site. */
export const CommercialListingListItem = ({
  item,
  service,
  onPress,
  selection,
  ctasVisible = true,
}: ListingCardProps) => {
  const target = { listing: item, service, isCommercial: true };
  const isActing = ctasVisible && !selection;
  const pick = useCardActions(target, isActing);
  const isOwner = useSellerSelector(UserSelectors.getIsOwner);
  // Without a handler CardFrame isn't pressable, and the title gets none either.
  const open = selection ? undefined : onPress;
  const isActive = item.status === ACTIVE;
  const ribbon = isOwner ? plainRibbon(item, service) : undefined;
  const [leads] = pick('enquiries');
  const [reports] = pick('reports');
  const [preview] = pick('preview');
  // Built by hand in the shape that the buttons take, since it doesn't come from the picker. So
  // nothing else switches it off during a selection, and mayUpgrade has to test isActing itself.
  const upgrade = { name: 'upgrade', title: UPGRADE_CTA, run: () => openOwnerPackages(target) };
  // A missing slot list counts like an empty one: an active listing with no slots offers its owner
  // the upgrade instead of boost, and one with a single slot goes back to boost.
  const mayUpgrade = isActing && isOwner && isActive && !item.listing_slot_details?.length;
  return (
    <CardFrame
      onPress={open}
      testID={SELLER_TEST_IDS.LISTING_CARD}
      top={ribbon && <ListingRibbonView ribbon={ribbon} target={target} />}
    >
      <CardTopRow
        listing={item}
        menu={<ListingCardMenu actions={pick('edit')} target={target} />}
        reports={reports}
      >
        {leads && !isOwner && <ViewLeads onPress={leads.run} />}
        {isActive && <CardIcon Icon={Trash} action={pick('delete')[0]} />}
        <CardIcon Icon={Share} action={pick('share')[0]} />
      </CardTopRow>
      <View style={styles.body}>
        <ListingPhoto listing={item} />
        <ListingDetails onPress={open} preview={preview} target={target} />
      </View>
      <ListingDates target={target} />
      <ListingCardButtons actions={mayUpgrade ? [upgrade] : pick('boost')} />
    </CardFrame>
  );
};

const styles = StyleSheet.create({ body: { flexDirection: 'row', columnGap: 12 } });
