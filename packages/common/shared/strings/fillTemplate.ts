/** The names between angle brackets in a template, as in "Explore our <plan> pack!". */
type Marker<T extends string> = string extends T
  ? string
  : T extends `${string}<${infer Name}>${infer Rest}`
    ? Name | Marker<Rest>
    : never;

/** Puts the values in place of their markers, unchanged. A marker without a value stays. */
export const fillTemplate = <T extends string>(
  template: T,
  values: Readonly<Record<Marker<T>, string | number>>,
): string => {
  const texts: Readonly<Record<string, string | number>> = values;
  // One pass, so that nothing inside a value (a name that people typed) is taken for a marker.
  return template.replace(/<([\w-]+)>/g, (marker, name: string) =>
    Object.hasOwn(texts, name) ? String(texts[name]) : marker,
  );
};
