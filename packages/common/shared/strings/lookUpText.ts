/** The text under a key that is only known at run time, such as a service name or an order type. */
export const lookUpText = (
  table: Readonly<Record<string, string>>,
  key: string | null | undefined,
): string | undefined => (key != null && Object.hasOwn(table, key) ? table[key] : undefined);
