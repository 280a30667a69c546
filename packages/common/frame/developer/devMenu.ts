import { isDevQAEnabled } from '../../platform/buildConfig';
import type { FluxAction } from '../state/action';
import { createImmutableReducer } from '../state/createImmutableReducer';
import type { Stored } from '../state/persistence';
import { envs } from './toggles';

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

const withData =
  <Data>(type: string) =>
  (data?: Data) => ({ type, payload: { data } });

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
  setDecryptPaymentApi: (payload: boolean) => ({ type: Types.SET_DECRYPT_PAYMENTS_API, payload }),
};

export interface DevMenuState {
  fendlowEnv: readonly { id: number; isSelected: boolean; env: string }[];
  showNetworkLogger: boolean;
  veltoGammaServiceEnabled: boolean;
  advertVeltoServiceEnabled: boolean;
  mainGammaServiceEnabled: boolean;
  supplyGammaServiceEnabled: boolean;
  ownerGammaServiceEnabled: boolean;
  customDomainURL: string | undefined;
  npsGammaServiceEnabled: boolean;
  cashfreeEnabled?: boolean;
  /** Rent payments go out unsealed, for a tester to read. */
  decryptPaymentsApi: boolean;
}

const initialState: DevMenuState = {
  fendlowEnv: Object.values(envs).map((env, id) => ({ id, isSelected: env === envs.prod, env })),
  showNetworkLogger: false,
  veltoGammaServiceEnabled: false,
  advertVeltoServiceEnabled: false,
  mainGammaServiceEnabled: false,
  supplyGammaServiceEnabled: false,
  ownerGammaServiceEnabled: false,
  customDomainURL: '',
  npsGammaServiceEnabled: false,
  decryptPaymentsApi: false,
};

const flag =
  (field: keyof DevMenuState) =>
  (state: DevMenuState, { payload }: FluxAction<{ data?: unknown }>): DevMenuState => ({
    ...state,
    [field]: Boolean(payload?.data),
  });

export const devMenu = createImmutableReducer<DevMenuState>(initialState, {
  [Types.SET_BETA_RENT_PAY_SERVICE_ENABLED]: (
    state,
    { payload }: FluxAction<{ data?: DevMenuState['fendlowEnv'] }>,
  ) => ({ ...state, fendlowEnv: payload?.data ?? state.fendlowEnv }),
  [Types.SET_CUSTOM_DOMAIN_URL]: (state, { payload }: FluxAction<{ data?: string }>) => ({
    ...state,
    customDomainURL: payload?.data,
  }),
  [Types.SET_DECRYPT_PAYMENTS_API]: (state, { payload }: FluxAction<boolean>) => ({
    ...state,
    decryptPaymentsApi: Boolean(payload),
  }),
  [Types.SHOW_NETWORK_LOGGER]: flag('showNetworkLogger'),
  [Types.SET_VELTO_GAMMA_SERVICE_ENABLED]: flag('veltoGammaServiceEnabled'),
  [Types.SET_ADVERT_VELTO_SERVICE_ENABLED]: flag('advertVeltoServiceEnabled'),
  [Types.SET_MAIN_GAMMA_SERVICE_ENABLED]: flag('mainGammaServiceEnabled'),
  [Types.SET_SUPPLY_GAMMA_SERVICE_ENABLED]: flag('supplyGammaServiceEnabled'),
  [Types.SET_OWNER_GAMMA_SERVICE_ENABLED]: flag('ownerGammaServiceEnabled'),
  [Types.SET_NPS_GAMMA_SERVICE_ENABLED]: flag('npsGammaServiceEnabled'),
  [Types.SET_CASHFREE_SANDBOX]: flag('cashfreeEnabled'),
});

export const devMenuStored = {
  key: 'devMenu',
  except: ['customDomainURL', 'cashfreeEnabled'],
} satisfies Stored<DevMenuState>;

interface WithDevMenu {
  devMenu?: DevMenuState;
}

const field =
  <Field extends keyof DevMenuState>(name: Field) =>
  (state?: WithDevMenu): DevMenuState[Field] | undefined =>
    state?.devMenu?.[name];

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
export const getCashfreeSandboxEnabled = field('cashfreeEnabled');
