/** Headers as they go out: a phone sends them as they are. */
export const transportHeaders = (headers: Record<string, string>): Record<string, string> => headers;
