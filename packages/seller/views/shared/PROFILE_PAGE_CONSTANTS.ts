import { buildConfig } from '@tavreno/common/platform/buildConfig';

/** What a seller's profile page and its cards say. */
export const PROFILE_PAGE_CONSTANTS = {
  PROFILE: 'Profile',
  EXPERIENCE: 'Experience',
  YEARS: 'years',
  DESCRIPTION: 'About you',
  PARENT_BROKER: 'You work for',
  COMPANY_CARD_TITLE: 'Your company',

  CALL_US_TEXT: 'Call us',
  EMAIL_US_TEXT: 'Write to us',
  CONTACT_CUSTOMER_SUPPORT_EMAIL: buildConfig.SUPPORT_EMAIL,
  NEED_INSTANT_SUPPORT: 'Need an answer right now?',
  CHAT_WITH_AI_WA: 'Chat with our assistant on WhatsApp',
  CALL_SUPPORT_TIME: 'We pick up from Monday to Saturday, 9:30 am to 6:30 pm.',

  /** As the back end names the one city in which owners choose whether brokers see their listings. */
  BENGALURU: 'Bengaluru',
  STATUS_MESSAGE: 'Show my listings to brokers',

  // A broker's certificate
  UPLOAD_RERA_CERTIFICATE: 'Add your RERA certificate',
  EDIT_RERA_CERTIFICATE: 'Your RERA certificate',
  UPLOAD_FROM_GALLERY: 'Choose a file',
  UPLOAD_DESCRIPTION: 'The certificate as a PDF file',
  UPLOAD_NEW_CERTIFICATE: 'Upload another certificate',
  CERTIFICATE_UPLOADED_SUCCESSFULLY: 'Your certificate is uploaded',
  CERTIFICATE_NOT_UPLOADED: 'We couldn’t upload your certificate. Please try again.',
  CERTIFICATE_IS_NO_PDF: 'Please choose a PDF file',
} as const;
