/*
 * Returns a function that opens the details sheet of a plan, and calls it unasked for the plan
 * that `type` names. The function tracks the opening and shows the sheet, whose buttons hide it
 * and hand the plan to onBuy or onBuyRenewing. The isOpen ref, kept up to date by the sheet's
 * mounting and unmounting, stops another from being opened while one is there. The unasked opening
 * waits for both the plan and the modal's ref.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useStore } from 'react-redux';
import { hideModal, showPocModal } from '../../payrent/modal/showPocModal';
import { trackEvent } from '../../shared/analytics';
import { getPocModalRef } from '../../shared/modalRefs';
import type { SuiteState } from '../../shared/state/SuiteState';
import { InsuranceAddonDetailsSheet } from '../InsuranceAddonDetailsSheet';
import { EA, EC, EL } from '../insuranceEvents';
import { getSpecificInsurancePlan, type InsurancePlan } from '../insurancePlans';
import type { PlanHandlers } from './planHandlers';

/** The sheets are mounted a little later than the first page. */
const PAUSE = 50;
/**
 * A hundred tries have 99 pauses of 50 ms between them, so it gives up after about five seconds.
 */
const MOST_PAUSES = 100;

interface PlanSheetOptions {
  /** The protection that is opened at once, as soon as its plan is known. */
  type?: string;
  from?: string;
  plans: readonly InsurancePlan[];
  onBuy: (plan: InsurancePlan) => void;
  onBuyRenewing: (plan: InsurancePlan) => void;
}

/** Opens what there is to know about a plan. */
export const usePlanSheet = ({
  type: wanted,
  from,
  plans,
  onBuy,
  onBuyRenewing,
}: PlanSheetOptions): PlanHandlers['openInsuranceDetailsModal'] => {
  const { getState } = useStore<SuiteState>();
  const isOpen = useRef(false);

  const open: PlanHandlers['openInsuranceDetailsModal'] = ({ type, id }) => {
    if (isOpen.current) return;
    trackEvent(EC.INSURANCE_DETAIL_PAGE, EA.OPENED, {
      insurance_type: type,
      from,
      funnel: EL.INSURANCE_LANDING_PAGE,
    });
    // The plan is looked up by its id only after the press, so the store's current one is bought.
    // If it is gone by then, nothing happens.
    const then = (act: (plan: InsurancePlan) => void) => (): void =>
      hideModal(() => {
        const plan = getSpecificInsurancePlan(id)(getState());
        if (plan) act(plan);
      });
    showPocModal({
      renderedComponent: () => (
        <InsuranceAddonDetailsSheet
          handleRenewPlanSelection={then(onBuyRenewing)}
          isISP
          onBuyOnce={then(onBuy)}
          onMount={() => {
            isOpen.current = true;
          }}
          onUnMount={() => {
            isOpen.current = false;
          }}
          planId={id}
          type={type}
        />
      ),
    });
  };

  const first = plans.find(({ orderType }) => orderType === wanted);
  const openFirst = useEffectEvent(() => {
    if (first) open({ type: first.orderType, id: first.insurancePlanId });
  });
  // The effect depends on the id alone, so a new list with the same plan doesn't open the sheet
  // again.
  const firstId = first?.insurancePlanId;
  useEffect(() => {
    if (firstId === undefined) return undefined;
    let pauses = 0;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const tryToOpen = (): void => {
      if (getPocModalRef()) return openFirst();
      pauses += 1;
      if (pauses < MOST_PAUSES) timer = setTimeout(tryToOpen, PAUSE);
      return undefined;
    };
    tryToOpen();
    // Ends the tries when the page goes or the wanted plan gets another id.
    return () => clearTimeout(timer);
  }, [firstId]);

  return open;
};
