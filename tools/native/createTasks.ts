const nothing = (): undefined => undefined;

/** What a runtime does later, and what goes wrong there. A fault ends its task, not the process. */
export const createTasks = () => {
  const faults: string[] = [];
  const noteFault = (...told: unknown[]): void =>
    void faults.push(told.map((one) => (one as Error | undefined)?.stack ?? String(one)).join(' '));
  const later = (task: (...args: unknown[]) => void, delay = 0, ...args: unknown[]) =>
    setTimeout(() => {
      try {
        task(...args);
      } catch (error) {
        noteFault(error);
      }
    }, delay);
  return {
    faults,
    later,
    /** What every runtime offers, a phone's or a browser's. */
    globals: {
      console: { log: nothing, info: nothing, debug: nothing, warn: noteFault, error: noteFault },
      setTimeout: later,
      clearTimeout,
      setInterval,
      clearInterval,
      requestAnimationFrame: (task: (time: number) => void) => later(() => task(performance.now()), 16),
      cancelAnimationFrame: clearTimeout,
    },
  };
};
