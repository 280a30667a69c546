/**
 * Builds the invite page's test ids from one prefix, so its parts and the tests share them.
 */
const PREFIX = 'referal_screen_';

export const REFERAL_SCREEN_TEST_IDS = {
  MAIN_SCREEN: `${PREFIX}main_screen`,
  REFERAL_CONTENT: `${PREFIX}referal_content`,
  SCROLL_VIEW: `${PREFIX}scroll_view`,
  TOP_SECTION: `${PREFIX}top_section`,
  PROGRESS_TRACKER: `${PREFIX}progress_tracker`,
  STICKY_BUTTON: `${PREFIX}stciky_button`,
} as const;
