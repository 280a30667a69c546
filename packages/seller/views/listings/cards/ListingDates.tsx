/*
 * Shows the day a listing was added and, where its status calls for one, the day it ends or ended,
 * with children at the far side. ListingDates chooses labels and date texts from the target, and
 * Day stacks each label over its date. Commercial listings take another source for the first date
 * and have no second one.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { fromDayMonthYear } from '@tavreno/common/shared/dates/dateTexts';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { formatDate } from '../../shared/sellerDates';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { ListingTarget } from '../actions/ListingAction';
import { getFormattedDate } from '../card/listingNames';

const {
  LISTING_TYPE_ACTIVE: ACTIVE,
  LISTING_TYPE_INACTIVE: INACTIVE,
  LAST_ADDED,
  EXPIRING_ON,
  EXPIRED_ON,
} = SELLER_CONSTANTS;

/**
 * A status without an entry here gives undefined, which hides the divider and the second date
 * together.
 */
const ENDS: Readonly<Record<string, string>> = { [ACTIVE]: EXPIRING_ON, [INACTIVE]: EXPIRED_ON };

/** Of "05-01-2024". */
const dayOf = (text: string): string => formatDate(fromDayMonthYear(text), false, true);

/**
 * An empty day becomes a dash, so the label keeps a value under it.
 */
const Day = ({ label, day }: { label: string; day: string }) => (
  <View>
    <RoleText kind="note" style={styles.label} tone="quiet">
      {label}
    </RoleText>
    <RoleText kind="note">{day || '-'}</RoleText>
  </View>
);

interface ListingDatesProps {
  target: ListingTarget;
  /** Beside the dates. */
  children?: ReactNode;
}

/** When it was posted, and until when it is live. */
export const ListingDates = ({ target: { listing, isCommercial }, children }: ListingDatesProps) => {
  // An active listing gets EXPIRING_ON, an inactive one EXPIRED_ON. Commercial listings skip the
  // lookup whatever their status.
  const end = isCommercial ? undefined : ENDS[listing.status ?? ''];
  // added_on is day-month-year text that dayOf has to parse before it can be formatted; date_added
  // goes through getFormattedDate instead.
  const added = isCommercial
    ? getFormattedDate(listing, false, 'date_added')
    : dayOf(textOf(listing.added_on));
  return (
    <View style={styles.row}>
      <Day day={added} label={LAST_ADDED} />
      {end && (
        <>
          <View style={styles.divider} />
          <Day day={getFormattedDate(listing, true)} label={end} />
        </>
      )}
      <View style={styles.rest}>{children}</View>
    </View>
  );
};

const styles = StyleSheet.create({
  // With large letters what stands beside the dates has no room there.
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 10, rowGap: 8 },
  label: { fontSize: 11, lineHeight: 14 },
  divider: { width: 1, height: 26, backgroundColor: ROLES.light.line },
  rest: { flexGrow: 1, flexDirection: 'row', justifyContent: 'flex-end' },
});
