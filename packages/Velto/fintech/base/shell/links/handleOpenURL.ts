/*
 * Decides which page a link opens. handleOpenURL takes a link through a fixed series of checks, in
 * which a match ends the search: foreign links, logins, dynamic links, payment links, then RULES,
 * then the rent rules of handlePOCv2Deeplinks, and last the web page. Short links take a detour:
 * resolveShortLink follows them, and openResolved applies a shorter series to the result.
 * linkVisits is the state they share: a new link begins a visit, and a slow answer counts only
 * while its own visit lasts.
 */
import { followShortLink } from '@tavreno/common/frame/links/followShortLink';
import { holdsWord, openByRules, type LinkRule } from '@tavreno/common/frame/links/openByRules';
import { setUTMParamsFromURL } from '@tavreno/common/frame/links/campaignLinks';
import {
  firstOf,
  isDynamicLinkUrl,
  isInvitation,
  isOwnLink,
  readLink,
} from '@tavreno/common/frame/links/readLink';
import { buildConfig } from '@tavreno/common/platform/buildConfig';
import { TAVRENO_URL } from '@tavreno/common/shared/constants/appLinks';
import { openInBrowser } from '@tavreno/common/shared/utilities/openInBrowser';
import type { QueryParams } from '@tavreno/common/shared/utilities/queryParams';
import { isValidHttpUrl } from '@tavreno/common/shared/utilities/urlSchemes';
import { isValidURL } from '@tavreno/common/shared/validation/isValidURL';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { isWhatsAppLogin, logInByWhatsApp } from '../../accounts/whatsAppLogin';
import { getPayRentParamsDeeplink } from '../../shared/linkParams';
import * as kinds from './linkKinds';
import { linkVisits, type LinkThunk } from './linkVisits';
import { openSharedListing } from './openHomes';
import { openOwnTransactions, openTransactionsFromLink, selectDefaultCity } from './openPayments';
import {
  handlePremiumExclusivePage,
  handleTpBlockerDeeplinkUrl,
  handleTpPromiseDeeplinkUrl,
  handleTpSachetDeeplinkUrl,
  openPremiumFromLink,
} from './openPremium';
import { handleInsurancePage, handleRewardPage, openInvitation, openPayRent } from './openServices';
import { openFront, openFrontFrom, openOverFront } from './resets';

interface OpenedLink {
  url: string;
  /** What whoever opened it has read of it already. */
  queryParams?: QueryParams;
}

/**
 * A rule's open doesn't act yet: it gives a thunk that the caller has to dispatch. Hence the
 * double arrows in RULES.
 */
type Rule = LinkRule<LinkThunk>;
const words = kinds.attributeNames;

const SITE = `https://${buildConfig.WEBSITE_HOST}/`;

/** Our web site shows what the suite has no page for. All other sites open outside. */
const onOpenLinkingURL = (url: string): void => {
  // A foreign link that isn't http is dropped without a word; an own link that isn't http leads to
  // the front.
  if (!isOwnLink(url)) {
    if (isValidHttpUrl(url)) void openInBrowser(url);
  } else if (isValidHttpUrl(url))
    openOverFront('WEBVIEW', { url: url.replace(SITE, `${TAVRENO_URL}/`), fromDeeplink: true });
  else openFront();
};

/** The links of paying rent. It answers whether the link was one of them. */
export const handlePOCv2Deeplinks =
  ({ url, queryParams }: OpenedLink): LinkThunk<Promise<{ isPOCUrl: boolean }>> =>
  async (dispatch) => {
    // Only the query can be handed in ready-made; getPayRentParamsDeeplink below reads the link
    // itself in either case.
    const query = queryParams ?? readLink(url).query;
    const read = (name: string): string | undefined => (name in query ? firstOf(query[name]) : undefined);
    const { phone, orderId } = getPayRentParamsDeeplink(url);
    const rules: readonly LinkRule[] = [
      {
        // An empty phone counts as present, so the fallback in open is there for the types alone.
        knows: () => phone !== undefined,
        open: () => dispatch(openTransactionsFromLink({ phone: phone ?? '', filter: 'pay_rent', orderId })),
      },
      {
        knows: isInvitation,
        // Older invitations say "code".
        open: () => dispatch(openInvitation((read('referralCode') || read('code') || '').trim())),
      },
      {
        knows: kinds.isMyTransactionsLink,
        open: () => dispatch(openOwnTransactions(read('filter'), read('orderId'))),
      },
      { knows: kinds.isMyRewardsLink, open: () => dispatch(handleRewardPage()) },
      {
        knows: kinds.isPayRentLink,
        open: () =>
          openPayRent({
            newEditFlow: read('newEditFlow'),
            specificCategoryEdit: read('specificCategoryEdit'),
            categoryIdEdit: read('categoryIdEdit'),
          }),
      },
    ];
    // The answer rests on knows, not on what an open returns, so a rule that matched counts
    // whatever it gives back.
    const isPOCUrl = rules.some(({ knows }) => knows(url));
    openByRules(rules, url);
    return { isPOCUrl };
  };

