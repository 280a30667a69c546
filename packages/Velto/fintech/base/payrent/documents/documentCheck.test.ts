/*
 * Sends the check through the epics and looks at what its promise gives and what the store keeps.
 * The kit asks for `answer` through a function, so the test can change it midway.
 */
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { settle, type Answer } from 'test-kit';
import { POCSelectors } from '../state/POCSelectors';
import { startPayRent } from '../testKit/startPayRent';
import { documentEpics as epics } from './documentEpics';
import { DocumentUploadActions } from './DocumentUploadActions';

test('the check before a payment tells who takes it, or lets nobody pay', async () => {
  jest.useFakeTimers();
  let answer: Answer | undefined;
  const { dispatch, decide, getState } = await startPayRent({ epics, instead: () => answer });
  // The catch is attached before the wait, so a rejection during settle already has a handler.
  const check = async (): Promise<unknown> => {
    const asked = createPromiseDispatch(DocumentUploadActions.checkIfDocumentExists, dispatch);
    const outcome = asked.catch(() => 'failed');
    await settle();
    return outcome;
  };
  expect(await check()).toEqual({ uploadRequired: false, paymentGateway: 'RAZORPAY' });
  await decide('document', 'needed');
  await decide('gateway', 'cashfree');
  expect(await check()).toMatchObject({ uploadRequired: true });
  expect(POCSelectors.getIsCashfreePayment(getState())).toBe(true);
  // Without data, uploadRequired is undefined and not a boolean, so the check throws.
  answer = { body: { data: null } };
  expect(await check()).toBe('failed');
});
