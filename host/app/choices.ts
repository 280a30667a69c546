import { messageOf } from './messageOf';
import { createStore } from './store';

/** All that a person chooses at the page. Each is a query parameter of the same name. */
export interface Choices {
  /** The root that the phone opens; empty for its home screen. */
  root: string;
  /** Initial properties as JSON. */
  props: string;
  os: 'android' | 'ios';
  /** Width and height in points: "360x640". */
  size: string;
  /** Who is logged in: a person's id, or "nobody". Empty leaves it as it is stored. */
  user: string;
  /** A link that the phone is asked to open. */
  link: string;
  /** Remote configuration as JSON: a record of values for each bundle key. */
  config: string;
  /** What goes wrong at the back end, and for which part of an address. Empty leaves the server as it is. */
  trouble: string;
  path: string;
  /** What the SDKs and the back end's features let a person decide. */
  [own: string]: string;
}

export const DEFAULTS: Choices = {
  root: '',
  props: '',
  os: 'android',
  size: '360x640',
  user: '',
  link: '',
  config: '',
  trouble: '',
  path: '',
};

export const readChoices = (query: string): Choices => {
  const given = Object.fromEntries(new URLSearchParams(query));
  const choices = { ...DEFAULTS, ...given };
  return {
    ...choices,
    os: choices.os === 'ios' ? 'ios' : 'android',
    size: /^\d{2,4}x\d{2,4}$/.test(choices.size) ? choices.size : DEFAULTS.size,
  };
};

export const writeChoices = (choices: Choices): string => {
  const chosen = Object.entries(choices).filter(([name, value]) => value !== (DEFAULTS[name] ?? ''));
  return chosen.length ? `?${new URLSearchParams(chosen)}` : '';
};

export const choices = createStore<Choices>(DEFAULTS);

export const choose = (change: Partial<Choices>): void => {
  choices.set({ ...choices.get(), ...change } as Choices);
  window.history.replaceState(null, '', window.location.pathname + writeChoices(choices.get()));
};

/** A record from a text that a person typed, or a message that tells what is wrong with it. */
export const parseRecord = (text: string): { value: Record<string, unknown> } | { mistake: string } => {
  if (!text.trim()) return { value: {} };
  try {
    const value: unknown = JSON.parse(text);
    if (value && typeof value === 'object' && !Array.isArray(value))
      return { value: value as Record<string, unknown> };
    return { mistake: 'Write a record: { "name": "value" }' };
  } catch (error) {
    return { mistake: messageOf(error) };
  }
};
