/*
 * Turns the payload of a push into a thunk that opens the matching page. The category picks a
 * handler from a table, the handler reads the fields it needs through decoded(), and nothing opens
 * until the returned thunk is dispatched.
 */
import { decoded, type PushPayload } from '@tavreno/common/frame/links/campaignLinks';
import { openInBrowser } from '@tavreno/common/shared/utilities/openInBrowser';
import { talkToPerson } from '../../support/person/openSupportChat';
import type { LinkThunk } from './linkVisits';
import { navigateToSimilarSERP, openHome } from './openHomes';
import { openOwnTransactions } from './openPayments';
import { handleTavrenoPremium } from './openPremium';
import {
  handleInsurancePage,
  handleRewardPage,
  navigateToHomeLoans,
  whenLoggedIn,
  whenOffered,
} from './openServices';
import { openFront, openFrontFrom, openOverFront } from './resets';
import { suiteLinkUtilities } from './suiteLinkUtilities';

type Handler = (payload: PushPayload) => LinkThunk;

/** A value as it was before it joined the push. */
const read = (payload: PushPayload, name: string): string => decoded(payload[name] ?? '');

const openHomeOfPush: Handler = (payload) => (dispatch) => {
  const [id, type] = [read(payload, 'id'), read(payload, 'type')];
  if (!id) return openFront();
  const city = { city_uuid: read(payload, 'cityUuid') };
  dispatch(suiteLinkUtilities.handleServiceAndCityChange(city, read(payload, 'service')));
  // A push without a type falls back on its category, so a "property" push opens the page with the
  // type "property".
  return openHome(id, type || read(payload, 'category'), read(payload, 'url'));
};

const openSimilarHomes: Handler = (payload) => (dispatch) => {
  // The front page stands at once. The list follows later, when the epic in linkEpics sees the
  // answer to the search dispatched below; without an id or a type the front page is all there is.
  openFront();
  const [id, type] = [read(payload, 'id'), read(payload, 'type')];
  if (id && type) dispatch(navigateToSimilarSERP(type, id));
};

const openSupportChat: LinkThunk = (dispatch) =>
  dispatch(
    whenLoggedIn(() => {
      // A guest arrives here from the login page. Opening the front removes that page, since the
      // chat lies over the screens and would otherwise have the login beneath it.
      openFront();
      dispatch(whenOffered(() => dispatch(talkToPerson())));
    }),
  );

/** What a push is about, by its category. */
const HANDLERS: Readonly<Record<string, Handler>> = {
  suite_home: () => openFront,
  drip: (payload) => () => void openInBrowser(read(payload, 'veltoDripUrl')),
  home_loans: () => navigateToHomeLoans,
  setu_bills: () => () => openOverFront('SETU_LANDING_SCREEN'),
  premium: (payload) =>
    handleTavrenoPremium(Object.fromEntries(Object.keys(payload).map((name) => [name, read(payload, name)]))),
  rewards: handleRewardPage,
  insurance: (payload) =>
    handleInsurancePage('', { type: read(payload, 'type'), orderId: read(payload, 'orderId') }),
  property: openHomeOfPush,
  project: openHomeOfPush,
  similar_homes: openSimilarHomes,
  saved_homes: () => () => openOverFront('savedHomes'),
  payment_history: (payload) => openOwnTransactions(read(payload, 'filter'), read(payload, 'orderId')),
  wallet: () => whenLoggedIn(() => openOverFront('FENDLOW_WALLET')),
  support_chat: () => openSupportChat,
};

/** Opens the page that a push means; the front page for one that this version doesn't know. */
export const routePushCategory = (payload: PushPayload): LinkThunk => {
  const category = payload.category ?? '';
  // A plain lookup of "constructor" would find the one inherited from Object.prototype and call it
  // as a handler. With Object.hasOwn it counts as unknown and ends on the front page.
  const handler = Object.hasOwn(HANDLERS, category) ? HANDLERS[category] : undefined;
  return handler ? handler(payload) : () => openFrontFrom('moe');
};
