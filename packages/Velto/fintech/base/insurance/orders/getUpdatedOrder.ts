/*
 * Lays changed fields over the order with the same id and leaves the other policies as they are.
 */
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import type { Policy } from '../insuranceTypes';

/** The policies, with what has changed of one order. */
export const getUpdatedOrder = (
  policies: readonly Policy[],
  updated: Readonly<Record<string, unknown>>,
): readonly Policy[] =>
  policies.map((policy) => {
    const { order } = policy;
    // Compared as text, so 7 matches '7'.
    if (String(order.orderId) !== String(updated.orderId)) return policy;
    // Merged on its own, or a partial userDto would replace the whole one.
    const userDto = { ...order.userDto, ...fieldsOf(updated.userDto) };
    return { ...policy, order: { ...order, ...updated, orderId: order.orderId, userDto } };
  });
