import { getIsLoggedIn, getUserPhoneNos } from '@tavreno/common/domain/accounts/UserSelectors';
import { getPopularCities } from '@tavreno/common/domain/cities/popularCities';
import { setSelectedCity } from '@tavreno/common/domain/cities/cityActions';
import { setCityUuid } from '@tavreno/common/domain/places/placeActions';
import { transactionTabMapping } from '../../transactions/transactionFilters';
import type { TransactionsLink } from './linkKinds';
import type { LinkThunk } from './linkVisits';
import { openOverFront } from './resets';

/** Who opens the suite by a link may have chosen no city yet. */
export const selectDefaultCity = (): LinkThunk => (dispatch, getState) => {
  const [city] = getPopularCities();
  if (getState().common.city.uuid || !city) return;
  dispatch(setSelectedCity(city));
  dispatch(setCityUuid({ uuid: city.uuid }));
};

/** Shows a payer's orders of one kind, and looks for one of them. */
export const openTransactionsTab = (filter = '', orderId = ''): void => {
  const known = Object.hasOwn(transactionTabMapping, filter) ? filter : 'pay_rent';
  const tab = transactionTabMapping[known as keyof typeof transactionTabMapping];
  openOverFront(tab.new ? 'MTP_SCREEN' : 'MY_TRANSACTIONS', { index: tab.index, orderId });
};

/** The payments of whoever is logged in, or does so now. */
export const openOwnTransactions =
  (filter?: string, orderId?: string): LinkThunk =>
  (_dispatch, getState) => {
    const open = (): void => openTransactionsTab(filter, orderId);
    if (getIsLoggedIn(getState())) open();
    else openOverFront('LOGIN_GATEWAY', { onLoginComplete: open });
  };

const NUMBER = /^\+?\d{1,15}$/;

/**
 * The payments of the person whose number the link has. Anybody else has to log in with that number first. The login
 * says where it sends the code: any other text would stand there as if it came from us.
 */
export const openTransactionsFromLink =
  ({ phone, filter, orderId }: TransactionsLink): LinkThunk =>
  (dispatch, getState) => {
    dispatch(selectDefaultCity());
    if (!NUMBER.test(phone)) return dispatch(openOwnTransactions(filter, orderId));
    const open = (): void => openTransactionsTab(filter, orderId);
    const state = getState();
    if (getIsLoggedIn(state) && getUserPhoneNos(state) === phone) return open();
    return openOverFront('LOGIN_OTP_VIEW', {
      phoneNumber: phone,
      onLoginComplete: open,
      fromDeepLinks: true,
    });
  };
