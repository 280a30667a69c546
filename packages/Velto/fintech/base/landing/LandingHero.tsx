import { StyleSheet, View } from 'react-native';
import { TryAgain } from './parts/TryAgain';
import type { OnServicePress } from './services/onVeltoServiceClick';
import { SPOTLIGHT_MARGIN_SIZE, SPOTLIGHT_SIZE } from './spotlights/spotlightGeometry';
import { SpotlightList } from './spotlights/SpotlightList';
import { useSpotlights } from './spotlights/useSpotlights';

/** The spotlights over the page's background. Without any, the white sheet begins higher up. */
export const LandingHero = ({ onClickHandler }: { onClickHandler: OnServicePress }) => {
  const { spotlights, isLoading, isLost, tryAgain } = useSpotlights();
  if (spotlights.length)
    return <SpotlightList data={spotlights} onClickHandler={onClickHandler} style={styles.row} />;
  if (isLost)
    return (
      <View style={styles.row}>
        <TryAgain isLight onPress={tryAgain} />
      </View>
    );
  if (!isLoading) return null;
  return (
    <View
      accessible
      accessibilityLabel="Loading"
      accessibilityRole="progressbar"
      style={[styles.row, styles.stub]}
    >
      {[0, 1, 2].map((card) => (
        <View key={card} style={styles.card} />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { paddingBottom: 20 },
  // As high as the row with its title and indicator.
  stub: { flexDirection: 'row', paddingTop: 34, paddingLeft: SPOTLIGHT_MARGIN_SIZE, paddingBottom: 37 },
  card: {
    width: SPOTLIGHT_SIZE,
    height: SPOTLIGHT_SIZE,
    marginRight: SPOTLIGHT_MARGIN_SIZE,
    borderRadius: 16,
    backgroundColor: '#ffffff26',
  },
});
