import { useState } from 'react';
import { configureLayoutAnimation } from '@tavreno/common/platform/configureLayoutAnimation';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';

interface ToggleListOptions {
  /** Hears whether the whole list shows from now on. */
  onToggleShowAllData?: (isWhole: boolean) => void;
}

/** The beginning of a list until somebody wants to see all of it. Without a limit it is never cut. */
export const useToggleList = <Item>(
  list: readonly Item[] = [],
  limit?: number | null,
  { onToggleShowAllData = EMPTY_STATE.METHOD }: ToggleListOptions = {},
): readonly [shown: readonly Item[], isWhole: boolean, toggle: () => void] => {
  const [isWhole, setWhole] = useState(false);
  const toggle = (): void => {
    onToggleShowAllData(!isWhole);
    configureLayoutAnimation();
    setWhole(!isWhole);
  };
  return [isWhole ? list : list.slice(0, limit ?? undefined), isWhole, toggle];
};
