/*
 * Shows the points of one package in full and lets the seller ask for a call about it. The package
 * comes whole in the route params, so nothing is loaded here. The button in the footer dispatches
 * an opportunity that names the package by its title.
 */
import { StyleSheet } from 'react-native';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { MonetizationPoints } from './MonetizationPoints';
import { fromDashboard, placeOpportunity } from './opportunity';
import type { RenewalRoutes } from './renewalRoutes';

const { CAMPAIGN_NAME, GENERIC_MONETIZATION_CARD, GET_A_CALLBACK, SOURCE_FEATURE_DETAILS } = SELLER_CONSTANTS;

interface RenewalFeaturesScreenProps {
  route: { params: RenewalRoutes['RENEWAL_FEATURES'] };
}

/** What a package does for a seller, and the way to it. */
export const RenewalFeaturesScreen = ({
  route: {
    params: { item },
  },
}: RenewalFeaturesScreenProps) => {
  const dispatch = useSellerDispatch();
  // Built like the requests of MonetizationCard, with the same utm_campaign and from, but with its
  // own campaign name and source, which tell a request from this page apart. The title must not be
  // empty to say which package is meant; the card fills it with its own title when the package has
  // none.
  const ask = (): void =>
    void dispatch(
      placeOpportunity({
        ...fromDashboard(),
        body: { text: item.title, campaign_name: CAMPAIGN_NAME },
        utm_campaign: GENERIC_MONETIZATION_CARD,
        source: SOURCE_FEATURE_DETAILS,
        from: GENERIC_MONETIZATION_CARD,
      }),
    );
  // Points without a known icon get ticks here, as isPromo is always set.
  return (
    <Screen
      contentStyle={styles.content}
      footer={
        <PrimaryButton onPress={ask} style={styles.button} testID="askForPackage" title={GET_A_CALLBACK} />
      }
      style={styles.page}
      testID="renewalFeatures"
      title={item.title}
    >
      <Card style={styles.card}>
        <MonetizationPoints isPromo points={item.points} />
      </Card>
    </Screen>
  );
};

const styles = StyleSheet.create({
  page: { backgroundColor: ROLES.light.page },
  content: { padding: 16 },
  card: { rowGap: 16 },
  button: { margin: 16 },
});
