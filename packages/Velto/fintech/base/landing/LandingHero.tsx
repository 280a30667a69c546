import { StyleSheet, View } from 'react-native';
import { Stub } from '@tavreno/common/ui/loaders/Stub';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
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
        <TryAgain isLight onPress={tryAgain} style={styles.failure} />
      </View>
    );
  if (!isLoading) return null;
  return (
    <Stub style={[styles.row, styles.stub]}>
      {[0, 1, 2].map((card) => (
        <View key={card} style={styles.card} />
      ))}
    </Stub>
  );
};

const styles = StyleSheet.create({
  row: { paddingBottom: 20 },
  failure: { marginHorizontal: SPOTLIGHT_MARGIN_SIZE },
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
