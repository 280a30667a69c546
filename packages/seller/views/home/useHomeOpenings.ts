/*
 * Opens the first entry of homeOpenings that is due in the store, at most once while the home
 * stays mounted. The owner's screen has to be ready and uncovered, and the entry's own delay has
 * to pass first.
 */
import { useEffect, useState } from 'react';
import { useIsCovered } from '@tavreno/common/ui/sheets/openSheets';
import { homeOpenings } from '../homeOpenings';
import type { SellerState } from '../shared/state/SellerState';
import { useSellerDispatch } from '../shared/state/useSellerDispatch';
import { useSellerSelector } from '../shared/state/useSellerSelector';
import { useOwnerScreenReady } from '../shared/useOwnerScreenReady';
import type { HomeOpening } from './HomeSection';

const getDue = (state: SellerState): HomeOpening | undefined =>
  homeOpenings.find(({ isDue }) => isDue(state));

/** Opens one thing by itself in a visit, once nothing lies over the home. */
export const useHomeOpenings = (): void => {
  const dispatch = useSellerDispatch();
  const isReady = useOwnerScreenReady();
  const isCovered = useIsCovered();
  const [hasOpened, setOpened] = useState(false);
  const due = useSellerSelector(getDue);
  const isFree = isReady && !isCovered && !hasOpened;
  useEffect(() => {
    if (!due || !isFree) return undefined;
    const timer = setTimeout(() => {
      // Makes isFree false, so the next due entry stays closed in this visit.
      setOpened(true);
      dispatch(due.open());
    }, due.after ?? 0);
    // A cover during the wait cancels the opening; afterwards the delay starts from zero.
    return () => clearTimeout(timer);
  }, [due, isFree, dispatch]);
};
