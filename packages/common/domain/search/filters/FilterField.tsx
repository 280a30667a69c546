import Info from 'lucide-react-native/icons/info';
import type { Tracker } from '../../../frame/analytics/createTracker';
import { PressArea } from '../../../ui/buttons/PressArea';
import { COLORS } from '../../../ui/theme/COLORS';
import type { FilterConstants } from '../filterDefinitions';
import type { FilterParams } from '../FilterParams';
import type { AppliedFilters, FilterChange } from '../handlerCombinedFilterState';
import { FilterBlock } from './FilterBlock';
import { FilterGroupWithIcon, FilterMultiSelectGroup, FilterRadioGroup } from './filterGroups';
import type { FilterName } from './filterSets';
import { LIST_FILTERS, type ListFilterName } from './listFilters';
import { RadiusFilter, RangeFilter } from './rangeFilters';
import type { OnApply } from './rangeHandlers';
import { imageFilter, reraFilter, verifiedFilter } from './switchRows';

export interface FilterFieldProps {
  name: FilterName | ListFilterName;
  /** What is looked for. */
  filters: FilterParams;
  /** The options and limits of the service. */
  constants: FilterConstants;
  onChange: (change: FilterChange) => void;
  /** The chips of what is applied. */
  chips?: AppliedFilters;
  /** A slider that was let go. */
  onApply: OnApply;
  isCommercial?: boolean;
  isInvalid?: boolean;
  /** Explains the kinds of homes. */
  onInfo?: () => void;
  isDark?: boolean;
  trackEvent?: Tracker['trackEvent'];
}

const WITH_PICTURES = new Set(['amenities', 'plot_amenities']);
const MANY = 8;

const ListField = ({
  name,
  filters,
  constants,
  onChange,
  isCommercial,
  isInvalid,
  onInfo,
  isDark,
}: FilterFieldProps & { name: ListFilterName }) => {
  const { title, change, isSingle, options, chosen } = LIST_FILTERS[name];
  const value = options(constants, isCommercial) ?? [];
  if (!value.length) return null;
  const group = {
    name: change,
    label: title,
    value,
    selectedIds: chosen(filters, value),
    onChange,
    type: isSingle ? ('radio' as const) : ('checkbox' as const),
    isDark,
  };
  const renderGroup = () => {
    if (name === 'sort') return <FilterRadioGroup {...group} />;
    if (WITH_PICTURES.has(name)) return <FilterGroupWithIcon {...group} />;
    return (
      <FilterMultiSelectGroup
        {...group}
        flexibleWidth
        visibleLimit={name === 'brand_names' ? MANY : undefined}
      />
    );
  };
  const info = onInfo && name === 'property' && !isCommercial && (
    <PressArea accessibilityLabel="About the property types" hitSlop={12} onPress={onInfo}>
      <Info color={COLORS.reef} size={16} />
    </PressArea>
  );
  return (
    <FilterBlock extra={info} isDark={isDark} isInvalid={isInvalid} title={title}>
      {renderGroup()}
    </FilterBlock>
  );
};

/** The widget of a filter, by its name. Nothing when the service doesn't offer it. */
export const FilterField = ({ name, ...rest }: FilterFieldProps) => {
  const { filters, constants, onChange, chips = {}, onApply, isDark, trackEvent } = rest;
  const range = { constants, filters, chips, onApply, isDark };
  const flip = (field: string) => (value: boolean) => onChange({ name: field, value });
  switch (name) {
    case 'budget':
    case 'roi':
      return <RangeFilter {...range} range={name} />;
    case 'built_up_area':
      return <RangeFilter {...range} range="area" />;
    case 'radius':
      return <RadiusFilter {...range} trackEvent={trackEvent} />;
    case 'image':
      return imageFilter(Boolean(filters.image), flip(name), isDark);
    case 'rera':
      return constants.rera ? reraFilter(Boolean(filters.rera), flip(name), isDark) : null;
    case 'is_verified':
      return verifiedFilter(Boolean(filters.is_verified), flip(name), isDark);
    default:
      return <ListField {...rest} name={name} />;
  }
};
