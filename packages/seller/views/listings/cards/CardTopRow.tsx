import { use, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import type { OfferedAction } from '../actions/useListingActions';
import { reportsOf } from '../card/listingFacts';
import type { ListingRecord } from '../ListingRecord';
import { ReportedCountPill } from './ReportedCountPill';
import { ReportPillContext } from './ReportPillContext';

interface CardTopRowProps {
  listing: ListingRecord;
  /** Before its number. */
  label?: string;
  reports?: OfferedAction;
  /** Stays at the end of the first line. */
  menu?: ReactNode;
  /** Goes on in a second line where there is no room. */
  children?: ReactNode;
}

/** The number by which everybody knows the listing, and what can be done at once. */
export const CardTopRow = ({ listing, label = 'ID:', reports, menu, children }: CardTopRowProps) => (
  <View style={styles.row}>
    <View style={styles.wrapping}>
      <RoleText kind="note" tone="quiet">
        {label + String(listing.id)}
      </RoleText>
      {reports && (
        <ReportedCountPill
          ref={use(ReportPillContext)}
          navigateToReportListingScreen={reports.run}
          reportedCount={reportsOf(listing)}
        />
      )}
      <View style={styles.extras}>{children}</View>
    </View>
    {menu}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  wrapping: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    columnGap: 6,
    rowGap: 6,
    minHeight: 24,
  },
  extras: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: 14,
  },
});
