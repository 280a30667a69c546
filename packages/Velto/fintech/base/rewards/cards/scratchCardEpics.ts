import { map, switchMap, timer } from 'rxjs';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { Refused } from '../../payrent/payment/Refused';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import { rentPayUrl } from '../../shared/rentPayUrl';
import { suiteRequest } from '../../shared/state/suiteRequest';
import type { RewardCardRecord } from '../rewardCards';
import { ScratchCardActions } from './ScratchCardActions';

const getScratchGiftCardUrl = (orderId: number | string): string =>
  rentPayUrl(`v1/scratch-cards/${encodeURIComponent(orderId)}`);

/** The card is made when the payment is verified, which may be a moment ago. */
const CARD_DELAY = 1000;

/** Whoever waits for the card of an order that has earned none hears so. */
const readCard = (answer: unknown): RewardCardRecord => {
  const { data } = fieldsOf(answer);
  if (isEmpty(data)) throw new Refused('no card');
  return fieldsOf(data);
};

const getScratchCardData = suiteRequest({
  on: ScratchCardActions.getScratchCardData,
  request: ({ payload: { orderId } }, state, { ajax }) =>
    timer(CARD_DELAY).pipe(
      switchMap(() => ajax.get<unknown>(getScratchGiftCardUrl(orderId), headersWithAuthToken(state))),
      map(({ response }) => ({ response: readCard(response) })),
    ),
  done: (data, { payload: { orderId } }) => ScratchCardActions.setScratchCardData({ data, orderId }),
  // What was known of the card stays.
  failed: (error, { payload: { orderId } }, { scratchGiftCard }) =>
    ScratchCardActions.setScratchCardData({ data: scratchGiftCard.cards[orderId]?.data, error, orderId }),
});

/** The cards with cashback that payments earn. */
export const scratchCardEpics = [getScratchCardData];
