/*
 * Posts a friend's name and phone number to the back end for each REFER_OWNER request that the
 * epic takes up. The form dispatches the action through createPromiseDispatch and waits for the
 * outcome.
 */
import { createAction } from '@reduxjs/toolkit';
import type { Waiting } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { showErrorMessage } from '../../../shared/generalActions';
import { loginCookie } from '../../../shared/loginHeader';
import { sellerRequest } from '../../../shared/state/sellerRequest';
import { packageUrls } from '../../packageUrls';
import { withSource } from '../../withSource';

/** Names a friend who may have something to sell or let. */
export const referOwner = createAction<{ name: string; phone: string } & Waiting>('REFER_OWNER');

export const referOwnerEpic = sellerRequest({
  on: referOwner,
  overlap: 'first',
  // Only the two fields are picked, so what Waiting adds to the payload stays out of the body.
  request: ({ payload: { name, phone } }, state, { ajax }) =>
    ajax.post(withSource(packageUrls.referOwner()), { name, phone }, loginCookie(state)),
  // The form itself shows no error, so this message is what tells of a failure.
  failed: (err) => showErrorMessage({ err }),
});
