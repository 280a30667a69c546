/*
 * Shows a reported listing with the number of its open reports, and holds answerReports, which can
 * be passed as the card's onPress. The row on the card and the sheet that answerReports opens get
 * their target from the same function, so both speak of the same listing and service.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { trackEvent } from '../../shared/analytics';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics } from '../../shared/sellerEvents';
import type { ReportedListing } from '../reports/reportActions';
import { ReportedListingRow } from '../reports/ReportedListingRow';
import type { OpenReports } from '../reports/sellerReports';

const { LISTING_REPORT } = Analytics.EVENT_CATEGORY;
const { REPORT_EXPAND } = Analytics.EVENT_ACTION;

/**
 * The service is the listing's own type, and the target is always residential.
 */
const targetOf = (listing: ReportedListing) => ({ listing, service: listing.type, isCommercial: false });

/**
 * Works outside of components, as it asks for the navigator itself. If there is none yet, nothing
 * opens, but the event is tracked all the same.
 */
export const answerReports = (listing: ReportedListing): void => {
  getSellerNavigator()?.navigate('LISTING_REPORT_SHEET', targetOf(listing));
  trackEvent(LISTING_REPORT, REPORT_EXPAND);
};

interface ReportedListingCardProps {
  reports: OpenReports;
  /**
   * Gets the listing alone, without the count.
   */
  onPress: (listing: ReportedListing) => void;
  style?: StyleProp<ViewStyle>;
}

/** A listing, and how many reports about it wait for an answer. */
export const ReportedListingCard = ({
  reports: { listing, count },
  onPress,
  style,
}: ReportedListingCardProps) => (
  <PressArea onPress={() => onPress(listing)} style={[styles.card, style]} testID={`reported-${listing.id}`}>
    <ReportedListingRow target={targetOf(listing)} />
    <View style={styles.foot}>
      <RoleText kind="note" style={styles.count} tone="danger">
        {SELLER_CONSTANTS.REPORTS_OF_KIND(count)}
      </RoleText>
      <RoleText kind="note" tone="accent">
        Answer
      </RoleText>
    </View>
  </PressArea>
);

const styles = StyleSheet.create({
  card: { rowGap: 12, padding: 12, borderRadius: 10, backgroundColor: ROLES.light.card },
  foot: { flexDirection: 'row' },
  count: { flex: 1 },
});
