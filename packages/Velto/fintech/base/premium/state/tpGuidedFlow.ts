/*
 * Keeps the state of the card game and of the buyer's way to the plan: offer, discount, exit
 * modal, unlocked homes and the page they came from. Its handlers replace whole fields and merge
 * nothing, so a payload has to be complete. Most game objects accept null, which empties them.
 */
import type { Listing } from '@tavreno/common/domain/listings/listingFields';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import * as Actions from '../premiumPlanActions';
import type { GameConfig, GameOffer } from './buyerTypes';
import type { TpProductMap } from './planTypes';

export interface TpGuidedFlowState {
  /**
   * Partial, because both the starting value and a null payload give an empty object.
   */
  gamificationOffer: Partial<GameOffer>;
  gamificationConfig: Partial<GameConfig>;
  gamificationOfferDetail: { readonly products?: TpProductMap };
  gamificationDiscount: Partial<Actions.GameDiscount>;
  gamificationSessionKey: boolean;
  gamificationExitModal: Partial<Actions.GameExitModal>;
  gamificationCliamed: boolean;
  gamificationScreenSeen: boolean;
  /** Homes that a plan has unlocked. */
  subscribedProperties: readonly Listing[];
  /** Where the way to the plan began. */
  tpHookName: string;
  fromScreen: string;
}

/** The card game, and the way to the plan. */
export const tpGuidedFlow: Slice<TpGuidedFlowState> = {
  reducer: createImmutableReducer<TpGuidedFlowState>(
    {
      gamificationOffer: {},
      gamificationConfig: {},
      gamificationOfferDetail: {},
      gamificationDiscount: { offerType: '', discountApplied: false, discountValue: 0, gameOfferId: null },
      gamificationSessionKey: false,
      gamificationExitModal: { state: false, gameStateEnd: false },
      gamificationCliamed: false,
      gamificationScreenSeen: false,
      subscribedProperties: [],
      tpHookName: '',
      fromScreen: '',
    },
    (on) => {
      // Null stands for no offer and is stored as an empty object, so readers can take a field of
      // it without a check first.
      on(Actions.setGamificationOfferAction, (state, offer) => ({
        ...state,
        gamificationOffer: offer ?? {},
      }));
      on(Actions.setGamificationConfigAction, (state, config) => ({
        ...state,
        gamificationConfig: config ?? {},
      }));
      on(Actions.setGamificationOfferDetailAction, (state, detail) => ({
        ...state,
        gamificationOfferDetail: detail ?? {},
      }));
      // Null leaves an empty object and not the starting values. discountApplied is then undefined
      // instead of false, so test it for truth and don't compare it with false.
      on(Actions.setGamificationDiscountAction, (state, discount) => ({
        ...state,
        gamificationDiscount: discount ?? {},
      }));
      on(Actions.setGamificationSessionAction, (state, key) => ({ ...state, gamificationSessionKey: key }));
      // After null, state and gameStateEnd are undefined, which also counts as not shown in a test
      // for truth.
      on(Actions.setGamificationExitModalAction, (state, modal) => ({
        ...state,
        gamificationExitModal: modal ?? {},
      }));
      on(Actions.setGamificationClaimAction, (state, claimed) => ({
        ...state,
        gamificationCliamed: claimed,
      }));
      on(Actions.setGamificationScreenSeenAction, (state, seen) => ({
        ...state,
        gamificationScreenSeen: seen,
      }));
      // The new list takes the place of the old one, so homes missing from it are gone.
      on(Actions.savePropertiesData, (state, homes) => ({ ...state, subscribedProperties: homes }));
      // Both names are set each time. A payload with only fromPage turns an earlier fromScreen
      // into an empty string, so the two always come from the same action.
      on(Actions.saveTpHookName, (state, { fromPage = '', fromScreen = '' }) => ({
        ...state,
        tpHookName: fromPage,
        fromScreen,
      }));
    },
  ),
  onSignOut: 'clear',
};
