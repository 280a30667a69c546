import { isUrlInText } from '../utilities/urlSchemes';

const ADDRESS =
  /^(?:https?:\/\/)?([^/:?#]+)(?::\d+)?(?:\/[a-z\d/%_.~+-]*)?(?:\?[a-z\d;&%_.~+=-]*)?(?:#[a-z\d_-]*)?$/i;

const isDomainLabel = (label: string): boolean =>
  /^[a-z\d-]+$/i.test(label) && !label.startsWith('-') && !label.endsWith('-');

// The host is judged label by label: one pattern for all of it could take quadratic time.
const isHost = (host: string): boolean => {
  const labels = host.split('.');
  if (labels.length === 4 && labels.every((label) => /^\d{1,3}$/.test(label))) return true;
  return labels.length > 1 && labels.every(isDomainLabel) && /^[a-z]{2,}$/i.test(labels.at(-1) ?? '');
};

/** A domain or a numeric address, with or without scheme, port, path, query and fragment. */
export const isValidURL = (text: string): boolean => isHost(ADDRESS.exec(text)?.[1] ?? '');

/** The inverse of its name: true for a text without a web address. */
export const stringContainsUrl = (text: string): boolean => !isUrlInText(text);
