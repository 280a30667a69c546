/*
 * Tests the form field through what a user does and sees: typing, focus, blur and presses go in as
 * events, and the shown text, the alert, the parts around the text and the calls to the parent are
 * checked. `show` draws a field and returns the ways to reach it: its input, its control, the
 * parent's callback and a `change` that draws it again with other properties. Timers are faked, so
 * delayed work runs only when a test moves the time on.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, useState } from 'react';
import type { TextInputProps } from 'react-native';
import { StyleSheet, TextInput } from 'react-native';
import DeviceInfo from 'react-native-device-info';
import type { FieldControl } from './core/FieldControl';
import type { FormInputProps } from './FormInput';
import { FormInput } from './FormInput';

// The late parent and the returning keyboard below depend on this: their delays pass when the test
// says so, not while it waits.
beforeEach(() => {
  jest.useFakeTimers();
});

/**
 * Draws the field with the id `f` and the label 'Field', by which the queries find it and its
 * parts. What a test passes in `props` wins over these defaults.
 */
const show = (props: FormInputProps) => {
  const onChangeText = jest.fn();
  const ref = createRef<FieldControl>();
  // `more` is laid over the first `props`, not over the previous `change`: what an earlier change
  // set is gone unless it is given again.
  const drawn = (more: FormInputProps = {}) => (
    <FormInput
      ref={ref}
      resourceId="f"
      placeholder="Field"
      onChangeText={onChangeText}
      {...props}
      {...more}
    />
  );
  const { rerender } = render(drawn());
  // Read at each call, because the control exists only while the field is mounted. It throws, so
  // that a test doesn't go on with null.
  const field = (): FieldControl => {
    if (!ref.current) throw new Error('The field has no control');
    return ref.current;
  };
  // Looks the input up anew, so a check after a redraw sees its present properties.
  const box = () => screen.getByLabelText('Field');
  return { onChangeText, field, box, change: (more: FormInputProps) => rerender(drawn(more)) };
};

/**
 * The properties as the field hands them to the `TextInput` component, whereas `box()` finds the
 * host element by its label.
 */
const boxProps = () => screen.UNSAFE_getByType(TextInput).props as TextInputProps;
/**
 * The style is a nested list, so it is flattened before the height can be read.
 */
const height = () => StyleSheet.flatten(screen.getByTestId('f').props.style as object) as { height?: number };

test('a price is grouped and spelled out as it is typed', () => {
  const { box, onChangeText, change } = show({ type: 'price' });
  fireEvent.changeText(box(), '1500000');
  // Grouped the Indian way, the last three digits and then pairs: 1500000 becomes 15,00,000, which
  // is fifteen lakh.
  expect(box().props.value).toBe('15,00,000');
  expect(screen.getByTestId('f_in_word')).toHaveTextContent('Fifteen Lakh only');
  // One call, with the grouped text and not with the digits as typed.
  expect(onChangeText.mock.calls).toEqual([['15,00,000']]);

  change({ onlyPrice: true });
  expect(screen.queryByTestId('f_in_word')).toBeNull();
  // The sign is hidden from screen readers. Without `includeHiddenElements` the query would miss
  // it even if it were drawn, and the check would prove nothing.
  expect(screen.queryByText('₹', { includeHiddenElements: true })).toBeNull();
});

test('a wrong number is marked when the field is left, and not any more once it changes', () => {
  const { box } = show({ type: 'tel', errorText: 'Enter a phone number', isRentPayPhoneInput: true });
  fireEvent(box(), 'focus');
  // Ten digits, but with a 0 in front: the length alone doesn't make a number right.
  fireEvent.changeText(box(), '0123456789');
  fireEvent(box(), 'blur');
  // A native input reports the end of editing as well as the blur, so both are sent.
  fireEvent(box(), 'endEditing');
  expect(screen.getByRole('alert')).toHaveTextContent('Enter a phone number');
  // A screen reader also gets the error on the input itself, as its hint.
  expect(box().props.accessibilityHint).toBe('Enter a phone number');
  // The change takes the mark away and submitting checks again: 9123456789 passes, so no alert
  // comes back.
  fireEvent.changeText(box(), '9123456789');
  fireEvent(box(), 'submitEditing');
  expect(screen.queryByRole('alert')).toBeNull();
});

