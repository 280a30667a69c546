/*
 * Defines the sections of the filter screen and, in `SECTIONS`, which of them a source and a
 * service can show and in what order. The sections share one set of props: they read the edited
 * filter from `filters`, find what can be chosen in `options`, and report an edit through
 * `change`. None keeps state of its own, so a section shows an edit only once it comes back in
 * `filters`. Most conditions sit in the sections themselves, which give `null` or a false value to
 * show nothing, so the lists need no conditions.
 */
import type { ReactNode } from 'react';
import type { AnyFilters } from '../../listings/filters/getFiltersArray';
import {
  LISTING_FILTERS,
  LISTING_FILTERS_COMMERCIAL,
  LISTING_FILTERS_TITLE,
  SHORTS_STATUS,
} from '../../listings/filters/listingFilterVocabulary';
import { ALL_PROPERTY_ID_TYPE_MAPPING } from '../../listings/propertyMaps/propertyTypes';
import { BudgetSlider, type Prices } from '../../shared/BudgetSlider';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { FiltersTarget } from './editedFilters';
import type { PickerName } from './filterEvents';
import { OneTagSection, FilterSection, PickedSection, TagSection } from './filterParts';
import { LeadDateFilter } from './LeadDateFilter';
import { pickedIn } from './pickers';
import type { FilterOptions } from './useFilterOptions';

const {
  ADD_LOCALITY,
  BOOST_STATUS_MAPPING,
  FILTER_BHK_TYPE,
  FILTER_BOOST_TYPE,
  FILTER_IMAGES,
  FILTER_LISTING_PROMOTED_STATUS,
  FILTER_LOCALITIES,
  FILTER_PRICE,
  FILTER_VERIFICATION_TYPE,
  FILTERS_SOURCE_LEADS,
  PROPERTY_TYPE,
  SELECT_PROJECT,
  SELECT_SUB_BROKER,
  SHORTS,
  SUB_BROKER,
  TITLE_NEW_PROJECTS,
  VERIFICATION_STATUS_FILTERS,
} = SELLER_CONSTANTS;
const { OCCUPANCY, GENDER } = LISTING_FILTERS_TITLE;

export interface SectionProps {
  target: FiltersTarget;
  filters: AnyFilters;
  /**
   * Takes only the fields that an edit touches, such as `{ bhk }`. A section whose fields depend
   * on each other therefore has to name all of them, as `withBoost` does.
   */
  change: (fields: AnyFilters) => void;
  options: FilterOptions;
  /** The lowest and the highest that can be chosen. */
  prices: Prices;
  openPicker: (picker: PickerName) => void;
}

/**
 * The label has to match exactly. One that is not in `LISTING_FILTERS` gives an empty list and no
 * error, so renaming a label there quietly empties its tags here.
 */
const offered = (label: string) => LISTING_FILTERS.find((section) => section.label === label)?.options ?? [];
/**
 * The labels themselves are stored in the filter, since `Bhk` uses them both as tags and as texts.
 * Changing a label changes the stored value too.
 */
const BHK_TYPE_FILTERS = offered('BHK').map(({ label }) => label);

/**
 * Removing is done at once, with the field that `without` works out from the current `filters`.
 * Adding is left to the picker that `openPicker` opens.
 */
const Picked = ({
  picker,
  title,
  addText,
  filters,
  options,
  change,
  openPicker,
}: SectionProps & { picker: PickerName; title: string; addText: string }) => {
  const { picked, without } = pickedIn(picker, filters, options);
  return (
    <PickedSection
      addText={addText}
      onAdd={() => openPicker(picker)}
      onRemove={(id) => change(without(id))}
      picked={picked}
      testID={`choose_${picker}`}
      title={title}
    />
  );
};

/**
 * Looks at what is offered, not at what is chosen: without any offered localities the section is
 * gone even if the filter holds some.
 */
const Localities = (props: SectionProps) =>
  props.options.localities.length > 0 && (
    <Picked {...props} addText={ADD_LOCALITY} picker="localities" title={FILTER_LOCALITIES} />
  );

