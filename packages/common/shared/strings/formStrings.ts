/**
 * Holds the fixed texts of input forms: hints for empty fields, messages for failures, and the
 * lines around entering and confirming personal details.
 */
export const PLACEHOLDERS = {
  PHONE_NUMBER: 'Phone Number',
  NAME: 'Name',
  EMAIL_ID: 'Email Id',
  TYPE_CITY: 'Type city here...',
  LOCALITY: 'Locality, Landmark, Project...',
  SEARCH_LOCALITY: 'Search Locality, Landmark, Project...',
  ENTER_PROJECT_NAME: 'Enter the project/society name',
} as const;

/**
 * Beside the messages for single fields there are some for failures outside the form, such as a
 * lost network.
 */
export const ERROR_MSG = {
  OTP_FIELD: 'Invalid OTP',
  NAME_FIELD: 'Please enter your name',
  EMAIL_FIELD: 'Please enter valid email address',
  GENERIC: 'Input field required',
  PHONE_FIELD: 'Please enter valid phone number',
  NO_INTERNET: 'Your network is unavailable. Check your data or wifi connection.',
  SEND_MESSAGE_FAILED: 'Failed to send message',
  WHATSAPP_NOT_INSTALLED: 'Whatsapp not installed',
} as const;

/**
 * OTP_HEADING and VERIFICATION_MAIL stop at "sent to", with no blank at the end, so the receiver
 * has to be added after them.
 */
export const COLLECT_USER_INFO = {
  ENTER_DETAILS: 'Please enter your details',
  OTP_HEADING: 'Please enter your OTP sent to',
  CHANGE_NUMBER: 'Change Number',
  VERIFICATION_MAIL: 'Verification link sent to',
  DETAILS_SUCCESSFULLY: 'Details Updated Successfully',
} as const;
