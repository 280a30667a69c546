/*
 * Builds the body of a plan order from the logged-in user, the selected city and the purchase in
 * progress. Defaults are laid down first and the known details of the purchase are spread over
 * them at the end, so the order of the fields decides which value wins. The result is null for
 * somebody without a usable login, and callers have to handle that.
 */
import { getUser } from '@tavreno/common/domain/accounts/UserSelectors';
import { orderTypes } from '@tavreno/common/shared/constants/orderTypes';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { removeNonCharacters } from '@tavreno/common/shared/utilities/textCleaners';
import { SelectedCitySelectors } from '../../shared/selectors/SelectedCitySelectors';
import { DEFAULT_SERVICE_NAME } from '../state/planServices';
import type { PremiumState } from '../state/PremiumState';
import type { TpOrderRequest as OrderRequest } from '../state/planTypes';

/** The back end asks for these fields, and works the amount out itself. */
const PAYMENT_DETAIL = { amount: 10, paymentModeId: 1, sourceId: 1 } as const;

/** An order in the name of who is logged in: what is said of the purchase in progress counts, and `extra` even more. */
export const TpOrderRequest = (
  state: PremiumState,
  withPayment = true,
  extra: OrderRequest = {},
): OrderRequest | null => {
  const { data, isLoggedIn, optedIn } = getUser(state);
  if (!isLoggedIn || !data || isEmpty(data)) return null;
  const { profile_uuid: profileUuid, name, phone_number: phone = '' } = data;
  // The email is taken out here because it belongs inside `userDto` and `payerDetail`; left in
  // `said`, it would also land at the top level of the order.
  const { email: typedEmail, ...said } = { ...state.tenantMonitization.currentPaymentConfig, ...extra };
  const fullName = removeNonCharacters(name);
  // An empty email counts as missing: the typed one comes first, then the account's, then null.
  const email = typedEmail || data.email || null;
  // `said` comes last and replaces whole fields. A service type that only the purchase in progress
  // knows therefore still wins, although the line for `serviceType` looks at `extra` and the
  // default alone.
  return {
    cityId: SelectedCitySelectors.getCurrentSelectedUUID(state),
    cityName: SelectedCitySelectors.getCurrentSelectedCityName(state),
    purchaseChannel: extra.purchaseChannel ?? '',
    serviceType: extra.serviceType ?? DEFAULT_SERVICE_NAME,
    deepDiscountFlag: Boolean(extra.deepDiscountFlag),
    userDto: { profileUuid, fullName, email, optWhatsapp: fieldsOf(optedIn)[phone] === true },
    orderType: orderTypes.TENANT_MONETIZATION,
    ...(withPayment && {
      paymentDto: {
        payerDetail: { firstName: fullName, phone, email },
        paymentDetail: PAYMENT_DETAIL,
      },
    }),
    ...said,
  };
};
