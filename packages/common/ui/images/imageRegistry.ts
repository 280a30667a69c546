/** Packaged pictures by name. Each is loaded when its name is first read. */
export const imageRegistry = <Name extends string>(
  files: Readonly<Record<Name, () => number>>,
): Readonly<Record<Name, number>> => {
  const registry = {} as Record<Name, number>;
  for (const name of Object.keys(files) as Name[])
    Object.defineProperty(registry, name, { enumerable: true, get: files[name] });
  return registry;
};
