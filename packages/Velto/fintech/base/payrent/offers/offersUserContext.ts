/*
 * Builds the plain object that describes the payer and the payment for an offers request, read
 * from one state snapshot apart from the id that gaId() supplies. The revenue is worked out first,
 * because it also decides whether a category is sent.
 */
import { UserSelectors } from '@tavreno/common/domain/accounts/UserSelectors';
import { gaId } from '@tavreno/common/frame/network/gaId';
import { SelectedCitySelectors } from '../../shared/selectors/SelectedCitySelectors';
import type { SuiteState } from '../../shared/state/SuiteState';
import { userTypes } from '../shared/userTypes';
import { POCSelectors } from '../state/POCSelectors';
import { offerActionTypes, platform } from './offerRequest';

/** What the last payment was worth: what it cost beside the money that went on. */
const getPaymentRevenue = (state: SuiteState): number | null | undefined => {
  const paid = POCSelectors.getTotalPaidAmount(state);
  const payout = POCSelectors.getPayoutAmount(state);
  // A total of 0, null or undefined is handed back as it is. With 1020 paid and 1000 paid out the
  // result is 20; a missing or zero payout gives that same empty value, not the whole 1020.
  if (!paid) return paid;
  return payout ? paid - payout : payout;
};

const getUserType = (state: SuiteState): string | null => {
  if (!UserSelectors.getIsLoggedIn(state)) return null;
  return POCSelectors.getIsReturningUser(state) ? userTypes.Returning : userTypes.New;
};

/** Whom the offers are for, and for what kind of payment. */
export const offersUserContext = (state: SuiteState) => {
  const paymentRev = getPaymentRevenue(state);
  // The category goes along only when there is a non-zero revenue or a card network; otherwise it
  // is null.
  const cardNetwork = POCSelectors.getPayCardNetwork(state);
  return {
    cardIssuer: POCSelectors.getPayCardIssuer(state),
    cardNetwork,
    city: SelectedCitySelectors.getCurrentSelectedCityUUID(state),
    gaId: gaId(),
    paymentRev,
    paymentCategory: paymentRev || cardNetwork ? POCSelectors.getRentTypeId(state) : null,
    phoneNo: UserSelectors.getUserPhoneNos(state),
    platforms: platform,
    userId: UserSelectors.getProfileUuid(state),
    userType: getUserType(state),
    pocRevamp: true,
    actionType: offerActionTypes.TNC,
  };
};
