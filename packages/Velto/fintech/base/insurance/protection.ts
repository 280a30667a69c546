import type { PayloadAction } from '@reduxjs/toolkit';
import { getNewWidgetPolicyExp } from '../payrent/shared/payrentExperiments';
import { POCSelectors } from '../payrent/state/POCSelectors';
import { CyberInsuranceAction } from './CyberInsuranceAction';
import { CyberInsuranceSelectors } from './CyberInsuranceSelectors';
import { InsuranceSelectors } from './InsuranceSelectors';
import type { InsuranceState as State } from './InsuranceState';
import { INSURANCE_TYPE } from './insuranceTypes';
import { RentProtectActions } from './RentProtectActions';
import { RentProtectSelectors } from './RentProtectSelectors';

const { RENT_PROTECT, CYBER_INSURANCE } = INSURANCE_TYPE;

/** What can be bought with a payment of rent. */
export type Protection = typeof RENT_PROTECT | typeof CYBER_INSURANCE;

/** Rupees. Null while it isn't known. */
export const getProtectionPrice = (state: State, protection: Protection): number | null =>
  protection === CYBER_INSURANCE
    ? CyberInsuranceSelectors.getCyberInsurancePrice(state)
    : RentProtectSelectors.getMonthlyPrice(state);

const mayBeOffered = (state: State, protection: Protection): boolean =>
  getProtectionPrice(state, protection) !== null &&
  (protection === CYBER_INSURANCE
    ? state.cyberInsurance.isCyberInsuranceEligible
    : RentProtectSelectors.getRPEligiblityAndABTest(state));

/** An experiment has drawn it for this session. */
const DRAWN: Readonly<Record<number, Protection | undefined>> = { 2: RENT_PROTECT, 3: CYBER_INSURANCE };

const getUsual = (state: State): Protection =>
  CyberInsuranceSelectors.checkCyberInsuranceActiveToBeShown(state) ? CYBER_INSURANCE : RENT_PROTECT;

/** The one that a payment offers now, if any. */
export const getOfferedProtection = (state: State): Protection | undefined => {
  const drawn = getNewWidgetPolicyExp(state)
    ? DRAWN[POCSelectors.getCurrSessionWidget(state) ?? 0]
    : undefined;
  const protection = drawn ?? getUsual(state);
  return mayBeOffered(state, protection) ? protection : undefined;
};

/** What the payer chose last, wherever that was. A payment that is repeated starts as the back end has it. */
const isChosen = (state: State, protection: Protection, isRepeated: boolean): boolean => {
  const choice =
    protection === CYBER_INSURANCE
      ? state.cyberInsurance.isCyberInsuranceSelected
      : state.rentProtect.isRentProtectApplied;
  return choice ?? (isRepeated && InsuranceSelectors.getInsuranceCheckBox(state));
};

/** The one that is bought with the payment at hand. */
export const getTakenProtection = (state: State, isRepeated = false): Protection | undefined => {
  const offered = getOfferedProtection(state);
  return offered && isChosen(state, offered, isRepeated) ? offered : undefined;
};

/** The payer takes a protection with the payment, or leaves it. */
export const chooseProtection = (protection: Protection, isTaken: boolean): PayloadAction<boolean> =>
  protection === CYBER_INSURANCE
    ? CyberInsuranceAction.setCyberInsuranceCheckBox(isTaken)
    : RentProtectActions.toggleRentProtect(isTaken);

/** A payment that is changed before it is repeated keeps what it would have had, also when its price comes later. */
export const keepProtection = (state: State): PayloadAction<boolean>[] =>
  [RENT_PROTECT, CYBER_INSURANCE].map((protection) =>
    chooseProtection(protection, isChosen(state, protection, true)),
  );
