import { createProfileModifier } from '@tavreno/common/domain/accounts/createProfileModifier';
import { LOGIN_CONSTANTS } from '@tavreno/common/shared/constants/LOGIN_CONSTANTS';

const { TYPE_USER, TYPE_BUILDER, TYPE_BROKER } = LOGIN_CONSTANTS;

/** In the suite everybody is a tenant or home seeker first. */
export const modifyProfileResponseForProfileType = createProfileModifier({
  order: [TYPE_USER, TYPE_BUILDER, TYPE_BROKER],
});
