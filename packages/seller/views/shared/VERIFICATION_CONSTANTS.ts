/** What a seller reads who verifies a listing by photos of their own. Part of `SELLER_CONSTANTS`. */
export const VERIFICATION_CONSTANTS = {
  // Leaving before it is done
  SV_EXIT_HEADER: 'Leave the verification?',
  SV_EXIT_SUB_HEADER: 'It takes ten minutes, and verified listings get more enquiries.',
  LM_HEADER: 'Why do you want to leave?',
  LM_SUB_HEADER: 'Your photos will be lost.',
  DONT_EXIT: 'Stay',
  EXIT: 'Leave',

  // Telling of a problem
  REPORT_ISSUE: 'Report an issue',
  SV_FEEDBACK_SUCCESS: 'Thank you for telling us',
  SV_FEEDBACK_SUB_TEXT: 'We’ll look into it.',
  OKAY_THANKS: 'Okay, thanks',

  // Doing it later
  VIA_SMS: 'by SMS',
} as const;
