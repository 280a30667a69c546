import { act } from '@testing-library/react-native';
import { requestsUnderWay } from './network';

/** What is put off for longer, such as the end of a toast, a test brings about itself. In milliseconds. */
const SOON = 1000;
/** An animation that runs for longer is one that never ends. */
const LONGEST_ANIMATION = 500;
const PATIENCE = 4000;
const STEP = 10;

type Task = (...args: unknown[]) => void;

const { setTimeout: realTimeout, clearTimeout: realClear, requestAnimationFrame: askForFrame } = globalThis;
const realTimers = new Set<number>();
/** On a phone in a test a frame is a timer too. */
const frames = new Set<number>();

/** Real timers don't tell what they wait for, so they are watched. */
const watchTimers = (): void => {
  const watched = (task: Task, delay = 0, ...args: unknown[]): unknown => {
    const timer = realTimeout(() => {
      realTimers.delete(Number(timer));
      task(...args);
    }, delay);
    if (delay <= SOON) realTimers.add(Number(timer));
    return timer;
  };
  const clear = (timer: ReturnType<typeof setTimeout>): void => {
    realTimers.delete(Number(timer));
    realClear(timer);
  };
  const frame = (task: (time: number) => void): number => {
    const timer = askForFrame((time) => {
      frames.delete(Number(timer));
      task(time);
    });
    frames.add(Number(timer));
    return timer;
  };
  Object.assign(globalThis, { setTimeout: watched, clearTimeout: clear, requestAnimationFrame: frame });
};
watchTimers();

type FakeClock = { timers?: Record<string, { id: number; type: string; delay: number }> };
const fakeClock = (): FakeClock | undefined => (globalThis.setTimeout as { clock?: FakeClock }).clock;

/** The timers that are due soon. Intervals go on for ever. */
const dueSoon = (): number[] => {
  const clock = fakeClock();
  if (!clock) return [...realTimers];
  return Object.values(clock.timers ?? {})
    .filter(({ type, delay }) => type !== 'Interval' && !(delay > SOON))
    .map(({ id }) => id);
};

const pass = async (): Promise<void> => {
  if (fakeClock()) await jest.advanceTimersByTimeAsync(STEP);
  else await new Promise((resolve) => realTimeout(resolve, STEP));
};

/**
 * Waits until every request is answered, what was put off for up to a second has run, and the screen shows it. It works
 * with real and with fake timers, is told about requests by `answerRequests`, and doesn't wait for what never rests.
 */
export const settle = async (): Promise<void> => {
  let quietSteps = 0;
  for (let passed = 0; quietSteps < 2; passed += STEP) {
    await act(pass);
    const isBusy =
      requestsUnderWay() > 0 || dueSoon().some((id) => passed < LONGEST_ANIMATION || !frames.has(id));
    quietSteps = isBusy ? 0 : quietSteps + 1;
    if (passed < PATIENCE) continue;
    if (requestsUnderWay()) throw new Error('A request still has no answer');
    return;
  }
};
