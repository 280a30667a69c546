import { fieldsOf } from '../../shared/utilities/answerFields';
import type { RazorpayResult } from './gatewayContract';

/** What the back end verifies a payment by, out of all that the gateway answers. */
export const razorpayResultOf = (answer: unknown): RazorpayResult => {
  const { razorpay_signature, razorpay_order_id, razorpay_payment_id } = fieldsOf(answer);
  return { razorpay_signature, razorpay_order_id, razorpay_payment_id };
};
