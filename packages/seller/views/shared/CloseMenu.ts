import { createContext } from 'react';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';

/** Whoever chooses something in an open menu closes it. */
export const CloseMenu = createContext<() => void>(EMPTY_STATE.METHOD);
