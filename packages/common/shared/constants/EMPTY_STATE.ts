import { buildConfig } from '../../platform/buildConfig';

/** Shared defaults for missing values. The collections are single instances: read them, never fill them. */
export const EMPTY_STATE = Object.freeze({
  METHOD: (..._anything: unknown[]): void => {},
  STRING: '',
  ARRAY: Object.freeze([]) as readonly never[],
  OBJECT: Object.freeze({}) as Readonly<Record<string, never>>,
  NUMBER: 0,
  DATE: Date.now(),
  PDF: buildConfig.SAMPLE_PDF_URL,
  IMG_URL: '',
  SET: new Set<never>() as ReadonlySet<never>,
});
