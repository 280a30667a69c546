import { Notice } from '@tavreno/common/ui/notices/Notice';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { latestContacted } from '../contact/contactedProperties';
import { HomeList } from './HomeList';
import { useHomesByIds } from './useHomesByIds';

/** The homes whose sellers a person has contacted. */
export const ContactedHomes = () => {
  const contacted = useSuiteSelector(({ contactedProperties }) => contactedProperties);
  const { homes, state, reload } = useHomesByIds({
    rent: latestContacted(contacted.rent),
    resale: latestContacted(contacted.resale),
    project: latestContacted(contacted.project),
    projectListingIds: latestContacted(contacted.projectListingIds),
  });
  return (
    <HomeList
      empty={<Notice text="Homes whose sellers you contact gather here." title="No contacted homes" />}
      homes={homes}
      onTryAgain={reload}
      source="shortlist"
      state={state}
      testID="contactedHomes"
    />
  );
};
