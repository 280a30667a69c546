import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import type { PolicyOrder } from '../insuranceTypes';

/** Who a policy protects. */
export const insuredPerson = ({ userDto, userName }: PolicyOrder): { name: string; email: string } => ({
  name: textOf(userDto.fullName) || userName,
  email: textOf(userDto.email),
});
