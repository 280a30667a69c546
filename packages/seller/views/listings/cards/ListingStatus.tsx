/*
 * Shows the status of a listing as an icon and a text in one colour, with an info sign when there
 * is a reason to show. getStatusLabel gives text and colour, while statusOf gives the key for the
 * icon. Opening the reason sends a card event for the target.
 */
import Archive from 'lucide-react-native/icons/archive';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import CircleX from 'lucide-react-native/icons/circle-x';
import Clock from 'lucide-react-native/icons/clock';
import Hourglass from 'lucide-react-native/icons/hourglass';
import Info from 'lucide-react-native/icons/info';
import TimerOff from 'lucide-react-native/icons/timer-off';
import Trash from 'lucide-react-native/icons/trash-2';
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { InfoTooltip } from '../../shared/InfoTooltip';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics } from '../../shared/sellerEvents';
import type { ListingTarget } from '../actions/ListingAction';
import { reasonOf, shouldShowReasonCTA, statusOf } from '../card/listingFacts';
import { getStatusLabel } from '../card/statusTexts';
import { sendCardEvent } from './sendCardEvent';

const {
  LISTING_TYPE_ACTIVE: ACTIVE,
  LISTING_TYPE_INACTIVE: INACTIVE,
  LISTING_TYPE_PENDING: PENDING,
  LISTING_TYPE_REJECTED: REJECTED,
  LISTING_TYPE_DELETED: DELETED,
  LISTING_TYPE_ARCHIVED: ARCHIVED,
} = SELLER_CONSTANTS;

/**
 * A status that gets a label needs an icon here too, because React cannot render an undefined
 * component.
 */
const ICONS = {
  [ACTIVE]: CircleCheck,
  [INACTIVE]: TimerOff,
  [PENDING]: Hourglass,
  [REJECTED]: CircleX,
  [DELETED]: Trash,
  [ARCHIVED]: Archive,
};
type Status = keyof typeof ICONS;

/** Where the listing stands. A small sign says why, if anybody has said so. */
export const ListingStatus = ({ target }: { target: ListingTarget }) => {
  const { listing, isCommercial } = target;
  // Only the first entry of user_flats counts. A missing or empty list gives undefined, which is
  // taken as not ending soon.
  const endsSoon = !isCommercial && listing.user_flats?.[0]?.expiring_soon;
  const [text, color] = getStatusLabel(listing.status, endsSoon, listing.is_archived);
  // Without a label there is neither icon nor reason, and the icon lookup below is not reached.
  if (!text) return null;
  const status = statusOf(listing);
  // The clock takes the place of the check mark only while the listing is active: an inactive one
  // with expiring_soon set keeps TimerOff. The cast satisfies the type checker and tests nothing
  // at run time.
  const Icon = endsSoon && status === ACTIVE ? Clock : ICONS[status as Status];
  return (
    <View style={styles.status}>
      <Icon color={color} size={13} />
      <RoleText kind="note" style={[styles.text, { color }]}>
        {text}
      </RoleText>
      {shouldShowReasonCTA(listing) && (
        <InfoTooltip
          content={reasonOf(listing)}
          label="Why"
          onShow={() => sendCardEvent(Analytics.EVENT_ACTION.LISTING_REASON_VIEWED, target)}
          testID="statusReason"
        >
          <Info color={ROLES.light.accent} size={14} />
        </InfoTooltip>
      )}
    </View>
  );
};

/**
 * No colour is set here: the text gets it inline from getStatusLabel, which keeps it the same as
 * the icon’s.
 */
const styles = StyleSheet.create({
  status: { flexDirection: 'row', alignItems: 'center', columnGap: 4 },
  text: { fontFamily: FONTS.appFontMedium },
});