test('a phone number takes no digit too many, with its dial code or without', () => {
  const { box, change } = show({ type: 'tel', maxlength: 10 });
  fireEvent.changeText(box(), '+91 98765 43210');
  // A native limit of 10 would cut the pasted text to '+91 98765 ' before the dial code and the
  // blanks could be taken off.
  expect([box().props.value, boxProps().maxLength]).toEqual(['9876543210', undefined]);
  // Eleven digits without a dial code: the last one is dropped.
  fireEvent.changeText(box(), '98765432101');
  expect(box().props.value).toBe('9876543210');
  // One digit is then deleted from this number. The 12 characters left are more than `maxlength`,
  // but 0091 is the dial code and only 8 digits follow it, so nothing is cut.
  change({ value: '0091987654321' });
  fireEvent.changeText(box(), '009198765432');
  expect(box().props.value).toBe('009198765432');

  // The text has +1 while the selector still says +91. Choosing the country takes the code off the
  // text and leaves the ten digits.
  change({ value: '+14155550123' });
  fireEvent.press(screen.getByLabelText('Country code +91'));
  fireEvent.press(screen.getByText('United States'));
  expect(box().props.value).toBe('4155550123');
});

// Each pasted text is longer than its `maxlength`. Most are reshaped until they fit, but a price
// that is still too long is refused whole, since a shortened one would be another price: 12
// characters against a limit of 9 leave the field empty.
test.each<[FormInputProps, pasted: string, shown: string]>([
  [{ type: 'price', maxlength: 12 }, 'Rs. 10,00,00,000', '10,00,00,000'],
  [{ type: 'price', maxlength: 9 }, '10,00,00,000', ''],
  [{ type: 'cardExpiry', maxlength: 5 }, '12/2025', '12/25'],
  [{ type: 'tel', maxlength: 10 }, '09876543210', '9876543210'],
])('%j takes %p as %p', (props, pasted, shown) => {
  const { box } = show(props);
  // A native limit of 12 would leave 'Rs. 10,00,00' of the first paste, which reads as 1,00,000.
  expect(boxProps().maxLength).toBeUndefined();
  fireEvent.changeText(box(), pasted);
  expect(box().props.value).toBe(shown);
});

test.each<[string, FormInputProps['type'], (text: string) => string]>([
  ['as it is', 'generic', (text) => text],
  ['without its commas', 'price', (text) => text.replaceAll(',', '')],
])('a parent that hands the text back late, %s, ends where the typing did', (_how, type, keep) => {
  // The price row's parent drops the commas, so what it hands back for '1,234' is '1234' and
  // differs from the shown text.
  const Late = () => {
    const [value, setValue] = useState('');
    // The answer to '1234' comes at 100 ms, when the box has held '12345' since 50 ms. It must not
    // undo the later typing.
    const later = (text: string) => void setTimeout(() => setValue(keep(text)), 100);
    return <FormInput onChangeText={later} placeholder="Field" type={type} value={value} />;
  };
  render(<Late />);
  const box = () => screen.getByLabelText('Field');
  fireEvent.changeText(box(), '1234');
  act(() => jest.advanceTimersByTime(50));
  fireEvent.changeText(box(), '12345');
  act(() => jest.advanceTimersByTime(1000));
  // No timer is left, so the field and its parent have stopped answering each other.
  expect(jest.getTimerCount()).toBe(0);
  // Compared through `keep`, because the price box shows its text with commas.
  expect(keep(box().props.value as string)).toBe('12345');
});

