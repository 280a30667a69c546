/*
 * Lays out one residential listing as a card whose contents depend on who looks at it and on the
 * listing's status. One `pick` function, made from the listing and the selection state, supplies
 * the menu, icons, buttons and shorts control, so switching actions off there empties them all at
 * once. Owners also get a ribbon, a shorts control and an insight strip; others get share and
 * delete as icons and a sub-broker badge. While a selection is running, the card shows its control
 * and no longer opens on a press.
 */
import Share from 'lucide-react-native/icons/share-2';
import Trash from 'lucide-react-native/icons/trash-2';
import { StyleSheet, View } from 'react-native';
import { getDiscountData } from '../../packages/pricing/listingDiscounts';
import { HomeSelectors } from '../../shared/home';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { SELLER_TEST_IDS } from '../../shared/SELLER_TEST_IDS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import type { ListingActionName } from '../actions/ListingAction';
import { isPropertyBoosted } from '../card/listingFacts';
import { BoostedTag } from '../highlights/BoostedTag';
import { openPropertyInsight } from '../insights/openPropertyInsight';
import { PropertyInsightCta } from '../insights/PropertyInsightCta';
import { BROKER_BUTTONS } from './BrokerListingCard';
import { CardFrame } from './CardFrame';
import { CardHighlights } from './CardHighlights';
import { CardIcon } from './CardIcon';
import { CardTopRow } from './CardTopRow';
import { CardButton, ListingCardButtons } from './ListingCardButtons';
import { ListingCardMenu } from './ListingCardMenu';
import type { ListingCardProps } from './ListingCardProps';
import { ListingDates } from './ListingDates';
import { ListingDetails } from './ListingDetails';
import { ListingPhoto } from './ListingPhoto';
import { homeRibbon } from './listingRibbon';
import { ListingRibbonView } from './ListingRibbonView';
import { ListingSelection } from './ListingSelection';
import { ShortsControl } from './ShortsControl';
import { SubBrokerIcon } from './SubBrokerIcon';
import { useCardActions, type PickActions } from './useCardActions';

const {
  LISTING_TYPE_ACTIVE: ACTIVE,
  LISTING_TYPE_INACTIVE: INACTIVE,
  LISTING_TYPE_PENDING: PENDING,
  LISTING_TYPE_DELETED: DELETED,
} = SELLER_CONSTANTS;

/**
 * A status without an entry, such as an inactive one, gives `undefined`, which ends as an empty
 * row of buttons. The way back from there is the button beside the dates.
 */
const OWNER_BUTTONS: Readonly<Record<string, readonly ListingActionName[]>> = {
  [ACTIVE]: ['enquiries', 'verify', 'assignPackage'],
  [PENDING]: ['verify', 'assignPackage'],
};
/**
 * Share and delete stand in the owner's menu because the top row gives those icons to non-owners
 * only.
 */
const OWNER_MENU = ['edit', 'addDetails', 'highlights', 'copy', 'share', 'delete'] as const;
/**
 * Shorter, since non-owners have share as an icon in the top row, and delete too while the listing
 * is active.
 */
const MENU = ['edit', 'addDetails', 'highlights', 'copy'] as const;

/** One button beside the dates brings back what has ended. */
const ComeBack = ({ status, pick }: { status?: string; pick: PickActions }) => {
  // `pick` keeps the order of the names it is given, so repost wins if both are offered. In any
  // other status the empty list leaves `action` undefined and nothing is drawn.
  const [action] = status === INACTIVE || status === DELETED ? pick('repost', 'reactivate') : [];
  return action && <CardButton key={action.name} action={action} />;
};

/** An owner’s home. Others see on it what they can do, too. */
export const ResidentialListingListItem = ({
  item,
  service,
  onPress,
  selection,
  ctasVisible = true,
}: ListingCardProps) => {
  const dispatch = useSellerDispatch();
  // Every action, date and ribbon below works on this one target. `isCommercial` is fixed, because
  // the card is for homes only.
  const target = { listing: item, service, isCommercial: false };
  // Without visible buttons, or while the user selects listings, this asks for no actions at all.
  // Each `pick` below then comes back empty, so no place needs a check of its own.
  const pick = useCardActions(target, ctasVisible && !selection);
  const isOwner = useSellerSelector(UserSelectors.getIsOwner);
  // Used for the frame and for the details, so both stop opening the listing together while a
  // selection is running.
  const open = selection ? undefined : onPress;
  // What an owner saves who renews its package now.
  const discount = useSellerSelector((state) =>
    getDiscountData(HomeSelectors.getOwnerRenewData(state), item),
  );
  // The discount does two jobs: its `renewInfo` turns the ribbon into a renewal, and the whole
  // record goes to the ribbon view. Non-owners get no ribbon, even if a discount is found.
  const ribbon = isOwner ? homeRibbon(item, discount?.renewInfo) : undefined;
  // The empty text keeps the lookup of buttons valid for a listing without a status; it then
  // matches no case.
  const status = item.status ?? '';
  // These take the first match or `undefined`, and the parts that receive them must cope with a
  // missing action.
  const [reports] = pick('reports');
  const [preview] = pick('preview');
  // One control serves both, and viewing comes before creating if both are offered.
  const [shorts] = isOwner ? pick('viewShorts', 'createShorts') : [];
  // Others have buttons only on an active listing. For an owner a pending listing gives verify and
  // assignPackage, though each is drawn only if it is on offer now.
  const buttons = isOwner ? OWNER_BUTTONS[status] : status === ACTIVE ? BROKER_BUTTONS[ACTIVE] : undefined;
  return (
    <CardFrame
      bottom={
        isOwner && (
          <PropertyInsightCta
            listingId={item.id}
            onPress={selection ? undefined : () => openPropertyInsight(item, service, dispatch)}
            service={service}
          />
        )
      }
      onPress={open}
      testID={SELLER_TEST_IDS.OWNER_LISTING_CARD}
      top={ribbon && <ListingRibbonView discount={discount} ribbon={ribbon} target={target} />}
    >
      {selection && <ListingSelection {...selection} />}
      <CardTopRow
        listing={item}
        menu={<ListingCardMenu actions={pick(...(isOwner ? OWNER_MENU : MENU))} target={target} />}
        reports={reports}
      >
        {!isOwner && status === ACTIVE && <CardIcon Icon={Trash} action={pick('delete')[0]} />}
        {isPropertyBoosted(item) && <BoostedTag />}
        {shorts && <ShortsControl action={shorts} listing={item} />}
        {!isOwner && <CardIcon Icon={Share} action={pick('share')[0]} />}
      </CardTopRow>
      <View style={styles.body}>
        <ListingPhoto listing={item} />
        <ListingDetails onPress={open} preview={preview} target={target}>
          {ctasVisible && !isOwner && <SubBrokerIcon target={target} />}
        </ListingDetails>
      </View>
      <CardHighlights action={pick('highlights')[0]} listing={item} />
      <ListingDates target={target}>
        <ComeBack pick={pick} status={status} />
      </ListingDates>
      <ListingCardButtons actions={pick(...(buttons ?? []))} />
    </CardFrame>
  );
};

const styles = StyleSheet.create({ body: { flexDirection: 'row', columnGap: 12 } });
