import { isDevQAEnabled } from '../../platform/buildConfig';

/** Rows of a navigator that a release build doesn't have, so that nothing can lead to them. */
export const testersOnly = <Rows extends object>(rows: Rows): Rows =>
  isDevQAEnabled() ? rows : ({} as Rows);
