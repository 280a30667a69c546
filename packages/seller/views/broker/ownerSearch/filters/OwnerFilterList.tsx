/*
 * Shows the filters for the home itself and reports each change as a complete set of filters. The
 * filters belong to the parent: they come in as a prop and go back through onChange. The only
 * state kept here is whether the advanced filters are open, which the footer toggles and the panel
 * reads.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FilterConfigPanel } from '@tavreno/common/domain/search/filters/FilterConfigPanel';
import { showAdvanceFilter, type FilterName } from '@tavreno/common/domain/search/filters/filterSets';
import { withChange } from '@tavreno/common/domain/search/filters/inlineChips';
import { RenderFooter } from '@tavreno/common/domain/search/filters/RenderFooter';
import type { FilterParams } from '@tavreno/common/domain/search/FilterParams';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';

const { HIDE_ADVANCED_FILTERS, SHOW_ADVANCED_FILTERS } = SELLER_CONSTANTS.BROKER_OWNER_STRINGS;

/** All of them are owners. */
const NOT_AMONG_OWNERS: readonly FilterName[] = ['prop_by'];
/** No page of this search shows any. */
const NO_CHIPS = {};

interface OwnerFilterListProps {
  filters: FilterParams;
  /**
   * Expects the whole set of filters, not just the part that changed.
   */
  onChange: (filters: FilterParams) => void;
  /** Explains the kinds of homes. */
  onInfo: () => void;
}

/** What the home is like. */
export const OwnerFilterList = ({ filters, onChange, onInfo }: OwnerFilterListProps) => {
  // A change of filters or service leaves this as it is; it starts closed again only with a new
  // mount.
  const [isAdvanced, setAdvanced] = useState(false);
  // The panel reports in two ways. Its onChange gives a single change, which withChange has to
  // combine with the current filters, while the sliders' result goes to the parent as it is.
  return (
    <View>
      <FilterConfigPanel
        appliedFilters={NO_CHIPS}
        filterConfig={filters}
        leftOut={NOT_AMONG_OWNERS}
        onChange={(change) => onChange(withChange(change, filters))}
        showAdvanceVelto={isAdvanced}
        showInfoModal={onInfo}
        sliderFilterChangeCallbacks={onChange}
        velto
      />
      {showAdvanceFilter(filters.serviceName) && (
        <View style={styles.footer}>
          <RenderFooter
            collapsText={HIDE_ADVANCED_FILTERS}
            expandText={SHOW_ADVANCED_FILTERS}
            isAdvanceFilterClicked={isAdvanced}
            onChange={(wasAdvanced) => setAdvanced(!wasAdvanced)}
          />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({ footer: { marginTop: 16, marginHorizontal: 24 } });
