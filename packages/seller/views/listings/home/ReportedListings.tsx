import { ScrollView, StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { SellerReportsSelectors } from '../reports/sellerReports';
import { answerReports, ReportedListingCard } from './ReportedListingCard';

/** What people report of a broker’s listings. A press leads to the answers. */
export const ReportedListings = () => {
  const reported = useSellerSelector(SellerReportsSelectors.getOpenReports);
  return (
    <View style={styles.section}>
      <RoleText kind="heading" style={styles.title}>
        Reported listings
      </RoleText>
      <ScrollView horizontal contentContainerStyle={styles.row} showsHorizontalScrollIndicator={false}>
        {reported.map((reports) => (
          <ReportedListingCard
            key={reports.listing.id}
            onPress={answerReports}
            reports={reports}
            style={reported.length === 1 ? styles.only : styles.card}
          />
        ))}
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  section: { rowGap: 12 },
  title: { marginHorizontal: 16 },
  row: { flexGrow: 1, columnGap: 8, paddingHorizontal: 16 },
  card: { width: 280 },
  only: { flex: 1 },
});
