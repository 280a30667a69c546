/** How a one-time code reaches the user. */
export const deliveryChannel = { WHATSAPP: 'WHATSAPP', SMS: 'SMS', WHATSAPP_L: 'WhatsApp' } as const;

/** A code that is sent again always goes by SMS. */
export const getDeliveryChannel = (_channel?: string): string => deliveryChannel.SMS;

const LABELS: Record<string, string> = {
  [deliveryChannel.WHATSAPP]: deliveryChannel.WHATSAPP_L,
  [deliveryChannel.SMS]: deliveryChannel.SMS,
};

export const getToastMessage = (channel: string): string =>
  LABELS[channel] ? `OTP has been sent to ${LABELS[channel]}` : '';
