/*
 * Lists earlier searches, each with its summary and city, and hands the pressed one to `onOpen`.
 * The parent asks for the city lists once, and each row then reads its own city name from the
 * state.
 */
import History from 'lucide-react-native/icons/history';
import { StyleSheet, View } from 'react-native';
import { useCityLists } from '@tavreno/common/domain/cities/picker/useCityLists';
import { SearchResultRow } from '@tavreno/common/domain/places/picker/SearchResultRow';
import type { FilterParams } from '@tavreno/common/domain/search/FilterParams';
import { getRecentSearchString } from '@tavreno/common/domain/search/filterSummary';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { cityOfSearch } from './openSearch';
import { serviceOfSearch } from './rememberSearch';

const EarlierSearch = ({ search, onPress }: { search: FilterParams; onPress: () => void }) => {
  // Selects just the name, so the row depends on a plain value and not on a whole city record.
  const city = useSuiteSelector((state) => cityOfSearch(state, search).name);
  return (
    <SearchResultRow icon={History} note={city} onPress={onPress} text={getRecentSearchString(search)} />
  );
};

interface RecentSearchesProps {
  searches: readonly FilterParams[];
  onOpen: (search: FilterParams) => void;
}

/** What was looked for before. */
export const RecentSearches = ({ searches, onOpen }: RecentSearchesProps) => {
  // Goes by the service of the first search alone. The empty object stands in when the list is
  // empty, because a hook has to run on every render.
  useCityLists(serviceOfSearch(searches[0] ?? {}));
  return (
    <View style={styles.searches} testID="recentSearches">
      <RoleText kind="heading">Recent searches</RoleText>
      {searches.map((search, index) => (
        <EarlierSearch key={index} onPress={() => onOpen(search)} search={search} />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({ searches: { paddingHorizontal: 16, paddingTop: 4 } });
