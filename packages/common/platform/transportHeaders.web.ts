const FORBIDDEN = new Set(['cookie', 'user-agent']);

/** A browser refuses to set these two from a script; our own host reads them under another name. */
export const transportHeaders = (headers: Record<string, string>): Record<string, string> =>
  Object.fromEntries(
    Object.entries(headers).map(([name, value]) =>
      FORBIDDEN.has(name.toLowerCase()) ? [`x-tavreno-${name.toLowerCase()}`, value] : [name, value],
    ),
  );
