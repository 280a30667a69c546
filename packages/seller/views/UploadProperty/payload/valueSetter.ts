/**
 * Sets a value deep in a record without changing the record. The path is cut into keys, and `put`
 * walks down them, copying each object or list on its way back up; branches off the path are
 * shared with the old record.
 */
type Container = Readonly<Record<string, unknown>> | readonly unknown[];

const isContainer = (value: unknown): value is Container => typeof value === 'object' && value !== null;

const put = (container: unknown, [key, ...rest]: readonly (string | number)[], value: unknown): unknown => {
  if (key === undefined) return value;
  const old = isContainer(container) ? (container as Readonly<Record<string, unknown>>)[key] : undefined;
  const next = put(old, rest, value);
  if (typeof key === 'string') return { ...(isContainer(container) ? container : {}), [key]: next };
  const list: unknown[] = Array.isArray(container) ? [...(container as unknown[])] : [];
  // An index past the end leaves holes before it.
  list[key] = next;
  return list;
};

/** The record with a value at a path, say `user_flats[0].details.price`. What is missing on the way is made. */
export const valueSetter = <Value extends object>(record: Value, path: string, value: unknown): Value => {
  // Names stay text and indexes become numbers, which is how `put` tells an object from a list:
  // 'user_flats[0].details.price' gives 'user_flats', 0, 'details', 'price'.
  const keys = path
    .split('.')
    .flatMap((part) => [
      part.replace(/\[.*/, ''),
      ...[...part.matchAll(/\[(\d+)\]/g)].map(([, at]) => Number(at)),
    ]);
  return put(record, keys, value) as Value;
};
