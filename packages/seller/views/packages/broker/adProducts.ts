import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { PartialSellerState as State } from '../../shared/state/SellerState';
import { storeAdProductData } from '../packageActions';

const { PREMIER_ID, TAVRENO_EXPERT_ID, TAVRENO_EXPERT_PRO_ID } = SELLER_CONSTANTS;

/** Where a product counts, and the slot that a listing there would occupy. Without a place it counts everywhere. */
export interface AdProductPlace {
  readonly name?: string;
  readonly uuid?: string;
  readonly slotId: number;
}

export interface AdProduct {
  readonly productId: number;
  readonly productName: string;
  readonly locality: readonly AdProductPlace[];
}

/** By their ids. */
export type AdProducts = Readonly<Record<string, AdProduct>>;

interface AdProductsState {
  readonly rent: AdProducts;
  readonly buy: AdProducts;
}

const NONE: AdProductsState = { rent: {}, buy: {} };

/** The marks and places that a seller has bought for what they let, and for what they sell. */
export const adProducts: Slice<AdProductsState> = {
  reducer: createImmutableReducer<AdProductsState>(NONE, (on) => {
    on(storeAdProductData, (_state, { rentAds, buyAds }) => ({ rent: rentAds, buy: buyAds }));
  }),
  onSignOut: 'clear',
};

export const getAdProducts = (state: State): Partial<AdProductsState> => state?.adProducts ?? NONE;

const slotOf =
  (productId: number) =>
  ({ rent, buy }: Partial<AdProductsState> = NONE): number =>
    rent?.[productId]?.locality[0]?.slotId || buy?.[productId]?.locality[0]?.slotId || 0;

/** The slot with which a listing is marked. 0 without any. */
export const getPremierSlotId = slotOf(PREMIER_ID);
export const getExpertSlotId = slotOf(TAVRENO_EXPERT_ID);
export const getTEProSlotId = slotOf(TAVRENO_EXPERT_PRO_ID);

/** The slot for a mark with highlights, and which mark that is. */
export const getSlotId = (products?: Partial<AdProductsState>): { slotId: number; isTEPro: boolean } => {
  const premier = getPremierSlotId(products);
  const pro = premier ? 0 : getTEProSlotId(products);
  return { slotId: premier || pro, isTEPro: pro > 0 };
};
