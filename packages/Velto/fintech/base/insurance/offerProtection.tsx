/*
 * Decides whether to offer a protection before a payment, and turns what happens to the sheet into
 * a promise of a boolean. If no offer is due, it resolves to true at once. Otherwise it records
 * the offer, takes the loader away and shows the sheet. Either answer hides the sheet, and its
 * unmounting settles the promise.
 */
import type { Store } from 'redux';
import { hideModal, showPocModal } from '../payrent/modal/showPocModal';
import { pocPaymentFlows, type PocPaymentFlow } from '../payrent/state/pocPaymentFlows';
import { setDarkPatternCount, togglePOCFullScreenLoader } from '../payrent/state/POCActions';
import { POCSelectors } from '../payrent/state/POCSelectors';
import { trackEvent } from '../shared/analytics';
import { InsuranceAddonDetailsSheet } from './InsuranceAddonDetailsSheet';
import { EA, EC, EL } from './insuranceEvents';
import type { InsuranceState } from './InsuranceState';
import { chooseProtection, getOfferedProtection, getTakenProtection, type Protection } from './protection';

/** Nobody is asked more often. */
const MOST_OFFERS = 3;

/**
 * All conditions must hold. The experiment has to be exactly true, so a missing profile means no
 * offer. At a count of 2 an offer can still be made, at 3 none.
 */
const getDueOffer = (state: InsuranceState, isRepeated: boolean): Protection | undefined => {
  const isDue =
    POCSelectors.getProfile(state)?.experimentDetails?.darkPatternInsurance === true &&
    POCSelectors.getIsReturningUser(state) &&
    POCSelectors.getDarkPatternCount(state) < MOST_OFFERS &&
    getTakenProtection(state, isRepeated) === undefined;
  return isDue ? getOfferedProtection(state, isRepeated) : undefined;
};

/**
 * Offers a protection, now and then, to who pays without one. Tells whether the payment goes on: who closes the sheet
 * without an answer stays in the form.
 */
export const offerProtection = (
  { dispatch, getState }: Pick<Store<InsuranceState>, 'dispatch' | 'getState'>,
  flow: PocPaymentFlow,
): Promise<boolean> => {
  const isRepeated = flow === pocPaymentFlows.PAY_AGAIN_CARD;
  const protection = getDueOffer(getState(), isRepeated);
  if (!protection) return Promise.resolve(true);

  trackEvent(EC.INSURANCE_SHEET, EA.OPEN, { source: isRepeated ? EL.POC_HOME_PAGE : EL.FENDLOW_FORM });
  dispatch(setDarkPatternCount());
  // The loader of the payment lies over every sheet.
  dispatch(togglePOCFullScreenLoader(false));
  return new Promise((resolve) => {
    let isAnswered = false;
    // isAnswered is set before hideModal, because goOn reads it when the sheet unmounts. A refusal
    // is an answer too: the payment goes on, only without chooseProtection.
    const answer = (isTaken: boolean) => (): void => {
      if (isTaken) dispatch(chooseProtection(protection, true));
      isAnswered = true;
      hideModal();
    };
    // Runs on unmounting, whatever closed the sheet, so the promise doesn't stay open. The loader
    // returns only if the payment goes on.
    const goOn = (): void => {
      if (isAnswered) dispatch(togglePOCFullScreenLoader(true));
      resolve(isAnswered);
    };
    showPocModal({
      renderedComponent: () => (
        <InsuranceAddonDetailsSheet
          fromDarkPattern
          moveForwardWithoutInsurance={answer(false)}
          onBuyOnce={answer(true)}
          onUnMount={goOn}
          type={protection}
        />
      ),
    });
  });
};
