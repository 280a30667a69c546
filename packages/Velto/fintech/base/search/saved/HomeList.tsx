import { useEffect, useState, type ReactElement } from 'react';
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

const SECOND_TAP = 300;

/** False for a moment after a row has gone: the second tap on its heart isn't meant for the row that took its place. */
const useRest = (rows: number): boolean => {
  const [restingRows, setRestingRows] = useState(rows);
  useEffect(() => {
    const timer = setTimeout(() => setRestingRows(rows), SECOND_TAP);
    return () => clearTimeout(timer);
  }, [rows]);
  return rows >= restingRows;
};

/** Homes that are known by their ids, all at once. What is there stays while it is asked for again. */
export const HomeList = ({ homes, state, onTryAgain, empty, source, testID }: HomeListProps) => {
  const navigation = useSuiteNavigation();
  const isResting = useRest(homes.length);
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
      style={!isResting && styles.moving}
      testID={testID}
    />
  );
};

const styles = StyleSheet.create({
  moving: { pointerEvents: 'none' },
  loading: { flex: 1, justifyContent: 'center' },
  list: { gap: 12, padding: 12 },
});
