import values from 'tavreno-build-config';
import { Storage } from './storage';

/** Under this key a tester's web site is stored. */
export const CUSTOM_DOMAIN_URL = 'CUSTOM_DOMAIN_URL';

const SITE = /^(https?:\/\/)?[\w-]+(\.[\w-]+)*(:\d+)?(\/[\w/.-]*)?$/i;

/** The address of the web site that a tester has chosen, if it can be one and isn't the product's own. */
export const testWebsite = (): string | undefined => {
  const typed = (Storage.getItemSync(CUSTOM_DOMAIN_URL) ?? '').trim().replace(/\/+$/, '');
  if (!SITE.test(typed) || typed === values.WEBSITE_HOST) return undefined;
  return /^https?:/i.test(typed) ? typed : `https://${typed}`;
};
