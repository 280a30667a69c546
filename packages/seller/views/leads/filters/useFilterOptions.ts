/*
 * Gathers everything the filter sections can offer for one target. It reads the options from the
 * store and also asks for fresh ones, so a screen first gets what is already there and renders
 * again when the answer arrives. Leads and listings have separate sources for localities and team
 * members, and `source` decides between them.
 */
import { useEffect, useEffectEvent } from 'react';
import { isBroker, isBuilder } from '@tavreno/common/domain/accounts/profileFacts';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { FilterSelectors } from '../../listings/filters/filters';
import { fetchListingLocalities } from '../../listings/listingActions';
import type { LocalityChoice, ProjectChoice, SubBrokerChoice } from '../../listings/ListingFilters';
import { ReferenceSelectors } from '../../listings/reference/listingReference';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { useTeam } from '../../shared/useTeam';
import { fetchLeadsFilters } from '../leadActions';
import { LeadOptionSelectors } from '../options/leadOptions';
import type { FiltersTarget } from './editedFilters';

const { FILTERS_SOURCE_LEADS } = SELLER_CONSTANTS;

/** What there is to choose from. An empty list has no section. */
export interface FilterOptions {
  readonly localities: readonly LocalityChoice[];
  readonly subBrokers: readonly SubBrokerChoice[];
  /** All that a builder has. */
  readonly projects: readonly ProjectChoice[];
  /** Of commercial leads. */
  readonly propertyTypeIds: readonly number[];
  /** Marks that the seller can have. */
  readonly marks: { readonly zireruzi: boolean; readonly certified: boolean; readonly TEPro: boolean };
  readonly isBroker: boolean;
  readonly isBuilder: boolean;
}

/**
 * The id is what a project is chosen and removed by, so a record without one is dropped. One
 * without a name is kept.
 */
const readProjects = (projects: readonly object[]): ProjectChoice[] =>
  projects.map(fieldsOf).flatMap(({ profile_uuid: told, name }) => {
    const uuid = textOf(told);
    return uuid ? [{ profile_uuid: uuid, name: textOf(name) }] : [];
  });

/** What there is may have changed, and of a team that has just come nobody knows yet how much each has. */
const useFreshOptions = ({ source, service, isCommercial }: FiltersTarget, teamSize: number): void => {
  const dispatch = useSellerDispatch();
  // An effect event sees the target of the latest render without making it a dependency. The size
  // of the team alone decides when to ask again.
  const ask = useEffectEvent((_teamSize: number) => {
    const fetchOptions = source === FILTERS_SOURCE_LEADS ? fetchLeadsFilters : fetchListingLocalities;
    dispatch(fetchOptions({ service, isCommercial }));
  });
  // Asks once on mount and again whenever the size changes. If the team arrives later and grows
  // from 0 to 3, that makes two requests. A team that changes but keeps its size causes none.
  useEffect(() => ask(teamSize), [teamSize]);
};

export const useFilterOptions = (target: FiltersTarget): FilterOptions => {
  const { source, service, isCommercial } = target;
  const isOfLeads = source === FILTERS_SOURCE_LEADS;
  // Read for listings too, since hooks have to run in the same order on every render. The choice
  // between the two sources is made only in the returned object.
  const ofLeads = useSellerSelector((state) =>
    LeadOptionSelectors.getLeadOptions(state, service, isCommercial),
  );
  const listingLocalities = useSellerSelector((state) =>
    ReferenceSelectors.getLocalities(state, service, isCommercial),
  );
  // The team is kept apart by source and service, so its size, which is passed on in the next
  // line, is the size for this target only.
  const subBrokers = Object.values(useTeam()[isOfLeads ? 'leads' : 'listings'][service]);
  useFreshOptions(target, subBrokers.length);
  const projects = useSellerSelector(ReferenceSelectors.getNewProjects);
  const values = useSellerSelector(FilterSelectors.getDefaultValuesListings);
  const userType = useSellerSelector(UserSelectors.getUserType);
  return {
    localities: isOfLeads ? ofLeads.localities : listingLocalities,
    subBrokers,
    projects: readProjects(projects),
    propertyTypeIds: ofLeads.propertyTypeIds,
    marks: {
      zireruzi: values.showZireruziFilter,
      certified: values.showCertifiedFilter,
      TEPro: values.showTEProFilter,
    },
    isBroker: isBroker(userType),
    isBuilder: isBuilder(userType),
  };
};
