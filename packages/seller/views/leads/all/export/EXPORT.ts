/*
 * Holds the states of a request and the words and choices for mailing or downloading leads.
 * Choices come as pairs of lists, one of values and one of words to show, matched by position.
 * Whoever adds, removes or moves an entry must do the same in the partner list, or a tag shows the
 * wrong word.
 */
import { PROPERTY_CATEGORY_TYPES } from '@tavreno/common/shared/constants/vocabulary';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';

/**
 * Renting has one value but two words: `TITLE_RENT` for homes and `TITLE_LEASE` for commercial
 * property. `SERVICE_BUY` has to stay second in its lists, because `ExportForm` picks it by
 * position for sellers with projects.
 */
const { SERVICE_BUY, SERVICE_RENT, SERVICE_PG, TITLE_BUY, TITLE_LEASE, TITLE_PG, TITLE_RENT } =
  SELLER_CONSTANTS;
const { COMMERCIAL, RESIDENTIAL } = PROPERTY_CATEGORY_TYPES;

/** Where the last request stands. */
export const EMAIL_STATES = {
  DEFAULT: 'default',
  EMAIL_LEADS_SUCCESS: 'email_leads_success',
  SUCCESS: 'success',
  FAILURE: 'failure',
} as const;

/** The words of mails and files with leads. */
export const EXPORT = {
  CATEGORY_TITLE: 'Property category',
  PROPERTY_CATEGORY_TYPES_ID: [RESIDENTIAL.id, COMMERCIAL.id],
  PROPERTY_CATEGORY_TYPES: ['Residential', 'Commercial'],

  SERVICE_TITLE: 'Services',
  SERVICE_TYPE: [SERVICE_RENT, SERVICE_BUY, SERVICE_PG],
  SERVICE_TYPE_DISPLAY: [TITLE_RENT, TITLE_BUY, TITLE_PG],
  COMMERCIAL_SERVICE_TYPES: [SERVICE_RENT, SERVICE_BUY],
  COMMERCIAL_SERVICE_TYPES_DISPLAY: [TITLE_LEASE, TITLE_BUY],

  TIME_PERIOD_TITLE: 'Enquiries of',
  START_DATE: 'First day',
  END_DATE: 'Last day',
  DURATION_INVALID_TEXT: 'The last day lies before the first.',
  LONG_DURATION_TEXT: 'So many leads may take a while to arrive.',

  PROJECT_ID: 'Project',
  ALL_PROJECTS: 'All Projects',

  ADDRESS_TITLE: 'Where should they go?',
  ADDRESS: 'Your e-mail address',
  ADDRESS_ERROR: 'This is no e-mail address.',
  SAVE_ADDRESS: 'Save address',

  EMAIL_TITLE: 'Leads by e-mail',
  EMAIL_ENQ_TITLE: 'Enquiries by e-mail',
  EMAIL_BUTTON: 'E-mail my leads',
  EMAIL_ENQ_BUTTON: 'E-mail my enquiries',
  EXPORT_TITLE: 'Take your leads along',
  DOWNLOAD_BUTTON: 'Download',
  DOWNLOADED: 'leads downloaded successfully',
  SAMPLE_DOWNLOADED: 'sample file downloaded successfully',
  DOWNLOAD_FAILED: 'Nothing was downloaded. There may be no leads of these days.',
  SAMPLE_FAILED: 'The sample didn’t download. Please try again.',
} as const;
