/*
 * Lays a place search over a map. The text that is typed goes, trimmed, to `usePlaceSearch`, which
 * asks for sublocalities and landmarks through the store. Of the places that come back, only those
 * with a point become rows. Pressing a row closes the search and hands the point to `onFound`; the
 * choice itself isn't saved here, so the caller decides what to do with it.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import { useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { SearchResultRow } from '@tavreno/common/domain/places/picker/SearchResultRow';
import type { MapPoint } from '@tavreno/common/platform/mapTypes';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { SearchBox } from '@tavreno/common/ui/fields/SearchBox';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { PLACE_KINDS } from '../../shared/places/PLACE_KINDS';
import { usePlaceSearch } from '../../shared/places/usePlaceSearch';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { UploadRequests } from '../state/uploadPropertyActions';
import { uploadPropertyConstants } from '../state/uploadPropertyConstants';
import { pointOfPlace } from './placePoints';

const { LANDMARK_OR_NEARBY, NO_LANDMARK_FOUND } = uploadPropertyConstants;

/** Leads the map to a place in the locality. */
export const MapSearch = ({ onFound }: { onFound: (point: MapPoint) => void }) => {
  const dispatch = useSellerDispatch();
  const [text, setText] = useState('');
  // The box keeps the raw text, so a space between two words isn't lost while typing. The search
  // and the list go by the trimmed one: with spaces alone, no list opens.
  const typed = text.trim();
  const { places, isLoading, hasFailed, tryAgain } = usePlaceSearch(
    (query) =>
      createPromiseDispatch(UploadRequests.fetchSublocalitiesAndLandmarks, dispatch, { params: { query } }),
    typed,
  );
  // A place without coordinates can't lead the map anywhere, so it gets no row. `found` may
  // therefore be empty although `places` isn't, and then `renderNone` speaks.
  const found = places.flatMap((place) => {
    const point = pointOfPlace(place);
    return point ? [{ place, point }] : [];
  });
  // Emptying the text also takes the list away, since it shows only while `typed` isn't empty.
  const choose = (point: MapPoint): void => {
    Keyboard.dismiss();
    setText('');
    onFound(point);
  };

  // Failure goes first, so that a failed request isn't reported as a place that doesn't exist.
  // During loading this gives `false`, which React draws as nothing.
  const renderNone = () => {
    if (hasFailed) return <TryAgain onPress={tryAgain} text="We couldn’t look for this place" />;
    return (
      !isLoading && (
        <RoleText style={styles.none} tone="quiet">
          {NO_LANDMARK_FOUND}
        </RoleText>
      )
    );
  };
  // `handled` lets the first tap on a row count while the keyboard is open; by default that tap
  // would only close the keyboard.
  return (
    <View style={styles.box}>
      <SearchBox name={LANDMARK_OR_NEARBY} onChangeText={setText} testID="mapSearch" value={text} />
      {typed !== '' && (
        <ScrollView keyboardShouldPersistTaps="handled" style={styles.list}>
          {found.map(({ place, point }) => (
            <SearchResultRow
              key={place.uuid}
              icon={MapPin}
              note={PLACE_KINDS[String(place.type)]}
              onPress={() => choose(point)}
              search={typed}
              testID={`mapPlace-${place.uuid}`}
              text={place.name ?? ''}
            />
          ))}
          {!found.length && renderNone()}
        </ScrollView>
      )}
    </View>
  );
};

/**
 * Being absolute, the box floats over its parent and takes no room in the layout. The list scrolls
 * beyond a height of 300.
 */
const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    top: 60,
    alignSelf: 'center',
    width: '86%',
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: ROLES.light.card,
    boxShadow: '0px 2px 6px rgba(0, 0, 0, 0.15)',
  },
  list: { maxHeight: 300, paddingHorizontal: 12 },
  none: { paddingVertical: 14 },
});
