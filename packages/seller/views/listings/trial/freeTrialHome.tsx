/*
 * Ties the free trial to the home screen. At the start an owner's cap status is fetched, and an
 * offer in the answer is put into the state. Apart from that, the opening asks `getTrialPage`
 * whether a page is due, shows it in a modal and marks it as shown.
 */
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import type { Dispatchable } from '@tavreno/common/frame/state/epics';
import type { HomeOpening } from '../../home/HomeSection';
import type { HomeStartRow } from '../../home/HomeStartRow';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { hideModal, showModal } from '../../shared/modalBox';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { fetchOwnerCapStatus } from '../listingActions';
import { freeTrialOffered, freeTrialShown, getTrialPage, type TrialPage } from './freeTrial';
import { FreemiumDayWiseScreen } from './FreemiumDayWiseScreen';
import { FreemiumExpiredScreen } from './FreemiumExpiredScreen';
import { FreemiumWelcomeScreen } from './FreemiumWelcomeScreen';

const draw = ({ page, step }: TrialPage) => {
  const navigation = getSellerNavigator();
  // The other two pages need a navigator for their buttons; the welcome page does without.
  if (page === 'welcome' || !navigation) return <FreemiumWelcomeScreen />;
  const ways = { navigation, navigateAfterClose: () => hideModal() };
  return page === 'day' ? (
    <FreemiumDayWiseScreen {...ways} daysDiff={step} />
  ) : (
    <FreemiumExpiredScreen {...ways} />
  );
};

/** A trial’s beginning, each of its days, and its end. */
export const freeTrialOpening: HomeOpening = {
  key: 'freeTrial',
  isDue: (state) => getTrialPage(state) !== undefined,
  open: () => (dispatch, getState) => {
    // Worked out afresh, since the state may have changed after `isDue` was asked. The modal draws
    // from this kept value: once the dispatch below has marked the page as shown, the selector no
    // longer returns it.
    const due = getTrialPage(getState());
    if (!due) return;
    showModal({ renderedComponent: () => draw(due) });
    dispatch(freeTrialShown({ endDate: due.endDate, step: due.step }));
  },
};

const askForTrial: Dispatchable<SellerState> = (dispatch) =>
  dispatch(
    fetchOwnerCapStatus({
      callBack: (answer) => {
        // Nothing but a real `true` counts as an offer; a missing field or the text 'true' leaves
        // the state alone.
        if (fieldsOf(fieldsOf(answer).data).is_free_trial_offered === true) dispatch(freeTrialOffered());
      },
    }),
  );

export const freeTrialHomeStart: readonly HomeStartRow[] = [
  (state) => (UserSelectors.getIsOwner(state) ? askForTrial : undefined),
];
