import { createContext, use } from 'react';
import { ROLES, type Roles } from './roles';

/** `<DarkLook value>` turns everything in it that follows the roles dark. */
export const DarkLook = createContext(false);

/** The colours for where a component stands. */
export const useRoles = (): Readonly<Roles> => ROLES[use(DarkLook) ? 'dark' : 'light'];
