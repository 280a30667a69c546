import type { FilterParams, LocationEntity } from '@tavreno/common/domain/search/FilterParams';
import { SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { requirementGatheringConfig, type RmPreferences } from './requirementGatheringConfig';

/** The home that somebody looks for. */
export interface Requirement extends FilterParams {
  /** They want to hear of new homes there. */
  whatsApp?: boolean;
}

interface RequirementService {
  label: string;
  /** What must be told of a home, beside its place. */
  mandatory: readonly ('apartment' | 'property')[];
}

/** The services for which somebody can say what they look for. */
export const REQUIREMENT_SERVICES: Readonly<Record<string, RequirementService>> = {
  [SERVICE_TYPE.BUY_LC]: { label: 'Buy', mandatory: ['property', 'apartment'] },
  [SERVICE_TYPE.RENT_LC]: { label: 'Rent', mandatory: ['property', 'apartment'] },
  [SERVICE_TYPE.PG_LC]: { label: 'PG', mandatory: [] },
};

export const isTpRequirementFlow = (
  serviceName: string | null | undefined,
): RequirementService | undefined =>
  Object.hasOwn(REQUIREMENT_SERVICES, serviceName ?? '')
    ? REQUIREMENT_SERVICES[serviceName ?? '']
    : undefined;

type Place = Pick<FilterParams, 'serviceName' | 'city_uuid' | 'base'>;

/** Of one search on one page, and nothing that somebody looks for. */
const PASSING = ['secondaryKeys', 'beforeChange', 'params', 'filterReflected', 'currentState', 'filterCount'];

const isWord = (value: unknown): boolean => ['string', 'number', 'boolean'].includes(typeof value);
const fits = (value: unknown, initial: unknown): boolean => {
  if (value === null) return !Array.isArray(initial);
  if (initial != null && !Array.isArray(initial)) return typeof value === typeof initial;
  if (Array.isArray(value)) return value.every(isWord);
  return initial == null && isWord(value);
};

/** Only localities: what else a search can cover is no place to look for homes in. */
const localitiesOf = (base: unknown): readonly LocationEntity[] =>
  (Array.isArray(base) ? base : [])
    .map((place) => fieldsOf(place) as LocationEntity)
    .filter(
      ({ uuid, label, type, addedByDefault }) =>
        textOf(uuid) && textOf(label) && (type ?? 'POLY') === 'POLY' && !addedByDefault,
    );

/** Fills the filters of a fresh search with told ones, or with no more than their service and place. */
export const filterParamsToPopulate = (
  initialFilter: FilterParams,
  params: object,
  onlyPlace = false,
): { filterData: Requirement } => {
  const { serviceName, city_uuid, base, ...others } = fieldsOf(params);
  const place: Place = {
    serviceName: textOf(serviceName) || undefined,
    city_uuid: textOf(city_uuid) || null,
    base: localitiesOf(base),
  };
  const initial = fieldsOf(initialFilter);
  const told = Object.entries(others).filter(
    ([name, value]) => !onlyPlace && !PASSING.includes(name) && fits(value, initial[name]),
  );
  return { filterData: { ...initialFilter, ...Object.fromEntries(told), ...place } };
};

/** A copy of the filter that also says how to call. */
export const connectRMfilter = <Filter extends object>(
  filter: Filter,
  rmPreferences: Partial<RmPreferences> | null | undefined,
): Filter & Partial<RmPreferences> => {
  if (!rmPreferences || !Object.keys(rmPreferences).length) return { ...filter };
  const { preferredDays, preferredTimes, language, alternateNumber, orderId, userId } = {
    ...requirementGatheringConfig.initialState,
    ...rmPreferences,
  };
  return { ...filter, preferredDays, preferredTimes, language, alternateNumber, orderId, userId };
};
