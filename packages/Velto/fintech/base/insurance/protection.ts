import type { PayloadAction } from '@reduxjs/toolkit';
import { getIsInDoubt } from '@tavreno/common/domain/checkout/openPayments/openPaymentSelectors';
import { getNewWidgetPolicyExp } from '../payrent/shared/payrentExperiments';
import { POCSelectors } from '../payrent/state/POCSelectors';
import { boughtThings } from '../shared/boughtThings';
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

/** Not while it may have been bought already. */
const mayBeOffered = (state: State, protection: Protection): boolean =>
  getProtectionPrice(state, protection) !== null &&
  !getIsInDoubt(state, boughtThings.protection(protection)) &&
  (protection === CYBER_INSURANCE
    ? state.cyberInsurance.isCyberInsuranceEligible
    : RentProtectSelectors.getRPEligiblityAndABTest(state));

const getUsual = (state: State): Protection =>
  CyberInsuranceSelectors.checkCyberInsuranceActiveToBeShown(state) ? CYBER_INSURANCE : RENT_PROTECT;

/** By the add-on that an experiment has drawn for the session: 1 is the subscription, which stands alone in a form. */
const DRAWN: Readonly<Record<number, Protection | undefined>> = { 2: RENT_PROTECT, 3: CYBER_INSURANCE };

/** A repeated payment goes without the subscription's card, so that a protection has room beside it. */
const getDrawn = (state: State, isRepeated: boolean): Protection | undefined => {
  const drawn = POCSelectors.getCurrSessionWidget(state) ?? 0;
  return isRepeated && drawn === 1 ? getUsual(state) : DRAWN[drawn];
};

/** The one that a payment offers now, if any. */
export const getOfferedProtection = (state: State, isRepeated = false): Protection | undefined => {
  const protection = getNewWidgetPolicyExp(state) ? getDrawn(state, isRepeated) : getUsual(state);
  return protection && mayBeOffered(state, protection) ? protection : undefined;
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
  const offered = getOfferedProtection(state, isRepeated);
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
