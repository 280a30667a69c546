/*
 * Lets the owner place a property by moving a map beneath a marker that stays in the middle. The
 * map and the search both write to one local point, which is also what the map is given to show.
 * Save checks that point against the outline of the locality and hands it to usePinSaving, or else
 * shows a toast and stays open. The chosen precision is local as well, and reaches the store only
 * in the callback given to usePinSaving, so closing the screen discards it.
 */
import X from 'lucide-react-native/icons/x';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { MapArea } from '@tavreno/common/platform/MapArea';
import type { MapPoint } from '@tavreno/common/platform/mapTypes';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Chip } from '@tavreno/common/ui/choices/Chip';
import { DragHandle } from '@tavreno/common/ui/sheets/DragHandle';
import { useDeviceInsets } from '@tavreno/common/ui/sheets/useDeviceInsets';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { isMarkerInsidePolygon } from '../state/isMarkerInsidePolygon';
import { PropertyDetailsSelectors } from '../state/PropertyDetailsSelectors';
import { ALL_ACTIONS } from '../state/uploadPropertyActions';
import { getLocationVisibilityScale } from '../state/uploadPropertySelectors';
import { MapMarker } from './MapMarker';
import { MapSearch } from './MapSearch';
import { MoveMarkerCallout } from './MoveMarkerCallout';
import { getMapStart } from './placePoints';
import { usePinSaving } from './usePinSaving';

/**
 * In degrees. From north to south 0.02 is a little over 2 km.
 */
const SPAN = { latitudeDelta: 0.02, longitudeDelta: 0.02 };
/**
 * These two are the values kept in the store as the visibility scale, not just local names for the
 * chips.
 */
const EXACT = 0;
const ROUGH = 1;

/** The owner moves the map until its middle is where the property is. */
export const MapPinScreen = () => {
  const dispatch = useSellerDispatch();
  const { getState } = useStore<SellerState>();
  const navigation = useSellerNavigation();
  const { bottom, top } = useDeviceInsets();
  const { latitude, longitude } = useSellerSelector(getMapStart);
  // Undefined until the map reports a region or the search finds a place. This also decides
  // whether the callout is shown, so it mustn’t be filled with the starting point.
  const [moved, setMoved] = useState<MapPoint>();
  // Read once, when the screen opens. Later changes in the store don’t overwrite what the owner
  // picks here.
  const [scale, setScale] = useState(() => getLocationVisibilityScale(getState()));
  // Before any move the point is the starting one, so Save works at once and sends that place.
  const point = moved ?? { latitude, longitude };
  const { isSaving, save } = usePinSaving(() => {
    dispatch(ALL_ACTIONS.setLocationVisibilityScale(scale));
    navigation.goBack();
  });

  const press = (): void => {
    const state = getState();
    const outline = PropertyDetailsSelectors.getPolygonPointsPD(state);
    // Without an outline there is nothing to check against, so any point is taken.
    if (!outline.length || isMarkerInsidePolygon(point, outline)) return save(point);
    // `||` covers an empty name too, so the toast still reads as a sentence.
    const name = PropertyDetailsSelectors.getLocalityNamePD(state) || 'the chosen locality';
    // Nothing is reset here: the moved point stays, and the owner can go on from it. `void` drops
    // the result of the dispatch.
    return void dispatch(showNewToast(`This place isn’t in ${name}. Move the map back there.`));
  };
  // The gap above the sheet is at least 20, also on a device without an inset; an inset of 47
  // gives 47. The map’s region is built from `point`, so a place found by the search moves the map
  // without a further call.
  return (
    <View style={[styles.page, { paddingTop: Math.max(20, top) }]}>
      <View accessibilityViewIsModal style={[styles.sheet, { paddingBottom: 20 + bottom }]} testID="mapPin">
        <DragHandle style={styles.handle} />
        <PressArea
          accessibilityLabel="Close"
          hitSlop={12}
          onPress={() => navigation.goBack()}
          style={styles.close}
        >
          <X color={ROLES.light.text} size={20} />
        </PressArea>
        <View style={styles.map}>
          <MapArea
            name="Map"
            onRegionChange={({ latitude: north, longitude: east }) =>
              setMoved({ latitude: north, longitude: east })
            }
            region={{ ...point, ...SPAN }}
            style={StyleSheet.absoluteFill}
            testID="map"
          />
          <MapMarker isWide={scale === ROUGH} />
          {!moved && (
            <View style={styles.callout}>
              <MoveMarkerCallout />
            </View>
          )}
          <View accessibilityRole="radiogroup" style={styles.scales}>
            <Chip
              isSelected={scale === EXACT}
              label="Exact place"
              onPress={() => setScale(EXACT)}
              testID="mapExact"
            />
            <Chip
              isSelected={scale === ROUGH}
              label="Rough area"
              onPress={() => setScale(ROUGH)}
              testID="mapRough"
            />
          </View>
        </View>
        <MapSearch onFound={setMoved} />
        <PrimaryButton isBusy={isSaving} onPress={press} style={styles.save} testID="savePin" title="Save" />
      </View>
    </View>
  );
};

/**
 * The callout starts from the middle of the map and is raised by 52. The exact marker has its foot
 * there and is 48 high, so 4 are left between them; a change of its size needs a change here. The
 * 44 above the content make room for the handle and the close button, which are placed absolutely.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#000000b3' },
  sheet: {
    flex: 1,
    paddingTop: 44,
    paddingHorizontal: 16,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: ROLES.light.card,
  },
  handle: { position: 'absolute', top: 16, width: 20, height: 3.5, marginVertical: 0 },
  close: { position: 'absolute', top: 8, right: 16 },
  map: { flex: 1, borderRadius: 8, overflow: 'hidden' },
  callout: { position: 'absolute', bottom: '50%', alignSelf: 'center', marginBottom: 52 },
  scales: { position: 'absolute', bottom: 12, alignSelf: 'center', flexDirection: 'row', columnGap: 8 },
  save: { marginTop: 12 },
});
