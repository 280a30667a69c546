import { createContext, type ReactNode } from 'react';

/** Draws what the shell lays beside the brand, for who has no drawer. */
export const HomeMenu = createContext<(color: string) => ReactNode>(() => null);
