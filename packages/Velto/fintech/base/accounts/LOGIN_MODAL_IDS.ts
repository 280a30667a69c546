/** What automated tests find the login's parts by. */
export const LOGIN_MODAL_IDS = {
  MODAL_CONTAINER: 'modal_container',
  MODAL_CTA: 'modal_cta',
  EDIT_CTA: 'edit_cta',
  MOBILE_HEADING: 'mobile_heading',
  CONTENT_CONTAINER: 'content_container',
  CONTENT_HEADER: 'content_header',
  MODAL_PHONE_INPUT: 'modal_phone_input',
  MODAL_OTP_INPUT: 'modal_otp_input',
  MODAL_PASSWORD_INPUT: 'modal_password_input',
  RESEND_OTP_TIMER_TEXT: 'resend_otp_timer_text',
  RESEND_OTP_CTA: 'resend_otp_cta',
  WHATSAPP_LOGIN_BUTTON: 'whatsapp_login_button',
} as const;
