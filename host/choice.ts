/**
 * Something that a person at the host's page decides: whether a payment goes through, what a check finds. Its name is a
 * query parameter of the page too, so a journey opens with it: `open({ root: 'veltoRegistry', payment: 'declined' })`.
 */
export interface Choice {
  title: string;
  /** Each value with its words. The empty one is what usually happens. */
  options: { '': string } & Record<string, string>;
}

/** By name, which no other choice may have. */
export type ChoiceTable = Record<string, Choice>;
