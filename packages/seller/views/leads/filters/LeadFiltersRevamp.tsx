/*
 * Edits one filter for the leads of several services at once, on a local copy of the filter in the
 * store. useOptions asks for what the leads can be narrowed by and adds the team's members; the
 * sections and the search lists write their choices into the copy through change and toggle. Apply
 * leaves the screen, stores the copy when the app is idle and reports a summary in words. Until
 * then the store isn't touched, so going back without applying drops the edits.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { leaveScreen } from '@tavreno/common/frame/start/BackHandlerWrapper';
import { whenIdle } from '@tavreno/common/platform/whenIdle';
import { PROPERTY_CATEGORY_TYPES } from '@tavreno/common/shared/constants/vocabulary';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { defaultLeadsFilterRevamp } from '../../listings/filters/defaultFilters';
import { FilterSelector } from '../../listings/filters/filters';
import { isAnyFilterAppliedRevamp } from '../../listings/filters/leadQueryBuilders';
import { idOfPick, pickOf } from '../../listings/filterScreen/usePickRows';
import type { LeadFiltersRevamp as Filters } from '../../listings/ListingFilters';
import { getGroupIDFromId, getGroupNameFromGroupId } from '../../listings/propertyMaps/mappings';
import { ALL_PROPERTY_ID_TYPE_MAPPING } from '../../listings/propertyMaps/propertyTypes';
import { trackEvent } from '../../shared/analytics';
import { BudgetSlider, unlessAll } from '../../shared/BudgetSlider';
import { FilterChipSection } from '../../shared/FilterChipSection';
import { ResetButton } from '../../shared/ResetButton';
import { SearchSelectList } from '../../shared/SearchSelectList';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics } from '../../shared/sellerEvents';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { useTeam } from '../../shared/useTeam';
import { fetchLeadsFiltersRevamp, updateLeadsFilterRevamp } from '../leadActions';
import { LeadOptionSelectors } from '../options/leadOptions';
import { buildLeadFilterSummary, STATUS_TYPE_MAPPING, type LeadSelection } from './buildLeadFilterSummary';
import { FilterSection, PickedSection } from './filterParts';
import { FollowUpDateFilter } from './FollowUpDateFilter';
import { LeadDateFilter } from './LeadDateFilter';

const {
  ADD_LOCALITY,
  APPLY_FILTERS,
  COMMERCIAL_LC,
  FILTER_BHK_TYPE,
  FILTER_LEAD_STATUS,
  FILTER_LOCALITIES,
  FILTER_PRICE,
  FILTERS_TITLE,
  PROPERTY_TYPE,
  RESIDENTIAL_LC,
  SEARCH_LOCALITY_PLACEHOLDER,
  SEARCH_PROJECT_PLACEHOLDER,
  SEARCH_SUB_BROKER_PLACEHOLDER,
  SELECT_PROJECT,
  SELECT_SUB_BROKER,
  SERVICE_PG,
  SUB_BROKER,
  TITLE_NEW_PROJECTS,
} = SELLER_CONSTANTS;
const { COMMERCIAL, RESIDENTIAL } = PROPERTY_CATEGORY_TYPES;

/**
 * Each entry holds, in this order, the title, the text of the add button and the placeholder of
 * the search field; renderPicked and renderPicker read them by position. The keys are also field
 * names in the filters and in the options, so a new picker needs a list under the same name in
 * both.
 */
const PICKERS = {
  localities: [FILTER_LOCALITIES, ADD_LOCALITY, SEARCH_LOCALITY_PLACEHOLDER],
  subBrokers: [SUB_BROKER, SELECT_SUB_BROKER, SEARCH_SUB_BROKER_PLACEHOLDER],
  projects: [TITLE_NEW_PROJECTS, SELECT_PROJECT, SEARCH_PROJECT_PLACEHOLDER],
} as const;
type Picker = keyof typeof PICKERS;
/**
 * An element of any of the three lists. toggle treats them alike and tells them apart by idOfPick.
 */
type Item = Filters[Picker][number];

/** Rooms of a PG are no kind of property. */
export const hasPropertyTypes = ({ sector, services }: LeadSelection): boolean =>
  !(sector === RESIDENTIAL_LC && services.length === 1 && services[0] === SERVICE_PG);

/**
 * A choice as a chip shows it. Named by id for statuses and property types, and by its own label
 * for sizes.
 */
