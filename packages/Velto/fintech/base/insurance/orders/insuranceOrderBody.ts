import type { UserState } from '@tavreno/common/frame/state/common/user';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import type { InsuranceOrderBody } from '../InsuranceActions';

/** How the back end takes money for a protection. */
const ONLINE = { paymentModeId: 1, sourceId: 1 } as const;

/** An order in the name of who is logged in. There is none for a guest. */
export const insuranceOrderBody = (user: Partial<UserState>, body: InsuranceOrderBody): object | null => {
  const { data, isLoggedIn, optedIn } = user;
  if (!isLoggedIn || !data || isEmpty(data)) return null;
  const { profile_uuid, name, email, phone_number = '' } = data;
  return {
    renewOrderId: body.orderId,
    userDto: {
      profileUuid: profile_uuid,
      fullName: name,
      email,
      optWhatsapp: fieldsOf(optedIn)[phone_number] ?? false,
    },
    ...body,
    paymentDto: {
      payerDetail: { firstName: name, phone: phone_number, email },
      paymentDetail: { amount: body.amount, ...ONLINE },
    },
  };
};
