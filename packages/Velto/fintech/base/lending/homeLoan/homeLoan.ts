/*
 * Holds the state of the home loan form and the rules by which actions change it. Each card is a
 * part of the state with its own isDataValid, and the offers carry the question they answer, so
 * that a late answer to older details can be told apart. Fetching clears the offers, and saving or
 * failing ends the loading. VISIT groups what resetHomeLoans puts back, while lists and popup
 * counts outlive a visit.
 */
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import type { FaqItem } from '@tavreno/common/ui/faqs/FaqItem';
import { HomeLoanActions as Actions } from './HomeLoanActions';
import type { BankOffer, FormCard, FormCards } from './homeLoanTypes';

export interface HomeLoanState extends FormCards {
  /**
   * Follows from the offers: withOffers sets it with each change of the list, so it should not be
   * set on its own.
   */
  readonly homeLoanStep4: { readonly isDataValid: boolean };
  readonly cities: readonly string[];
  readonly faqs: readonly FaqItem[];
  /** They hold for the details that they were asked with. */
  readonly bankOffers: {
    /**
     * The JSON text of the request body, as offersQuestion builds it.
     */
    readonly askedWith: string;
    readonly offers: readonly BankOffer[];
    readonly isFailed: boolean;
  };
  readonly loaders: { readonly bankOffers: boolean; readonly submitLeads: boolean };
  readonly hlPopupLeadSubmitted: boolean;
  readonly hlPopUpShownCount: number;
  readonly hlPermission: boolean;
  /** In this run of the app. */
  readonly hlPopupLeadCount: number;
}

const NO_OFFERS: HomeLoanState['bankOffers'] = { askedWith: '', offers: [], isFailed: false };

/** What a person tells on one visit. */
const VISIT = {
  homeLoanStep1: {
    loanAmount: null,
    pinCode: null,
    city: null,
    propertyIdentified: null,
    isDataValid: false,
  },
  homeLoanStep2: { name: '', age: '', email: '', gender: '', isNri: false, isDataValid: false },
  homeLoanStep3: {
    professionType: '',
    monthlyIncome: '',
    existingEmi: '',
    currentCompany: '',
    isDataValid: false,
  },
  homeLoanStep4: { isDataValid: false },
  bankOffers: NO_OFFERS,
  loaders: { bankOffers: false, submitLeads: false },
} satisfies Partial<HomeLoanState>;

/**
 * Adds to VISIT what a reset leaves alone.
 */
const START: HomeLoanState = {
  ...VISIT,
  cities: [],
  faqs: [],
  hlPopupLeadSubmitted: false,
  hlPopUpShownCount: 0,
  hlPermission: false,
  hlPopupLeadCount: 0,
};

/**
 * Merges fields into one card and copies only that card, so the other cards keep their identity.
 */
const fill = <Card extends FormCard>(
  state: HomeLoanState,
  card: Card,
  fields: Partial<FormCards[Card]>,
): HomeLoanState => ({ ...state, [card]: { ...state[card], ...fields } });

/**
 * Keeps the list and the validity of step four together. An empty list, or one whose last chosen
 * bank was switched off, makes the step invalid.
 */
const withOffers = (state: HomeLoanState, offers: readonly BankOffer[]): HomeLoanState => ({
  ...state,
  bankOffers: { ...state.bankOffers, offers },
  homeLoanStep4: { isDataValid: offers.some(({ isSelected }) => isSelected) },
});

/**
 * Changes the named loader only, as offers and a lead can be loading independently.
 */
const load = (state: HomeLoanState, loaders: Partial<HomeLoanState['loaders']>): HomeLoanState => ({
  ...state,
  loaders: { ...state.loaders, ...loaders },
});

/** The road to a home loan. Only what belongs to its popup survives a restart. */
export const homeLoan: Slice<HomeLoanState> = {
  reducer: createImmutableReducer(START, (on) => {
    on(Actions.saveFAQ, (state, faqs) => ({ ...state, faqs }));
    on(Actions.saveCities, (state, cities) => ({ ...state, cities }));

    on(Actions.saveHomeLoanStepOneData, (state, fields) => fill(state, 'homeLoanStep1', fields));
    on(Actions.saveHomeLoanStepTwoData, (state, fields) => fill(state, 'homeLoanStep2', fields));
    on(Actions.saveHomeLoanStepThreeData, (state, fields) => fill(state, 'homeLoanStep3', fields));
    on(Actions.toggleNri, (state) => fill(state, 'homeLoanStep2', { isNri: !state.homeLoanStep2.isNri }));
    // Writes the picked value under the field's name and leaves isDataValid as it was; the card's
    // save sets that flag again.
    on(Actions.updateGridListValue, (state, { card, field, value }) => fill(state, card, { [field]: value }));
    on(Actions.updateIsCardDataValid, (state, { card, isDataValid }) => fill(state, card, { isDataValid }));

    // withOffers with an empty list is there to invalidate step four. The offers are then replaced
    // as a whole, which also clears an earlier failure and records the new question.
    on(Actions.fetchBankOffers, (state, askedWith) =>
      load({ ...withOffers(state, []), bankOffers: { ...NO_OFFERS, askedWith } }, { bankOffers: true }),
    );
    // If amount 5,500,000 was asked after 5,000,000, an answer to the first does not match
    // askedWith. The state is then returned as it is, with the loader still up for the newer
    // question.
    on(Actions.saveBankOffers, (state, { askedWith, offers }) =>
      askedWith === state.bankOffers.askedWith
        ? load(withOffers({ ...state, bankOffers: { ...NO_OFFERS, askedWith } }, offers), {
            bankOffers: false,
          })
        : state,
    );
    // askedWith is kept, so the failure can still be matched to the details it was for.
    on(Actions.bankOffersFailed, (state) =>
      load({ ...state, bankOffers: { ...state.bankOffers, isFailed: true } }, { bankOffers: false }),
    );
    // place is the index in the stored list, not a bank_id, so the list must be shown in its
    // stored order. An undefined isSelected becomes true at the first press.
    on(Actions.toggleBank, (state, place) =>
      withOffers(
        state,
        state.bankOffers.offers.map((offer, index) =>
          index === place ? { ...offer, isSelected: !offer.isSelected } : offer,
        ),
      ),
    );

    // One that has gone through stays up until the visit ends: nobody sends it twice.
    on(Actions.submitLead, (state) => load(state, { submitLeads: true }));
    // Lowers the loader so that the lead can be sent again; the cards and offers stay.
    on(Actions.submitLeadFailed, (state) => load(state, { submitLeads: false }));
    // Spreads VISIT over the state, so cities, faqs and the popup fields keep their values.
    on(Actions.resetHomeLoans, (state) => ({ ...state, ...VISIT }));
  }),
  stored: { key: 'homeLoan', only: ['hlPopupLeadSubmitted', 'hlPopUpShownCount', 'hlPermission'] },
  onSignOut: 'clear',
};
