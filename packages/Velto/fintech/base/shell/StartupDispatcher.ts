/*
 * Binds the common startup dispatcher to the suite's own `STARTUP`.
 */
import { createStartupDispatcher } from '@tavreno/common/domain/shell/createStartupDispatcher';
import { STARTUP } from '../startup';

export const StartupDispatcher = createStartupDispatcher(STARTUP);
