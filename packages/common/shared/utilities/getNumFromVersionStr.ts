/**
 * The digits of a version as one number: "1.2.3" gives 123.
 * It tells versions apart but doesn't order them: 1.10.0 gives 1100 and 2.0.0 only 200.
 */
export const getNumFromVersionStr = (version: unknown = ''): number =>
  typeof version === 'string' ? Number.parseInt(version.replaceAll('.', ''), 10) : 0;