interface Named {
  readonly id: string | number;
  readonly label: string;
}

/** In the order of the table. What is chosen can be taken back also when no lead has it any more. */
const named = (
  ids: readonly number[],
  chosen: readonly (number | string)[],
  names: Readonly<Record<string, string>>,
): Named[] => {
  // Chosen ids may be strings while the table's keys are read as numbers, so they are converted
  // before they are compared. With ids [6, 2] and chosen ['3'] the set holds 6, 2 and 3.
  const offered = new Set([...ids, ...chosen.map(Number)]);
  // Walking the table rather than the ids gives a fixed order, and an id that the table has no
  // name for is left out. Whole-number keys come in rising order, so 6, 2 and 3 are listed as 2,
  // 3, 6.
  return Object.entries(names).flatMap(([key, label]) => {
    const id = Number(key);
    return offered.has(id) ? [{ id, label }] : [];
  });
};
/**
 * Several apartment types can belong to one group, so the names pass through a Set and each size
 * is offered once. A type without a group or a name is dropped by the Boolean filter. The name
 * serves as id too, which is why bhk is stored as strings.
 */
const sizesOf = (types: readonly number[]): Named[] =>
  [...new Set(types.map((type) => getGroupNameFromGroupId(getGroupIDFromId(type) ?? '')))]
    .filter(Boolean)
    .map((name) => ({ id: name, label: name }));

/** What the leads of the selected services can be narrowed by. */
const useOptions = ({ sector, services }: LeadSelection) => {
  const dispatch = useSellerDispatch();
  const team = useTeam();
  const options = useSellerSelector(LeadOptionSelectors.getLeadOptionsRevamp);
  // An effect event sees the selection of the latest render without making it a dependency, so a
  // new selection object alone doesn't send another request. The argument is unused; it only ties
  // the call to the team's size.
  const ask = useEffectEvent((_teamSize: number) => {
    // Any sector other than the commercial one is asked for as residential.
    const { id: propertyCategoryId } = sector === COMMERCIAL_LC ? COMMERCIAL : RESIDENTIAL;
    dispatch(fetchLeadsFiltersRevamp({ service: services.join(','), propertyCategoryId }));
  });
  const teamSize = Object.keys(team.leads.buy).length;
  // Asks once when the page opens and again when the number of members changes, for instance when
  // the team arrives after the first render. A change that keeps the number the same doesn't ask
  // again.
  useEffect(() => ask(teamSize), [teamSize]);
  // The members come last, so they take the place of a subBrokers field in the options.
  return { ...options, subBrokers: Object.values(team.leadsRevamp) };
};

