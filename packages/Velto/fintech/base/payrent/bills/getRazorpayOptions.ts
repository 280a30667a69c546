/*
 * Turns a Setu order into the options for Razorpay's checkout, with the payer's details filled in,
 * card as the preset method and retries turned off.
 */
import { buildConfig } from '@tavreno/common/platform/buildConfig';
import { defaultSetuBillPaymentEmail } from '../state/accountType';
import type { SetuOrder } from './setuAnswers';

/** What the gateway is opened with for a bill. Its amount comes in paise already. */
export const getRazorpayOptions = ({ initiatePaymentResponse }: SetuOrder) => {
  // The email is typed as a string, so an absent one is empty; `||` then takes the default, which
  // `??` wouldn't.
  const { payerDetail, amount, apiKeyId, orderId } = initiatePaymentResponse;
  const { firstName, phone, email } = payerDetail;
  return {
    description: '',
    image: `${buildConfig.WEBSITE_ORIGIN}/logo.png`,
    currency: 'INR',
    key: apiKeyId,
    amount,
    name: firstName,
    order_id: orderId,
    prefill: {
      email: email || defaultSetuBillPaymentEmail,
      contact: phone,
      name: firstName,
      method: 'card',
    },
    theme: { hide_topbar: true, color: '#5e47dc' },
    retry: false,
  };
};
