import { useEffect, useEffectEvent } from 'react';
import type { Listing } from '@tavreno/common/domain/listings/listingFields';
import { useSuiteDispatch } from '../../../shared/state/useSuiteDispatch';
import { storeSelectedProperty, updateNonNpoConfig } from '../../premiumPlanActions';

/** Counts a contact once its form has gone: then the plan may be offered without covering the seller’s number. */
export const ContactNudge = ({ home }: { home: Listing }) => {
  const dispatch = useSuiteDispatch();
  const count = useEffectEvent(() => {
    dispatch(storeSelectedProperty(home));
    dispatch(updateNonNpoConfig({ nudge_shown_for_tm: true }));
  });
  useEffect(() => () => count(), []);
  return null;
};