/** These open in the same way from a link and from a short one. */
const PREMIUM_RULES: readonly Rule[] = [
  { knows: kinds.isTpSachetDeeplink, open: handleTpSachetDeeplinkUrl },
  { knows: kinds.isTpBlockerDeeplink, open: handleTpBlockerDeeplinkUrl },
  { knows: kinds.isTpPromiseDeeplink, open: handleTpPromiseDeeplinkUrl },
  { knows: kinds.isTPLandingPage, open: openPremiumFromLink },
];

const openResolved =
  (link: string, short: string): LinkThunk =>
  (dispatch) => {
    // If the followed link isn't a valid address, the short one is opened in its place.
    if (!isOwnLink(link)) return onOpenLinkingURL(isValidURL(link) ? link : short);
    setUTMParamsFromURL(link);
    const payments = kinds.getMyTransactionParamsDeeplink(link);
    if (payments) return dispatch(openTransactionsFromLink(payments));
    if (kinds.isBNPLDeeplink(link)) return openFront();
    // PREMIUM_RULES only, not RULES: a short link that leads to another short one isn't followed a
    // second time here.
    const open = openByRules(PREMIUM_RULES, link);
    return open ? dispatch(open) : onOpenLinkingURL(isValidURL(link) ? link : short);
  };

/** From then on a reader is told that something happens. */
const SLOW = 1000;

/** Finds out where a short link leads. Who goes on meanwhile, or opens another one, isn't moved any more. */
const resolveShortLink =
  (short: string): LinkThunk<Promise<void>> =>
  async (dispatch) => {
    const isStillThere = linkVisits.begin();
    // An answer after 300 ms clears the timer, and no notice is shown.
    const notice = setTimeout(() => {
      if (isStillThere()) dispatch(showNewToast('Opening your link…'));
    }, SLOW);
    try {
      const link = await followShortLink(short);
      if (isStillThere()) dispatch(openResolved(link, short));
    } catch {
      // A failure to follow the link, or to open what was found, leads to the front, but only for
      // who still waits.
      if (isStillThere()) openFrontFrom('deeplink');
    } finally {
      clearTimeout(notice);
    }
  };

const RULES: readonly Rule[] = [
  { knows: kinds.isInsuranceDeeplink, open: (url) => handleInsurancePage(url) },
  { knows: holdsWord('premium-exclusive'), open: handlePremiumExclusivePage },
  { knows: holdsWord('tenant-monetization'), open: (url) => openPremiumFromLink(url) },
  { knows: holdsWord('tvrn'), open: resolveShortLink },
  { knows: holdsWord('solar-rooftop', 'rent-agreement'), open: () => () => openPayRent() },
  { knows: holdsWord('velto-landing'), open: () => openFront },
  { knows: holdsWord('report-fraud'), open: () => () => openOverFront('FRAUD_REPORT_SCREEN') },
  ...PREMIUM_RULES,
  { knows: holdsWord('shared-listing'), open: (url) => () => openSharedListing(url) },
  {
    knows: holdsWord(
      words.HOME_INTERIORS,
      words.PROPERTY_MANAGEMENT,
      words.PACKERS_AND_MOVERS,
      words.FIXED_DEPOSIT,
      words.RENT_NOW_PAY_LATER,
      words.BILL_PAYMENTS,
    ),
    open: () => openFront,
  },
];

const needsCity = holdsWord(words.MY_REWARDS, words.PAY_RENT, words.MY_TRANSACTIONS);

/** Opens the page that a link means. It fills in what the link knows; it never pays, buys or logs anybody in. */
export const handleOpenURL =
  ({ url, queryParams }: OpenedLink): LinkThunk =>
  (dispatch) => {
    // Comes before the checks, so that even a link that opens nothing here stops an older short
    // link from moving the reader.
    linkVisits.begin();
    if (!isOwnLink(url)) return onOpenLinkingURL(url);
    if (isWhatsAppLogin(url)) return dispatch(logInByWhatsApp(url));
    if (isDynamicLinkUrl(url)) return undefined;
    setUTMParamsFromURL(url);
    const payments = kinds.getMyTransactionParamsDeeplink(url);
    if (payments) return dispatch(openTransactionsFromLink(payments));
    // Dispatched before the rules are asked, so that it precedes the opening of a rewards, rent or
    // transactions page.
    if (needsCity(url)) dispatch(selectDefaultCity());
    const open = openByRules(RULES, url);
    // For a short link this starts the search and returns without waiting for it.
    if (open) return void dispatch(open);
    // The rent rules run during this dispatch, as the function has no await; only the step to the
    // web page comes a moment later.
    void dispatch(handlePOCv2Deeplinks({ url, queryParams })).then(({ isPOCUrl }) => {
      if (!isPOCUrl) onOpenLinkingURL(url);
    });
    return undefined;
  };
