/*
 * Offers a search box with the localities found listed below it. Each change of the text is kept
 * here and sent, trimmed, with the city to the store, whose selectors give back the matches and
 * the state of the request. Pressing a match empties the search and hands the place to the caller,
 * which has to remember it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { SearchBox } from '@tavreno/common/ui/fields/SearchBox';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { BROKER_SHOP_TEXTS } from './BROKER_SHOP_TEXTS';
import { BrokerShopSelectors } from './brokerShop';
import { getLocalitiesList } from './brokerShopActions';
import type { BrokerLocality } from './readBrokerShop';

const { LOCALITIES_FAILED, NO_LOCALITY, SEARCH_LOCALITY } = BROKER_SHOP_TEXTS;

interface BrokerLocalitySearchProps {
  cityUUID: string;
  onChoose: (place: BrokerLocality) => void;
}

/** Finds a locality of the city for which a broker buys. */
export const BrokerLocalitySearch = ({ cityUUID, onChoose }: BrokerLocalitySearchProps) => {
  const dispatch = useSellerDispatch();
  const [typed, setTyped] = useState('');
  const known = useSellerSelector(BrokerShopSelectors.getLocalities);
  const { status } = useSellerSelector(BrokerShopSelectors.getRequests).localities;
  // Spaces alone don’t count as a search.
  const isSearching = typed.trim() !== '';
  // The store may still hold earlier matches, so they are hidden while nothing is typed.
  const found = isSearching ? known : [];

  // The box keeps the text as typed, or a space between two words could not be entered. A request
  // goes out on every change, also for an empty text.
  const search = (text: string): void => {
    setTyped(text);
    dispatch(getLocalitiesList({ cityUUID, typeahead: text.trim() }));
  };
  const choose = (place: BrokerLocality): void => {
    // Emptying the text closes the list of matches.
    search('');
    onChoose(place);
  };
  return (
    <View>
      <SearchBox name={SEARCH_LOCALITY} onChangeText={search} testID="localitySearch" value={typed} />
      {found.map((place) => (
        <PressArea
          key={place.id}
          onPress={() => choose(place)}
          style={styles.place}
          testID={`locality_${place.name}`}
        >
          <RoleText>{place.name}</RoleText>
        </PressArea>
      ))}
      {isSearching && status === 'success' && found.length === 0 && (
        <RoleText style={styles.missing} tone="quiet">
          {NO_LOCALITY}
        </RoleText>
      )}
      {isSearching && status === 'error' && (
        <TryAgain onPress={() => search(typed)} style={styles.failed} text={LOCALITIES_FAILED} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  place: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 14 },
  missing: { paddingTop: 12, paddingHorizontal: 14 },
  failed: { marginTop: 12 },
});
