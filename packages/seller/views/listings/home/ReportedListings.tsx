import { ScrollView, StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { SellerReportsSelectors } from '../reports/sellerReports';
import { answerReports, ReportedListingCard } from './ReportedListingCard';

/** What people report of a broker’s listings. A press leads to the answers. */
export const ReportedListings = () => {
  const reported = useSellerSelector(SellerReportsSelectors.getOpenReports);
  const cards = reported.map((reports) => (
    <ReportedListingCard
      key={reports.listing.id}
      onPress={answerReports}
      reports={reports}
      style={reported.length > 1 && styles.card}
    />
  ));
  return (
    <View style={styles.section}>
      <RoleText kind="heading" style={styles.title}>
        Reported listings
      </RoleText>
      {reported.length > 1 ? (
        <ScrollView horizontal contentContainerStyle={styles.row} showsHorizontalScrollIndicator={false}>
          {cards}
        </ScrollView>
      ) : (
        // In a row that scrolls, a long name would push it over the edge.
        <View style={styles.only}>{cards}</View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  section: { rowGap: 12 },
  title: { marginHorizontal: 16 },
  row: { columnGap: 8, paddingHorizontal: 16 },
  card: { width: 280 },
  only: { marginHorizontal: 16 },
});
