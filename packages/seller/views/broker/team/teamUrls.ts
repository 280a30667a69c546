/*
 * Builds the addresses of the requests about a broker's team. Each entry is a function, so the
 * host and the phone's system are looked up when a request is made, not when the module loads.
 */
import { phoneOS } from '@tavreno/common/platform/platform';
import { getAPIUrl } from '../../shared/sellerHosts';

const at = (path: string) => (): string => getAPIUrl('supply', path);

/** Where the back end keeps a broker's team. */
export const teamUrls = {
  /** All of the broker's people. */
  createSubBroker: at('sub-brokers'),
  createSubBrokerPost: at('sub-brokers'),
  /** More of the query follows these two. */
  createSubBrokerGet: (): string => `${getAPIUrl('supply', 'sub-brokers/pages')}?source=${phoneOS()}`,
  emailSubBrokerLeads: (): string => `${getAPIUrl('supply', 'sub-brokers/leads')}?source=${phoneOS()}`,
  validateSubBroker: at('sub-brokers/otp'),
  // Encoding keeps the typed text in one parameter: a&b goes out as a%26b and can't begin a second
  // one.
  fetchSearchedSubBrokers: (query: string): string =>
    `${getAPIUrl('supply', 'sub-brokers/search')}?query=${encodeURIComponent(query)}`,
  removeSubBroker: at('sub-brokers/removal'),
  validateReassign: (listingId: number | string): string =>
    getAPIUrl('supply', `listings/${encodeURIComponent(listingId)}/reassignment`),
  getSubBrokerSlots: at('sub-brokers/slots'),
  updateSubBrokerSlots: at('sub-brokers/slots'),
  isNpSlotActiveOnProfile: at('pinnings/active'),
} as const;
