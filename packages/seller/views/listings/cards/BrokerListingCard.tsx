/*
 * Draws the card of a PG or of a home shown to sellers other than its owner. The listing, its
 * service and a commercial flag form one target, from which useCardActions makes a picker; the
 * menu, the reports pill, the preview, the highlights and the buttons all take their actions from
 * that picker. The status chooses which buttons are asked for, and the verification and shorts
 * statuses decide on the progress bar above the content.
 */
import { StyleSheet, View } from 'react-native';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { SELLER_TEST_IDS } from '../../shared/SELLER_TEST_IDS';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import type { ListingActionName } from '../actions/ListingAction';
import { CardFrame } from './CardFrame';
import { CardHighlights } from './CardHighlights';
import { CardTopRow } from './CardTopRow';
import { CardButton, ListingCardButtons } from './ListingCardButtons';
import type { ListingCardProps } from './ListingCardProps';
import { ListingCardTopMenu } from './ListingCardTopMenu';
import { ListingDates } from './ListingDates';
import { ListingDetails } from './ListingDetails';
import { ListingInProgressBar } from './ListingInProgressBar';
import { ListingPhoto } from './ListingPhoto';
import { plainRibbon } from './listingRibbon';
import { ListingRibbonView } from './ListingRibbonView';
import { ListingSelection } from './ListingSelection';
import { PgDetails } from './PgDetails';
import { useCardActions } from './useCardActions';

const {
  LISTING_TYPE_ACTIVE: ACTIVE,
  LISTING_TYPE_INACTIVE: INACTIVE,
  LISTING_TYPE_PENDING: PENDING,
  LISTING_TYPE_DELETED: DELETED,
  SERVICE_PG,
  DC_VERIFICATION_IN_PROGRESS,
  DC_VIDEO_PENDING,
  IMAGE_VIDEO_PENDING,
} = SELLER_CONSTANTS;

/** By its status. */
export const BROKER_BUTTONS: Readonly<Record<string, readonly ListingActionName[]>> = {
  [ACTIVE]: ['verify', 'boost', 'repost', 'assignPackage'],
  [PENDING]: ['verify', 'assignPackage'],
  [INACTIVE]: ['repost', 'reactivate'],
  [DELETED]: ['repost', 'reactivate'],
};

/** A home as a broker or a builder offers it, and anybody’s PG. */
export const BrokerListingCard = ({
  item,
  service,
  onPress,
  selection,
  ctasVisible = true,
}: ListingCardProps) => {
  const isPg = service === SERVICE_PG;
  const target = { listing: item, service, isCommercial: false };
  // While the card is being selected it offers no actions of its own, so the picker is told that
  // they are off.
  const pick = useCardActions(target, ctasVisible && !selection);
  const isOwner = useSellerSelector(UserSelectors.getIsOwner);
  // Dropping the handler makes CardFrame a plain view, so a tap meant for the selection can't open
  // the listing.
  const open = selection ? undefined : onPress;
  // Only an owner's PG gets a ribbon; for brokers and builders the place stays empty.
  const ribbon = isOwner && isPg ? plainRibbon(item, service) : undefined;
  // Used twice: it brings up the progress bar and hides the photo's own tag.
  const isDcInProgress = item.verification_status === DC_VERIFICATION_IN_PROGRESS;
  const shortsInProgress = [DC_VIDEO_PENDING, IMAGE_VIDEO_PENDING].some(
    (status) => item.shorts_verification_status === status,
  );
  const Details = isPg ? PgDetails : ListingDetails;
  const [reports] = pick('reports');
  const [preview] = pick('preview');
  // A status without a row, such as rejected or archived, or no status at all asks for no buttons.
  const buttons = pick(...(BROKER_BUTTONS[item.status ?? ''] ?? []));
  // One alone has room beside the dates.
  const [only] = buttons.length === 1 ? buttons : [];
  // A radio selection stands above the top row, a checkbox at the dates. A lone button moves to
  // the dates too, and the button row then gets an empty list so that it isn't drawn twice.
  return (
    <CardFrame
      onPress={open}
      testID={SELLER_TEST_IDS.LISTING_CARD_BROKER}
      top={
        <>
          {ribbon && <ListingRibbonView ribbon={ribbon} target={target} />}
          {(isDcInProgress || shortsInProgress) && (
            <ListingInProgressBar isDcInProgress={isDcInProgress} shortsInProgress={shortsInProgress} />
          )}
        </>
      }
    >
      {selection?.kind === 'radio' && <ListingSelection {...selection} />}
      <CardTopRow
        label="ID "
        listing={item}
        menu={<ListingCardTopMenu pick={pick} target={target} />}
        reports={reports}
      />
      <View style={styles.line} />
      <View style={styles.body}>
        <ListingPhoto hidesTag={isDcInProgress} listing={item} />
        <Details onPress={open} preview={preview} target={target} />
      </View>
      <CardHighlights action={pick('highlights')[0]} listing={item} />
      <ListingDates target={target}>
        {only && <CardButton key={only.name} action={only} />}
        {selection?.kind === 'checkbox' && <ListingSelection {...selection} />}
      </ListingDates>
      <ListingCardButtons actions={only ? [] : buttons} />
    </CardFrame>
  );
};

/**
 * The line's margin of -12 cancels the 12 of side padding in CardFrame, so it runs from edge to
 * edge. Change both together.
 */
const styles = StyleSheet.create({
  line: { height: 1, marginHorizontal: -12, backgroundColor: ROLES.light.line },
  body: { flexDirection: 'row', columnGap: 12 },
});
