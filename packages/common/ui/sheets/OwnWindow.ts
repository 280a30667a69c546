import { createContext } from 'react';

/** True for the sheet that is all of a window. What it holds stands in the sheet's page. */
export const OwnWindow = createContext(false);
