import type { Sdk } from '../Sdk';

const setString = (text: string): void => {
  // A page that isn't in front may not write there.
  void navigator.clipboard?.writeText(text).catch(() => undefined);
};

/** The phone's clipboard is that of the computer. */
export const clipboard: Sdk = { modules: () => ({ Clipboard: { setString } }) };
