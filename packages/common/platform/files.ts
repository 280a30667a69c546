import * as fileSystem from '@dr.pogodin/react-native-fs';

const pathOf = (name: string): string => `${fileSystem.DocumentDirectoryPath}/${name}`;

/** A text file of the app's documents directory. Rejects when there is none. */
export const readFile = (name: string): Promise<string> => fileSystem.readFile(pathOf(name), 'utf8');

/** Replaces the file as a whole: whoever reads it never finds half of it, also after a crash. */
export const writeFile = async (name: string, text: string): Promise<void> => {
  const path = pathOf(name);
  const unfinished = `${path}.new`;
  await fileSystem.writeFile(unfinished, text, 'utf8');
  // iOS doesn't move a file over another.
  if (await fileSystem.exists(path)) await fileSystem.unlink(path);
  await fileSystem.moveFile(unfinished, path);
};
