/*
 * Opens the sheet of trial packages on arrival or on the way out, and hands the page its back
 * action. Going back either leaves at once or, when the sheet is due, opens it first and leaves
 * after the owner dismisses it. A choice reported through noteChoice stops the sheet from coming
 * up on the way out.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useStore } from 'react-redux';
import { leaveScreen } from '@tavreno/common/frame/start/BackHandlerWrapper';
import { showModal } from '../../shared/modalBox';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { UserSelectors } from '../../shared/UserSelectors';
import { isNeedToResetTimer } from '../pricing/packageTexts';
import { getTrialShownAt, noteTrialShown } from './ownerShop';
import { getPlansOnShelf, type Shelf } from './plansOnShelf';
import type { ShopWay } from './shopRoutes';
import { TrialPlanSheet } from './TrialPlanSheet';

/** The packages to try: at once for who has come for them, and once a day for an owner who leaves without a choice. */
export const useTrialSheet = (way: ShopWay, { service, isCommercial }: Shelf, isWanted = false) => {
  const { dispatch, getState } = useStore<SellerState>();
  const navigation = useSellerNavigation();
  // A ref, so a choice made in the sheet counts at once without another render.
  const hasChosen = useRef(false);
  const noteChoice = (): void => {
    hasChosen.current = true;
  };
  const open = (onDismissed?: () => void): void =>
    showModal({
      disableSafeArea: true,
      // Closed by code, the sheet leaves the owner on the page.
      onModalClose: (byUser) => {
        if (byUser) onDismissed?.();
      },
      renderedComponent: () => <TrialPlanSheet onChosen={noteChoice} service={service} way={way} />,
    });
  const begin = useEffectEvent(() => {
    if (isWanted) open();
  });
  useEffect(() => begin(), []);

  const isDue = (): boolean => {
    const state = getState();
    const shownAt = getTrialShownAt(state);
    return (
      !hasChosen.current &&
      !isCommercial &&
      UserSelectors.getIsOwner(state) &&
      getPlansOnShelf(state, { service, isCommercial }).bottomSheetPackages.length > 0 &&
      (shownAt === null || isNeedToResetTimer(shownAt))
    );
  };
  const leave = (): void => {
    // Another screen may be on top by the time the sheet closes; then nothing is left.
    if (navigation.isFocused()) leaveScreen(navigation);
  };
  return {
    noteChoice,
    goBack: (): void => {
      if (!isDue()) return leave();
      // Noted before the sheet opens, so a second press on back finds it no longer due.
      dispatch(noteTrialShown(Date.now()));
      open(leave);
    },
  };
};
