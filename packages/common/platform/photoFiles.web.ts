import 'node-forge/lib/md5';
import type { PhotoFileData } from './cameraTypes';

// The part above gathers in one record, which has types for the library's whole only.
const { md } = require('node-forge/lib/forge') as typeof import('node-forge');

const blobOf = async (url: string): Promise<Blob> => (await fetch(url)).blob();

export const md5OfFile = async (url: string): Promise<string> => {
  const hash = md.md5.create();
  const bytes = new Uint8Array(await (await blobOf(url)).arrayBuffer());
  const STEP = 4096;
  for (let at = 0; at < bytes.length; at += STEP)
    hash.update(String.fromCodePoint(...bytes.subarray(at, at + STEP)));
  return hash.digest().toHex();
};

/** The browser's files are addresses that the page made. */
export const deleteFile = async (url: string): Promise<void> => URL.revokeObjectURL(url);

export const readFileData = async (url: string): Promise<PhotoFileData> => {
  const { size, type } = await blobOf(url);
  return { blobId: url.split('/').at(-1) ?? '', size, type, name: '' };
};
