import type { UnknownAction } from 'redux';
import { DevMenuActions, type DevMenuState } from './devMenu';
import {
  getIsAdvertVeltoEnabled,
  getIsCashfreeSandboxEnabled,
  getIsMainGammaServiceEnabled,
  getIsNetworkLoggerEnabled,
  getIsNpsGammaServiceEnabled,
  getIsOwnerGammaServiceEnabled,
  getIsSupplyGammaServiceEnabled,
  getIsVeltoGammaServiceEnabled,
  setCashfreeSandbox,
  setIsAdvertVeltoEnabled,
  setIsMainGammaServiceEnabled,
  setIsNpsGammaServiceEnabled,
  setIsOwnerGammaServiceEnabled,
  setIsSupplyGammaServiceEnabled,
  setIsVeltoGammaServiceEnabled,
  setNetworkLoggerEnabled,
} from './toggles';
import { ENV_SWITCH_LABELS, ENV_SWITCH_ROWS, type EnvSwitchRow } from './ENV_SWITCH_ROWS';

type Flag = {
  [Name in keyof DevMenuState]-?: DevMenuState[Name] extends boolean | undefined ? Name : never;
}[keyof DevMenuState];

export interface TestSwitch {
  title: string;
  /** What the switch says beside its title. */
  label?: string;
  text?: readonly string[];
  /** Where the state keeps it. */
  flag: Flag;
  /** Tells the state. */
  tell: (isOn: boolean) => UnknownAction;
  /** The phone keeps it for what runs before there is a state. */
  stored?: { get: () => boolean; set: (isOn: boolean) => Promise<void> };
}

type Wiring = Omit<TestSwitch, 'title' | 'text'>;

const SERVICES: Readonly<Record<EnvSwitchRow['key'], Wiring>> = {
  veltoEdvert: {
    flag: 'advertVeltoServiceEnabled',
    tell: DevMenuActions.setAdvertVeltoServiceValue,
    stored: { get: getIsAdvertVeltoEnabled, set: setIsAdvertVeltoEnabled },
  },
  veltoGamma: {
    flag: 'veltoGammaServiceEnabled',
    tell: DevMenuActions.setVeltoGammaServiceValue,
    stored: { get: getIsVeltoGammaServiceEnabled, set: setIsVeltoGammaServiceEnabled },
  },
  demandGamma: {
    label: ENV_SWITCH_LABELS.GAMMA_SERVICE,
    flag: 'mainGammaServiceEnabled',
    tell: DevMenuActions.setMainGammaServiceValue,
    stored: { get: getIsMainGammaServiceEnabled, set: setIsMainGammaServiceEnabled },
  },
  supplyGamma: {
    label: ENV_SWITCH_LABELS.SUPPLY_GAMMA,
    flag: 'supplyGammaServiceEnabled',
    tell: DevMenuActions.setSupplyGammaServiceValue,
    stored: { get: getIsSupplyGammaServiceEnabled, set: setIsSupplyGammaServiceEnabled },
  },
  ownerGamma: {
    label: ENV_SWITCH_LABELS.OWNER_GAMMA,
    flag: 'ownerGammaServiceEnabled',
    tell: DevMenuActions.setOwnerGammaServiceValue,
    stored: { get: getIsOwnerGammaServiceEnabled, set: setIsOwnerGammaServiceEnabled },
  },
  npsGamma: {
    flag: 'npsGammaServiceEnabled',
    tell: DevMenuActions.setNpsGammaServiceValue,
    stored: { get: getIsNpsGammaServiceEnabled, set: setIsNpsGammaServiceEnabled },
  },
};

/** Each toggle of a test build, once. */
export const TEST_SWITCHES: readonly TestSwitch[] = [
  {
    title: ENV_SWITCH_LABELS.NETWORK,
    flag: 'showNetworkLogger',
    tell: DevMenuActions.setShowNetworkLogger,
    stored: { get: getIsNetworkLoggerEnabled, set: setNetworkLoggerEnabled },
  },
  {
    title: 'Unsealed payment requests',
    text: ['Rent payments and their answers can be read in the network logger.'],
    flag: 'decryptPaymentsApi',
    tell: DevMenuActions.setDecryptPaymentApi,
  },
  {
    title: 'Cashfree sandbox',
    text: ['Card payments by Cashfree move no money.'],
    flag: 'cashfreeEnabled',
    tell: DevMenuActions.setCashfreeSandbox,
    stored: { get: getIsCashfreeSandboxEnabled, set: setCashfreeSandbox },
  },
  ...ENV_SWITCH_ROWS.map(({ key, title, subtitle }) => ({ title, text: subtitle, ...SERVICES[key] })),
];
