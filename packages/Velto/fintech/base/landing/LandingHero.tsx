/*
 * Draws the top of the landing page from the spotlight state in the store. The checks run in
 * order: spotlights already held win over any status, then come the cases that draw nothing, then
 * the retry notice, and last the placeholder. A retry dispatches the same fetch that fills the
 * list, so its answer comes back here through the selectors.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Stub } from '@tavreno/common/ui/loaders/Stub';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { useSuiteSelector } from '../shared/state/useSuiteSelector';
import type { OnServicePress } from './services/onVeltoServiceClick';
import { fetchVeltoSpotlights } from './spotlights/spotlightActions';
import { SPOTLIGHT_MARGIN_SIZE, SPOTLIGHT_SIZE } from './spotlights/spotlightGeometry';
import { SpotlightList } from './spotlights/SpotlightList';
import { getSpotlights, getSpotlightsStatus } from './spotlights/veltoSpotlights';
import { getHasAllFailed } from './VeltoLandingSelector';

/** The spotlights over the page's background. Without any, the white sheet begins higher up. */
export const LandingHero = ({ onClickHandler }: { onClickHandler: OnServicePress }) => {
  const dispatch = useDispatch();
  const spotlights = useSuiteSelector(getSpotlights);
  const status = useSuiteSelector(getSpotlightsStatus);
  const hasAllFailed = useSuiteSelector(getHasAllFailed);
  if (spotlights.length)
    return <SpotlightList data={spotlights} onClickHandler={onClickHandler} style={styles.row} />;
  // An empty successful answer needs no room. When everything has failed, the page shows one
  // notice for all of it, and a second one here would repeat it.
  if (status === 'success' || hasAllFailed) return null;
  if (status === 'error')
    return (
      <View style={styles.row}>
        <TryAgain isLight onPress={() => dispatch(fetchVeltoSpotlights())} style={styles.failure} />
      </View>
    );
  // What is left are the states before an answer, such as 'pending'. Three blank cards hold the
  // row's place meanwhile.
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
