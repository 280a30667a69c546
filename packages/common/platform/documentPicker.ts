/** A file that the user has chosen. */
export interface PickedDocument {
  name: string;
  /** As the web names kinds of files: "image/png". */
  type: string;
  /** In bytes. */
  size: number;
  /** What a form takes to send the file along. */
  content: Blob;
}

/**
 * Opens the phone's own picker for one file of some types, each by the name that Android or iOS has for it. Rejects when
 * nothing was chosen.
 */
export const pickDocument = async (types: readonly string[]): Promise<PickedDocument> => {
  const { pick } = await import('@react-native-documents/picker');
  const [{ uri, name, type, size }] = await pick({ mode: 'open', type: [...types] });
  const file = { name: name ?? 'document', type: type ?? '' };
  // On a phone a form reads the file itself, from its address.
  return { ...file, size: size ?? 0, content: { ...file, uri } as unknown as Blob };
};
