/** What the home-loan programme says, and the words by which it tells where an agreement stands. */
export const mortgageStrings = {
  CTAS: {
    CLEAR_ALL: 'Clear All',
    SELECT_ALL: 'Select All',
    VERIFY: 'Verify',
    VIEW_ALL_SUBBROKERS: 'View all Sub-brokers',
    SHOW_LESS_SUBBROKERS: 'View fewer Sub-brokers',
    SUBMIT: 'Submit',
    DONE: 'Done',
    GOT_IT: 'Got It',
    AGREEMENT_RENEW: {
      VIEW_DETAILS: 'View Details',
      RENEW_AGREEMENT_REQUEST: 'Request to Renew Agreement',
      RENEW_AGREEMENT_NOW: 'Renew Agreement Now',
      REQUEST_REJECTED: 'Agreement Renewal request rejected',
      UNDER_VERIFICATION: 'Agreement Renewal under verification',
    },
    BANK_UPDATE: {
      VERIFICATION_IN_PROGRESS: 'Bank A/c change request under verification',
      REJECTED: 'Bank A/c change request rejected',
      UPDATE_DETAILS: 'Update Bank Details',
    },
  },
  PHRASES: {
    SEARCH_SUBBROKERS: 'Search Sub-broker here...',
    HELP_AND_SUPPORT: 'Help & Support',
    NUMBER_COPIED: 'Number copied',
    CONGRATULATIONS: 'Congratulations',
    EARNINGS_ARRIVED: 'Your earnings have arrived',
    CUSTOMER: 'Customer',
    NO_SUBBROKER_CARD_TEXT: 'Assigned sub-brokers can help you adding more customers on your behalf.',
    ASSIGNED_SUBBROKER_SUCCESS: 'Sub-brokers assigned successfully',
    EXPIRING: 'Expiring on:',
    EXPIRED: 'Expired on:',
    AGREEMENT_EXPIRED_BS_SUBTITLE: 'You can add new customers after you renew or create new agreement.',
    REJECTION_FOOTER: 'Connect with your Account Manager for help',
  },
  HEADINGS: {
    ASSIGN_SUBBROKER: 'Assign Sub-broker',
    MANAGE_SUBBROKER: 'Manage Sub-broker',
    ADD_SUBBROKERS: 'Add Sub-broker',
    AGREEMENT: 'Agreement',
    AGREEMENT_EXPIRED: 'Agreement Expired',
    AGREEMENT_RENEW_REQUEST_SUCCESS_BS: "We'll get back to you",
    AGREEMENT_REJECTED_BS: 'Your Agreement Renewal request got rejected',
    VERIFICATION_IN_PROGRESS: 'Verification in Progress',
    AGREEMENT_RENEWED_SUCCESSFULLY: 'Agreement Renewed Successfully',
    BANK_DETAIL_SUCCESSFULLY_UPDATED: 'Bank Details Updated Successfully',
    BANK_UPDATE_REJECTED_BS: 'Your Bank A/c updation request got rejected',
  },
  SUBTITLES: {
    ASSIGN_SUBBROKER_FORM:
      'Assigned sub-brokers can add & track the customers they’ve added, without access to view earnings.',
    ASSIGNED_SUBBROKER_CARD: 'Sub-brokers can assist you in adding more customers on your behalf',
    ASSIGNED_SUBBROKER_SUCCESS:
      'Assigned sub-brokers can add & track the customers they’ve added, without access to view earnings.',
    AGREEMENT_RENEW_REQUEST_SUCCESS_BS:
      'You have been successfully received you request for agreement renewal. Our sale representative will connect with you within 24 hours',
    AGREEMENT_RENEW_VERIFICATION_BS:
      'Your submitted details and documents are being verified by our team. It generally takes 2-3 working days',
  },
  PLACEHOLDERS: {
    SEARCH_SUBBROKERS: 'Search Sub-broker here...',
  },
  ERRORS: {
    noSubbrokersSelected: 'No subbrokers selected',
  },
  AGREEMENT_STATUSES: {
    ACTIVE: 'Active',
    EXPIRING_SOON: 'Expiring Soon',
    EXPIRED: 'Expired',
  },
  AGREEMENT_RENEW_STATUS: {
    VERIFICATION_IN_PROGRESS: 'Agreement Renewal under verification',
    REJECTED: 'Agreement Renewal request rejected',
  },
  BANK_UPDATE_STATUS: {
    ELIGIBLE_TO_UPDATE: 'bankAccountUpdateEligible',
    VERIFICATION_IN_PROGRESS: 'bankAccountUpdateVerifyInProgress',
    REJECTED: 'bankAccountUpdateRejected',
  },
} as const;
