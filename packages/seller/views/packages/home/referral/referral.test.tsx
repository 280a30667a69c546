/*
 * Runs the form with the app's own slices and epics through three presses: with empty fields, with
 * a back end that fails, and with one that works. The requests that the store has recorded show
 * what each press sent.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWith, settle, startStore } from 'test-kit';
import { sellerSlices } from '../../../slices';
import { packagesEpics } from '../../packagesEpics';
import { ReferralFormScreen } from './ReferralFormScreen';

test('a friend is named once all is filled in, and what was typed outlasts a failure', async () => {
  // Read at each request, so setting it to false later mends the route for the last press.
  let isBroken = true;
  const store = await startStore({
    slices: sellerSlices,
    epics: packagesEpics,
    person: 'arjun-mehta',
    instead: ({ url }) =>
      isBroken && url.includes('/owner-referrals') ? { status: 500, body: {} } : undefined,
  });
  renderWith(store, ReferralFormScreen);
  const send = async (): Promise<void> => {
    act(() => jest.advanceTimersByTime(1000));
    fireEvent.press(screen.getByTestId('sendReferral'));
    await settle();
  };
  const sent = () => store.sent.filter(({ url }) => url.includes('/owner-referrals'));
  // Both errors have to show, so the phone is checked although the name has already failed.
  await send();
  screen.getByText('Enter a name');
  screen.getByText('Enter a number with ten digits');
  fireEvent.changeText(screen.getByTestId('friendName_input'), 'Ravi Kumar');
  fireEvent.changeText(screen.getByTestId('friendPhone_input'), '9876543210');
  expect(sent()).toEqual([]);

  await send();
  expect(screen.queryByTestId('referralSuccess')).toBeNull();
  isBroken = false;
  // Nothing is typed again before this press: the second body below is equal to the first only if
  // the inputs kept their values.
  await send();
  screen.getByTestId('referralSuccess');
  expect(sent().map(({ body }) => JSON.parse(body ?? '') as unknown)).toEqual([
    { name: 'Ravi Kumar', phone: '9876543210' },
    { name: 'Ravi Kumar', phone: '9876543210' },
  ]);
});
