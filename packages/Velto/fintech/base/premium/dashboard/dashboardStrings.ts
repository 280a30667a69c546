/**
 * Holds the fixed texts of the dashboard's sections and modals, in groups. Later groups take the
 * words they share, such as `BUY_NOW` and `CONTINUE`, from the first one, which therefore has to
 * stay above them: a `const` can't be read before its own line has run. `as const` gives each text
 * its literal type and makes the groups read-only to the compiler. One entry is more than a label:
 * `getContactedData` compares `INACTIVE` with the `status` of a home and drops those that match,
 * so a new wording or a translation here would change which homes are listed.
 */
export const commonStrings = {
  CHECK_MORE: 'Check More!',
  THIS_IS_ARIAL_DISTANCE: 'This is aerial distance which is measured in air between two points.',
  FROM: 'from',
  KMS: 'kms',
  UR_REQ: 'Your requirements',
  TNC: 'Terms and Conditions',
  APPLICABLE: 'Applicable',
  RENEW_UPGRADE_PLAN_SP_DISCOUNTED: 'Renew or upgrade at a special DISCOUNTED price',
  U_CURR_PLAN_IS: 'You current plan is',
  BUY_NOW: 'Buy Now',
  GST: 'GST',
  SEE_ALL_FEAT: 'See all features',
  VERIFIED: 'Verified',
  THREE_D_PROP: '3D Property',
  TRIAL: 'Trial',
  SMART_RECOMMENDATION: 'Smart recommendations',
  UPGRADE_AND_UNLOCK_WITH: 'Upgrade and Unlock with',
  PLAN: 'Plan',
  POWERED_BY_AI: 'Powered by AI',
  VIEW_ALL: 'View all',
  YOUR_REQUEST_FOR_CALLBACK: 'Your request for callback has been submitted successfully.',
  GET_CALLBACK: 'Get Callback',
  CALL_REQUESTED: 'Call Requested',
  IS_YOUR_MANAGER: 'is your Relationship Manager.',
  WHATSAPP: 'Whatsapp',
  RELATIONSHIP_MANAGER_DETAILS: 'Relationship manager details',
  SUCCESS: 'SUCCESS',
  UPGRADE_TO_UNLOCK: 'Upgrade to unlock a personal Relationship manager',
  UPGRADE_UNLOCK: 'Upgrade to unlock',
  SUGGESTIONS: 'Suggestions',
  RENEW_YOUR_PLAN: 'Renew Your Plan',
  PLAN_DETAIL: 'Plan details',
  CONTACT_LEFT: 'Contacts left',
  DAYS_LEFT: 'Days left',
  HI: 'Hi',
  EMPTY_SMART_SUGGESTION: 'For smart recommendation, update your requirements',
  CONTINUE: 'Continue',
  INACTIVE: 'INACTIVE',
  YOUR_UNLOCKED_PROPERTIES: 'Your unlocked properties',
} as const;

export const RM_CLAIM_RATE = {
  TELL_US_ABOUT_THE_ISSUE: 'Tell us about the issue in detail',
  RATE_YOUR_RELATIONSHIP_MANAGER: 'Rate your Relationship Manager',
  RELATIONSHIP_MANAGER_NAME: 'Relationship Manager Name',
  GIVE_YOUR_RATING: 'Give your rating',
  WRITE_HERE: 'Write here',
  WHAT_WENT_WRONG: 'What went wrong?',
  GIVE_YOUR_SUGGESTIONS: 'Give your suggestions',
  SUBMIT_AND_PROCEED: 'Submit and Proceed',
} as const;

/**
 * `BUY_NOW` is read from `commonStrings`, so a change there shows here too. `GST_MINUS` ends in a
 * space: what is joined to it needs none of its own.
 */
export const MODAL_STRINGS = {
  BUY_NOW: commonStrings.BUY_NOW,
  PRICE: 'Price',
  GST_MINUS: 'GST - ',
  AMT_PAYABLE: 'Amount Payable',
  BUY: 'Buy',
  RATE_RM: 'Rate RM',
  CHANGE_RM: 'Change RM',
  RENT: 'Rent',
} as const;

export const TOAST_MESSAGES = {
  FEEDBACK_SUCCESS: 'Your feedback has been submitted successfully',
  PLS_RATE_RM: 'Please rate RM!',
  PLS_EXPLAIN: 'Please explain in detail.',
  RM_CHANGE_LIMIT_EXHAUSTED: 'RM Change limit has been exhausted!',
} as const;

export const RM_ASSIGNED_SHORTLY = 'Your RM will be assigned shortly...';

/**
 * The `\n` splits the text over two lines, so a place that shows a single line would cut it.
 */
export const RM_ACTION_SUCCESS = {
  NEW_RM_ASSIGNED_TXT: 'New RM will be allotted shortly.\nPlease find the details in few minutes.',
  CONTINUE: commonStrings.CONTINUE,
} as const;

/**
 * The apostrophe in `FAQS` is the curly one; a comparison with a straight one fails.
 */
export const TP_DASHBOARD_VALUES = { HELP_SUPPORT: 'Help & Support', FAQS: 'FAQ’s' } as const;

/** Of the rating, and of the way to it. */
export const strings = {
  ANY_SUGGESTIONS_LET_KNOW: 'Any suggestions? Let us know how we can do better.',
  RATE_US: 'Rate us',
  TAP_ON_NUMBER: 'Tap on a number to rate us',
  WHAT_SHOULD_WE_IMPROVE: 'What should we improve?',
  SUBMIT: 'Submit',
  NOT_LIKELY: 'Not likely',
  VERY_LIKELY: 'Very likely',
  CONTINUE: commonStrings.CONTINUE,
} as const;
