import type { ReactElement } from 'react';
import { ActivityIndicator, FlatList, StyleSheet } from 'react-native';
import { getPropertyKey, type ListingHit } from '@tavreno/common/domain/listings/parseListResponse';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { paramsOfHome } from '../property/paramsOfHome';
import { ResultCard } from '../results/ResultCard';

interface HomeListProps {
  homes: readonly ListingHit[];
  state: 'loading' | 'failed' | 'here';
  onTryAgain: () => void;
  empty: ReactElement;
  /** Where its cards stand: "shortlist". */
  source: string;
  testID: string;
}

/** Homes that are known by their ids, all at once. What is there stays while it is asked for again. */
export const HomeList = ({ homes, state, onTryAgain, empty, source, testID }: HomeListProps) => {
  const navigation = useSuiteNavigation();
  if (!homes.length && state === 'loading')
    return (
      <Loading style={styles.loading}>
        <ActivityIndicator color={COLORS.purple} size="large" />
      </Loading>
    );
  if (!homes.length && state === 'failed')
    return (
      <Notice
        onPress={onTryAgain}
        text="Check your connection and try again."
        title="Your homes didn’t load"
      />
    );
  return (
    <FlatList
      ListEmptyComponent={empty}
      contentContainerStyle={styles.list}
      data={homes}
      keyExtractor={({ type, id, isProjectListing, projectListingId }) =>
        getPropertyKey(type, id, isProjectListing, projectListingId)
      }
      renderItem={({ item }) => (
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

const styles = StyleSheet.create({
  loading: { flex: 1, justifyContent: 'center' },
  list: { gap: 12, padding: 12 },
});
