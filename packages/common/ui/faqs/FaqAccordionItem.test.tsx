/*
 * Checks how a question unfolds by press and by search, how found words are marked, and that an
 * address in an answer can be opened.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { FaqAccordionItem } from './FaqAccordionItem';

const press = (id: string): void => fireEvent.press(screen.getByTestId(id));

test('a search opens the answers and marks what it found', () => {
  const trackEvent = jest.fn();
  const item = { qus: '', question: 'What is the fee (in %)?', answer: 'A small FEE.' };
  const draw = (searchWords: string) => (
    <FaqAccordionItem item={item} searchWords={searchWords} trackEvent={trackEvent} />
  );
  const { rerender } = render(draw(''));
  // A function, so that each call looks at the current screen.
  const isOpen = () => screen.queryByText('A small FEE.') !== null;
  expect(isOpen()).toBe(false);
  press('faq_0');
  expect(isOpen()).toBe(true);
  expect(trackEvent).toHaveBeenCalledWith(false, { question: item.question });

  // An unclosed bracket would break a regular expression, so this shows that words are searched
  // for as plain text.
  rerender(draw('(in'));
  expect(screen.getByText('(in')).toBeOnTheScreen();
  // Closes the answer during a search; the next search has to open it again.
  press('faq_0_expanded');
  rerender(draw('fee'));
  // One match in the question and one in the answer, each in its own case.
  expect(['fee', 'FEE'].map((word) => screen.getAllByText(word).length)).toEqual([1, 1]);
  rerender(draw(''));
  expect(isOpen()).toBe(false);
});

test('an address in an answer opens its page', () => {
  const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const item = {
    question: 'Where are the terms?',
    answer: 'Here (https://example.com/terms?of=1). Please read!',
  };
  render(<FaqAccordionItem item={item} />);
  press('faq_0');
  fireEvent.press(screen.getByRole('link'));
  // The closing bracket and full stop after the address are left out.
  expect(opened.mock.calls).toEqual([['https://example.com/terms?of=1']]);
});
