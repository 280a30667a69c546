import { useEffect, useEffectEvent, useState } from 'react';
import type { Listing } from '@tavreno/common/domain/listings/listingFields';
import { getPropertyKey, type ListingHit } from '@tavreno/common/domain/listings/parseListResponse';
import { RequestDropped } from '@tavreno/common/frame/network/requestEpic';
import {
  createPromiseDispatch,
  type Answering,
} from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { fetchDedicated, type DetailsQuestion } from './propertyActions';
import { getPropertyDetails } from './propertyReaders';
import type { PropertyParams } from './propertyRoutes';
import {
  saveSuggestedPropertiesAPICall,
  setCity,
  setRecentSearchFromDetailsPage,
  trackOpenEventThunk,
} from './propertyThunks';

interface Property {
  home: Listing;
  /** "partly" while only a list has told of it, "gone" when there is no such home any more. */
  state: 'partly' | 'here' | 'failed' | 'gone';
  reload: () => void;
}

const DEEP_LINK = 'deeplink';

/** A home by its route: what is known at once, and soon the rest. */
export const useProperty = (params: PropertyParams): Property => {
  const { type, id, isProjectListing, projectListingId, isComm, forceFetch = false, source } = params;
  const dispatch = useSuiteDispatch();
  const detail = useSuiteSelector(({ dedicated }) => dedicated);
  const known = detail[getPropertyKey(type, id, isProjectListing, projectListingId)];
  const isComplete = known?.dedicatedFetched === true;
  const [failure, setFailure] = useState<'failed' | 'gone'>();

  const ask = (): void => {
    const question = { type, id, isProjectListing, projectListingId, isComm };
    createPromiseDispatch(
      (carried: DetailsQuestion & Answering<ListingHit | undefined>) => fetchDedicated(carried),
      dispatch,
      question,
    ).then(
      (home) => {
        if (!home) setFailure('gone');
      },
      (error: unknown) => {
        if (!(error instanceof RequestDropped)) setFailure('failed');
      },
    );
  };

  const reload = (): void => {
    setFailure(undefined);
    ask();
  };

  const begin = useEffectEvent(() => {
    // A list may have told of it since, with fewer pictures.
    if (forceFetch || !isComplete || known.forceFetch) ask();
  });
  useEffect(() => begin(), []);

  const noteVisit = useEffectEvent(() => {
    if (!known) return;
    dispatch(trackOpenEventThunk(params));
    dispatch(setRecentSearchFromDetailsPage(known));
    dispatch(saveSuggestedPropertiesAPICall(params));
    // From anywhere else the search is somebody's own, and they will come back to it.
    if (source === DEEP_LINK) dispatch(setCity(known));
  });
  useEffect(() => {
    if (isComplete) noteVisit();
  }, [isComplete]);

  const home = getPropertyDetails({ ...params, detail, routeParams: params });
  const unfinished = failure ?? 'partly';
  return { home, state: isComplete && failure !== 'gone' ? 'here' : unfinished, reload };
};
