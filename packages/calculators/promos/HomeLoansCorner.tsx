import { StyleSheet, View } from 'react-native';
import { HomeLoansPill } from './HomeLoansPill';
import { openHomeLoans } from './openHomeLoans';

/** The way to home loans beside a card's title. */
export const HomeLoansCorner = () => (
  <View style={styles.corner}>
    <HomeLoansPill onPress={openHomeLoans} />
  </View>
);

// The pill keeps room for another one, which there is none here.
const styles = StyleSheet.create({ corner: { marginRight: -10, marginBottom: -8 } });
