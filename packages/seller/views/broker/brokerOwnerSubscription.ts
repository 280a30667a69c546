import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import type { PartialSellerState as State } from '../shared/state/SellerState';
import { setBrokerSlotData, setOwnerSharingStatus, type SubscriptionSlot } from './brokerOwnerActions';

interface BrokerOwnerSubscription {
  slotData: readonly SubscriptionSlot[];
  /** An owner's listings are shown to brokers. */
  ownerSharingStatus: boolean;
}

/** A broker's subscription to what owners offer. */
export const brokerOwnerSubscription: Slice<BrokerOwnerSubscription> = {
  reducer: createImmutableReducer<BrokerOwnerSubscription>(
    { slotData: [], ownerSharingStatus: false },
    (on) => {
      on(setBrokerSlotData, (state, slotData) => ({ ...state, slotData }));
      on(setOwnerSharingStatus, (state, ownerSharingStatus) => ({ ...state, ownerSharingStatus }));
    },
  ),
  onSignOut: 'clear',
};

export const isActiveSlotData = (slots: readonly SubscriptionSlot[] = []): boolean =>
  slots.some(({ limit_till_date: end = 0 }) => end > Date.now());

export const getIsBrokerSlotActive = (state: State): boolean =>
  isActiveSlotData(state?.brokerOwnerSubscription?.slotData);

export const getOwnerSharingStatus = (state: State): boolean =>
  state?.brokerOwnerSubscription?.ownerSharingStatus ?? false;
