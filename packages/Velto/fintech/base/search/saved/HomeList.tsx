/*
 * Draws homes that its owner has already got. The homes and their state go together through
 * wholeList into the paged list, each row becomes a ResultCard, and opening a card navigates to
 * 'dedicated' with what paramsOfHome makes of the home and the source. It fetches nothing itself,
 * so another try goes back to the owner through onTryAgain.
 */
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { getPropertyKey, type ListingHit } from '@tavreno/common/domain/listings/parseListResponse';
import { PagedListView } from '@tavreno/common/ui/lists/PagedListView';
import { wholeList } from '@tavreno/common/ui/lists/ShownList';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { paramsOfHome } from '../property/paramsOfHome';
import { ResultCard } from '../results/ResultCard';

interface HomeListProps {
  homes: readonly ListingHit[];
  /**
   * A failed load has its own value, so that an empty array of homes isn't taken for a person who
   * has none.
   */
  state: 'loading' | 'failed' | 'here';
  onTryAgain: () => void;
  empty: ReactElement;
  /** Where its cards stand: "shortlist". */
  source: string;
  testID: string;
}

/** Homes that are known by their ids, all at once. */
export const HomeList = ({ homes, state, onTryAgain, empty, source, testID }: HomeListProps) => {
  const navigation = useSuiteNavigation();
  return (
    <PagedListView
      contentContainerStyle={styles.list}
      empty={empty}
      failureText="Your homes didn’t load"
      idOf={({ type, id, isProjectListing, projectListingId }) =>
        getPropertyKey(type, id, isProjectListing, projectListingId)
      }
      list={wholeList(homes, state)}
      onTryAgain={onTryAgain}
      renderItem={(item) => (
        <ResultCard
          item={item}
          onOpen={() => navigation.navigate('dedicated', paramsOfHome(item, source))}
          source={source}
        />
      )}
      testID={testID}
    />
  );
};

const styles = StyleSheet.create({ list: { gap: 12, padding: 12 } });
