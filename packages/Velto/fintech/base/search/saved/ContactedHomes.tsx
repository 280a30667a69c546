import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { latestContacted } from '../contact/contactedProperties';
import { fetchContactedProperties } from '../filters/seekerActions';
import { HomeList } from './HomeList';
import { useHomesByIds } from './useHomesByIds';

/** The homes whose sellers a person has contacted. */
export const ContactedHomes = () => {
  const dispatch = useDispatch();
  const contacted = useSuiteSelector(({ contactedProperties }) => contactedProperties);
  const { homes, state, reload } = useHomesByIds({
    rent: latestContacted(contacted.rent),
    resale: latestContacted(contacted.resale),
    project: latestContacted(contacted.project),
    projectListingIds: latestContacted(contacted.projectListingIds),
  });
  // Somebody may have contacted others on another phone.
  useEffect(() => void dispatch(fetchContactedProperties({ apiFetch: true })), [dispatch]);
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
