import type { StartupRequests } from '../../shared/StartupRequests';
import { resetCategoryModal } from './POCActions';

export const payrentAtStart: StartupRequests = [resetCategoryModal];
