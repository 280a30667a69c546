import { calendarDaysBetween } from '@tavreno/common/shared/dates/instant';
import type { DuruvoZivoState } from './duruvoZivo';

interface State {
  readonly duruvoZivo: DuruvoZivoState;
}

const getPocSubscriptionDetails = ({ duruvoZivo }: State) => duruvoZivo.subscriptionDetails;
const getIsModalSubscriptionChecked = ({ duruvoZivo }: State): boolean =>
  duruvoZivo.subscriptionModalApplyClick;

export const DuruvoZivoSelectors = {
  getPocSubscriptionDetails,
  /** The box of the payment form. */
  getIsFormSubscriptionChecked: ({ duruvoZivo }: State): boolean => duruvoZivo.subscriptionChecked,
  /** Chosen in the sheet, for the next order. */
  getIsModalSubscriptionChecked,
  getSubscribedOrInProgress: (state: State): boolean =>
    getPocSubscriptionDetails(state).subscribed === true || getIsModalSubscriptionChecked(state),
  /** It ran out, and may be renewed. The end of one that was bought just now is still that of the last. */
  getIsExpired: (state: State): boolean => {
    const { newSubscribed, endDate } = getPocSubscriptionDetails(state);
    return !newSubscribed && endDate != null && calendarDaysBetween(endDate, Date.now()) > 0;
  },
  getIsSubscriptionModalOpen: ({ duruvoZivo }: State): boolean => duruvoZivo.displaySubscriptionModal,
  getSubscriptionModalData: ({ duruvoZivo }: State) => duruvoZivo.subscriptionModalData,
  getSubscriptionFaqs: ({ duruvoZivo }: State) => duruvoZivo.faqs,
  getSubscriptionTnc: ({ duruvoZivo }: State) => duruvoZivo.tnc,
};
