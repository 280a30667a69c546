/*
 * Runs the card game's three requests: its configuration, the claim of a won offer, and the plans
 * that the offer covers. Each answer is turned into the shape that the state keeps before it is
 * stored. Only the claim tells the user of a failure; the other two leave the state as it was when
 * their answer is empty.
 */
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import * as Actions from '../premiumPlanActions';
import type { PremiumState } from '../state/PremiumState';
import { getGamificationClaimOffer, getGamificationDetails } from './buyerUrls';
import { getParseProductsData } from './getParseProductsData';
import { premiumRequest } from './premiumRequest';
import { fetchTpPackages } from './premiumUrls';
import { readGame, readWonOffer } from './readBuyerAnswers';

const SLIP = 800;
/** The service whose plans can be won. */
const RENT = 1;

const fetchGame = premiumRequest({
  on: Actions.getGamificationConfigAction,
  debounce: SLIP,
  request: (_action, state, { ajax }) =>
    ajax.get<unknown>(getGamificationDetails(), headersWithAuthToken(state)),
  // Returning undefined for an empty answer keeps a configuration that was loaded earlier from
  // being overwritten.
  done: (answer) => {
    const data = fieldsOf(fieldsOf(answer).data);
    return isEmpty(data) ? undefined : Actions.setGamificationConfigAction(readGame(data));
  },
});

/**
 * Serves a failed request and an empty answer alike, since in both cases the user pressed and won
 * nothing that could be shown.
 */
const showFailure = () => showNewToast(otherServicesStrings.somethingWentWrongError);

const claimOffer = premiumRequest({
  on: Actions.getGamificationOfferAction,
  debounce: SLIP,
  overlap: 'first',
  once: true,
  // The body is empty: the client sends no choice of prize, and what was won is read from the
  // answer.
  request: (_action, state, { ajax }) =>
    ajax.post<unknown>(getGamificationClaimOffer(), {}, headersWithAuthToken(state)),
  done: (answer) => {
    const data = fieldsOf(fieldsOf(answer).data);
    return isEmpty(data) ? showFailure() : Actions.setGamificationOfferAction(readWonOffer(data));
  },
  failed: showFailure,
});

const fetchOfferedPlans = premiumRequest({
  on: Actions.getGamificationOfferDetailAction,
  debounce: SLIP,
  overlap: 'latest',
  request: ({ payload: { body } }, state, { ajax }) =>
    ajax.get<unknown>(fetchTpPackages({ productType: body, serviceId: RENT }), headersWithAuthToken(state)),
  // The parsed products must come after the spread, or the raw ones would replace them. Of three
  // plans priced 999, nothing and 0, the first and third stay, under the keys 0 and 1.
  done: (answer) => {
    const data = fieldsOf(fieldsOf(answer).data);
    return isEmpty(data)
      ? undefined
      : Actions.setGamificationOfferDetailAction({ ...data, products: getParseProductsData(data.products) });
  },
});

/** The card game, and what can be won in it. */
export const gameEpics: readonly AppEpic<PremiumState>[] = [fetchGame, claimOffer, fetchOfferedPlans];
