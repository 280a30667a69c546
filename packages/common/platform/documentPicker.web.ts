/*
 * Lets the page choose the file and reads name, type and size off the browser's `File`, which is
 * itself the content that a form sends.
 */
import { nativeModule } from './nativeModule';

export interface PickedDocument {
  name: string;
  type: string;
  size: number;
  content: Blob;
}

export interface DocumentPickerModule {
  pick(types: readonly string[]): Promise<File>;
}

/** The page shows its own files. */
export const pickDocument = async (types: readonly string[]): Promise<PickedDocument> => {
  const picker = nativeModule<DocumentPickerModule>('DocumentPicker');
  // Reaches the caller as a rejection, since the function is async.
  if (!picker) throw new Error('This page has no files');
  const file = await picker.pick(types);
  return { name: file.name, type: file.type, size: file.size, content: file };
};
