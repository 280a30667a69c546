export interface OwnPageRoutes {
  /** `type`: the service. A link doesn’t tell whether the listing is commercial. */
  propDetails: { id: number; type: string; isCommercial?: boolean };
  /** `type`: NEW_PROJECT or COMMERCIAL_NEW_PROJECTS. */
  projectDetails: { id: number; type: string };
}
