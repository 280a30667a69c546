import { createProfileModifier } from '@tavreno/common/domain/accounts/createProfileModifier';
import { LOGIN_CONSTANTS } from '@tavreno/common/shared/constants/LOGIN_CONSTANTS';

const { TYPE_BUILDER, TYPE_BROKER, TYPE_USER } = LOGIN_CONSTANTS;

/** Who has several profiles sells with the first of these. */
export const modifyProfileResponseForProfileType = createProfileModifier({
  order: [TYPE_BUILDER, TYPE_BROKER, TYPE_USER],
  namesUserType: true,
  trustsRecentPayments: true,
});
