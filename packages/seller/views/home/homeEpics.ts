/*
 * Runs the home's start again at each initFetchHpData, provided that the seller is ready to sell.
 * The start is dispatched by hand, and ignoreElements keeps the incoming action from being
 * emitted, which would set off the same epic without end.
 */
import { filter, ignoreElements, tap } from 'rxjs';
import type { AppEpic, Dispatch } from '@tavreno/common/frame/state/epics';
import { initFetchHpData } from '../shared/generalActions';
import { isReadyToSell } from '../shared/sellerProfile';
import type { SellerState } from '../shared/state/SellerState';
import { startHome } from './startHome';
import { brokerSurveyEpics } from './survey/brokerSurveyEpics';

/** The home may have been opened without a connection. */
const startAgain: AppEpic<SellerState> = (actions, state, { dispatch }) =>
  actions.pipe(
    filter(initFetchHpData.match),
    filter(() => isReadyToSell(state.value)),
    tap(() => (dispatch as Dispatch<SellerState>)(startHome)),
    ignoreElements(),
  );

export const homeEpics = [startAgain, ...brokerSurveyEpics];