const SubBrokers = (props: SectionProps) =>
  props.options.isBroker &&
  props.options.subBrokers.length > 0 && (
    <Picked {...props} addText={SELECT_SUB_BROKER} picker="subBrokers" title={SUB_BROKER} />
  );

/**
 * Only the list for leads of the buy service names this section, so a commercial target and a
 * builder are further conditions on top of that.
 */
const Projects = (props: SectionProps) =>
  props.target.isCommercial &&
  props.options.isBuilder && (
    <Picked {...props} addText={SELECT_PROJECT} picker="projects" title={TITLE_NEW_PROJECTS} />
  );

const Bhk = ({ target, filters, change }: SectionProps) =>
  !target.isCommercial && (
    <TagSection
      onChange={(bhk) => change({ bhk })}
      selected={filters.bhk ?? []}
      tags={BHK_TYPE_FILTERS}
      texts={BHK_TYPE_FILTERS}
      title={FILTER_BHK_TYPE}
    />
  );

/**
 * Made numbers so that they equal the chosen ids, which `CommercialKinds` turns into numbers as
 * well.
 */
const COMM_PROPERTY_TYPE_FILTERS = LISTING_FILTERS_COMMERCIAL.property_type_id.map(({ id }) => Number(id));

/**
 * Chosen ids may be numbers or numeric strings: `'39'` and `39` select the same tag. An id without
 * a name gets an empty text instead of being dropped, which keeps tags and texts paired by
 * position.
 */
const CommercialKinds = ({ target, filters, change, options }: SectionProps) => {
  const isOfLeads = target.source === FILTERS_SOURCE_LEADS;
  // Leads offer the types that came with their options, while listings offer the fixed list of the
  // vocabulary.
  const kinds = isOfLeads ? options.propertyTypeIds : COMM_PROPERTY_TYPE_FILTERS;
  if (!target.isCommercial || !kinds.length) return null;
  return (
    <TagSection
      onChange={(propertyType) => change({ propertyType })}
      selected={(filters.propertyType ?? []).map(Number)}
      tags={kinds}
      texts={kinds.map((id) => ALL_PROPERTY_ID_TYPE_MAPPING[id] ?? '')}
      title={PROPERTY_TYPE}
    />
  );
};

/**
 * Here `prices` are the limits, and the chosen prices come from `filters`. When both limits are
 * equal there is no span to slide over, so the section is left out.
 */
const Budget = ({ filters, change, prices }: SectionProps) =>
  prices.minPrice !== prices.maxPrice && (
    <FilterSection title={FILTER_PRICE}>
      <BudgetSlider limits={prices} onChange={change} prices={filters} testID="budgetSlider" />
    </FilterSection>
  );

const Verification = ({ target, filters, change }: SectionProps) =>
  !target.isCommercial && (
    <TagSection
      onChange={(verification) => change({ verification })}
      selected={filters.verification ?? []}
      tags={VERIFICATION_STATUS_FILTERS}
      texts={VERIFICATION_STATUS_FILTERS}
      title={FILTER_VERIFICATION_TYPE}
    />
  );

/**
 * The order is part of the meaning: the position of a flag here is the position of its text in
 * `BOOST_STATUS_MAPPING`. Reordering one without the other puts wrong names on the tags.
 */
const BOOST_FLAGS = ['certified', 'zireruzi', 'TEPro', 'unboosted'] as const;
type BoostFlag = (typeof BOOST_FLAGS)[number];

/** A listing that stands out does so by one mark. */
const withBoost = (chosen: BoostFlag | null): AnyFilters =>
  Object.fromEntries(BOOST_FLAGS.map((flag) => [flag, flag === chosen]));

/**
 * Only one flag is on at a time. Choosing `certified` sets it to true and the other three to
 * false, and taking the choice back passes `null`, which sets all four to false.
 */
