/*
 * Shows a teaser with fixed words for the property report; it reads nothing from the store, takes
 * no props, and leaves everything that a press does to navigateToPVHook.
 */
import FileChartLine from 'lucide-react-native/icons/file-chart-line';
import { StyleSheet } from 'react-native';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { TeaserCard } from '../../shared/widgets/TeaserCard';
import { navigateToPVHook } from './navigateToPVHook';

export const PropertyReportCard = () => (
  <TeaserCard
    onPress={navigateToPVHook}
    picture={<FileChartLine color={ROLES.light.accent} size={32} strokeWidth={1.6} />}
    style={styles.card}
    testID="propertyReportCard"
    text="See what it is worth, and what others near you ask."
    title="A report about your property"
  />
);

const styles = StyleSheet.create({ card: { marginHorizontal: 16 } });
