import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { isBroker, isBuilder } from '@tavreno/common/domain/accounts/profileFacts';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { FilterSelectors } from '../../listings/filters/filters';
import { fetchListingLocalities } from '../../listings/listingActions';
import type { LocalityChoice, ProjectChoice, SubBrokerChoice } from '../../listings/ListingFilters';
import { ReferenceSelectors } from '../../listings/reference/listingReference';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { fetchLeadsFilters } from '../leadActions';
import { LeadOptionSelectors } from '../options/leadOptions';
import { getAppliedFilters, type FiltersTarget } from './editedFilters';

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

const readProjects = (projects: readonly object[]): ProjectChoice[] =>
  projects.map(fieldsOf).flatMap(({ profile_uuid: told, name }) => {
    const uuid = textOf(told);
    return uuid ? [{ profile_uuid: uuid, name: textOf(name) }] : [];
  });

/** Most of it was asked for before; what wasn't comes as soon as it can. */
const useFreshOptions = (target: FiltersTarget): void => {
  const { dispatch, getState } = useStore<SellerState>();
  const ask = useEffectEvent(() => {
    const { source, service, isCommercial = false } = target;
    const state = getState();
    if (source === FILTERS_SOURCE_LEADS) dispatch(fetchLeadsFilters({ service, isCommercial }));
    else if (isCommercial)
      dispatch(
        fetchListingLocalities({
          service,
          isCommercial,
          filters: { ...FilterSelectors.getListingFilters(state), ...getAppliedFilters(state, target) },
        }),
      );
    else if (!ReferenceSelectors.getLocalities(state, service).length)
      dispatch(fetchListingLocalities({ service }));
  });
  useEffect(() => ask(), []);
};

export const useFilterOptions = (target: FiltersTarget): FilterOptions => {
  const { source, service, isCommercial } = target;
  const isOfLeads = source === FILTERS_SOURCE_LEADS;
  useFreshOptions(target);
  const ofLeads = useSellerSelector((state) =>
    LeadOptionSelectors.getLeadOptions(state, service, isCommercial),
  );
  const listingLocalities = useSellerSelector((state) =>
    ReferenceSelectors.getLocalities(state, service, isCommercial),
  );
  const team = useSellerSelector(({ subBrokers }) => subBrokers[isOfLeads ? 'leads' : 'listings'][service]);
  const projects = useSellerSelector(ReferenceSelectors.getNewProjects);
  const values = useSellerSelector(FilterSelectors.getDefaultValuesListings);
  const userType = useSellerSelector(UserSelectors.getUserType);
  return {
    localities: isOfLeads ? ofLeads.localities : listingLocalities,
    subBrokers: Object.values(team),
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
