/*
 * Turns the offers of the back end into stages of the countdown and passes them on to the reducer.
 * Without a login token the action is dropped and the stored stages stay as they are.
 */
import { filter, map } from 'rxjs';
import { discountItemMapper } from '@tavreno/common/domain/countdown/discountItemMapper';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { readFomoDiscountData } from '../offers/offerActions';
import { fomoDataParsed } from '../pricing/fomoDataParsed';
import { isNeedToResetTimer } from '../pricing/packageTexts';
import { setFomoDiscountData } from './fomoActions';
import { getFomoResetTime } from './ownerFomoDiscounts';

/** Whoever has let it run out gets no other one on the same day. */
export const readFomoDiscountEpic: AppEpic<SellerState> = (actions, state) =>
  actions.pipe(
    filter(readFomoDiscountData.match),
    filter(() => Boolean(UserSelectors.getLoginAuthToken(state.value))),
    map(({ payload }) => {
      const shownAt = getFomoResetTime(state.value);
      // Null means that it has not been recorded as run out, so the stages pass. Otherwise the
      // stored date decides.
      const isDue = shownAt === null || isNeedToResetTimer(shownAt);
      // The empty list is sent on purpose: it replaces stages stored earlier, which silence would
      // leave in place.
      return setFomoDiscountData({
        fomoDiscountData: isDue ? fomoDataParsed(payload).map(discountItemMapper) : [],
      });
    }),
  );
