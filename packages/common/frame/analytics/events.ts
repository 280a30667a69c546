// The words of the calculators and of the news in analytics.

/** Categories */
export const EC = {
  RA_TNC: 'ra_tnc',
  NEWS_HP: 'news_home_page',
  SHARE: 'share',
  ARTICLE_LISTING_PAGE: 'article_listing_page',
  NEWS: 'news',
  NEWS_TOPIC: 'news_topics',
  IMPRESSIONS: 'impressions',
  NEWS_ARTICLE_PAGE: 'news_article_page',
  ARTICLE: 'article',
  INSURANCE_HOOKS: 'insurance_hooks',
  ARTICLE_PAGE: 'article_page',
  NEWS_HOME_PAGE: 'news_home_page',
} as const;

/** Actions */
export const EA = {
  OPEN: 'open',
  SELECT: 'select',
  SECTION_SEEN: 'seen',
  IMPRESSIONS: 'impressions',
  APP_SELECT: 'app_select',
  TAB_CHANGE: 'tab_change',
  HOME: 'home',
  CLICK: 'click',
  NEWS_ARTICLE: 'news_article',
  POC_BANNER_SEEN: 'poc_banner_seen',
  CLICKED: 'clicked',
  POC_BANNER_CLICK: 'poc_banner_click',
} as const;

/** Labels */
export const EL = {
  NEWS_ITEM_ID: 'news_item_id',
  SELLER_PROFILE_PAGE: 'seller_profile_page',
  MTP: 'mtp',
} as const;
