/*
 * Switches the offered protection on or off and reports the switch to analytics. Offer and present
 * choice are both read from one snapshot of the state, then the opposite choice is dispatched,
 * then tracked with the same value. The flow decides how the choice is read and which events are
 * sent.
 */
import type { Store } from 'redux';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { EA as PAY_EA, EC as PAY_EC } from '../payrent/shared/payRentEvents';
import { pocPaymentFlows, type PocPaymentFlow } from '../payrent/state/pocPaymentFlows';
import { trackEvent } from '../shared/analytics';
import { EA, EC, EL } from './insuranceEvents';
import type { InsuranceState } from './InsuranceState';
import { chooseProtection, getOfferedProtection, getTakenProtection, type Protection } from './protection';

const NAMES: Readonly<Record<Protection, { label: string; kind: string; short: string }>> = {
  RENT_PROTECT: { label: EL.RENT_PROTECT, kind: otherServicesStrings.RentPay, short: 'RP' },
  CYBER_INSURANCE: { label: EL.CYBER_SAFE, kind: otherServicesStrings.cyberIns, short: 'CI' },
};

const track = (
  protection: Protection,
  isTaken: boolean,
  flow: PocPaymentFlow,
  isOnCardPage: boolean,
): void => {
  const { label, kind: insu_type, short } = NAMES[protection];
  trackEvent(EC.INSURANCE_CHECKBOX, isTaken ? EA.CHECKED : EA.UNCHECKED, {
    insurance_type: label,
    funnel: EL.POC_ONE_CLICK,
  });
  if (isOnCardPage)
    trackEvent(EC.NEW_CARD_FLOW, isTaken ? EA.CF_MODAL_INSURANCE_ADDED : EA.CF_MODAL_INSURANCE_REMOVED, {
      insu_type,
    });
  // Past this line come the events of the edit flow; the checkbox event, and the card page's if it
  // applies, are already sent.
  if (flow !== pocPaymentFlows.EDIT_CARD) return;
  trackEvent(PAY_EC.POC_EDIT_FLOW, isTaken ? EA.INSURANCE_ADD : EA.INSURANCE_REMOVE, { insu_type });
  trackEvent(PAY_EC.B_FLOW, isTaken ? PAY_EA.ADD_ON_ADDED : PAY_EA.ADD_ON_REMOVED, {
    from: 'details_modal',
    add_on_details: short,
  });
};

/** Takes the offered protection, or leaves it, in the break-up of a total. */
export const toggleProtection = (
  { dispatch, getState }: Pick<Store<InsuranceState>, 'dispatch' | 'getState'>,
  flow: PocPaymentFlow,
  isOnCardPage = false,
): void => {
  const state = getState();
  // Has to go to both selectors alike, since it can change which protection is offered as well as
  // whether it counts as chosen.
  const isRepeated = flow === pocPaymentFlows.PAY_AGAIN_CARD;
  const protection = getOfferedProtection(state, isRepeated);
  if (!protection) return;
  // With no choice made yet, a first payment counts as not taken, so the first press takes it. A
  // repeated one whose stored checkbox is true counts as taken, so the first press leaves it.
  const isTaken = !getTakenProtection(state, isRepeated);
  dispatch(chooseProtection(protection, isTaken));
  track(protection, isTaken, flow, isOnCardPage);
};
