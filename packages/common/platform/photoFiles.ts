import * as fileSystem from '@dr.pogodin/react-native-fs';
import type { PhotoFileData } from './cameraTypes';

/** The content's MD5 digest, as hexadecimal text. */
export const md5OfFile = (path: string): Promise<string> => fileSystem.hash(path, 'md5');

/** Also when it is gone already. */
export const deleteFile = async (path: string): Promise<void> => {
  const place = path.replace(/^file:\/\//, '');
  if (await fileSystem.exists(place)) await fileSystem.unlink(place);
};

interface PhoneBlob extends Blob {
  data: { blobId?: string; size?: number; type?: string; name?: string };
  close(): void;
}

/** Rejects when there is no such file. */
export const readFileData = async (url: string): Promise<PhotoFileData> => {
  const blob = (await (await fetch(url)).blob()) as PhoneBlob;
  const { blobId = '', size = 0, type = '', name = '' } = blob.data;
  // The phone keeps the whole content until it is told.
  blob.close();
  return { blobId, size, type, name };
};
