/*
 * Builds a reducer from a table that pairs each state field with the action that sets it. The
 * shared fields and the bundle's own are merged into one initial state, and their setters into one
 * table. A dispatched setter writes its payload into the field it is listed under, and the reset
 * action brings back the merged initial state.
 */
import { createAction } from '@reduxjs/toolkit';
import {
  createImmutableReducer,
  type ActionCreator,
  type On,
} from '../../frame/state/createImmutableReducer';

export const GlobalPerstistActionTypes = {
  TOGGLE_FENDLOW_NEW_TAG: 'GLOBAL_PERSISTOR/TOGGLE_FENDLOW_NEW_TAG',
  TOGGLE_TAVRENO_PREMIUM_NEW_TAG: 'GLOBAL_PERSISTOR/TOGGLE_TAVRENO_PREMIUM_NEW_TAG',
  RESET_STATE: 'GLOBAL_PERSISTOR/RESET_STATE',
} as const;

const Types = GlobalPerstistActionTypes;

export const GlobalPersistActions = {
  toggleFendlowNewIcon: createAction<boolean>(Types.TOGGLE_FENDLOW_NEW_TAG),
  toggleTavrenoPremiumToolTip: createAction<boolean>(Types.TOGGLE_TAVRENO_PREMIUM_NEW_TAG),
  resetReducer: createAction(Types.RESET_STATE),
};

const everywhere = {
  showFendlowNewTag: true,
  showTavrenoPremiumNewTag: true,
  isOwnerFirstTime: true,
  ownerFilterClicked: false,
};

/**
 * Each key is both the state field and the entry's name, so `satisfies` fails the build when a
 * field of `everywhere` has no action here.
 */
const SETTERS = {
  showFendlowNewTag: GlobalPersistActions.toggleFendlowNewIcon,
  showTavrenoPremiumNewTag: GlobalPersistActions.toggleTavrenoPremiumToolTip,
  // Sent by the premium plan's owners' list.
  isOwnerFirstTime: createAction<boolean>('UPDATE_OWNER_VISIBILITY'),
  ownerFilterClicked: createAction<boolean>('UPDATE_OWNER_BANNER_CLICKED'),
} satisfies Record<keyof typeof everywhere, unknown>;

/**
 * What is shown to a person once: tags on new things, and first hints. A bundle adds its own fields, and the actions that
 * set them.
 */
export const createGlobalPersist = <Own extends object>(
  own: Own,
  setters: { readonly [Name in keyof Own]?: ActionCreator<Own[Name]> },
  describe?: (on: On<Own & typeof everywhere>) => void,
) => {
  const initialState = { ...everywhere, ...own };
  return createImmutableReducer<Own & typeof everywhere>(initialState, (on) => {
    // The bundle's setters are spread last, so one listed under a shared name replaces the shared
    // action. Dispatching `toggleFendlowNewIcon(false)` gives `showFendlowNewTag: false` and
    // leaves the other fields alone.
    for (const [name, set] of Object.entries<ActionCreator>({ ...SETTERS, ...setters }))
      on(set, (state, value) => ({ ...state, [name]: value }));
    // Resets the bundle's own fields too, since `initialState` holds both sets.
    on(GlobalPersistActions.resetReducer, () => initialState);
    describe?.(on);
  });
};
