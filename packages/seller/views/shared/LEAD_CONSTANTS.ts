/** The words of enquiries, or leads: those who want a seller's homes. */
export const LEAD_CONSTANTS = {
  LEADS_PAGE_SIZE: 10,

  // In which list a lead is shown.
  LEADS_SOURCE_DEFAULT: 'leads_tab',
  LEADS_SOURCE_DEDICATED_LISTING: 'dedicated_listing',
  LEADS_SOURCE_NOTIFICATION: 'notification',
  OWNER_LEADS_REWAMP: 'owner_leads',
  // Where the way to the packages began.
  LEADS_PAGE: 'leads_page',
  BLOCKED_LEAD_CARD: 'blocked_lead_card',

  // Whose filter the screen edits.
  FILTERS_SOURCE_LEADS: 'leads',
  FILTERS_SOURCE_LISTINGS: 'listings',

  // What analytics calls a lead: one that has to be unblocked, and any other.
  LEADS_STATUS: ['blocked', 'unblocked'],

  // Lists of leads
  NO_LEADS: 'No leads here yet. They come as soon as somebody asks about your listings.',
  NO_LEADS_OWNER: 'No enquiries yet. They come as soon as somebody asks about your listing.',
  USER_INFO_DELETED_MSG: 'This person has deleted their account, so you can’t chat with them any more.',
  GO_BACK_TO_LEADS: 'Go back to leads',
  LEADS_NOTIFICATION_BUTTON: 'See all leads',

  // How many they are, on the home
  HOME_LEADS_CARD_TITLE: 'Leads for homes',
  HOME_COMMERCIAL_LEADS_CARD_TITLE: 'Leads for commercial listings',

  // A lead, and the ways to answer
  CHAT_NOW_TEXT: 'WhatsApp',
  CALL_NOW_TEXT: 'Call',
  TEXT_EMAIL: 'E-mail',
  REPORT_FRAUD: 'Report fraud',
  FREE_LEAD: 'This lead is a gift',
  CHAT_LEADS_CONTEXT: 'Wants to chat with you about your listing',
  /** Around the link to the home. */
  WHATSAPP_PREFILLED_TEXT: [
    'Hi, I am the owner of the home that you asked about on Tavreno:',
    '– when would you like to talk about it?',
  ],
} as const;
