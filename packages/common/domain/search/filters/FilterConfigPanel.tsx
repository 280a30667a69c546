import { View } from 'react-native';
import type { Tracker } from '../../../frame/analytics/createTracker';
import type { FilterParams } from '../FilterParams';
import { getFilterConfig } from '../getFilterConfig';
import type { AppliedFilters, FilterChange } from '../handlerCombinedFilterState';
import { FilterField } from './FilterField';
import { filterSetOf, isPlotSearch, type FilterName } from './filterSets';
import type { OnApply } from './rangeHandlers';

export interface FilterConfigPanelProps {
  /** The filters that are being changed. Their `serviceName` and `isFlatmates` say which there are. */
  filterConfig: FilterParams;
  /** Takes a choice, for `handlerCombinedFilterState`. */
  onChange: (change: FilterChange) => void;
  /** Takes the new filters and chips once a slider is let go. */
  sliderFilterChangeCallbacks: OnApply;
  /** The chips of what is applied. */
  appliedFilters: AppliedFilters;
  /** Explains the kinds of homes. */
  showInfoModal?: () => void;
  /** A project's own homes: whether they are new is no question. */
  isProjectListing?: boolean;
  isCommercial?: boolean;
  /** Only what everybody is asked first. */
  oneTimeFilter?: boolean;
  /** A requirement: the advanced filters wait for `showAdvanceVelto`. */
  velto?: boolean;
  showAdvanceVelto?: boolean;
  /** What must be filled, and isn't. */
  validationState?: { readonly bhkValidation?: boolean; readonly propertyValidation?: boolean };
  /** The search is around a place, and its radius counts. */
  showLandmark?: boolean;
  isPlotSelected?: boolean;
  /** Those that say nothing in this search. */
  leftOut?: readonly FilterName[];
  isDark?: boolean;
  trackEvent?: Tracker['trackEvent'];
}

/** The filters of a search to buy, to rent or for flatmates. `PgFilters` has those for a PG. */
export const FilterConfigPanel = ({
  filterConfig,
  onChange,
  sliderFilterChangeCallbacks,
  appliedFilters,
  showInfoModal,
  isProjectListing = false,
  isCommercial = false,
  oneTimeFilter = false,
  velto = false,
  showAdvanceVelto = false,
  validationState = {},
  showLandmark = false,
  isPlotSelected = false,
  leftOut = [],
  isDark = false,
  trackEvent,
}: FilterConfigPanelProps) => {
  const { constants } = getFilterConfig(filterConfig.serviceName, filterConfig.isFlatmates);
  const isPlot = isPlotSelected || isPlotSearch(filterConfig);
  const { basic, advanced } = filterSetOf(filterConfig, { isCommercial, isPlot });
  const hasAdvanced = velto ? showAdvanceVelto : !oneTimeFilter;
  const names = (hasAdvanced ? [...basic, ...advanced] : basic).filter(
    (name) =>
      !leftOut.includes(name) &&
      !(name === 'radius' && !showLandmark) &&
      !(name === 'type' && isProjectListing),
  );
  const invalid = { apartment: validationState.bhkValidation, property: validationState.propertyValidation };
  return (
    <View>
      {names.map((name) => (
        <FilterField
          key={name}
          chips={appliedFilters}
          constants={constants}
          filters={filterConfig}
          isCommercial={isCommercial}
          isDark={isDark}
          isInvalid={invalid[name as keyof typeof invalid]}
          name={name}
          onApply={sliderFilterChangeCallbacks}
          onChange={onChange}
          onInfo={showInfoModal}
          trackEvent={trackEvent}
        />
      ))}
    </View>
  );
};
