/** Parts a record in two: the entries under `keys`, and all others. */
export const splitProps = <Props extends object, Key extends keyof Props>(
  props: Props,
  keys: readonly Key[],
): [Pick<Props, Key>, Omit<Props, Key>] => {
  const taken = {} as Pick<Props, Key>;
  const rest = { ...props };
  for (const key of keys) {
    if (!(key in rest)) continue;
    taken[key] = rest[key];
    delete rest[key];
  }
  return [taken, rest];
};

/** A copy of the record without one key, or some. */
export const omit = <Fields extends object, Key extends keyof Fields>(
  record: Fields,
  keys: Key | readonly Key[],
): Omit<Fields, Key> => splitProps(record, [keys].flat() as Key[])[1];
