/*
 * Mounts the walkthrough and ties it to the shared tab refs for as long as the owner's tabs are
 * there.
 */
import { useEffect } from 'react';
import { setOwnerTourCanBeStarted } from '../../shared/home';
import { OWNER_FLOW_EVENTS, ownerTabRefs } from '../../shared/ownerTabRefs';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { introViewRef } from './ownerIntroTour';
import { OwnerIntroWalkThrough } from './OwnerIntroWalkThrough';

/** Stands beside an owner's tabs, and knows when the tour can point at them. */
export const OwnerIntroTourHost = () => {
  const dispatch = useSellerDispatch();
  useEffect(() => {
    // Each update of a tab's ref says again that the tour can start.
    const stop = ownerTabRefs.setListener(OWNER_FLOW_EVENTS.EVENT_VIEW_REF_UPDATE, () =>
      dispatch(setOwnerTourCanBeStarted(true)),
    );
    // ownerTabRefs lives outside this component, so listeners and tabs are cleared here, or they
    // would outlast the unmounted screen.
    return () => {
      stop();
      ownerTabRefs.clearListeners();
      ownerTabRefs.clearTabRefs();
    };
  }, [dispatch]);
  return <OwnerIntroWalkThrough ref={introViewRef} />;
};
