/*
 * Makes one queue when the module is first loaded, shared by its importers.
 */
import { createActionQueue } from '@tavreno/common/frame/state/createActionQueue';

export const PendingActionQueue = createActionQueue();
