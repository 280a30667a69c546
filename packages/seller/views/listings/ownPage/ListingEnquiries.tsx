/*
 * Shows the enquiries about a listing or project as a paged list that collapses the top of its
 * page. The lists live in the store, one under each `enquiriesKey`, and both the list and the
 * count for the tab read the same entry. Reading goes through `readPropertyLeads`, whose results
 * come back by way of the store.
 */
import { StyleSheet } from 'react-native';
import { numberIn } from '@tavreno/common/shared/utilities/answerFields';
import { PagedListView } from '@tavreno/common/ui/lists/PagedListView';
import { enquiriesKey, readPropertyLeads, type AskedEnquiries } from '../../leads/leadActions';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { LeadListItem } from '../leadRow/LeadListItem';
import { NoLeadsView } from '../leadRow/NoLeadsView';
import { openLead } from '../leadRow/openLead';
import { CollapsingList } from './CollapsingPage';

const { SCREEN_NAME_PROPERTY_DETAILS } = SELLER_CONSTANTS;

const useEnquiries = (asked: AskedEnquiries) =>
  useSellerSelector(({ listingEnquiries: lists }) => lists[enquiriesKey(asked)]);

/** Undefined until it has been told. */
export const useEnquiriesCount = (asked: AskedEnquiries): number | undefined => useEnquiries(asked)?.total;

/** Who has asked about a listing or a project. */
export const ListingEnquiries = ({ asked }: { asked: AskedEnquiries }) => {
  const dispatch = useSellerDispatch();
  // With no entry in the store yet, the list passes for one that is loading its first page, so an
  // unanswered question doesn't look like an empty answer.
  const list = useEnquiries(asked) ?? { items: [], page: 1, state: 'loading' };
  // Serves both for more and for another try: either way it asks for the page that the list in the
  // store names.
  const read = (): void => void dispatch(readPropertyLeads({ ...asked, page: list.page }));
  return (
    <PagedListView
      List={CollapsingList}
      contentContainerStyle={styles.list}
      empty={<NoLeadsView />}
      failureText="The enquiries didn’t load"
      idOf={({ id, lead_id: leadId }) => numberIn(leadId) ?? id}
      list={list}
      onMore={read}
      onTryAgain={read}
      renderItem={(lead) => (
        <LeadListItem
          enableTpDiamondIcon
          isCommercial={asked.isCommercial}
          lead={lead}
          onItemClick={openLead}
          showMoreButton
          sourceScreen={SCREEN_NAME_PROPERTY_DETAILS}
        />
      )}
      testID="listingEnquiries"
    />
  );
};

const styles = StyleSheet.create({ list: { rowGap: 12, paddingHorizontal: 16 } });
