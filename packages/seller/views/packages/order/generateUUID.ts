/**
 * Writes 16 random bytes as hex, with the version and variant set, then adds the dashes.
 */
const hex = (byte: number): string => byte.toString(16).padStart(2, '0');

/** A random UUID, of the fourth version. */
export const generateUUID = (): string => {
  const bytes = Array.from({ length: 16 }, () => Math.floor(Math.random() * 256));
  const text = bytes
    .map((byte, index) => {
      // The low four bits stay and the first digit becomes 4: 0xab turns into 0x4b.
      if (index === 6) return hex((byte % 16) + 0x40);
      return hex(index === 8 ? (byte % 64) + 0x80 : byte);
    })
    .join('');
  return text.replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-');
};
