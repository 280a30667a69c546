import { setImmediate as nextTask } from 'node:timers/promises';

export const PATIENCE = 15_000;

export interface Runtime {
  open(root: string, initialProps: object): () => string;
}

/** Opens a root, and answers with what it shows once its first screen is there, or nothing more is to be expected. */
export const openRoot = async (runtime: Runtime, root: string, text = ''): Promise<string> => {
  const look = runtime.open(root, {});
  const end = Date.now() + PATIENCE;
  while (!(look() && look().includes(text)) && Date.now() < end) await nextTask();
  return look();
};
