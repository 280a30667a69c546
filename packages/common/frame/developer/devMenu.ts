/*
 * Keeps the test menu's choices in a Redux row and offers the actions that change it and the
 * selectors that read it. The row starts from what the phone has stored, so bundles with separate
 * stores begin alike. The reducer writes nothing back to the phone: whoever dispatches a change
 * must also call the matching setter in toggles, as the menu's screens do. Selectors also accept a
 * state without this row.
 */
import { createAction } from '@reduxjs/toolkit';
import { isDevQAEnabled } from '../../platform/buildConfig';
import type { Slice } from '../state/createBundleStore';
import { createImmutableReducer } from '../state/createImmutableReducer';
import type { Stored } from '../state/persistence';
import {
  envs,
  getCustomDomainUrlValue,
  getFendlowServiceName,
  getIsAdvertVeltoEnabled,
  getIsCashfreeSandboxEnabled,
  getIsMainGammaServiceEnabled,
  getIsNetworkLoggerEnabled,
  getIsNpsGammaServiceEnabled,
  getIsOwnerGammaServiceEnabled,
  getIsSupplyGammaServiceEnabled,
  getIsVeltoGammaServiceEnabled,
} from './toggles';

/**
 * Sets these action types apart from those of other rows.
 */
const PREFIX = 'DEV_MENU_HELPER/';

export const DevMenuActionTypes = {
  SET_BETA_RENT_PAY_SERVICE_ENABLED: `${PREFIX}SET_BETA_RENT_PAY_SERVICE_ENABLED`,
  SHOW_NETWORK_LOGGER: `${PREFIX}SHOW_NETWORK_LOGGER`,
  SET_VELTO_GAMMA_SERVICE_ENABLED: `${PREFIX}SET_VELTO_GAMMA_SERVICE_ENABLED`,
  SET_ADVERT_VELTO_SERVICE_ENABLED: `${PREFIX}SET_ADVERT_VELTO_SERVICE_ENABLED`,
  SET_MAIN_GAMMA_SERVICE_ENABLED: `${PREFIX}SET_MAIN_GAMMA_SERVICE_ENABLED`,
  SET_SUPPLY_GAMMA_SERVICE_ENABLED: `${PREFIX}SET_SUPPLY_GAMMA_SERVICE_ENABLED`,
  SET_OWNER_GAMMA_SERVICE_ENABLED: `${PREFIX}SET_OWNER_GAMMA_SERVICE_ENABLED`,
  SET_CUSTOM_DOMAIN_URL: `${PREFIX}SET_CUSTOM_DOMAIN_URL`,
  SET_NPS_GAMMA_SERVICE_ENABLED: `${PREFIX}SET_NPS_GAMMA_SERVICE_ENABLED`,
  SET_CASHFREE_SANDBOX: `${PREFIX}SET_CASHFREE_SANDBOX`,
  SET_DECRYPT_PAYMENTS_API: `${PREFIX}SET_DECRYPT_PAYMENTS_API`,
} as const;

const Types = DevMenuActionTypes;

/**
 * Wraps the value, so the payload is an object even when the creator is called with nothing:
 * setShowNetworkLogger() carries data as undefined. The reducers can therefore always take data
 * out of it.
 */
const withData = <Data>(type: string) => createAction(type, (data?: Data) => ({ payload: { data } }));

/**
 * All but setDecryptPaymentApi wrap their value in data. That one carries the boolean itself, and
 * its reducer reads the payload directly.
 */
export const DevMenuActions = {
  setBetaRentPayServiceValue: withData<DevMenuState['fendlowEnv']>(Types.SET_BETA_RENT_PAY_SERVICE_ENABLED),
  setShowNetworkLogger: withData<boolean>(Types.SHOW_NETWORK_LOGGER),
  setVeltoGammaServiceValue: withData<boolean>(Types.SET_VELTO_GAMMA_SERVICE_ENABLED),
  setAdvertVeltoServiceValue: withData<boolean>(Types.SET_ADVERT_VELTO_SERVICE_ENABLED),
  setMainGammaServiceValue: withData<boolean>(Types.SET_MAIN_GAMMA_SERVICE_ENABLED),
  setSupplyGammaServiceValue: withData<boolean>(Types.SET_SUPPLY_GAMMA_SERVICE_ENABLED),
  setOwnerGammaServiceValue: withData<boolean>(Types.SET_OWNER_GAMMA_SERVICE_ENABLED),
  setCustomDomainUrlValue: withData<string>(Types.SET_CUSTOM_DOMAIN_URL),
  setNpsGammaServiceValue: withData<boolean>(Types.SET_NPS_GAMMA_SERVICE_ENABLED),
  setCashfreeSandbox: withData<boolean>(Types.SET_CASHFREE_SANDBOX),
  setDecryptPaymentApi: createAction<boolean>(Types.SET_DECRYPT_PAYMENTS_API),
};

export interface DevMenuState {
  /**
   * The id is the position in envs, and env is the name that is stored and compared.
   */
  fendlowEnv: readonly { id: number; isSelected: boolean; env: string }[];
  showNetworkLogger: boolean;
  veltoGammaServiceEnabled: boolean;
  advertVeltoServiceEnabled: boolean;
  mainGammaServiceEnabled: boolean;
  supplyGammaServiceEnabled: boolean;
  ownerGammaServiceEnabled: boolean;
  /**
   * Empty at the start when the phone has no host, and undefined after an action without data.
   */
  customDomainURL: string | undefined;
  npsGammaServiceEnabled: boolean;
  /**
   * Missing, and not false, when a store starts with the sandbox off, so a reader must treat
   * undefined as off. Once the switch has been used it is a real boolean.
   */
  cashfreeEnabled?: boolean;
  /** Rent payments go out unsealed, for a tester to read. */
  decryptPaymentsApi: boolean;
}

