/** A run that the crash reporting measures, until its end. */
export interface MeasuredRun {
  setAttribute(name: string, value: string | number | boolean): unknown;
  setStatus(status: { code: 0 | 1 | 2; message?: string }): unknown;
  recordException(error: Error): unknown;
  end(): void;
}
