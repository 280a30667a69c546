import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, useState } from 'react';
import { DeviceEventEmitter, NativeModules, Platform } from 'react-native';
import type { ControlledFieldProps } from './AnimatedInputField';
import type { FieldControl } from './core/FieldControl';
import { SuggestionSourceContext } from './core/suggestions';
import { GenericTextInput } from './GenericTextInput';
import { LoginInputBox } from './login/LoginInputBox';
import { OtpAutoReadInput } from './OtpAutoReadInput';
import { PocTextInputV2 } from './PocTextInputV2';

// Its icons come as modules that these tests can't load.
jest.mock('./login/LoginIcon', () => ({ LoginIcon: () => null }));

// Fake clocks must be in place before a field is drawn, or a timer that it starts would run in
// real time, out of reach of `advanceTimersByTime`.
beforeEach(() => {
  jest.useFakeTimers();
});

/**
 * Looks the box up anew at every call, so that `props` are those of the latest drawing.
 */
const box = () => screen.getByLabelText('Field');

describe('GenericTextInput', () => {
  test('tells of a focus a second later, unless it is gone by then', () => {
    const onFocus = jest.fn();
    const { unmount } = render(<GenericTextInput placeholder="Field" onFocus={onFocus} />);
    fireEvent(box(), 'focus');
    act(() => jest.advanceTimersByTime(999));
    expect(onFocus).not.toHaveBeenCalled();
    act(() => jest.advanceTimersByTime(1));
    expect(onFocus).toHaveBeenCalledTimes(1);
    // The second focus is followed by an unmount within its second. Running every timer that is
    // left must not raise the count, so the field has to drop its timer when it goes.
    fireEvent(box(), 'focus');
    unmount();
    jest.runAllTimers();
    expect(onFocus).toHaveBeenCalledTimes(1);
  });

  test("an error that the parent shows outlives the field's own judgement", () => {
    const ref = createRef<FieldControl>();
    // Reads `ref.current` when editing ends, since the ref is still empty while this line runs.
    // The blur and the timers come after the parent's error and must not replace it.
    const refuse = () => ref.current?.showError('This card has expired');
    render(<GenericTextInput ref={ref} placeholder="Field" value="4111" onEndEditing={refuse} />);
    fireEvent(box(), 'focus');
    fireEvent(box(), 'endEditing');
    fireEvent(box(), 'blur');
    act(() => jest.runAllTimers());
    expect(screen.getByRole('alert')).toHaveTextContent('This card has expired');
  });
});

describe('PocTextInputV2', () => {
  // Plays the parent of a controlled field. The test's `onChangeText` hears the raw text, while
  // `keep` decides what is stored and handed back as `value`. The spread stands first, so that the
  // form's own `value` and `onChangeText` win over those in `props`.
  const Form = ({ start, keep = (text) => text, ...props }: ControlledFieldProps & FormProps) => {
    const [value, setValue] = useState(start);
    return (
      <PocTextInputV2
        {...props}
        placeholder="Field"
        value={value}
        onChangeText={(text) => {
          props.onChangeText?.(text);
          setValue(keep(text));
        }}
      />
    );
  };
  interface FormProps {
    start: string;
    keep?: (text: string) => string;
  }

  test('reports a number with its dial code, and shows it without', () => {
    const onChangeText = jest.fn();
    // The start holds nine digits after +91. The tenth is taken and reported as +919876543210; the
    // eleventh is neither shown nor reported, which is why just two calls are expected at the end.
    render(<Form type="tel" start="+91987654321" restrictInfiniteNumber onChangeText={onChangeText} />);
    expect(box().props.value).toBe('987654321');
    fireEvent.changeText(box(), '9876543210');
    fireEvent.changeText(box(), '98765432101');
    expect(box().props.value).toBe('9876543210');
    fireEvent(box(), 'submitEditing');
    expect(screen.queryByRole('alert')).toBeNull();

    // Another country keeps the ten digits but changes what the parent gets, so the field reports
    // again: +91 becomes +61 before the same number.
    fireEvent.press(screen.getByLabelText('Country code +91'));
    fireEvent.press(screen.getByText('Australia'));
    expect(box().props.value).toBe('9876543210');
    expect(onChangeText.mock.calls).toEqual([['+919876543210'], ['+619876543210']]);
  });

  test('shows what the parent keeps', () => {
    render(<Form start="ABC" keep={(text) => text.slice(0, 4).toUpperCase()} />);
    fireEvent.changeText(box(), 'ABCde');
    expect(box().props.value).toBe('ABCD');
    // "ABCDe" is cut and raised to "ABCD", which the parent holds already. Its state doesn't
    // change, yet the box must still let go of the extra letter.
    fireEvent.changeText(box(), 'ABCDe');
    expect(box().props.value).toBe('ABCD');
  });

  test("offers the bundle's own handles, each with one @", () => {
    // One handle has its @ and the other lacks it; both must be offered with exactly one. The
    // filter lets all items through, so that the test doesn't hang on any matching.
    const source = {
      upiHandles: ['@one', 'two'],
      getFilteredData: (_: string, items: readonly string[]) => items,
    };
    render(
      <SuggestionSourceContext value={source}>
        <Form type="upi" start="asha" showSuggestion />
      </SuggestionSourceContext>,
    );
    expect(screen.getByText('@one')).toBeTruthy();
    fireEvent.press(screen.getByText('@two'));
    expect(box().props.value).toBe('asha@two');
  });
});

