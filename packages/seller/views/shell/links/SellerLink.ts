import type { Dispatchable } from '@tavreno/common/frame/state/epics';
import type { SellerState } from '../../shared/state/SellerState';

/** A link to the sellers’ site, taken apart. Nothing of it is decoded. */
export interface SellerLink {
  link: string;
  /** The steps of its path. */
  splitURL: readonly string[];
  /** Its query. */
  params: string;
  userType: string | undefined;
}

/** What opens a link’s destination. A group of rules has none for a link that isn’t its. */
export type Opening = Dispatchable<SellerState> | undefined;

/** The first pair of a query. */
export const firstPair = (params: string): readonly [key: string, value: string] => {
  const [key = '', value = ''] = (params.split('&', 1)[0] ?? '').split('=', 2);
  return [key, value];
};
