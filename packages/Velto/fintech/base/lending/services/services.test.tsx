/*
 * Checks three parts of the lending services through what a person sees or what leaves the app:
 * the stack of step cards, the list of questions, and the wrapper that signs a tenant up for
 * WhatsApp messages. The stack runs on fake timers with the keyboard hook mocked, since the
 * keyboard decides what going back does. The other two run against an app from `startPayRent`, and
 * are judged by the calls to `trackEvent` or by the actions that reach a small epic.
 */
import { createRef } from 'react';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { of } from 'rxjs';
import { useIsKeyboardVisible } from '@tavreno/common/ui/screens/useIsKeyboardVisible';
import { renderWith, settle } from 'test-kit';
import { VeltoActions, type TenantDetails } from '../../landing/VeltoActions';
import { startPayRent } from '../../payrent/testKit/startPayRent';
import { trackEvent } from '../../shared/analytics';
import { ServiceFaqList } from './ServiceFaqList';
import { StepCardStack, type StepCardStackHandle } from './StepCardStack';
import { withWhatsAppOptIn, type WithWhatsAppOptIn } from './withWhatsAppOptIn';

// Jest lifts this call above the imports, so the stack gets the mocked hook too. The default is a
// hidden keyboard.
jest.mock('@tavreno/common/ui/screens/useIsKeyboardVisible', () => ({
  useIsKeyboardVisible: jest.fn(() => false),
}));
// Only `trackEvent` is replaced. The module's other exports stay real, so code that imports them
// still works.
jest.mock('../../shared/analytics', () => ({
  ...jest.requireActual<object>('../../shared/analytics'),
  trackEvent: jest.fn(),
}));

const typeKeyboard = (isVisible: boolean) => jest.mocked(useIsKeyboardVisible).mockReturnValue(isVisible);
/**
 * The async variant lets promises settle between timers, and `act` applies the state updates that
 * follow. Without it the next press could meet cards that still move.
 */
const wait = () => act(() => jest.advanceTimersByTimeAsync(600));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  // `clearAllMocks` forgets calls but keeps return values, so a keyboard shown by one test would
  // otherwise still be there in the next.
  typeKeyboard(false);
});

/**
 * Renders three cards that all hold valid data, so validity never holds a step back. The stack is
 * driven through its ref, as its cards here are plain text without buttons.
 */
const openStack = async () => {
  const stack = createRef<StepCardStackHandle>();
  const openExitModal = jest.fn();
  renderWith(
    undefined,
    <StepCardStack
      ref={stack}
      cardList={['a', 'b', 'c']}
      changeTitlePosition={() => {}}
      initialCardHtFromTop={326}
      isCardDataValid={[true, true, true]}
      openExitModal={openExitModal}
      renderBackground={() => null}
      renderCardContent={(index) => <Text>{`step ${index}`}</Text>}
      safeAreaHeight={24}
      serviceReducer={{}}
      trackingData={{ category: '', eventLabel: {} }}
    />,
  );
  await settle();
  const press = async (what: 'onLoginFinish' | 'onBack') => {
    // `void` drops what the handle returns, so `act` gets a synchronous callback. The waiting is
    // left to `wait`.
    act(() => void stack.current?.[what]());
    await wait();
  };
  return { press, openExitModal };
};

test('steps go on without a keyboard, and back then asks whether to leave', async () => {
  const { press, openExitModal } = await openStack();
  await press('onLoginFinish');
  await press('onLoginFinish');
  // Two calls lead from step 0 to step 2, the last of the three cards. This third one must not go
  // past it.
  await press('onLoginFinish');
  expect(screen.getByText('step 2')).toBeOnTheScreen();
  await press('onBack');
  expect(openExitModal).toHaveBeenCalledTimes(1);
  expect(screen.getByText('step 2')).toBeOnTheScreen();
});

test('while somebody types, back leads to the step before, and nowhere from the first', async () => {
  typeKeyboard(true);
  const { press, openExitModal } = await openStack();
  await press('onLoginFinish');
  await press('onBack');
  expect(screen.getByText('step 0')).toBeOnTheScreen();
  // The first back went from step 1 to step 0. This one finds no step before, and must neither
  // move nor open the exit modal.
  await press('onBack');
  expect(screen.getByText('step 0')).toBeOnTheScreen();
  expect(openExitModal).not.toHaveBeenCalled();
});

test('an answer that opens and closes is told to analytics', async () => {
  const app = await startPayRent({ epics: [] });
  renderWith(app, <ServiceFaqList data={[{ id: 1, question: 'Why?', answer: 'So.' }]} source="loans" />);
  fireEvent.press(screen.getByText('Why?'));
  // The same press closes what the first opened, so exactly two events are expected, in that
  // order.
  fireEvent.press(screen.getByText('Why?'));
  expect(jest.mocked(trackEvent).mock.calls).toEqual([
    ['loans', 'faq_expanded', { question: 'Why?' }],
    ['loans', 'faq_collapsed', { question: 'Why?' }],
  ]);
});

test.each<[string, TenantDetails | undefined, boolean]>([
  ['gets messages on WhatsApp', { optWhatsapp: true }, false],
  ['gets none', { optWhatsapp: false }, true],
  ['is unknown', undefined, true],
])('a tenant who %s', async (_who, details, isSignedUp) => {
  const signUps: unknown[] = [];
  const app = await startPayRent({
    epics: [
      (actions) => {
        // The subscription is made when the epic starts, before the screen is rendered, so no
        // action of the press is missed.
        actions.subscribe((action) => {
          // The callback is answered within the dispatch itself, which is why the test needs no
          // waiting before it looks at `signUps`.
          if (VeltoActions.fetchTenantDetails.match(action)) action.payload?.cb?.(details);
          if (VeltoActions.updateWhatsAppStatusReq.match(action)) signUps.push(action.payload);
        });
        // An epic must return a stream. This one completes without emitting, so it puts no actions
        // of its own into the store.
        return of();
      },
    ],
  });
  const Screen = withWhatsAppOptIn(({ enableWhatsAppOptIn }: WithWhatsAppOptIn) => (
    <Text onPress={enableWhatsAppOptIn}>Yes</Text>
  ));
  renderWith(app, <Screen />);
  fireEvent.press(screen.getByText('Yes'));
  expect(signUps).toEqual(isSignedUp ? [{ status: true }] : []);
});