test('the words of a price are whole', () => {
  // 77,77,777 makes a long text, and part of it would name another price. So its beginning, its
  // end and the absence of a line limit are checked.
  show({ type: 'price', value: '7777777' });
  const words = screen.getByTestId('f_in_word');
  expect(words).toHaveTextContent(/^Seventy Seven Lakh .* Seventy Seven only$/);
  expect(words.props.numberOfLines).toBeUndefined();
});

test('leaving a lenient field marks nothing, submitting it does', () => {
  // '1' is too short for a pin. `ignoreValidation` lets it pass on blur but not on submit, and as
  // no `errorText` is given, the alert says 'Error'.
  const { box } = show({ type: 'pin', ignoreValidation: true, value: '1' });
  fireEvent(box(), 'focus');
  fireEvent(box(), 'blur');
  expect(screen.queryByRole('alert')).toBeNull();
  fireEvent(box(), 'submitEditing');
  expect(screen.getByRole('alert')).toHaveTextContent('Error');
});

test('the parent hears of updates and of its own new values, but not of what it knows', () => {
  const { field, box, onChangeText, change } = show({ type: 'price', value: '100' });
  // `setValue` changes the text silently, while `updateValue` also tells the parent.
  act(() => field().setValue('200'));
  expect(box().props.value).toBe('200');
  expect(onChangeText).not.toHaveBeenCalled();
  act(() => field().updateValue('300'));
  // A new value from the parent is shaped like a typed one and reported in that shape: '4000'
  // comes back as '4,000'.
  change({ value: '4000' });
  expect(onChangeText.mock.calls).toEqual([['300'], ['4,000']]);
  expect(field().value).toBe('4,000');
  // Neither of these adds a call: the field already has '4,000', and `handleValuePropChange` is
  // off for the '5'.
  change({ value: '4,000' });
  change({ value: '5', handleValuePropChange: false });
  expect(onChangeText).toHaveBeenCalledTimes(2);
});

test('a blank at the start is dropped silently, a pasted text behind it is not', () => {
  const { box, onChangeText } = show({ trimInitialWhiteSpace: true });
  // Without its blank, ' ' leaves the field as empty as it was, so there is nothing to report. '
  // Baner' leaves 'Baner', which is.
  fireEvent.changeText(box(), ' ');
  expect(onChangeText).not.toHaveBeenCalled();
  fireEvent.changeText(box(), ' Baner');
  expect(onChangeText.mock.calls).toEqual([['Baner']]);
});

test('the cross clears a field in use, except a price', () => {
  const { box, field, onChangeText, change } = show({ value: 'Baner' });
  // Text alone doesn't bring the cross: the field must have the focus too.
  expect(screen.queryByLabelText('Clear')).toBeNull();
  fireEvent(box(), 'focus');
  change({ type: 'price' });
  expect(screen.queryByLabelText('Clear')).toBeNull();
  change({ type: 'generic' });
  // An error set from outside has to go with the text as well.
  act(() => field().showError('Nothing is let there'));
  fireEvent.press(screen.getByLabelText('Clear'));
  // A single call in all, so the changes of type reported nothing.
  expect([box().props.value, onChangeText.mock.calls]).toEqual(['', [['']]]);
  expect(screen.queryByRole('alert')).toBeNull();
});

test('a text is hidden for as long as it is a password', () => {
  const { box, change } = show({ type: 'password', value: 'Secret@1' });
  fireEvent.press(screen.getByText('Show'));
  // A redraw for another reason must not hide what the user chose to show.
  change({ errorText: 'Too short' });
  expect(boxProps().secureTextEntry).toBe(false);
  // Going to another type and back forgets that choice, so the password is hidden again.
  change({ type: 'otp' });
  change({ type: 'password' });
  expect(boxProps().secureTextEntry).toBe(true);
  change({ type: 'otp' });
  expect(boxProps().secureTextEntry).toBe(false);
  expect(box().props.value).toBe('Secret@1');
});

