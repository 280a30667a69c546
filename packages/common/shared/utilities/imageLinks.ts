import { IMAGE_VERSIONS } from '../constants/layout';
import { isValidTavrenoUrl } from './urlSchemes';

export const startsWithBase64 = (text: string | null | undefined): boolean =>
  !!text && text.startsWith('data:image/') && text.includes('base64');

const SHOWN_TYPES = new Set(['jpg', 'jpeg', 'png']);

/** Whether the app shows pictures of this type. */
export const isSupportedExtension = (extension: string): boolean => SHOWN_TYPES.has(extension);

/** The lower-case file extension of an address that the app can open. */
export const getUrlExtension = (url: string | null | undefined): string => {
  if (!url || !isValidTavrenoUrl(url)) return '';
  const [address = ''] = url.split(/[#?]/, 1);
  const name = address.slice(address.lastIndexOf('/') + 1);
  const dot = name.lastIndexOf('.');
  return dot < 0
    ? ''
    : name
        .slice(dot + 1)
        .trim()
        .toLowerCase();
};

/** The address of a picture in one of its sizes. */
export const getImageUrlWithSize = (
  url: string | null | undefined,
  size: string = IMAGE_VERSIONS.THUMB,
): string => url?.replace('version', size) ?? '';
