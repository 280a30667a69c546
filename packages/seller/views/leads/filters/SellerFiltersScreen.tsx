/*
 * Edits the filter of one service's leads or listings, as the route's target says. The stored
 * filter is copied into local state, the sections for that source and service change the copy, and
 * a search list can be opened over them for places, sub-brokers or projects. Apply leaves the
 * screen first and dispatches the copy once the app is idle. Each of these steps is also told to
 * analytics through createFilterEvents.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { leaveScreen } from '@tavreno/common/frame/start/BackHandlerWrapper';
import { whenIdle } from '@tavreno/common/platform/whenIdle';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import type { AnyFilters } from '../../listings/filters/getFiltersArray';
import { fetchListingLocalities, updateListingFilters } from '../../listings/listingActions';
import type { LeadFilters, ListingFilters } from '../../listings/ListingFilters';
import { ResetButton } from '../../shared/ResetButton';
import { SearchSelectList } from '../../shared/SearchSelectList';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { updateLeadsFilters } from '../leadActions';
import {
  differ,
  getAppliedFilters,
  getPriceBounds,
  pricesWithin,
  resetFilters,
  type FiltersTarget,
} from './editedFilters';
import { createFilterEvents, type PickerName } from './filterEvents';
import { SECTIONS } from './filterSections';
import { PICKER_TEXTS, pickedIn } from './pickers';
import { useFilterOptions } from './useFilterOptions';

const { APPLY_FILTERS, FILTERS_SOURCE_LEADS, FILTERS_TITLE } = SELLER_CONSTANTS;

/** Narrows a service’s leads or listings. Nothing changes in the list until it is applied. */
export const SellerFiltersScreen = ({ route: { params: target } }: { route: { params: FiltersTarget } }) => {
  const { source, service, isCommercial } = target;
  const { dispatch } = useStore<SellerState>();
  const navigation = useSellerNavigation();
  const applied = useSellerSelector((state) => getAppliedFilters(state, target));
  const bounds = useSellerSelector((state) => getPriceBounds(state, target));
  const options = useFilterOptions(target);
  // The full price range of the service, used as the starting prices, as the range given to the
  // sections and as the prices after a reset.
  const prices = pricesWithin(bounds, service);
  // The order matters: the range comes first, so prices in the applied filter win, and a filter
  // without prices starts at the full range. The function runs for the first render only, so later
  // store changes leave the edits alone.
  const [filters, setFilters] = useState<AnyFilters>(() => ({ ...prices, ...applied }));
  const [picker, setPicker] = useState<PickerName>();
  // Shared by all the pickers for as long as the screen is mounted. A ref, since changing it
  // needn't draw anything.
  const hasSearched = useRef(false);
  const events = createFilterEvents(target, bounds);
  // Worked out from the current edits at every render, so fields that a reset doesn't touch are
  // equal on both sides of differ. The reset button thus shows only while a reset would change
  // something: with one locality chosen it is there, and after the reset it is gone.
  const fresh = resetFilters(filters, target, prices);
  const change = (fields: AnyFilters): void => setFilters((last) => ({ ...last, ...fields }));

  const openPicker = (name: PickerName): void => {
    setPicker(name);
    events.pickerOpened(name, filters);
  };
  const reset = (): void => {
    setFilters(fresh);
    // Reports the filter in force in the store, not the edits that were just thrown away.
    events.reset(applied);
  };
  const apply = (): void => {
    leaveScreen(navigation);
    // The list that opens anew would disturb the way back.
    whenIdle(() => {
      const isOfLeads = source === FILTERS_SOURCE_LEADS;
      dispatch(
        isOfLeads
          ? updateLeadsFilters(filters as LeadFilters)
          : updateListingFilters(filters as ListingFilters),
      );
      // For commercial targets the localities are asked for again with the new filter, after it
      // has been dispatched.
      if (isCommercial)
        dispatch(fetchListingLocalities({ filters: filters as ListingFilters, isCommercial }));
    });
    // Runs before the idle work above, since whenIdle only schedules it.
    events.applied(filters);
  };

  const renderPicker = (name: PickerName) => {
    const { picks, picked, selected, toggled } = pickedIn(name, filters, options);
    // The event of a finished picker lists the chosen localities whichever picker was open, so for
    // the other two they are looked up separately.
    const names = name === 'localities' ? picked : pickedIn('localities', filters, options).picked;
    return (
      <SearchSelectList
        {...PICKER_TEXTS[name]}
        onBack={() => setPicker(undefined)}
        onDone={() => {
          // onBack closes the list too but sends no event. Neither undoes anything, because each
          // toggle has already gone into the edited filters.
          setPicker(undefined);
          events.pickerDone(
            name,
            filters,
            names.map((place) => place.name),
          );
        }}
        onReset={() => change({ [name]: [] })}
        onSearch={() => {
          // The flag is read before it is set, so only the first search on this screen, in
          // whichever picker, is passed as the first.
          events.searched(name, filters, !hasSearched.current);
          hasSearched.current = true;
        }}
        onToggle={(id) => change(toggled(id))}
        picks={picks}
        selected={selected}
      />
    );
  };

  // A source and service without an entry in SECTIONS gives a page with no sections instead of an
  // error. The index can serve as key because the sections aren't reordered while the target stays
  // the same.
  return (
    <View style={styles.fill}>
      <View aria-hidden={picker !== undefined} style={styles.fill}>
        <Screen
          purpleHeader
          contentStyle={styles.sections}
          footer={
            <View style={styles.footer}>
              <PrimaryButton onPress={apply} testID="applyFilters" title={APPLY_FILTERS} />
            </View>
          }
          headerRight={differ(filters, fresh) && <ResetButton onPress={reset} testID="resetFilters" />}
          testID="sellerFilters"
          title={FILTERS_TITLE}
        >
          {SECTIONS[source]?.[service]?.map((Section, index) => (
            <Section
              key={index}
              change={change}
              filters={filters}
              openPicker={openPicker}
              options={options}
              prices={prices}
              target={target}
            />
          ))}
        </Screen>
      </View>
      {picker && renderPicker(picker)}
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  sections: { rowGap: 28, paddingHorizontal: 16, paddingTop: 20 },
  footer: { padding: 12, borderTopWidth: 1, borderColor: ROLES.light.line },
});