test('a suggestion takes the place of everything from the first "@" on', () => {
  const { box, onChangeText, change } = show({ type: 'mail', showSuggestion: true, value: 'asha' });
  // A mail field offers nothing before there is an '@'. The upi field below offers its endings for
  // a bare 'asha'.
  expect(screen.queryByTestId('f_suggestion_0')).toBeNull();
  fireEvent.changeText(box(), 'asha@x');
  fireEvent.press(screen.getByText('@gmail.com'));
  expect(onChangeText).toHaveBeenLastCalledWith('asha@gmail.com');
  change({ type: 'upi', value: 'asha' });
  fireEvent.press(screen.getByText('@okicici'));
  expect(onChangeText).toHaveBeenLastCalledWith('asha@okicici');
});

test('a bank code goes through its check', () => {
  const bank = { type: 'ifsc', value: 'HDFC0000123', address: 'HDFC Bank, Baner' } as const;
  const onRetry = jest.fn();
  const { change } = show({ ...bank, build: 'payee', status: 'pending', onRetry });
  expect(screen.getByTestId('f_loader')).toBeTruthy();
  // Taken while the check is pending, to compare with the height that has room for the bank's
  // address.
  const usual = height().height ?? 0;

  change({ status: 'error' });
  fireEvent.press(screen.getByText('Retry'));
  expect(onRetry).toHaveBeenCalled();
  expect(screen.getByRole('alert')).toBeTruthy();

  change({ status: 'success' });
  expect(screen.getByText('Verified')).toBeTruthy();
  expect(screen.getByTestId('f_detail')).toHaveTextContent('HDFC Bank, Baner');
  // The line with the address makes the field 16 higher.
  expect(height().height).toBe(usual + 16);

  // Says the same word as 'success' but leaves out the address.
  change({ status: 'verified' });
  expect(screen.getByText('Verified')).toBeTruthy();
  expect(screen.queryByTestId('f_detail')).toBeNull();
});

test('a chosen dial code is reported by its country, and the keyboard comes back', () => {
  const onCountryCodeChange = jest.fn();
  // '12345' is wrong under +91 and right under +1, so choosing the country alone has to remove the
  // alert and make the field valid.
  const { box, field } = show({ type: 'tel', value: '12345', onCountryCodeChange });
  fireEvent(box(), 'submitEditing');
  expect(screen.getByRole('alert')).toBeTruthy();
  fireEvent.press(screen.getByLabelText('Country code +91'));
  fireEvent.press(screen.getByText('United States'));
  expect(onCountryCodeChange).toHaveBeenCalledWith('us', '+1', 'United States');
  expect([field().countryCode, field().isValid, screen.queryByRole('alert')]).toEqual(['us', true, null]);
  const { focus } = screen.UNSAFE_getByType(TextInput).instance as { focus: () => void };
  // The focus waits for a timer: it is not asked for at the moment of the choice, and exactly once
  // after it.
  expect(focus).not.toHaveBeenCalled();
  act(() => jest.runAllTimers());
  expect(focus).toHaveBeenCalledTimes(1);
});

test.each<[string, FormInputProps, TextInputProps['keyboardType']]>([
  ['x', { type: 'tel' }, 'phone-pad'],
  ['x', { type: 'cardExpiry' }, 'number-pad'],
  ['x', { type: 'ifsc', autoCapitalize: 'characters' }, undefined],
  ['x', { type: 'tel', keyboardType: 'numeric' }, 'numeric'],
  ['Redmi', { type: 'tel', keyboardType: 'numeric' }, 'default'],
])('on a phone by %s, %j opens the keyboard %s', (brand, props, keyboard) => {
  // Set before the field is drawn, so that it finds this brand when it picks the keyboard. The
  // caller's 'numeric' wins over the type's 'phone-pad', except on the brand of the last row.
  jest.spyOn(DeviceInfo, 'getBrand').mockReturnValue(brand);
  show(props);
  expect(boxProps().keyboardType).toBe(keyboard);
});
