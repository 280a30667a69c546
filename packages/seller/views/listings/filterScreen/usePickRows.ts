/*
 * Prepares the long lists of the filter screen: localities, sub-brokers and projects, each with
 * what is on offer and what is already chosen. allOf gathers the offers from the reference data
 * and the team, according to the filter’s services and sector, and cuts them down to an id and a
 * name. The hook pairs them with the filter’s own lists and drops rows where both are empty.
 */
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import type { FilterPick } from '../../shared/SearchSelectList';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { useTeam } from '../../shared/useTeam';
import { LISTING_FILTERS_TITLE } from '../filters/listingFilterVocabulary';
import type { ListingFiltersRevamp, LocalityChoice, SubBrokerChoice } from '../ListingFilters';
import type { ListingService } from '../listingKeys';
import { ReferenceSelectors } from '../reference/listingReference';

const {
  COMMERCIAL_LC,
  SEARCH_LOCALITY_PLACEHOLDER,
  SEARCH_PROJECT_PLACEHOLDER,
  SEARCH_SUB_BROKER_PLACEHOLDER,
} = SELLER_CONSTANTS;
const { LOCALITIES, PROJECTS, SUB_BROKERS } = LISTING_FILTERS_TITLE;
const SERVICES: readonly ListingService[] = ['buy', 'rent', 'pg'];

type Item = LocalityChoice | SubBrokerChoice;

/** A long list of which some can be chosen. */
export interface PickRow {
  readonly title: string;
  readonly searchPlaceholder: string;
  readonly all: readonly Item[];
  readonly chosen: readonly Item[];
}

/**
 * The kinds are told apart by the presence of the `locality` field, so an item for a sub-broker or
 * project must not have one.
 */
export const idOfPick = (item: Item): string => ('locality' in item ? item.locality : item.profile_uuid);
export const pickOf = (item: Item): FilterPick => ({
  id: idOfPick(item),
  name: ('localityName' in item ? item.localityName : item.name) ?? '',
});

/**
 * A Map keeps the place of the first item with an id, but the content of the last. Items a, b, a
 * give two, with a in front. This is needed because several services can list the same locality or
 * person.
 */
const unique = <One extends Item>(items: readonly One[]): One[] => [
  ...new Map(items.map((item) => [idOfPick(item), item])).values(),
];

const allOf = (
  state: Pick<SellerState, 'listingReference' | 'subBrokers'>,
  { serviceTypes, sector }: ListingFiltersRevamp,
) => {
  // No chosen service means all three, in this fixed order.
  const services = SERVICES.filter((service) => !serviceTypes.length || serviceTypes.includes(service));
  const places = services.flatMap((service) =>
    ReferenceSelectors.getLocalities(state, service, sector === COMMERCIAL_LC),
  );
  // Projects depend on neither service nor sector, and aren’t made unique like the other two.
  // Their fields are read through fieldsOf and textOf.
  return {
    localities: unique(places).map(({ locality, localityName }) => ({ locality, localityName })),
    subBrokers: unique(services.flatMap((service) => Object.values(state.subBrokers.listings[service]))).map(
      ({ profile_uuid, name }) => ({ profile_uuid, name }),
    ),
    projects: ReferenceSelectors.getNewProjects(state)
      .map(fieldsOf)
      .map(({ profile_uuid: uuid, name }) => ({ profile_uuid: textOf(uuid), name: textOf(name) })),
  };
};

/** Those that have something to choose, or to take back. */
export const usePickRows = (filters: ListingFiltersRevamp): PickRow[] => {
  const listingReference = useSellerSelector((state) => state.listingReference);
  const team = useTeam();
  // The slice and the team are put together in the shape of the state, so that allOf can pass them
  // to the selectors. The lists are built anew on each render.
  const { localities, subBrokers, projects } = allOf({ listingReference, subBrokers: team }, filters);
  const rows: PickRow[] = [
    {
      title: LOCALITIES,
      searchPlaceholder: SEARCH_LOCALITY_PLACEHOLDER,
      all: localities,
      chosen: filters.localities,
    },
    {
      title: SUB_BROKERS,
      searchPlaceholder: SEARCH_SUB_BROKER_PLACEHOLDER,
      all: subBrokers,
      chosen: filters.subBrokers,
    },
    {
      title: PROJECTS,
      searchPlaceholder: SEARCH_PROJECT_PLACEHOLDER,
      all: projects,
      chosen: filters.projects,
    },
  ];
  // If one project is chosen but none is on offer, the row stays.
  return rows.filter(({ all, chosen }) => all.length > 0 || chosen.length > 0);
};
