/*
 * Keeps what the app knows of the rent subscription: the plan, the state of the sheet that sells
 * it, the choices made in the payment forms and the record of earlier offers. Each handler spreads
 * the old state into a new object and replaces just the fields it is about. The record of offers
 * is what offerSubscription weighs before it opens the sheet, so it is stored beyond the session,
 * while the plan is fetched again.
 */
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { isRentalPayment } from '../offers/upsell';
import {
  DuruvoZivoActions,
  type PastOffer,
  type SubscriptionDetails,
  type SubscriptionModalOptions,
} from './DuruvoZivoActions';

type Open = Readonly<Record<string, unknown>>;

export interface DuruvoZivoState {
  subscriptionDetails: SubscriptionDetails;
  displaySubscriptionModal: boolean;
  subscriptionModalData: SubscriptionModalOptions;
  /** Chosen in the sheet, for the next order. */
  subscriptionModalApplyClick: boolean;
  /** How often an earlier payment was repeated while the subscription was on offer. */
  buyNowClickCount: number;
  /** When the sheet was last shown with a repeated payment: two times at most, the older one first. */
  lastPopupDisplayed: readonly (number | string)[];
  /** Ticked in the payment form. */
  subscriptionChecked: boolean;
  faqs: readonly Open[];
  tnc: Open;
  /** What the latest payments offered, three of each kind. */
  expPastTransactions: {
    readonly rentalTransaction: readonly PastOffer[];
    readonly nonRentalTransaction: readonly PastOffer[];
  };
  checkboxSelected: boolean;
}

const START: DuruvoZivoState = {
  subscriptionDetails: {},
  displaySubscriptionModal: false,
  subscriptionModalData: {},
  subscriptionModalApplyClick: false,
  buyNowClickCount: 0,
  lastPopupDisplayed: [],
  subscriptionChecked: false,
  faqs: [],
  tnc: {},
  expPastTransactions: { rentalTransaction: [], nonRentalTransaction: [] },
  checkboxSelected: true,
};

/**
 * Both times are needed: with fewer than two the sheet may still show, and with two the older must
 * lie more than 90 days back.
 */
const OPENINGS_KEPT = 2;
const OFFERS_KEPT = 3;

/** The subscription that lowers the fees of paying rent. */
export const duruvoZivo: Slice<DuruvoZivoState> = {
  reducer: createImmutableReducer<DuruvoZivoState>(START, (on) => {
    on(DuruvoZivoActions.setFendlowSubscriptionData, (state, subscriptionDetails) => ({
      ...state,
      subscriptionDetails,
    }));
    // The newSubscribed mark lets keepBought overrule a later answer that still says the payer has
    // no subscription.
    on(DuruvoZivoActions.setPOCSubscribed, (state) => ({
      ...state,
      subscriptionDetails: { ...state.subscriptionDetails, subscribed: true, newSubscribed: true },
    }));

    // Opening without options stores an empty object, so the order and callback of an earlier
    // opening can't leak into this one.
    on(DuruvoZivoActions.openSubscriptionModal, (state, options = {}) => ({
      ...state,
      displaySubscriptionModal: true,
      subscriptionModalData: options,
    }));
    on(DuruvoZivoActions.closeSubscriptionModal, (state) => ({ ...state, displaySubscriptionModal: false }));
    on(DuruvoZivoActions.applySubscription, (state) => ({ ...state, subscriptionModalApplyClick: true }));
    on(DuruvoZivoActions.clearApplySubscription, (state) => ({
      ...state,
      subscriptionModalApplyClick: false,
    }));

    on(DuruvoZivoActions.toggleSubscriptionSelection, (state) => ({
      ...state,
      subscriptionChecked: !state.subscriptionChecked,
    }));
    on(DuruvoZivoActions.resetFormCheckbox, (state) => ({ ...state, subscriptionChecked: false }));
    on(DuruvoZivoActions.updateCheckbox, (state, checkboxSelected) => ({ ...state, checkboxSelected }));

    // offerSubscription judges by the state it read before this dispatch. The first press
    // therefore counts as 0, which is even and may show the sheet; the second counts as 1 and may
    // not.
    on(DuruvoZivoActions.fendlowCardButtonPressed, (state) => ({
      ...state,
      buyNowClickCount: state.buyNowClickCount + 1,
    }));
    // The time comes with the action, which keeps the reducer free of a clock. With times 1 and 2
    // kept, an opening at 3 leaves 2 and 3.
    on(DuruvoZivoActions.rentWithSubscriptionModalOPened, (state, _nothing, { meta }) => ({
      ...state,
      lastPopupDisplayed: [...state.lastPopupDisplayed, (meta as { time: number }).time].slice(
        -OPENINGS_KEPT,
      ),
    }));
    // The oldest offer of the same kind drops out when a fourth arrives; the list of the other
    // kind stays untouched.
    on(DuruvoZivoActions.updateTransactionData, (state, offer) => {
      const kind = isRentalPayment(offer.rentTypeId) ? 'rentalTransaction' : 'nonRentalTransaction';
      const offers = [...state.expPastTransactions[kind], offer].slice(-OFFERS_KEPT);
      return { ...state, expPastTransactions: { ...state.expPastTransactions, [kind]: offers } };
    });

    on(DuruvoZivoActions.fetchFaqSuccess, (state, faqs) => ({ ...state, faqs: faqs ?? [] }));
    on(DuruvoZivoActions.fetchTncSuccess, (state, tnc) => ({ ...state, tnc: tnc ?? {} }));
  }),
  stored: { key: 'duruvoZivo', only: ['buyNowClickCount', 'lastPopupDisplayed', 'expPastTransactions'] },
  onSignOut: 'clear',
};
