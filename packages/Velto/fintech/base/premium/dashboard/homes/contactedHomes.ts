import { getPropertyKey, type ListingHit } from '@tavreno/common/domain/listings/parseListResponse';
import { PROPERTY_TYPE, SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import type { ContactedPropertiesState } from '../../../search/contact/contactedProperties';
import { NP_INLINE_MULTICARD } from '../../../search/filters/searchConfig';
import { commonStrings } from '../dashboardStrings';

/** When each home was contacted, by kind and id. */
type ContactedIds = Partial<ContactedPropertiesState>;

const countOf = (times: object | null | undefined): number => Object.keys(times ?? {}).length;

/** How many homes of a service a person has contacted. Some lists of results count a project as one home. */
export const countContactedListings = (
  contacted: ContactedIds | null | undefined,
  service: string,
  inlineMode: keyof typeof NP_INLINE_MULTICARD | false = false,
): number => {
  const { rent, resale, project, projectListingIds } = contacted ?? {};
  if (service === SERVICE_TYPE.RENT_LC) return countOf(rent);
  const inProjects = inlineMode === NP_INLINE_MULTICARD.DEFAULT ? 0 : countOf(projectListingIds);
  return countOf(resale) + countOf(project) + inProjects;
};

const { RESALE_LC, PROJECT_LC } = PROPERTY_TYPE;

/** The contacted homes of a service that are known and can still be had. */
export const getContactedData = (
  service: string,
  { rent = {}, resale = {}, project = {}, projectListingIds = {} }: ContactedIds,
  homes: readonly ListingHit[] = [],
): ListingHit[] => {
  const known = new Map(
    homes.map((home) => [
      getPropertyKey(home.type, home.id, home.isProjectListing, home.projectListingId),
      home,
    ]),
  );
  const keysOf = (type: string, times: object): string[] =>
    Object.keys(times).map((id) => getPropertyKey(type, id));
  const keys: Readonly<Record<string, readonly string[] | undefined>> = {
    [SERVICE_TYPE.BUY_LC]: [
      ...keysOf(RESALE_LC, resale),
      ...keysOf(PROJECT_LC, project),
      ...keysOf(PROJECT_LC, projectListingIds),
    ],
    [SERVICE_TYPE.RENT_LC]: keysOf(SERVICE_TYPE.RENT_LC, rent),
  };
  return (keys[service] ?? [])
    .flatMap((key) => known.get(key) ?? [])
    .filter(({ status }) => status !== commonStrings.INACTIVE);
};
