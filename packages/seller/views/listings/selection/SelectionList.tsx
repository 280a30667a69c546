/*
 * Draws the listings of one service as cards that can be chosen. The rows come from the store
 * under the service’s key, while the choice, its toggle and the empty text come from
 * SelectingContext, so the bulk page and the package page can share it. The first rows are asked
 * for by the page around it; from here go only the requests for more and for another try.
 */
import { StyleSheet, View } from 'react-native';
import { PressTarget } from '@tavreno/common/ui/buttons/PressTarget';
import { PagedListView } from '@tavreno/common/ui/lists/PagedListView';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { ListingCard } from '../cards/ListingCard';
import { listingKey, type ListingService } from '../listingKeys';
import { getListingList, listingListActions, rowOfListing } from '../lists/listingLists';
import { useSelecting } from './ChosenListings';

/** The listings of a service, to choose from. */
export const SelectionList = ({ service }: { service: ListingService }) => {
  const dispatch = useSellerDispatch();
  const key = listingKey(service);
  const list = useSellerSelector((state) => getListingList(state, key));
  // A page that says nothing of `isOne` gets checkboxes.
  const { chosen, toggle, emptyText, isOne = false } = useSelecting();
  // A closed list is passed on as a loading one, so that the time before its request goes out does
  // not look like a result without listings.
  return (
    <View style={styles.page}>
      <PagedListView
        contentContainerStyle={styles.content}
        empty={
          <RoleText style={styles.empty} tone="quiet">
            {emptyText}
          </RoleText>
        }
        failureText={SELLER_CONSTANTS.LISTINGS_MISSING}
        idOf={rowOfListing}
        list={list.state === 'closed' ? { ...list, state: 'loading' } : list}
        onMore={() => void dispatch(listingListActions.more(key))}
        onTryAgain={() => void dispatch(listingListActions.tryAgain(key))}
        renderItem={(item) => {
          // Card and box share this handler, so a press on either does the same.
          const onToggle = (): void => toggle(service, item.id);
          // Looked up under this service alone: an id chosen among homes to let does not tick the
          // same number among homes for sale.
          const isChosen = chosen[service].includes(item.id);
          return (
            // Its box says the same to a screen reader.
            <PressTarget accessible={false} onPress={onToggle} tabIndex={-1}>
              <ListingCard
                isCommercial={false}
                item={item}
                selection={{ kind: isOne ? 'radio' : 'checkbox', isChosen, onToggle }}
                service={service}
              />
            </PressTarget>
          );
        }}
        testID={`selection_${service}`}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ROLES.light.page },
  content: { rowGap: 12, padding: 16 },
  empty: { paddingVertical: 32, textAlign: 'center' },
});
