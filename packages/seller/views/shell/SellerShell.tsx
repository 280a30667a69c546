/*
 * Puts the seller's own parts into the common shell: its modal box, its overlays, its bottom
 * sheets around the children, and two trackers beside them.
 */
import type { ReactNode } from 'react';
import { useStore } from 'react-redux';
import { BundleShell } from '@tavreno/common/domain/shell/BundleShell';
import { RouteFollower } from '@tavreno/common/domain/shell/RouteFollower';
import { registerModalBox } from '../shared/modalBox';
import { BottomSheetManager } from '../shared/sheets/BottomSheetManager';
import type { SellerState } from '../shared/state/SellerState';
import { SellerOverlays } from './overlays/SellerOverlays';
import { sellerLinkUtilities } from './sellerLinkUtilities';
import { followScreen } from './start/appOpenEvents';
import { AppStateTracker } from './start/AppStateTracker';
import { tellStart } from './start/tellStart';

/**
 * Built once outside the component, so each render passes the same object. The screen event comes
 * after the spread and so replaces any of that name from the link utilities.
 */
const routeUtilities = { ...sellerLinkUtilities, sendScreenEvent: followScreen };

/** Stands around the seller app's screens. */
export const SellerShell = ({ children }: { children: ReactNode }) => {
  // Only getState is taken, so the experiments are read when onStarted runs, and changes in the
  // store don't render the shell again.
  const { getState } = useStore<SellerState>();
  return (
    <BundleShell
      modalBox={registerModalBox}
      onStarted={() => tellStart(getState().abTesting)}
      over={<SellerOverlays />}
    >
      <RouteFollower utilities={routeUtilities} />
      <BottomSheetManager>{children}</BottomSheetManager>
      <AppStateTracker />
    </BundleShell>
  );
};
