/** Rejects when the task takes longer, in milliseconds. */
export const inTime = async <Value>(task: Promise<Value>, patience: number): Promise<Value> => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(new Error('The chat doesn’t answer')), patience);
  });
  try {
    // A late task isn't cancelled: it runs on and its outcome is ignored, so whatever it changes
    // may still happen afterwards.
    return await Promise.race([task, late]);
  } finally {
    clearTimeout(timer);
  }
};
