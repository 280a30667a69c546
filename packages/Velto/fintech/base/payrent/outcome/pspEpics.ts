/*
 * Loads the tiles for the success page and the options for rating a payment. Tiles go to the
 * reducer through a success action, while rating options are stored by a direct call and announced
 * through the caller's callback.
 */
import { rentPayUrl } from '@tavreno/common/domain/checkout/rentPayUrl';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { setFeedbackOptions } from '../../premium/state/feedbackOptions';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import { suiteRequest } from '../../shared/state/suiteRequest';
import { paymentFeedbackOptionsUrl } from '../support/supportUrls';
import { PSPActions } from './PSPActions';
import { PSPUtils } from './PSPUtils';

const getPSPTiles = (): string => rentPayUrl('v1/payment-success/tiles');

/** Without new tiles the old ones stay. */
const fetchTiles = suiteRequest({
  on: PSPActions.fetchPSPTiles,
  request: (_action, state, { ajax }) =>
    ajax.get<{ data?: unknown } | null>(getPSPTiles(), headersWithAuthToken(state)),
  // Reports what was sent before formatting it. Returning undefined dispatches nothing, which is
  // how an empty list spares the old tiles.
  done: (answer, _action, state) => {
    const sent = fieldsOf(answer?.data).tiles;
    PSPUtils.trackAmountOff(sent, state);
    const tiles = PSPUtils.formatPSPTiles(sent);
    return tiles.length ? PSPActions.fetchPSPTilesSuccess(tiles) : undefined;
  },
  // A failure is reported like an answer without tiles.
  failed: (_error, _action, state) => PSPUtils.trackAmountOff([], state),
});

/** Of the feedback, as the back end numbers it. */
const PAYMENT = 1;

const fetchRatingOptions = suiteRequest({
  on: PSPActions.fetchRatingOptions,
  // Nobody expects to be asked later, when the connection returns.
  once: true,
  request: (_action, state, { ajax }) =>
    ajax.get<{ data?: unknown } | null>(paymentFeedbackOptionsUrl(PAYMENT), headersWithAuthToken(state)),
  done: (answer, { payload: { successCallback } }) => {
    // Without options the callback isn't called, so nobody is asked a question that has no
    // choices.
    if (!Array.isArray(answer?.data) || !answer.data.length) return;
    // Stored first, so that the callback already finds them.
    setFeedbackOptions(answer.data);
    successCallback();
  },
});

export const pspEpics = [fetchTiles, fetchRatingOptions];
