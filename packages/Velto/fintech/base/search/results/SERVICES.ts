/*
 * Lists the services that one can pick, each as a label with a complete set of flags, and compares
 * two services by name and flags. SearchScope uses both to find and mark the current choice.
 */
import type { SearchedService } from '@tavreno/common/domain/places/placeActions';
import { SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';

/**
 * Required makes each flag explicit, so switching from Flatmates to Rent sends isFlatmates as
 * false instead of leaving it out.
 */
interface ServiceChoice {
  label: string;
  service: Required<SearchedService>;
}

const choice = (
  label: string,
  name: string,
  { isFlatmates = false, isCommercial = false, isPlotSelected = false }: SearchedService = {},
): ServiceChoice => ({ label, service: { name, isFlatmates, isCommercial, isPlotSelected } });

const { BUY_LC: BUY, RENT_LC: RENT, PG_LC: PG } = SERVICE_TYPE;

/** What can be looked for. */
export const SERVICES: readonly ServiceChoice[] = [
  choice('Buy', BUY),
  choice('Rent', RENT),
  choice('PG', PG),
  choice('Flatmates', RENT, { isFlatmates: true }),
  choice('Plots', BUY, { isPlotSelected: true }),
  choice('Commercial to buy', BUY, { isCommercial: true }),
  choice('Commercial to rent', RENT, { isCommercial: true }),
];

/**
 * A missing flag equals false: { name: BUY } matches the Buy choice.
 */
export const isSameService = (one: SearchedService, other: SearchedService): boolean =>
  one.name === other.name &&
  Boolean(one.isFlatmates) === Boolean(other.isFlatmates) &&
  Boolean(one.isCommercial) === Boolean(other.isCommercial) &&
  Boolean(one.isPlotSelected) === Boolean(other.isPlotSelected);
