import { createContext } from 'react';

const UPI_HANDLES = ['ybl', 'paytm', 'icici', 'upi', 'okhdfcbank', 'okicici', 'apl'];
const MAIL_DOMAINS = ['gmail.com', 'yahoo.com', 'outlook.com', 'hotmail.com', 'rediffmail.com', 'icloud.com'];

/** Items may be written with or without their "@". */
export interface SuggestionSource {
  upiHandles: readonly string[];
  /** Which of the items fit the typed text. */
  getFilteredData: (text: string, items: readonly string[]) => readonly string[];
}

const withoutAt = (item: string): string => item.replace(/^@/, '');

/** Those that go on from what stands after the "@". */
export const getFilteredData = (text: string, items: readonly string[]): readonly string[] => {
  const at = text.indexOf('@');
  const begun = at < 0 ? '' : text.slice(at + 1).toLowerCase();
  return items.filter((item) => withoutAt(item).startsWith(begun) && withoutAt(item) !== begun);
};

/** A bundle that knows better handles gives its own. */
export const SuggestionSourceContext = createContext<SuggestionSource>({
  upiHandles: UPI_HANDLES,
  getFilteredData,
});

const isUpi = (type: string | undefined): boolean => type === 'upi' || type === 'upiAndMobile';

/** What a field may offer to complete its text with, each beginning with "@". */
export const suggestionsFor = (
  type: string | undefined,
  text: string,
  source?: SuggestionSource,
): string[] => {
  const items = isUpi(type) ? (source?.upiHandles ?? UPI_HANDLES) : MAIL_DOMAINS;
  const fitting = source ? source.getFilteredData(text, items) : items;
  return fitting.map((item) => `@${withoutAt(item)}`);
};

/** Puts the item in place of everything from the first "@" on. */
export const completeText = (text: string, item: string): string => text.split('@', 1)[0] + item;
