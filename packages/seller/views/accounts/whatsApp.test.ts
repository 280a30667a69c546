/*
 * Runs the WhatsApp epics in a store made for them and counts the requests that carry the link's
 * text. Each case sets the person and the time of asking, then opens the same link twice.
 */
import { whatsAppLoginAsked } from '@tavreno/common/domain/accounts/whatsAppLogin';
import { storeUserRecord } from '@tavreno/common/frame/state/common/userActions';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { answerRequests, settle } from 'test-kit';
import { sellerSlices } from '../slices';
import { loginWithWhatsapp } from './whatsAppActions';
import { whatsAppEpics } from './whatsAppEpics';

jest.mock('@tavreno/common/platform/FBSdk', () => ({ FBSdk: { logEvent: jest.fn() } }));

const MINUTES = 60_000;

// The number is how many minutes ago the login was asked for: 5 still counts, 20 no longer does.
test.each([
  ['who has just asked for it', 5, {}, 1],
  ['who has asked for it long ago', 20, {}, 0],
  ['who never did', undefined, {}, 0],
  ['who is logged in', 5, { login_auth_token: 't1' }, 0],
])('a login link from WhatsApp logs in %s: %p', async (_who, ago, person, calls) => {
  const sent = answerRequests(() => ({ body: { data: 'token=t2&name=x' } }));
  const { dispatch } = createBundleStore({ slices: sellerSlices, epics: whatsAppEpics });
  dispatch(storeUserRecord(person));
  if (ago !== undefined) dispatch(whatsAppLoginAsked(Date.now() - ago * MINUTES));
  dispatch(loginWithWhatsapp({ encryptedData: 'sealed' }));
  // A link that was read by somebody else too, or is opened again.
  dispatch(loginWithWhatsapp({ encryptedData: 'sealed' }));
  await settle();
  // The case that logs in expects one request for two dispatches, as the first link uses up the
  // asking.
  expect(sent.filter(({ url }) => url.includes('sealed'))).toHaveLength(calls);
});
