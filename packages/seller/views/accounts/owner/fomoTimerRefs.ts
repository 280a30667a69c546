/** What other screens can do to the countdown of an offer. */
export interface FomoTimerHandle {
  /** Begins, or goes on where it stopped. */
  startTimer(): void;
  pauseTimer(): void;
  /** Ends it at once. */
  completeTimer(): void;
  isCounterRunning(): boolean;
  /** Grey in place of the time, or the time again. */
  toggleLoader(): void;
}

const preLoginTimer: { current: FomoTimerHandle | null } = { current: null };

/** That of the landing page, for who takes over from it. */
export const getPreLoginFomoTimerRef = (): { current: FomoTimerHandle | null } => preLoginTimer;