/** Narrows the leads of all services. Nothing changes in the list until it is applied. */
export const LeadFiltersRevamp = ({ route: { params: selection } }: { route: { params: LeadSelection } }) => {
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  const applied = useSellerSelector(FilterSelector.getLeadsFilters);
  // When both limits are equal there is no range to choose from, and the price section below is
  // left out.
  const limits = useSellerSelector((state) => state.filters.defaultValuesLeadsRevamp);
  const options = useOptions(selection);
  // The stored filter is only the starting value. A later change in the store doesn't overwrite
  // what is being edited.
  const [filters, setFilters] = useState(applied);
  // The search list that is open, or undefined while the page itself is in use.
  const [picker, setPicker] = useState<Picker>();
  // Merges into the latest copy, so two changes before the next render both count. Fields that
  // aren't named keep their value.
  const change = (fields: Partial<Filters>): void => setFilters((last) => ({ ...last, ...fields }));

  const toggle = (name: Picker, id: string): void => {
    // The wider type lets one filter call serve all three kinds of items.
    const chosen: readonly Item[] = filters[name];
    const left = chosen.filter((item) => idOfPick(item) !== id);
    const all: readonly Item[] = options[name];
    const added = all.filter((item) => idOfPick(item) === id);
    // A shorter list means that the id was chosen, so it is taken out; otherwise the item is added
    // at the end. With A and B chosen, toggling B leaves one of two and stores [A], while toggling
    // C leaves both and stores [A, B, C]. An id that is neither chosen nor among the options
    // changes nothing.
    change({ [name]: left.length < chosen.length ? left : [...chosen, ...added] });
  };
  const apply = (): void => {
    leaveScreen(navigation);
    // The update waits until the app is idle, after the way back has begun. It carries the filters
    // of the render in which the button was pressed.
    whenIdle(() => dispatch(updateLeadsFilterRevamp(filters)));
    const { EVENT_CATEGORY, EVENT_ACTION } = Analytics;
    // Sent at once, without waiting for the store, from the same edited copy.
    trackEvent(EVENT_CATEGORY.LEADS_FILTERS, EVENT_ACTION.APPLIED_FILTERS, {
      ...buildLeadFilterSummary(filters, selection),
    });
  };

  const renderPicked = (name: Picker) => {
    const [title, addText] = PICKERS[name];
    // A section without options still shows while something is chosen in it, or the choice
    // couldn't be removed here.
    if (!options[name].length && !filters[name].length) return null;
    return (
      <PickedSection
        addText={addText}
        onAdd={() => setPicker(name)}
        onRemove={(id) => toggle(name, id)}
        picked={filters[name].map(pickOf)}
        testID={`choose_${name}`}
        title={title}
      />
    );
  };
  // Draws nothing when there is nothing to offer. The chips work with whole id and label pairs
  // while the filter keeps only ids, so ids are matched to pairs on the way in and reduced to ids
  // again on the way out.
  const renderChoice = (
    title: string,
    value: readonly Named[],
    chosen: readonly (string | number)[],
    store: (ids: (string | number)[]) => void,
  ) =>
    value.length > 0 && (
      <FilterChipSection
        radioButton
        selectedValue={value.filter(({ id }) => chosen.includes(id))}
        setSelectedTags={(tags) => store(tags.map(({ id }) => id))}
        title={title}
        value={value}
      />
    );
  // Toggles and resets go straight into the edited copy, so onDone has only to close the list.
  // Reset here empties this one field and leaves the others.
  const renderPicker = (name: Picker) => (
    <SearchSelectList
      onDone={() => setPicker(undefined)}
      onReset={() => change({ [name]: [] })}
      onToggle={(id) => toggle(name, id)}
      picks={options[name].map(pickOf)}
      searchPlaceholder={PICKERS[name][2]}
      selected={filters[name].map(idOfPick)}
      title={PICKERS[name][0]}
    />
  );

  // The page stays mounted while a search list is open and is only hidden from screen readers, so
  // it needn't be built anew when the list closes.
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
          headerRight={
            isAnyFilterAppliedRevamp(filters) && (
              <ResetButton
                onPress={() => {
                  // The chips over the list choose for themselves.
                  const { quickFilter, isNewFilterSelected } = filters;
                  // Only the edited copy is reset. The list keeps its old filter until apply is
                  // pressed.
                  setFilters({ ...defaultLeadsFilterRevamp, quickFilter, isNewFilterSelected });
                }}
                testID="resetFilters"
              />
            )
          }
          testID="leadFiltersRevamp"
          title={FILTERS_TITLE}
        >
          {renderPicked('localities')}
          {renderChoice(
            FILTER_LEAD_STATUS,
            named(options.leadSellerStatusIds, filters.status, STATUS_TYPE_MAPPING),
            filters.status,
            (status) => change({ status }),
          )}
          <LeadDateFilter
            isCompact
            dateRange={filters.dateRange}
            setLeadDateFilter={(dateRange) => change({ dateRange })}
          />
          <FollowUpDateFilter
            followUpRange={filters.followUpRange}
            setFollowUpDateFilter={(followUpRange) => change({ followUpRange })}
          />
          {selection.sector !== COMMERCIAL_LC &&
            renderChoice(FILTER_BHK_TYPE, sizesOf(options.apartmentTypeIds), filters.bhk, (bhk) =>
              change({ bhk: bhk.map(String) }),
            )}
          {hasPropertyTypes(selection) &&
            renderChoice(
              PROPERTY_TYPE,
              named(options.propertyTypeIds, filters.propertyType, ALL_PROPERTY_ID_TYPE_MAPPING),
              filters.propertyType,
              (propertyType) => change({ propertyType }),
            )}
          {limits.minPrice !== limits.maxPrice && (
            <FilterSection title={FILTER_PRICE}>
              <BudgetSlider
                limits={limits}
                onChange={(prices) => change(unlessAll(prices, limits))}
                prices={filters}
                testID="budgetSlider"
              />
            </FilterSection>
          )}
          {renderPicked('subBrokers')}
          {renderPicked('projects')}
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
