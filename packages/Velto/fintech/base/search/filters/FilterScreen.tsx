/*
 * Lets somebody edit a copy of the newest search and puts it into the store only when the button
 * is pressed. The copy and its chips live in component state and are replaced together, whichever
 * widget made the change. Every new copy is also sent off to be counted, and the count comes back
 * through the store to set the button's title and whether it can be pressed. Leaving the screen
 * any other way drops the copy.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { FilterConfigPanel } from '@tavreno/common/domain/search/filters/FilterConfigPanel';
import { PLOTS } from '@tavreno/common/domain/search/filters/filterSets';
import { PgFilters } from '@tavreno/common/domain/search/filters/PgFilters';
import { PropertyTypeInfoSheet } from '@tavreno/common/domain/search/filters/PropertyTypeInfoSheet';
import { getAppliedFiltersList, type OnApply } from '@tavreno/common/domain/search/filters/rangeHandlers';
import type { FilterParams } from '@tavreno/common/domain/search/FilterParams';
import { freshFilters, getFilterConfig } from '@tavreno/common/domain/search/getFilterConfig';
import {
  handlerCombinedFilterState,
  type FilterChange,
} from '@tavreno/common/domain/search/handlerCombinedFilterState';
import { viewPropertiesTitle } from '@tavreno/common/domain/search/viewPropertiesTitle';
import { SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { trackEvent } from '../../shared/analytics';
import type { SuiteState } from '../../shared/state/SuiteState';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { changeFilter, getFilterCollectionListings } from './filterActions';
import { filtersOf } from './filterParams';
import { countedHomes } from './filterPropertyScreen';
import { serviceSearched } from './filterState';
import { fetchPgBrandsData } from './pgBrands';

/** The search on top, with its service. */
const searchOf = (state: SuiteState): FilterParams => {
  // The undo copy stays out of the draft; the reducer attaches its own when the filters come back
  // with `changeFilter`.
  const { beforeChange: _older, ...filters } = filtersOf(state.filterParams);
  const { name, isFlatmates, isCommercial } = serviceSearched(state);
  // Spread last, so the service that is searched wins over what the page itself has stored.
  return { ...filters, serviceName: name, isFlatmates, isCommercial };
};

/** No filter but the place and the service. */
const withoutFilters = (filters: FilterParams, isPlotSelected: boolean): FilterParams => {
  const { serviceName, isFlatmates, isCommercial, city_uuid, base, lat, long, outer_radius } = filters;
  // The point is taken over only if there is one. The check is against null, so a latitude of 0
  // still counts as a point.
  const place = { city_uuid, base, ...(lat != null && { lat, long, outer_radius }) };
  // The fresh filters go first, since the plots, the place and the service have to overwrite their
  // defaults.
  return {
    ...freshFilters(serviceName, isFlatmates),
    ...(isPlotSelected && { property: PLOTS }),
    ...place,
    serviceName,
    isFlatmates,
    isCommercial,
  };
};

/** All filters of a search. They count once the button is pressed; until then it tells how many homes they find. */
export const FilterScreen = () => {
  const dispatch = useDispatch();
  const navigation = useSuiteNavigation();
  const store = useStore<SuiteState>();
  // Read from the store once, on the first render. Later changes to the stored search don't reach
  // an open screen.
  const [filters, setFilters] = useState(() => searchOf(store.getState()));
  const { serviceName, isFlatmates, isCommercial = false } = filters;
  const { constants } = getFilterConfig(serviceName, isFlatmates);
  // Derived from the same filters as the draft, so that chips and filters agree from the start.
  const [chips, setChips] = useState(() => getAppliedFiltersList(filters, constants));
  const [isInfoShown, setInfoShown] = useState(false);
  const brands = useSuiteSelector(({ homepageBrands }) => homepageBrands);
  const isPlotSelected = useSuiteSelector(({ common }) => common.service.isPlotSelected);
  // A count that failed is no count: the button still leads to the homes.
  const total = useSuiteSelector(({ filterPropertyScreen }) => countedHomes(filterPropertyScreen));
  const isPg = serviceName === SERVICE_TYPE.PG_LC && !isFlatmates;
  // Turns false as soon as brands are in the store, which keeps a second visit from asking again.
  const needsBrands = isPg && !brands.length;

  // Runs on mount and after each change of the draft. The draft travels in the action because the
  // store doesn't know it yet; the epic waits for a pause before it asks.
  useEffect(() => {
    dispatch(getFilterCollectionListings({ filters }));
  }, [filters, dispatch]);
  useEffect(() => {
    if (needsBrands) dispatch(fetchPgBrandsData());
  }, [needsBrands, dispatch]);

  // The one place that writes the draft. Sliders call it directly with both values worked out;
  // `change` and `clear` come through here too.
  const apply: OnApply = (next, nextChips) => {
    setFilters(next);
    setChips(nextChips);
  };
  // One change can touch several filters and chips, so the handler gets both current values and
  // returns both anew.
  const change = (one: FilterChange): void => {
    const { filterConfig, appliedFiltersConfig } = handlerCombinedFilterState(one, filters, chips, constants);
    apply(filterConfig, appliedFiltersConfig);
  };
  // Clears the draft alone; the stored search keeps its filters until the button is pressed. The
  // chips are worked out again from the cleared filters, with the same constants, because the
  // service stays.
  const clear = (): void => {
    const cleared = withoutFilters(filters, isPlotSelected);
    apply(cleared, getAppliedFiltersList(cleared, constants));
  };
  // Stores the draft before going back, so the screen below finds the new search already in place.
  const view = (): void => {
    dispatch(changeFilter({ filters }));
    navigation.goBack();
  };

  const panel = {
    filterConfig: filters,
    appliedFilters: chips,
    onChange: change,
    sliderFilterChangeCallbacks: apply,
  };
  // The button is disabled for a total of exactly 0. An undefined total, as after a failed count,
  // leaves it usable.
  return (
    <>
      <Screen
        contentStyle={{ backgroundColor: COLORS.white }}
        footer={
          <PrimaryButton
            disabled={total === 0}
            onPress={view}
            style={{ marginHorizontal: 24, marginVertical: 12 }}
            testID="filterScreenView"
            title={viewPropertiesTitle(total)}
          />
        }
        headerRight={
          <PressArea hitSlop={12} onPress={clear} style={{ marginRight: 16 }} testID="filterScreenClear">
            <RoleText tone="accent">Clear all</RoleText>
          </PressArea>
        }
        testID="filterScreen"
        title="Filters"
      >
        {isPg ? (
          <PgFilters {...panel} brands={brands} />
        ) : (
          <FilterConfigPanel
            {...panel}
            isCommercial={isCommercial}
            isPlotSelected={isPlotSelected}
            showInfoModal={() => setInfoShown(true)}
            showLandmark={filters.lat != null || filters.base?.some(({ type }) => type === 'EST')}
            trackEvent={trackEvent}
          />
        )}
      </Screen>
      {isInfoShown && <PropertyTypeInfoSheet closeModal={() => setInfoShown(false)} isModal />}
    </>
  );
};
