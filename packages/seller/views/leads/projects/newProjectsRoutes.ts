/**
 * Declares the projects route, which is opened without parameters.
 */
export interface NewProjectsRoutes {
  projects: undefined;
}
