import { fireLog } from '../../frame/log/hostLog';
import { maskSecrets } from '../../frame/reports/maskSecrets';

/** A line in the host's log. An error's own message isn't among its fields. */
export const logGatewayError = (message: string, error: unknown): void => {
  const fields = error instanceof Error ? { ...error, message: error.message } : error;
  fireLog(JSON.stringify({ message, error: maskSecrets(fields) }));
};
