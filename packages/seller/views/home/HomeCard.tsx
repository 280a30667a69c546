/*
 * Draws one place of the home by looking its name up in homeSections. A name without a section
 * draws nothing, not even the margin.
 */
import { StyleSheet, View } from 'react-native';
import { homeSections } from '../homeSections';
import { HomePart } from './HomePart';
import type { HomeSectionName } from './sectionOrder';

export const HomeCard = ({ name }: { name: HomeSectionName }) => {
  const section = homeSections[name];
  return (
    section && (
      <View style={styles.card} testID={name}>
        <HomePart {...section} name={name} />
      </View>
    )
  );
};

const styles = StyleSheet.create({ card: { marginTop: 16 } });