describe('OtpAutoReadInput', () => {
  const startSMSListener = jest.fn();
  // Emits inside `act`, so that the state changes a message causes are drawn before the next line
  // looks.
  const receive = (message: string) =>
    act(() => DeviceEventEmitter.emit('com.RNSmsRetriever:otpReceived', { message }));

  // Runs before each test because one of them deletes the module, and `restoreAllMocks` brings
  // back the replaced `OS` but not a plain assignment to `NativeModules`.
  beforeEach(() => {
    jest.replaceProperty(Platform, 'OS', 'android');
    NativeModules.SMSRetrieverModule = { startSMSListener };
  });
  afterEach(() => jest.restoreAllMocks());

  test('fills itself from the message, and says so before the change', () => {
    const told: unknown[] = [];
    const { unmount } = render(
      <OtpAutoReadInput
        placeholder="Field"
        onAutoReadComplete={(otp) => told.push(['read', otp])}
        onChangeText={(text) => told.push(text)}
      />,
    );
    // All three messages carry 482913, but as the second, fourth and third word; just the last of
    // them is read. The typed "1" then reports a change without a reading.
    receive('Code 482913');
    receive('Your code is 482913');
    receive('Your code 482913 is');
    fireEvent.changeText(box(), '1');
    expect(told).toEqual([['read', '482913'], '482913', '1']);
    unmount();
    // A message after the unmount adds nothing to the three entries, so the field must have given
    // up its subscription.
    receive('Your code 111111 is');
    expect(told).toHaveLength(3);
  });

  test('listens again for a code that is sent again', () => {
    const resendOtp = jest.fn();
    startSMSListener.mockClear();
    render(<OtpAutoReadInput placeholder="Field" showResendOtp resendOtp={resendOtp} />);
    fireEvent.press(screen.getByText('Resend'));
    // The listener starts once at mounting and once more for the resend, hence two. The mock is
    // cleared before the drawing because earlier tests share it.
    expect([startSMSListener.mock.calls.length, resendOtp.mock.calls.length]).toEqual([2, 1]);
    receive('Your code 482913 is');
    expect(box().props.value).toBe('482913');
  });

  test('a phone that can’t read messages leaves the typing', async () => {
    delete NativeModules.SMSRetrieverModule;
    const onErrorOccured = jest.fn();
    render(<OtpAutoReadInput placeholder="Field" onErrorOccured={onErrorOccured} />);
    // Lets waiting promise callbacks run, so that a failure told asynchronously has arrived before
    // the count is taken.
    await act(async () => {});
    expect(onErrorOccured).toHaveBeenCalledTimes(1);
    fireEvent.changeText(box(), '482913');
    expect(box().props.value).toBe('482913');
  });
});

describe('LoginInputBox', () => {
  test.each([
    ['tel', '98765', 'Please enter valid phone number'],
    ['otp', '12', 'Invalid OTP'],
    ['password', 'Secretly!', 'Enter a valid password'],
  ] as const)('a wrong %s is named', (type, value, error) => {
    render(<LoginInputBox placeholder="Field" type={type} value={value} />);
    fireEvent(box(), 'submitEditing');
    expect(screen.getByRole('alert')).toHaveTextContent(error);
  });

  test('offers its controls beside a text only', () => {
    render(<LoginInputBox placeholder="Field" type="password" showEyeForSecureEntry showRenderCross />);
    expect(screen.queryByLabelText('Clear')).toBeNull();
    // No `value` is passed here, so the field keeps the typed text itself; both controls appear
    // once there is some.
    fireEvent.changeText(box(), 'secret');
    fireEvent.press(screen.getByLabelText('Show password'));
    expect(box().props.secureTextEntry).toBe(false);
    fireEvent.press(screen.getByLabelText('Clear'));
    expect(box().props.value).toBe('');
  });

  test('a dial code comes from a list over the login', () => {
    render(<LoginInputBox placeholder="Field" type="tel" countryCodeVisible value="98765" />);
    fireEvent.press(screen.getByLabelText('Country code +91'));
    fireEvent.press(screen.getByText('Singapore'));
    expect(screen.getByLabelText('Country code +65')).toBeTruthy();
    // The country's name stands in the list alone, so its absence shows that choosing has closed
    // the list.
    expect(screen.queryByText('Singapore')).toBeNull();
  });
});
