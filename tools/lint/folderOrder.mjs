// Which folder of a bundle stands on which. The linter holds it: see layers.mjs.

/** The folders of each bundle, lowest first. Each imports from itself and from those before it. */
export const FOLDER_ORDER = {
  'packages/calculators': ['form', 'page', 'promos', 'sums', 'offers', 'eligibility', 'emi', 'graph'],
  'packages/news': ['content', 'parts', 'sharing', 'stubs', 'article', 'listing', 'home'],
  'packages/Velto/fintech/base': [
    'shared',
    'accounts',
    'insurance',
    'landing',
    'rewards',
    'payrent',
    'transactions',
    'support',
    'lending',
    'search',
    'premium',
    'shell',
  ],
  'packages/seller/views': [
    'shared',
    'accounts',
    'chat',
    'packages',
    'listings',
    'leads',
    'UploadProperty',
    'broker',
    'home',
    'shell',
  ],
};

/** What may import from above all the same, and why: `'leads/LeadCard': { 'home/x': 'the reason' }`. */
export const EXCEPTIONS = {
  'packages/seller/views': {},
};

/**
 * What imported from above before there was an order. The list only shrinks: the linter names a row that isn't needed any
 * more, and new code asks by an action, brings a row, or takes a piece that has moved down.
 */
export const FROM_BEFORE = {
  'packages/Velto/fintech/base': {
    'accounts/DeletionScreens': ['payrent/navigator/openInstead'],
    'accounts/PayerDetailsScreen': ['payrent/profile/PocProfileSelectors'],
    'accounts/accountsScreens': ['payrent/profile/ProfileTab'],
    'accounts/pocLoginEpics': ['payrent/state/POCSelectors'],
    'insurance/InsuranceAddonDetailsSheet': ['payrent/modal/showPocModal'],
    'insurance/ProtectionAddOn': [
      'payrent/modal/showPocModal',
      'payrent/shared/payRentEvents',
      'payrent/state/POCSelectors',
    ],
    'insurance/RentProtectSelectors': [
      'payrent/state/POCSelectors',
      'shell/restrictedUser/veltoCommonReducer',
    ],
    'insurance/landing/InsuranceLanding': ['payrent/shared/payRentTabs'],
    'insurance/landing/insuranceTab': ['payrent/home/useHomeParams', 'payrent/state/POCSelectors'],
    'insurance/landing/usePlanSheet': ['payrent/modal/showPocModal'],
    'insurance/offerProtection': [
      'payrent/modal/showPocModal',
      'payrent/state/POCSelectors',
      'payrent/state/pocPaymentFlows',
    ],
    'insurance/policies/PaymentModeRow': ['transactions/paymentModes'],
    'insurance/policies/PolicyActionsFooter': ['transactions/MTPStrings', 'transactions/OutlinedButton'],
    'insurance/policies/PolicyStatusBadge': ['transactions/policyStatus'],
    'insurance/policies/policyActions': ['transactions/policyStatus'],
    'insurance/protection': ['payrent/shared/payrentExperiments', 'payrent/state/POCSelectors'],
    'insurance/protectionEpics': ['payrent/setup/setupAnswers', 'payrent/setup/setupUrls'],
    'insurance/success/InsuranceOrderTimeline': ['payrent/outcome/StatusSteps'],
    'insurance/success/InsuranceStatusHeader': ['payrent/outcome/RotatingStatusIcon'],
    'insurance/toggleProtection': ['payrent/shared/payRentEvents', 'payrent/state/pocPaymentFlows'],
    'payrent/home/NUPaymentTabs': ['shell/update/PocVersionWrapper'],
    'payrent/home/RUPaymentTabs': ['shell/update/PocVersionWrapper'],
    'payrent/navigator/PocNavigator': ['support/fraud/CreditFraudReportContainer'],
    'payrent/offers/CouponPill': ['shell/state/globalPersistReducer'],
    'payrent/outcome/PaymentRating': ['premium/rating/NpsRatingSheet', 'premium/rating/useNpsAsking'],
    'payrent/outcome/pspEpics': ['premium/state/feedbackOptions'],
    'payrent/payrentScreens': ['shell/update/PocVersionWrapper'],
    'payrent/payrentTabs': ['support/supportTab'],
    'payrent/profile/ProfileTab': ['transactions/LastRentTransactions'],
    'rewards/jackpot/JackpotSection': ['payrent/modal/showPocModal'],
    'rewards/promos/DuruvoZivoCard': [
      'payrent/shared/payRentEvents',
      'payrent/subscription/DuruvoZivoSelectors',
      'payrent/subscription/subscriptionPayment',
    ],
    'rewards/promos/useSubscription': ['payrent/subscription/DuruvoZivoSelectors'],
    'rewards/referral/ReferralInviteScreen': ['payrent/shared/payRentEvents'],
    'rewards/rewardRequests': ['payrent/offers/offersUserContext'],
    'rewards/tab/RewardsHistoryLink': ['payrent/modal/showPocModal'],
    'rewards/tab/RewardsTabBody': ['payrent/setup/profileParts'],
    'rewards/tab/RewardsTabScreen': ['payrent/shared/payRentTabs'],
    'rewards/usePayNow': ['payrent/navigator/navigateToPayOnCredit', 'payrent/shared/payRentTabs'],
    'search/contact/AFTER_CONTACT': ['premium/manager/callback/ContactNudge'],
    'shared/headersWithAuthToken': ['payrent/state/POCSelectors'],
    'support/fraud/CreditFraudReportContainer': ['shell/state/containerStyles'],
    'support/fraud/HostModalFrame': ['shell/state/containerStyles'],
  },
};
