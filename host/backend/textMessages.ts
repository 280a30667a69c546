import type { State } from './state';

const createSent = (): string[] => [];

/** What the services have sent to the phone as text messages, oldest first. */
export const textMessagesOf = (state: State): string[] => state.own(createSent);

export const sendTextMessage = (state: State, text: string): void => {
  textMessagesOf(state).push(text);
};
