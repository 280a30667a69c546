type Step = () => void;

/** Steps that follow one another: each calls the next one when it is over. */
class StepQueue {
  queue: Step[] = [];

  push(step: unknown): void {
    if (typeof step === 'function') this.queue.push(step as Step);
  }

  setAnimationsFunctions(steps: unknown): void {
    if (Array.isArray(steps)) for (const step of steps) this.push(step);
  }

  executeNextAnimation(): void {
    this.queue.shift()?.();
  }

  /** Their page is gone. */
  drop(steps: readonly Step[]): void {
    this.queue = this.queue.filter((step) => !steps.includes(step));
  }
}

export const AnimationQueue = Object.seal(new StepQueue());
