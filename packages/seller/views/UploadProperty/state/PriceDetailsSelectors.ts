/*
 * Reads the answers, errors and fixed choices of the price step. Two small factories make the
 * selectors: one looks up a field in finalPayload.PRICE_DETAILS, the other asks errorOf for the
 * same step. The lists of choices are constants and need no state.
 */
import type { PartialSellerState as State } from '../../shared/state/SellerState';
import type { PriceDetails } from './UploadForm';
import { CONSTRUCT_STATUS, PLOT_STATUS, SECURITY_DEPOSIT } from './uploadPropertyOptions';
import { errorOf, sliceOf } from './uploadSlice';

/**
 * The field's name is kept as a type parameter, so each selector returns the type of its own
 * field: a number or undefined for security_deposit_select, a string for cost_input. A misspelt
 * name doesn't compile.
 */
const answer =
  <Name extends keyof PriceDetails>(name: Name) =>
  (state: State): PriceDetails[Name] =>
    sliceOf(state).finalPayload.PRICE_DETAILS[name];
const error = (field: keyof PriceDetails) => errorOf('PRICE_DETAILS', field);

/** The last step. */
export const PriceDetailsSelectors = {
  getMonthlyRentInput: answer('monthly_rent_input'),
  getSecurityDepositSelect: answer('security_deposit_select'),
  getSecurityDepositInput: answer('security_deposit_input'),
  getPriceDetailCostInput: answer('cost_input'),
  getPriceDetailPlotPriceInput: answer('plot_price'),
  getPriceDetailPossessionStatus: answer('possession_status'),
  getPriceDetailPossessionDate: answer('possession_date'),
  getPriceDetailConstructionStatus: answer('construction_status'),
  getConstructionStatusDate: answer('construction_date'),
  getAvailableFromPD: answer('available_from'),
  getPriceDetailMonthlyRentInputError: error('monthly_rent_input'),
  getPriceDetailSecurityDepositSelectError: error('security_deposit_select'),
  getPriceDetailSecurityDepositInputError: error('security_deposit_input'),
  getPriceDetailCostInputError: error('cost_input'),
  getPriceDetailPlotPriceInputError: error('plot_price'),
  getPriceDetailPossessionStatusError: error('possession_status'),
  getPriceDetailPossessionDateError: error('possession_date'),
  getPriceDetailConstructionStatusError: error('construction_status'),
  getConstructionStatusDateError: error('construction_date'),
  getPriceDetailAvailableFromError: error('available_from'),
};

/**
 * These take no state and return the same constant each time, so a component that reads them
 * through a selector isn't drawn anew because of them.
 */
export const PRICE_DETAILS_SELECTORS = {
  getSecurityDepositTypes: (): typeof SECURITY_DEPOSIT => SECURITY_DEPOSIT,
  getPlotStatusTypes: (): typeof PLOT_STATUS => PLOT_STATUS,
  getConstructStatusTypes: (): typeof CONSTRUCT_STATUS => CONSTRUCT_STATUS,
};
