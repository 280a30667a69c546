import type { SubBrokerRecord } from './SubBrokerRecord';

/** Who can take over the listings of somebody: everybody else, once. */
export const parseRemovedSubBrokerList = (
  list: readonly SubBrokerRecord[],
  childUUID?: string,
): SubBrokerRecord[] => {
  const seen = new Set([childUUID]);
  return list.filter(({ uuid }) => !seen.has(uuid) && seen.add(uuid));
};