/** What the phone keeps for all bundles: one that begins later has the same choices. */
const keptByPhone = (): DevMenuState => {
  // A missing or empty name counts as prod. A name that is not among envs would leave no entry
  // selected.
  const chosen = getFendlowServiceName() || envs.prod;
  // Spreading false adds nothing, which is how cashfreeEnabled stays out when it is off. The
  // choice about rent payments is not read from the phone here, so it starts as false.
  return {
    fendlowEnv: Object.values(envs).map((env, id) => ({ id, isSelected: env === chosen, env })),
    showNetworkLogger: getIsNetworkLoggerEnabled(),
    veltoGammaServiceEnabled: getIsVeltoGammaServiceEnabled(),
    advertVeltoServiceEnabled: getIsAdvertVeltoEnabled(),
    mainGammaServiceEnabled: getIsMainGammaServiceEnabled(),
    supplyGammaServiceEnabled: getIsSupplyGammaServiceEnabled(),
    ownerGammaServiceEnabled: getIsOwnerGammaServiceEnabled(),
    customDomainURL: getCustomDomainUrlValue() ?? '',
    npsGammaServiceEnabled: getIsNpsGammaServiceEnabled(),
    ...(getIsCashfreeSandboxEnabled() && { cashfreeEnabled: true }),
    decryptPaymentsApi: false,
  };
};

const Actions = DevMenuActions;

/**
 * State fields that share one rule: take data and make it a boolean. A new flag of that kind needs
 * an entry here to be reduced. The environment list, the host and decryptPaymentsApi have handlers
 * of their own, as their values or payloads differ.
 */
const FLAGS = {
  showNetworkLogger: Actions.setShowNetworkLogger,
  veltoGammaServiceEnabled: Actions.setVeltoGammaServiceValue,
  advertVeltoServiceEnabled: Actions.setAdvertVeltoServiceValue,
  mainGammaServiceEnabled: Actions.setMainGammaServiceValue,
  supplyGammaServiceEnabled: Actions.setSupplyGammaServiceValue,
  ownerGammaServiceEnabled: Actions.setOwnerGammaServiceValue,
  npsGammaServiceEnabled: Actions.setNpsGammaServiceValue,
  cashfreeEnabled: Actions.setCashfreeSandbox,
} as const;

export const devMenu = createImmutableReducer<DevMenuState>(keptByPhone, (on) => {
  // Without data the list stays as it is, so the picker cannot lose its entries.
  on(Actions.setBetaRentPayServiceValue, (state, { data = state.fendlowEnv }) => ({
    ...state,
    fendlowEnv: data,
  }));
  // No default here: an action without data clears the host.
  on(Actions.setCustomDomainUrlValue, (state, { data }) => ({ ...state, customDomainURL: data }));
  on(Actions.setDecryptPaymentApi, (state, decryptPaymentsApi) => ({ ...state, decryptPaymentsApi }));
  // Registers one handler per flag, and each closes over its own name. Boolean turns a missing
  // value into false, so setVeltoGammaServiceValue() switches that flag off.
  for (const [name, setFlag] of Object.entries(FLAGS))
    on(setFlag, (state, { data }) => ({ ...state, [name]: Boolean(data) }));
});

/**
 * The two exceptions are both read from the phone by keptByPhone. With satisfies, the object is
 * checked against the type but keeps its own narrower one.
 */
export const devMenuStored = {
  key: 'devMenu',
  except: ['customDomainURL', 'cashfreeEnabled'],
} satisfies Stored<DevMenuState>;

/** The row `devMenu` of a store. */
export const devMenuSlice: Slice<DevMenuState> = {
  reducer: devMenu,
  stored: devMenuStored,
  onSignOut: 'keep',
};

/** What a store with that row holds. */
export interface DevMenuRoot {
  devMenu: DevMenuState;
}

/**
 * The row is optional, so that a bundle without the test menu can use the same selectors.
 */
interface WithDevMenu {
  devMenu?: DevMenuState;
}

/**
 * Takes a field name and gives back a selector for it. A missing state or row gives undefined and
 * not false: field('fendlowEnv')(undefined) is undefined, so callers must allow for it.
 */
const field =
  <Field extends keyof DevMenuState>(name: Field) =>
  (state?: WithDevMenu): DevMenuState[Field] | undefined =>
    state?.devMenu?.[name];

/**
 * The readers made by field can give undefined, while getDecryptPaymentsApi always gives a
 * boolean.
 */
export const DevMenuSelectors = {
  getShowNetworkLogger: field('showNetworkLogger'),
  getIsVeltoGammaEnabled: field('veltoGammaServiceEnabled'),
  getIsTpAdvertVeltoEnabled: field('advertVeltoServiceEnabled'),
  getFendlowEnvData: field('fendlowEnv'),
  getCustomDomainUrl: field('customDomainURL'),
  getIsNpsGammaEnabled: field('npsGammaServiceEnabled'),
  // The slice is stored: what a tester once chose must not leave a release build's payments unsealed.
  getDecryptPaymentsApi: (state?: WithDevMenu): boolean =>
    isDevQAEnabled() && Boolean(state?.devMenu?.decryptPaymentsApi),
};
export const getIsMainGammaEnabled = field('mainGammaServiceEnabled');
export const getIsSupplyGammaEnabled = field('supplyGammaServiceEnabled');
export const getIsOwnerGammaEnabled = field('ownerGammaServiceEnabled');
/**
 * Undefined has two causes here: the store has no such row, or the sandbox was off when the row
 * began.
 */
export const getCashfreeSandboxEnabled = field('cashfreeEnabled');
