import { useEffect, useEffectEvent, useState } from 'react';

/** What a page asks for once, for itself alone: another page that asks for the same changes nothing here. */
export const useAsked = <Value>(ask: () => Promise<Value>) => {
  const [value, setValue] = useState<Value>();
  const [hasFailed, setFailed] = useState(false);
  const load = (): Promise<void> => ask().then(setValue, () => setFailed(true));
  const begin = useEffectEvent(() => void load());
  useEffect(() => begin(), []);
  const tryAgain = (): void => {
    setFailed(false);
    void load();
  };
  return { value, setValue, failed: hasFailed && tryAgain };
};
