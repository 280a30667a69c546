const PREFIX = 'pocProfile';

/** The test ids of the pages around a payer's profile, and of help. */
export const pocProfileTestId = {
  profileEditButton: `${PREFIX}_profileEditButton`,
  profileCameraIcon: `${PREFIX}_profileCameraIcon`,
  paymentDetailBackButton: 'paymentDetailBackButton',
  helpAndSupportChatWithUs: 'helpAndSupportChatWithUs',
  helpAndSupportProfileScreen: 'helpAndSupportProfileScreen',
} as const;
