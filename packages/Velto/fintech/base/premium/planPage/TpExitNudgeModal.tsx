/*
 * Shows a sheet of trial plans and turns what is done in it into analytics events, a store update
 * and calls to the page beneath. It goes up by the isVisible prop or by a flag in the store, and
 * the handler of the sheet's onClose resets both sides. A purchase waits for the sheet: the
 * product reaches onBuy through the callback handed to its close method.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useIsFocused } from '@react-navigation/native';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { trackEvent } from '../../shared/analytics';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { PlanSheet, type PlanSheetHandle } from '../kit/PlanSheet';
import { TpNudgeTopTag } from '../kit/TpNudgeTopTag';
import { SachetNudgeContent } from '../planTable/SachetNudgeContent';
import { showHideNudgeTpTrial } from '../premiumPlanActions';
import type { TpDiscount, TpProduct } from '../state/planTypes';
import { TpPlanSelectors } from '../state/TpPlanSelectors';
import { planPageEvents as events } from './planPageEvents';
import { TPLandingFaqs } from './TPLandingFaqs';

interface TpExitNudgeModalProps {
  /** A link raises it too, on whichever page is on top. */
  isVisible?: boolean;
  /** Of the page beneath. */
  discounts: readonly TpDiscount[];
  /** Once it is closed. */
  onCross?: () => void;
  /** Once the sheet is gone. */
  onBuy: (product: TpProduct) => void;
}

const track = (event: string): void => trackEvent(events.TRIAL_NUDGE, event);

/** Offers the trial plans to who leaves without a plan. */
export const TpExitNudgeModal = ({
  isVisible = false,
  discounts,
  onCross = EMPTY_STATE.METHOD,
  onBuy,
}: TpExitNudgeModalProps) => {
  const dispatch = useSuiteDispatch();
  const isFocused = useIsFocused();
  const isRaised = useSuiteSelector(TpPlanSelectors.getTrialPopSceen);
  const sheet = useRef<PlanSheetHandle>(null);
  const [hasFaqs, setFaqs] = useState(false);
  // The store flag counts on the focused page only, so copies mounted on pages further down stay
  // shut; isVisible has no such limit.
  const visible = isVisible || (isRaised && isFocused);

  // Being an effect event, it stays out of the dependencies: SEEN is sent when visible turns true,
  // not on each render.
  const seen = useEffectEvent(() => track(events.SEEN));
  useEffect(() => {
    if (visible) seen();
  }, [visible]);

  // The flag is lowered only if it was up. A sheet raised by isVisible has to be lowered by its
  // owner, through onCross.
  const closed = (): void => {
    setFaqs(false);
    if (isRaised) dispatch(showHideNudgeTpTrial(false));
    onCross();
    track(events.CLOSED);
  };
  const openFaqs = (): void => {
    track(events.FAQ_OPENED);
    setFaqs(true);
  };
  const closeFaqs = (): void => setFaqs(false);
  const close = (whenGone?: () => void): void => sheet.current?.close(whenGone);

  return (
    <PlanSheet
      ref={sheet}
      badge={<TpNudgeTopTag />}
      onClose={closed}
      overlay={hasFaqs ? { view: <TPLandingFaqs onClose={closeFaqs} />, close: closeFaqs } : undefined}
      testID="tpExitNudge"
      visible={visible}
    >
      <SachetNudgeContent
        discounts={discounts}
        onBuy={(product) => close(() => onBuy(product))}
        onPress={openFaqs}
        onViewPlan={() => {
          track(events.VIEW_PLANS);
          close();
        }}
      />
    </PlanSheet>
  );
};
