/*
 * Draws one page of the active or the inactive people, with loading, retry and page links around
 * it. The page comes from the parent, while the state of its request is read from the store under
 * the same status. Nothing is fetched on mount: requests leave from here when a page is turned or
 * tried again.
 */
import type { ReactElement } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { PaginationFooter } from './PaginationFooter';
import { SubBrokerManagementSelectors } from './subBrokerManagement';
import type { SubBrokerPage, SubBrokerRecord } from './SubBrokerRecord';
import { fetchSubBrokerList } from './teamActions';

interface SubBrokerPagesProps {
  status: 'active' | 'inactive';
  /** The one that has come last. */
  page: SubBrokerPage | null;
  /**
   * Its result goes straight into a list, so it has to set the key.
   */
  renderRow: (person: SubBrokerRecord) => ReactElement;
  /**
   * Shown when a page has come with nobody in it, not while the first one is awaited.
   */
  empty?: ReactElement;
}

/** A list of people, a page at a time. */
export const SubBrokerPages = ({ status, page, renderRow, empty }: SubBrokerPagesProps) => {
  const dispatch = useSellerDispatch();
  const asked = useSellerSelector(SubBrokerManagementSelectors.getListRequests)[status];
  // Before a page has come this counts as page 1 of 1, which keeps the page links away.
  const { current_page: current, total_pages: total } = page?.meta ?? { current_page: 1, total_pages: 1 };
  const show = (next: number): void => void dispatch(fetchSubBrokerList({ page: next, status }));
  const isLoading = asked.status === 'pending';
  // With page 2 on show and page 3 asked for, the rows fade; fetching page 2 again leaves them as
  // they are.
  const isTurning = isLoading && asked.page !== current;
  // If page 3 fails while page 2 is on show, page 2 stays and the retry asks for 3 again.
  return (
    <View>
      <View style={isTurning && styles.turning}>
        {page && (page.sub_brokers.length ? page.sub_brokers.map(renderRow) : empty)}
      </View>
      {asked.status === 'error' && <TryAgain onPress={() => show(asked.page ?? current)} />}
      {isLoading && !page && (
        <Loading style={styles.loading}>
          <ActivityIndicator color={ROLES.light.accent} />
        </Loading>
      )}
      {total > 1 && <PaginationFooter currentPage={current} onPageChange={show} totalPages={total} />}
    </View>
  );
};

const styles = StyleSheet.create({ loading: { padding: 16 }, turning: { opacity: 0.4 } });
