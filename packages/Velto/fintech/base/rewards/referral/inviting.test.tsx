/*
 * Runs the inviting pages against a real store, with their epics, faked requests and a mocked
 * share sheet. `open` starts the store, renders a page and lets the first requests finish; a test
 * then presses something, settles again and looks at the screen, the requests sent or the messages
 * shared. The last two tests need no page and call the plain functions directly.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Share } from 'react-native';
import { renderWith, settle, type Answer, type SentRequest } from 'test-kit';
import { setupEpics } from '../../payrent/setup/setupEpics';
import { startPayRent } from '../../payrent/testKit/startPayRent';
import { opensCodeBox } from './opensCodeBox';
import { PassbookScreen } from './PassbookScreen';
import { ReferralCodeScreen } from './ReferralCodeScreen';
import { referralEpics } from './referralEpics';
import { ReferralInviteScreen } from './ReferralInviteScreen';
import {
  getHowItWorks,
  getReferralEnabled,
  getRefferalMessage,
  getRefferalUrl,
  sendReferralViaOptions,
  setReferralCofig,
} from './referralProgramme';

/**
 * Replaced once for all tests here. `mockClear` before each one forgets the calls but keeps this
 * resolved value, so `share.mock.calls[0]` belongs to the running test.
 */
const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'sharedAction' });

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  share.mockClear();
});

/**
 * `instead` lets a test answer a request its own way, for instance with a status of 500; it
 * returns undefined for those it leaves alone.
 */
const open = async (
  shown: () => React.ReactNode,
  instead?: (request: SentRequest) => Answer | undefined | Promise<Answer | undefined>,
) => {
  const store = await startPayRent({ epics: [...setupEpics, ...referralEpics], instead });
  const rendered = renderWith(store, shown as never);
  await settle();
  return { ...store, ...rendered };
};

/**
 * Goes second by second, each in its own `act`, so that React can render and run effects in
 * between. A timer set by such an effect, like the start of the next story, can then fire within
 * the same wait.
 */
const pass = async (seconds: number): Promise<void> => {
  for (let second = 0; second < seconds; second += 1) await act(() => jest.advanceTimersByTimeAsync(1000));
};

const shared = () => share.mock.calls.map(([content]) => (content as { message: string }).message);

test('three quick presses share one message, with the code and the link', async () => {
  await open(ReferralInviteScreen);
  for (const _press of Array(3)) fireEvent.press(screen.getByTestId('invite_now'));
  // Nothing has been shared yet at this point, so the second and third presses fall while the
  // first is still under way.
  expect(share).not.toHaveBeenCalled();
  await settle();
  expect(shared()).toEqual([expect.stringContaining(getRefferalUrl('refer'))]);
  expect(shared()[0]).toContain('PRIYANAIR');
  // iOS would take an empty link for a file, and share that too.
  expect(share.mock.calls[0]?.[0]).toHaveProperty('url', undefined);
});

test('a code that didn’t come is asked for again, and nothing is shared without it', async () => {
  // Both the request on opening and the one after the first press fail. Once this is false, the
  // next press gets the code and shares it.
  let isFailing = true;
  await open(ReferralInviteScreen, ({ url }) =>
    isFailing && url.includes('referral/code') ? { status: 500 } : undefined,
  );
  fireEvent.press(screen.getByTestId('invite_code'));
  await settle();
  expect(share).not.toHaveBeenCalled();
  isFailing = false;
  await settle();
  fireEvent.press(screen.getByTestId('invite_now'));
  await settle();
  expect(shared()).toEqual([expect.stringContaining('PRIYANAIR')]);
});

test('with a player that reports nothing, the box still gives the code', async () => {
  await open(ReferralCodeScreen);
  fireEvent(screen.getByLabelText('Open the box with your code'), 'accessibilityAction', {
    nativeEvent: { actionName: 'activate' },
  });
  // Six seconds outlast one story, which takes at most 500 ms to begin and 4500 ms to play. The
  // test sends no event from the player, so time alone has to carry the page on.
  await pass(6);
  expect(screen.getByTestId('storyTwo')).toBeOnTheScreen();
  await pass(6);
  expect(screen.getByText('PRIYANAIR')).toBeOnTheScreen();
});

test('the page of a code that can’t be had is left', async () => {
  const { navigation } = await open(ReferralCodeScreen, ({ url }) =>
    url.includes('referral/code') ? { status: 500 } : undefined,
  );
  // The failed request calls the page's callback with false, and that goes back.
  expect(navigation.getCurrentRoute()?.name).toBe('before');
});

test('the passbook goes on to its end', async () => {
  const { sent } = await open(PassbookScreen);
  const list = () => screen.UNSAFE_getByProps({ onEndReachedThreshold: 0.5 });
  // Reaches the end more often than there are pages: six calls may send no more than the requests
  // for 0, 10 and 20, and none of them twice.
  for (const _time of Array(6)) {
    act(() => (list().props as { onEndReached: () => void }).onEndReached());
    await settle();
  }
  // Requests to other addresses don't match and add nothing to the list.
  const starts = sent.flatMap(({ url }) => /passbook\?start=(\d+)/.exec(url)?.[1] ?? []);
  expect(starts).toEqual(['0', '10', '20']);
});

// The pull has to be more than 220 and may be as much as the full travel of 270, so 220 and 271
// are the nearest values that fail.
test.each([
  [220, false],
  [221, true],
  [270, true],
  [271, false],
])('a box that is let go at %d', (offset, isOpen) => expect(opensCodeBox(offset, 270)).toBe(isOpen));

test('the programme follows its settings', () => {
  // As a replacement string, `$&` would insert the matched text. The address has to come through
  // literally, and only the first placeholder is filled.
  expect(getRefferalMessage('a$&b', '$referralUrl, $referralUrl')).toBe('a$&b, $referralUrl');
  const row = (configName: string, value: string | boolean, valueType = 'TEXT') => ({
    value,
    valueType,
    configMapping: { configName },
  });
  setReferralCofig([
    row('EnableReferral', true),
    row('HowItWork', '["Share","Pay, then wait","Earn"]'),
    row('ReferredDiscount', '15', 'PERCENT'),
    row('toString', '1'),
  ]);
  expect(getReferralEnabled()).toBe(false);
  // The comma inside "Pay, then wait" shows that the steps are parsed as JSON and not split at
  // commas.
  expect(getHowItWorks()).toEqual(['Share', 'Pay, then wait', 'Earn']);
  sendReferralViaOptions('RAVI');
  expect(shared()[0]).toMatch(/referral code RAVI to get 15% discount/);
});
