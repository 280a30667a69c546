/*
 * Matches sub-brokers to the services they work on and finds their names in a map keyed by
 * service, then by profile.
 */
import { SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';

interface SubBroker {
  readonly profile_uuid: string;
  readonly name?: string;
}
/** Who works on each service, by their profiles. */
export type SubBrokerMap = Readonly<Record<string, Readonly<Record<string, { readonly name?: string }>>>>;

/** Each once, under the name that the first of these services knows. */
export const getSubrokersDataWithNames = <One extends SubBroker>(
  list: readonly One[],
  map: SubBrokerMap,
  services: readonly string[] = [],
): (One & { name?: string })[] => {
  // An empty list of services means all of them, just as ALL_LC does.
  const isAll = services.length === 0 || services.includes(SERVICE_TYPE.ALL_LC);
  const found = new Map<string, One & { name?: string }>();
  for (const service of isAll ? Object.keys(map) : services)
    for (const one of list) {
      const known = map[service]?.[one.profile_uuid];
      // The first service wins, so the order of services decides the name. The entry is copied,
      // which leaves the caller's list unchanged.
      if (known && !found.has(one.profile_uuid)) found.set(one.profile_uuid, { ...one, name: known.name });
    }
  return [...found.values()];
};

export const getSubBrokerNameFromUUID = (uuid: string, map: SubBrokerMap, service: string): string =>
  map[service]?.[uuid]?.name ?? '';
