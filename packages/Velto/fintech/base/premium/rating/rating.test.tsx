/*
 * Runs the two ways of asking for a rating against a simulated back end, with the real rating
 * epics in the store. `begin` starts the app and collects toasts and posted bodies, so that each
 * test can compare what a person saw with what was sent. Time is faked, and moves only when a test
 * calls `wait`.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { ModalWindow } from '@tavreno/common/ui/sheets/ModalWindow';
import { TopLayer } from '@tavreno/common/ui/topLayer/TopLayer';
import { filter, ignoreElements, tap } from 'rxjs';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { renderWith, type Answer, type SentRequest } from 'test-kit';
import { startPayRent } from '../../payrent/testKit/startPayRent';
import { TpDashboardModalHost } from '../dashboard/TpDashboardModalHost';
import { ratingEpics } from '../requests/ratingEpics';
import type { PremiumState } from '../state/PremiumState';
import { TpNpsTrigger } from './TpNpsTrigger';
import { TPRateUs } from './TPRateUs';

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

/**
 * The async variant also lets promises settle between timers, and `act` applies the renders that
 * follow from them.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const press = (id: string): void => fireEvent.press(screen.getByTestId(id));

/** Of a buyer who hasn't rated their plan yet. */
const begin = async (instead?: (request: SentRequest) => Answer | undefined) => {
  const toasts: unknown[] = [];
  // Listens to the toast actions themselves, so nothing has to draw a toast. `ignoreElements`
  // keeps the actions from being dispatched a second time.
  const hearToasts: AppEpic<PremiumState> = (actions) =>
    actions.pipe(
      filter(showNewToast.match),
      tap(({ payload }) => toasts.push(payload.message)),
      ignoreElements(),
    );
  const epics: readonly AppEpic<PremiumState>[] = [...ratingEpics, hearToasts];
  const app = await startPayRent({ epics, person: 'ananya-gupta', instead });
  const posted = () =>
    app.sent.filter(({ method }) => method === 'POST').map(({ body }) => JSON.parse(body ?? '') as object);
  return { ...app, toasts, posted };
};

const OWED = { feedback_type_id: 1, service_object_type: 'TENANT_MONETIZATION' };
const isAsked = () => screen.queryByTestId('npsRating') !== null;

test('a rating is asked for a second after its options have come, and sent once', async () => {
  const app = await begin();
  renderWith(app, TpNpsTrigger);
  await wait(900);
  expect(app.urls().filter((url) => url.includes('ratings/options'))).toHaveLength(1);
  expect(isAsked()).toBe(false);
  // Now 1400 ms have passed in all, enough for the options to come and the one second of rest
  // after them.
  await wait(500);
  // Pressed without a rating: this asks for one with a toast and sends nothing.
  press('npsSubmit');
  press('rating9');
  fireEvent.press(screen.getByText('Good homes'));
  // Moving from 9 to 3 brings other reasons, and the one chosen for 9 is dropped: only id 14 is in
  // the body.
  press('rating3');
  fireEvent.press(screen.getByText('Too expensive'));
  press('npsSubmit');
  // A second press while the first is on its way must not post again.
  press('npsSubmit');
  await wait(3000);
  expect(isAsked()).toBe(false);
  expect(app.posted()).toEqual([{ ...OWED, rating: 3, feedback_option_ids: [14] }]);
  expect(app.toasts).toEqual(['Please select a rating', 'Thanks for submitting your feedback']);
});

test('it waits until nothing else lies over the page, and closing it is an answer', async () => {
  const app = await begin();
  const page = (hasWindow: boolean) => (
    <TopLayer>
      <ModalWindow onClose={() => {}} visible={hasWindow}>
        <Text>A better plan</Text>
      </ModalWindow>
      <TpNpsTrigger />
    </TopLayer>
  );
  let close = (): void => {};
  const Page = () => {
    const [hasWindow, setWindow] = useState(true);
    close = () => setWindow(false);
    return page(hasWindow);
  };
  renderWith(app, Page);
  // Far longer than the one second of rest, so only the open window can be holding the sheet back.
  await wait(5000);
  expect(isAsked()).toBe(false);
  act(() => close());
  await wait(1000);
  press('rating8');
  fireEvent.press(screen.getByLabelText('Close'));
  await wait(1000);
  await wait(1000);
  // The 8 that was chosen before closing is not sent; -1 stands for a closed sheet.
  expect(app.posted()).toEqual([{ ...OWED, rating: -1, feedback_option_ids: [] }]);
  expect(app.toasts).toEqual([]);
});

test('a suggestion that didn’t get through stays for another try, and then the buyer is thanked', async () => {
  let isDown = true;
  const app = await begin(({ method }) =>
    isDown && method === 'POST' ? { status: 500, text: '' } : undefined,
  );
  renderWith(
    app,
    <>
      <TPRateUs />
      <TpDashboardModalHost />
    </>,
  );
  press('tpRateUs');
  // The second press falls while the options are still being fetched, and is ignored.
  press('tpRateUs');
  await wait(1000);
  press('rating8');
  fireEvent.changeText(screen.getByTestId('comment-box-input'), 'More homes');
  press('ratingSubmit');
  await wait(3000);
  expect(app.toasts).toEqual(['Something went wrong.Please try again.']);
  // The back end recovers, and the form is submitted again without typing anything anew: the
  // rating and the comment must have survived the failure.
  isDown = false;
  press('ratingSubmit');
  await wait(3000);
  expect(screen.getByText('Your feedback has been submitted successfully')).toBeOnTheScreen();
  expect(screen.queryByTestId('ratingSubmit')).toBeNull();
  // Both tries are counted, the failed one too.
  expect(app.posted()).toHaveLength(2);
  expect(app.posted()[1]).toMatchObject({ rating: 8, feedback_type_id: 6, comment: 'More homes' });
  // Still only the toast of the failure: with the sheet open, thanks come in a modal.
  expect(app.toasts).toHaveLength(1);
});
