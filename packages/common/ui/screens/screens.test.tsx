/*
 * Renders screens and an error boundary and checks what a reader would see of each state: failure,
 * loading, content, an own way back, and a broken part beside a sound one.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderWith } from 'test-kit';
import { pressBack } from '../../platform/backButton.web';
import { ErrorBoundary } from './ErrorBoundary';
import { Screen } from './Screen';

jest.mock('../../platform/backButton', () => jest.requireActual('../../platform/backButton.web'));

test('a screen shows what it has: nothing yet, a failure that can be tried again, or its content', () => {
  const tryAgain = jest.fn();
  // `state` is spread after the fixed props, so each case adds just the props it is about.
  const parts = (state: object) => (
    <Screen footer={<Text>Pay</Text>} title="Rent" {...state}>
      <Text>Rent of May</Text>
    </Screen>
  );
  // Both are given on purpose: `failed` is looked at before `loading`, so the notice wins over the
  // spinner. The footer is left out in either state.
  renderWith(undefined, parts({ loading: true, failed: tryAgain }));
  fireEvent.press(screen.getByText('Try again'));
  expect(tryAgain).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Rent of May')).toBeNull();
  expect(screen.queryByText('Pay')).toBeNull();

  // `screen` follows the latest render, so these queries no longer see the failure above.
  renderWith(undefined, parts({ loading: <Text>Grey places</Text>, failed: false }));
  expect(screen.getByText('Grey places')).toBeTruthy();
  expect(screen.queryByText('Rent of May')).toBeNull();

  renderWith(undefined, parts({ loading: false }));
  for (const text of ['Rent', 'Rent of May', 'Pay']) expect(screen.getByText(text)).toBeTruthy();
});

test('a way out of its own answers the arrow and the phone’s back button', () => {
  const onBack = jest.fn();
  const { navigation } = renderWith(undefined, <Screen onBack={onBack} title="Rent" />);
  fireEvent.press(screen.getByLabelText('Back'));
  pressBack();
  expect(onBack).toHaveBeenCalledTimes(2);
  // Nothing was popped: `onBack` replaced the usual step back instead of running beside it.
  expect(navigation.canGoBack()).toBe(true);
});

test('a section that breaks leaves the ones beside it', () => {
  // React logs an error even when a boundary catches it, which would clutter the test output.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  // Read at each render, so clearing it before the press lets the retry succeed.
  let isBroken = true;
  const Offers = () => {
    if (isBroken) throw new Error('no offers');
    return <Text>Offers</Text>;
  };
  render(
    <>
      <ErrorBoundary name="Offers">
        <Offers />
      </ErrorBoundary>
      <Text>Beside it</Text>
    </>,
  );
  expect(screen.getByText('Beside it')).toBeTruthy();
  isBroken = false;
  fireEvent.press(screen.getByText('Try again'));
  expect(screen.getByText('Offers')).toBeTruthy();
});
