/*
 * Draws the rows of facts in a listing's large card, such as leads, reports, reposts, dates,
 * quality and manager. The values are read from the listing, except the manager's name, which
 * comes from the sub-brokers in the store; a row is drawn only when its own condition holds. Some
 * rows can be pressed, and their handlers come from useListingActions.
 */
import { StyleSheet, View } from 'react-native';
import { numberIn, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import type { ListingTarget } from '../actions/ListingAction';
import { useListingActions } from '../actions/useListingActions';
import { reasonOf, reportsOf, shouldShowReasonCTA, statusOf } from '../card/listingFacts';
import { getFormattedDate, getPckgExpiryDate } from '../card/listingNames';
import { ListingDetailRow } from './ListingDetailRow';

const {
  LISTING_TYPE_ACTIVE,
  LISTING_TYPE_INACTIVE,
  LISTING_TYPE_DELETED,
  LISTING_TYPE_REJECTED,
  LISTING_TYPE_ARCHIVED,
  SERVICE_BUY,
  SERVICE_RENT,
} = SELLER_CONSTANTS;
const {
  DATE_ADDED,
  EXPIRING_ON,
  EXPIRED_ON,
  DEACTIVATED_ON,
  REJECTED_ON,
  ARCHIVED_ON,
  REJECTION_REASON,
  EXPIRY_REASON,
  REASON,
  LEADS_PC,
  REPORTS,
  REPOSTS_LEFT,
  REPOST_TOOLTIP_INFO1,
  REPOST_TOOLTIP_INFO2,
  BOOSTED_UNTIL,
  LISTING_QUALITY,
  MANAGED_BY,
} = SELLER_CONSTANTS;

/**
 * Used for the statuses whose day is that of the last change; the others name no field.
 */
const CHANGED = 'status_updated_at';

/** The day on which each status ends, or began. */
const DATES: Readonly<Record<string, readonly [title: string, field?: string]>> = {
  [LISTING_TYPE_ACTIVE]: [EXPIRING_ON],
  [LISTING_TYPE_INACTIVE]: [EXPIRED_ON],
  [LISTING_TYPE_DELETED]: [DEACTIVATED_ON, CHANGED],
  [LISTING_TYPE_REJECTED]: [REJECTED_ON, CHANGED],
  [LISTING_TYPE_ARCHIVED]: [ARCHIVED_ON, CHANGED],
};

/**
 * A status that isn't listed here gets the plain REASON title.
 */
const REASONS: Readonly<Record<string, string>> = {
  [LISTING_TYPE_REJECTED]: REJECTION_REASON,
  [LISTING_TYPE_INACTIVE]: EXPIRY_REASON,
};
const REPOST_INFO = `✓ ${REPOST_TOOLTIP_INFO1}\n✓ ${REPOST_TOOLTIP_INFO2}`;

export const LargeCardDetails = ({ target }: { target: ListingTarget }) => {
  const { listing, service } = target;
  const actions = useListingActions(target, ['enquiries', 'reports', 'reassign']);
  // Undefined when the hook doesn't offer the action. The leads row then still shows, without a
  // press handler, while the reports row disappears.
  const runOf = (name: string) => actions.find((action) => action.name === name)?.run;
  // Any service but SERVICE_BUY is looked up among the rent sub-brokers. A profile that isn't in
  // that list gives undefined, and the manager row is left out.
  const manager = useSellerSelector(
    ({ subBrokers: { listings } }) =>
      listings[service === SERVICE_BUY ? SERVICE_BUY : SERVICE_RENT][
        textOf(listing.user_flats?.[0]?.profile_uuid)
      ]?.name,
  );
  const openReports = runOf('reports');
  // Kept whole, not through runOf, since the row needs its title as well.
  const reassign = actions.find(({ name }) => name === 'reassign');
  // A status without an entry in DATES gets an empty title, which makes date empty too and drops
  // the row.
  const [dateTitle = '', field] = DATES[statusOf(listing)] ?? [];
  const date = dateTitle && getFormattedDate(listing, true, field);
  const [added, boostedUntil] = [getFormattedDate(listing), getPckgExpiryDate(listing)];
  // Compared with undefined below, not by truthiness, so a count of 0 would still be shown; the
  // reports row alone needs a count above 0.
  const leads = numberIn(listing.leads_count);
  const reposts = numberIn(listing.reposts_left);
  const quality = numberIn(listing.lqs_score);
  const reports = reportsOf(listing);
  return (
    <View style={styles.details}>
      {leads !== undefined && (
        <ListingDetailRow
          onPress={runOf('enquiries')}
          testID="openLeads"
          title={LEADS_PC}
          value={String(leads)}
        />
      )}
      {reports > 0 && openReports && (
        <ListingDetailRow
          color={ROLES.light.danger}
          onPress={openReports}
          showReportError
          testID="openReports"
          title={REPORTS}
          value={String(reports)}
        />
      )}
      {reposts !== undefined && (
        <ListingDetailRow title={REPOSTS_LEFT} tooltip={REPOST_INFO} value={String(reposts)} />
      )}
      {added !== '' && <ListingDetailRow title={DATE_ADDED} value={added} />}
      {date !== '' && <ListingDetailRow title={dateTitle} value={date} />}
      {shouldShowReasonCTA(listing) && (
        <ListingDetailRow title={REASONS[listing.status ?? ''] ?? REASON} value={reasonOf(listing)} />
      )}
      {boostedUntil !== '' && <ListingDetailRow title={BOOSTED_UNTIL} value={boostedUntil} />}
      {quality !== undefined && (
        <ListingDetailRow percentage={quality} title={LISTING_QUALITY} value={`${quality} %`} />
      )}
      {manager !== undefined && (
        <ListingDetailRow
          change={reassign && { title: reassign.title, onPress: reassign.run }}
          title={MANAGED_BY}
          value={manager}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({ details: { flexDirection: 'row', flexWrap: 'wrap' } });
