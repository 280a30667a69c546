import { PROPERTY_TYPE, SERVICE_TYPE } from '../../shared/constants/vocabulary';

type Id = string | number;

export interface ListedHome {
  id: Id;
  type?: string;
  isProjectListing?: boolean;
  projectListingId?: Id;
}

/** Ids by kind, and once more in the order of the list. */
export interface IdGroups {
  rent: Id[];
  resale: Id[];
  project: Id[];
  /** Which of them are listings within a project. */
  projectListing: Record<Id, true>;
  allKeysInOrder: Id[];
}

const KINDS = [SERVICE_TYPE.RENT_LC, PROPERTY_TYPE.RESALE_LC, PROPERTY_TYPE.PROJECT_LC] as const;

/** The ids of the first homes of a list, whichever of them have a kind that counts. */
export const getIds = (list: readonly ListedHome[], count: number): IdGroups => {
  const groups: IdGroups = { rent: [], resale: [], project: [], projectListing: {}, allKeysInOrder: [] };
  for (const { id: own, type, isProjectListing, projectListingId } of list.slice(0, count)) {
    const kind = KINDS.find((known) => known === type);
    if (!kind) continue;
    const isInProject = isProjectListing && projectListingId;
    const id = isInProject ? projectListingId : own;
    if (isInProject) groups.projectListing[id] = true;
    groups[kind].push(id);
    groups.allKeysInOrder.push(id);
  }
  return groups;
};
