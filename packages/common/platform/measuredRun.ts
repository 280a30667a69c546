import * as Sentry from '@sentry/react-native';
import type { MeasuredRun } from './runTypes';

/** `name` decides how often it is sent, `op` says what was done. */
export const startMeasuredRun = (name: string, op: string): MeasuredRun => {
  const span = Sentry.startInactiveSpan({ name, op, forceTransaction: true });
  return {
    setAttribute: (attribute, value) => span.setAttribute(attribute, value),
    setStatus: (status) => span.setStatus(status),
    recordException: (error) => span.setAttribute('exception', error.name),
    end: () => span.end(),
  };
};
