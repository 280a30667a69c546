import * as fileSystem from '@dr.pogodin/react-native-fs';
import { DownloadHelper } from './DownloadHelper';
import { isAndroid } from './platform';

const pathOf = (name: string): string => `${fileSystem.DocumentDirectoryPath}/${name}`;

/** A text file of the app's documents directory. Rejects when there is none. */
export const readFile = (name: string): Promise<string> => fileSystem.readFile(pathOf(name), 'utf8');

const replaceBy = async (unfinished: string, path: string): Promise<void> => {
  // iOS doesn't move a file over another.
  if (await fileSystem.exists(path)) await fileSystem.unlink(path);
  await fileSystem.moveFile(unfinished, path);
};

/** Replaces the file as a whole: whoever reads it never finds half of it, also after a crash. */
export const writeFile = async (name: string, text: string): Promise<void> => {
  const path = pathOf(name);
  const unfinished = `${path}.new`;
  await fileSystem.writeFile(unfinished, text, 'utf8');
  await replaceBy(unfinished, path);
};

/**
 * Brings a file from one of our own addresses, which may hold a login, into that directory. False when none came: then an
 * older one of that name stays.
 */
export const downloadFile = async (url: string, name: string): Promise<boolean> => {
  if (!url.startsWith('https://')) return false;
  const path = pathOf(name);
  const unfinished = `${path}.new`;
  const { statusCode, bytesWritten } = await fileSystem.downloadFile({ fromUrl: url, toFile: unfinished })
    .promise;
  const hasCome = statusCode === 200 && bytesWritten > 0;
  if (hasCome) await replaceBy(unfinished, path);
  else if (await fileSystem.exists(unfinished)) await fileSystem.unlink(unfinished);
  return hasCome;
};

/**
 * Brings a file to where a person looks for it: among an Android phone’s downloads, or among the app’s documents, which an
 * iPhone shows. False when none came.
 */
export const saveDownload = (url: string, name: string): Promise<boolean> => {
  if (!isAndroid()) return downloadFile(url, name).catch(() => false);
  return new Promise((resolve) => DownloadHelper.downloadFileFromUrl(url, name, resolve));
};
