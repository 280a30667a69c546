/*
 * Shows the filters of the new listings screen and writes each change straight to the store. What
 * is drawn comes from the stored filters and from the aggregations that arrive with the listings,
 * so a list that was never opened is loaded first. Changes take one of two paths: change sets a
 * single section, and replace puts in a whole set of filters, for a reset or a chip taken back. A
 * picker for longer lists is laid into the same screen and not opened as a route.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { leaveScreen } from '@tavreno/common/frame/start/BackHandlerWrapper';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SearchSelectList } from '../../shared/SearchSelectList';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { defaultListingRevamp } from '../filters/defaultFilters';
import {
  fetchListingLocalities,
  fetchListings,
  updateListingFiltersAllTogether,
  updateListingFiltersV2,
} from '../listingActions';
import { LISTING_FILTERS_TITLE } from '../filters/listingFilterVocabulary';
import { REVAMP_LIST } from '../listingKeys';
import { getListingList } from '../lists/listingLists';
import { ListingSelectors } from '../lists/ListingSelectors';
import { AddMoreChipRow } from './AddMoreChipRow';
import { AppliedFiltersHeader } from './AppliedFiltersHeader';
import { ArchivedListingsSwitch } from './ArchivedListingsSwitch';
import { ListingFilterSectionsV2 } from './ListingFilterSectionsV2';
import { PropertyIdSearch } from './PropertyIdSearch';
import { idOfPick, pickOf, usePickRows, type PickRow } from './usePickRows';

const { APPLY_FILTERS, COMMERCIAL_LC, SERVICE_BUY, SERVICE_RENT, SERVICE_PG } = SELLER_CONSTANTS;
/**
 * Decides how many requests for localities go out on opening: two for commercial listings, three
 * for the rest, as PG has no commercial kind here.
 */
const COMMERCIAL_SERVICES = [SERVICE_BUY, SERVICE_RENT];
const SERVICES = [...COMMERCIAL_SERVICES, SERVICE_PG];

/** Narrows the new listings screen. Each choice is stored at once: the list opens with them when it is seen again. */
export const ListingFiltersScreen = () => {
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  const filters = useSellerSelector((state) => state.filters.listingRevamp);
  const aggregations = useSellerSelector(ListingSelectors.getFilterAggregations);
  const listState = useSellerSelector((state) => getListingList(state, REVAMP_LIST).state);
  const rows = usePickRows(filters);
  // Holds the title of the open row, not the row itself, so the picker is drawn from fresh rows
  // after each toggle. Undefined means that no picker is open.
  const [picker, setPicker] = useState<string>();
  // Counts the resets only to serve as the key of the archived switch.
  const [resets, setResets] = useState(0);
  // Loading and failure take over the screen only while there are no aggregations. Once there are
  // some, a later load leaves the sections in place.
  const isUnknown = isEmpty(aggregations);

  const load = (): void => void dispatch(fetchListings());
  // An effect event, so it reads the current list state and filters without being run again when
  // they change.
  const open = useEffectEvent(() => {
    // Any other state means that a load was already begun, so a second one isn't started here.
    if (listState === 'closed') load();
    const isCommercial = filters.sector === COMMERCIAL_LC;
    for (const service of isCommercial ? COMMERCIAL_SERVICES : SERVICES)
      dispatch(fetchListingLocalities({ service, isCommercial }));
  });
  useEffect(() => open(), []);

  const change = (type: string, value: unknown): void =>
    void dispatch(updateListingFiltersV2({ type, value }));
  const replace = (next: typeof filters): void => void dispatch(updateListingFiltersAllTogether(next));
  /** What the screen itself lets one choose stays. */
  const reset = (): void => {
    const { sector, serviceTypes, sort } = filters;
    // The order matters: the three kept fields come after the defaults and so override them.
    replace({ ...defaultListingRevamp, sector, serviceTypes, sort });
    // The archived switch keeps its own state and wouldn't notice the reset. A new key, 0 to 1 for
    // example, mounts it afresh with the default value.
    setResets(resets + 1);
  };
  // Serves both the back button and the apply button: with the choices already stored, nothing is
  // left to save or to drop.
  const leave = (): void => leaveScreen(navigation);

  // Takes the id out if it was chosen, and adds it if not. With A and B chosen, B leaves only A,
  // which is shorter, so [A] is stored. C removes nothing, so it is looked up among all and [A, B,
  // C] is stored. An id found in neither list changes nothing.
  const toggle = ({ title, all, chosen }: PickRow, id: string): void => {
    const left = chosen.filter((item) => idOfPick(item) !== id);
    const added = all.filter((item) => idOfPick(item) === id);
    change(title, left.length < chosen.length ? left : [...chosen, ...added]);
  };
  // A reset in here empties this one row and leaves the other filters alone. The picker stays open
  // until onDone.
  const renderPicker = (row: PickRow) => (
    <SearchSelectList
      onDone={() => setPicker(undefined)}
      onReset={() => change(row.title, [])}
      onToggle={(id) => toggle(row, id)}
      picks={row.all.map(pickOf)}
      searchPlaceholder={row.searchPlaceholder}
      selected={row.chosen.map(idOfPick)}
      title={row.title}
    />
  );
  // Finds nothing while no picker is open. The screen underneath stays mounted when one is, so the
  // switch keeps its state, and is merely hidden from screen readers.
  const picked = rows.find(({ title }) => title === picker);

  return (
    <View style={styles.fill}>
      <View aria-hidden={picked !== undefined} style={styles.fill}>
        <Screen
          purpleHeader
          contentStyle={styles.sections}
          failed={isUnknown && listState === 'failed' && load}
          footer={
            <View style={styles.footer}>
              <PrimaryButton onPress={leave} testID="showListings" title={APPLY_FILTERS} />
            </View>
          }
          header={
            <AppliedFiltersHeader
              appliedFilters={filters}
              onBackPress={leave}
              onResetButtonClick={reset}
              updateAppliedFilters={replace}
            />
          }
          loading={isUnknown && (listState === 'closed' || listState === 'loading')}
          testID="listingFiltersScreen"
        >
          <PropertyIdSearch value={filters.propertyId} />
          {rows.map((row) => (
            <AddMoreChipRow
              key={row.title}
              data={row.chosen}
              onItemClick={() => setPicker(row.title)}
              onRemoveClick={(item) => toggle(row, idOfPick(item))}
              testID={`add_${row.title}`}
              title={row.title}
            />
          ))}
          <ListingFilterSectionsV2 aggregations={aggregations} filters={filters} onChange={change} />
          <ArchivedListingsSwitch
            key={resets}
            initialValue={filters.archivedListing}
            onToggleButtonClick={(isOn) => change(LISTING_FILTERS_TITLE.SHOW_ARCHIVED_LISTINGS, isOn)}
          />
        </Screen>
      </View>
      {picked && renderPicker(picked)}
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  sections: { rowGap: 28, paddingHorizontal: 16, paddingTop: 20 },
  footer: { padding: 12, borderTopWidth: 1, borderColor: ROLES.light.line },
});
