export interface RequirementRoutes {
  /** What home somebody looks for, and how to call them. */
  REQUIRMENT_GATHERING_1_SCREEN: undefined;
}