const Boost = ({ target, filters, change, options: { marks } }: SectionProps) => {
  const canBeMarked = marks.certified || marks.zireruzi || marks.TEPro;
  // Without a single possible mark, `unboosted` would be the only tag and there would be nothing
  // to choose between.
  if (target.isCommercial || !canBeMarked) return null;
  // With only `marks.TEPro` on, this leaves `TEPro` and `unboosted`. Their texts are looked up at
  // positions 2 and 3 of the full list, not at 0 and 1 of this shorter one.
  const flags = BOOST_FLAGS.filter((flag) => flag === 'unboosted' || marks[flag]);
  return (
    <OneTagSection
      onChange={(flag) => change(withBoost(flag))}
      selected={flags.find((flag) => filters[flag])}
      tags={flags}
      texts={flags.map((flag) => BOOST_STATUS_MAPPING[BOOST_FLAGS.indexOf(flag)] ?? '')}
      title={FILTER_LISTING_PROMOTED_STATUS}
    />
  );
};

/**
 * `false` is a choice of its own, for listings without photos, so it must not be treated like a
 * filter where nothing is chosen.
 */
const Images = ({ filters, change }: SectionProps) => (
  <OneTagSection
    onChange={(images) => change({ images })}
    selected={filters.images}
    tags={[true, false]}
    texts={['With photos', 'Without photos']}
    title={FILTER_IMAGES}
  />
);

const hasPromotions = ({ target, options }: SectionProps): boolean =>
  options.isBroker && !target.isCommercial;

/**
 * Tags and texts pair up by position, so the vocabulary has to list the option that means `true`
 * first.
 */
const Promoted = (props: SectionProps) =>
  hasPromotions(props) && (
    <OneTagSection
      onChange={(promoted) => props.change({ promoted })}
      selected={props.filters.promoted}
      tags={[true, false]}
      texts={offered('Promoted').map(({ label }) => label)}
      title={FILTER_BOOST_TYPE}
    />
  );

/**
 * The filter holds a list, but one status at most is set here: a choice becomes a list of one, and
 * taking it back an empty list. The stored value is made a string because the tags are object
 * keys.
 */
const Shorts = (props: SectionProps) =>
  hasPromotions(props) && (
    <OneTagSection
      onChange={(status) => props.change({ shorts: status === null ? [] : [status] })}
      selected={props.filters.shorts?.map(String)[0]}
      tags={Object.keys(SHORTS_STATUS)}
      texts={Object.values(SHORTS_STATUS)}
      title={SHORTS}
    />
  );

/**
 * Each title serves twice, as the heading and as the label by which `offered` finds the options,
 * while the second item of the pair is the field of the filter.
 */
const PgRooms = ({ filters, change }: SectionProps) =>
  [[OCCUPANCY, 'occupancy'] as const, [GENDER, 'gender'] as const].map(([title, field]) => (
    <TagSection
      key={field}
      onChange={(chosen) => change({ [field]: chosen })}
      selected={(filters[field] ?? []).map(Number)}
      tags={offered(title).map(({ id }) => Number(id))}
      texts={offered(title).map(({ label }) => label)}
      title={title}
    />
  ));

const LeadDates = ({ filters, change }: SectionProps) => (
  <LeadDateFilter dateRange={filters.dateRange} setLeadDateFilter={(dateRange) => change({ dateRange })} />
);

/**
 * The result is a `ReactNode` because a section may also give `false`, `null` or, like `PgRooms`,
 * an array.
 */
type Section = (props: SectionProps) => ReactNode;

/**
 * `Bhk` and `CommercialKinds` can stand in one list because they exclude each other: the first
 * needs a target that is not commercial, the second one that is.
 */
const ofLeads: readonly Section[] = [Localities, Bhk, Budget, SubBrokers, CommercialKinds];
const ofListings: readonly Section[] = [
  Localities,
  Bhk,
  CommercialKinds,
  Budget,
  Verification,
  SubBrokers,
  Boost,
  Images,
  Promoted,
  Shorts,
];

/** From top to bottom. Each shows only where there is something to choose. */
export const SECTIONS: Readonly<
  Record<FiltersTarget['source'], Readonly<Record<FiltersTarget['service'], readonly Section[]>>>
> = {
  leads: { buy: [...ofLeads, Projects], rent: ofLeads, pg: [LeadDates, SubBrokers] },
  listings: { buy: ofListings, rent: ofListings, pg: [Localities, Budget, PgRooms, SubBrokers] },
};
