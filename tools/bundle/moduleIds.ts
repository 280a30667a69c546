import path from 'node:path';

/** FNV-1a, kept positive within 31 bits. */
const hash = (text: string): number => {
  let value = 0x811c9dc5;
  for (let i = 0; i < text.length; i += 1) value = Math.imul(value ^ text.charCodeAt(i), 0x01000193);
  return value & 0x7fffffff;
};

/**
 * A module's id follows from its path, so that bundles built apart agree on it
 * and the feature bundles can leave out what the common one holds.
 */
export const moduleIdFactory = (root: string) => () => {
  const owners = new Map<number, string>();
  return (file: string): number => {
    const name = path.relative(root, file);
    const id = hash(name);
    const owner = owners.get(id);
    if (owner !== undefined && owner !== name)
      throw new Error(`${name} and ${owner} would share the module id ${id}: rename one of them`);
    owners.set(id, name);
    return id;
  };
};
