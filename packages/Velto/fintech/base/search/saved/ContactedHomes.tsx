/*
 * Shows the contacted homes in a HomeList. Mounting dispatches a fetch, while the homes, the
 * loading state and the retry come from useContactedHomes.
 */
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { fetchContactedProperties } from '../filters/seekerActions';
import { HomeList } from './HomeList';
import { useContactedHomes } from './useContactedHomes';

/** The homes whose sellers a person has contacted. */
export const ContactedHomes = () => {
  // In the effect below, void discards what dispatch returns, because React would take a returned
  // value for a cleanup function.
  const dispatch = useDispatch();
  const { homes, state, reload } = useContactedHomes();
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
