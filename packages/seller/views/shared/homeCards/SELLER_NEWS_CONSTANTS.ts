/**
 * Holds the event names of the news card and its failure message.
 */
export const SELLER_NEWS_CONSTANTS = {
  SELLER_NEWS_CARD: 'seller_news_card',
  SCREEN_NAME_SELLER_HOME: 'sellerHome',
  SELLER_NEWS_SEE_ALL: 'seller_news_see_all',
  ERROR_MSG: 'Something went wrong! Please try again.',
  SELLER_NEWS: 'seller_news',
} as const;
