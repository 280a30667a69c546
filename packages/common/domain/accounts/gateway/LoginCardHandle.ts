/** How the owner of a card that takes a code, or a password, tells what came of it. */
export interface LoginCardHandle {
  /** It was right: the card shows its tick, and says when that is over. */
  showCorrectOtpTick: () => void;
  showWrongOtpError: (message?: string) => void;
  /** No code is on its way: another one may be asked for at once. */
  allowResend?: () => void;
}
