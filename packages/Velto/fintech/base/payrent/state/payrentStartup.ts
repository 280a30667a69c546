/*
 * Names resetCategoryModal, uncalled, as the only request at the start.
 */
import type { StartupRequests } from '@tavreno/common/domain/shell/StartupRequests';
import { resetCategoryModal } from './POCActions';

export const payrentAtStart: StartupRequests = [resetCategoryModal];
