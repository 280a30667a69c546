/*
 * Ties the projects route to NewProjectsPage, which is handed over when getComponent is called.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { NewProjectsPage } from './NewProjectsPage';
import type { NewProjectsRoutes } from './newProjectsRoutes';

export const newProjectsScreens: ScreenRows<NewProjectsRoutes> = {
  projects: { getComponent: () => NewProjectsPage },
};
