export interface ShellRoutes {
  /** The tabs. Who opens it may name one as its `screen`. */
  sellerHome: { screen?: string; params?: object; source?: string } | undefined;
}
