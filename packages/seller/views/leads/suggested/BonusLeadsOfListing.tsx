/*
 * Shows the bonus leads for one listing of an owner and reports, once per mount, that they were
 * viewed. The event goes out for whatever type the listing has, but the list is drawn only if
 * isListingService accepts that type; otherwise nothing appears.
 */
import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { isListingService } from '../../listings/filters/defaultFilters';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { enquiriesKey } from '../leadActions';
import type { OwnerListing } from '../owner/useOwnerListing';
import { BonusLeadCards } from './BonusLeadCards';
import { tellSuggestions } from './suggestionEvents';

/** Whom an owner’s home may suit, and who can be written to at once. */
export const BonusLeadsOfListing = ({ selected: { asked, cityUuid } }: { selected: OwnerListing }) => {
  const { dispatch: send, getState } = useStore<SellerState>();
  // Being an effect event, it reads the current props and store when called, so the effect can do
  // without dependencies. A later change of selected sends no second event.
  const tellSeen = useEffectEvent((): void => {
    const isPaidUser = UserSelectors.getIsPaidProfile(getState());
    const seen = tellSuggestions(
      'SUGGESTION_VIEW',
      asked.type,
      { isPaidUser, cityUuid },
      enquiriesKey(asked),
    );
    (send as Dispatch<SellerState>)(seen);
  });
  useEffect(() => tellSeen(), []);
  return isListingService(asked.type) && <BonusLeadCards propertyId={asked.id} service={asked.type} />;
};
