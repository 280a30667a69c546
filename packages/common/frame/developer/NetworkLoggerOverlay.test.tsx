/*
 * Sends one request past the mounted overlay, then opens the log as a tester would and reads the
 * entry.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { lastValueFrom } from 'rxjs';
import { answerRequests } from '../../../../tools/jest/network';
import { ajax } from '../network/ajax';
import { createBundleStore } from '../state/createBundleStore';
import { DevMenuActions, devMenu } from './devMenu';
import { NetworkLoggerOverlay } from './NetworkLoggerOverlay';

test('a tester reads the requests since the start, without their secrets', async () => {
  // The same secret stands in the answer, the address, the body and a header, so one search at the
  // end covers all four.
  answerRequests(() => ({ body: { name: 'Asha', login_auth_token: 'SECRET' } }));
  const store = createBundleStore({
    slices: { devMenu: { reducer: devMenu, onSignOut: 'keep' } },
    epics: [],
  });
  render(
    <Provider store={store.redux}>
      <NetworkLoggerOverlay />
    </Provider>,
  );
  // Sent while the logger is still switched off: the entry found later shows that logging had
  // begun at mounting.
  await lastValueFrom(
    ajax.post('/api/login?token=SECRET', { otp: 'SECRET' }, { 'tavreno-auth-token': 'SECRET' }),
  );
  expect(screen.queryByText('View Network Response')).toBeNull();

  act(() => void store.dispatch(DevMenuActions.setShowNetworkLogger(true)));
  fireEvent.press(screen.getByText('View Network Response'));
  fireEvent.press(screen.getByText(/POST \/api\/login/));
  expect(screen.getByText(/"name": "Asha"/)).toBeOnTheScreen();
  // The row is open at this point, so its details are searched as well.
  expect(screen.queryByText(/SECRET/)).toBeNull();
});
