/*
 * Takes the contacted ids from the store, passes each group through latestContacted and lets
 * useHomesByIds fetch them. The new object on each render starts no new request, since the ids are
 * compared there as JSON.
 */
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { latestContacted } from '../contact/contactedProperties';
import { useHomesByIds } from './useHomesByIds';

/** The homes whose sellers a person has contacted last. */
export const useContactedHomes = (): ReturnType<typeof useHomesByIds> => {
  const { rent, resale, project, projectListingIds } = useSuiteSelector(
    ({ contactedProperties }) => contactedProperties,
  );
  return useHomesByIds({
    rent: latestContacted(rent),
    resale: latestContacted(resale),
    project: latestContacted(project),
    projectListingIds: latestContacted(projectListingIds),
  });
};
