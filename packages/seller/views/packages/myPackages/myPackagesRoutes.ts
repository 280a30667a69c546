/**
 * Names the page's one route, which takes no parameters.
 */
export interface MyPackagesRoutes {
  MY_PACKAGES_SCREEN: undefined;
}
