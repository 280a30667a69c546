/*
 * Mounts ChatDisclaimerSheet twice on one store, to check when it shows itself and whether it is
 * still due afterwards.
 */
import { screen } from '@testing-library/react-native';
import { renderWith, settle, startStore } from 'test-kit';
import { sellerSlices } from '../../slices';
import { ChatDisclaimerSheet } from './ChatDisclaimerSheet';

test.each([
  ['the first chat', {}, true, false],
  ['a greeting that nobody has asked for', { fromAutoMessage: true }, false, true],
])('%s tells how to stay safe: %j', async (_which, props, isShown, isStillDue) => {
  const store = await startStore({ slices: sellerSlices, epics: [] });
  renderWith(store, <ChatDisclaimerSheet fromChatWindow {...props} />);
  await settle();
  expect(screen.queryByText('1. Be safe', { exact: false }) !== null).toBe(isShown);
  expect(store.getState().chat.showChatDisclaimerPopup).toBe(isStillDue);
  screen.unmount();
  renderWith(store, <ChatDisclaimerSheet fromChatWindow />);
  await settle();
  // This mount has no fromAutoMessage, so it depends on the flag left in the store: nothing after
  // a sheet that was shown, the sheet after one held back.
  expect(screen.queryByTestId('chatDisclaimer') !== null).toBe(isStillDue);
});
