/*
 * Puts a title over the bare row of calculators, since the page already has a white sheet.
 */
import { StyleSheet, View } from 'react-native';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { SectionTitle } from '../parts/SectionTitle';
import { CalculatorsDiscoverySection } from './CalculatorsDiscoverySection';

export const LandingCalculatorsSection = () => (
  <View style={styles.section}>
    <SectionTitle title={otherServicesStrings.homeLoansCalculators} />
    <View style={styles.snug}>
      <CalculatorsDiscoverySection fromVelto />
    </View>
  </View>
);

/**
 * The row has a padding of 12 above its cards; the negative margin takes it back, so the title
 * stays close.
 */
const styles = StyleSheet.create({ section: { paddingBottom: 24 }, snug: { marginTop: -12 } });
