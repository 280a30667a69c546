/*
 * Keeps the partner's slot in the store and reads it back. Saving replaces the whole slot, so one
 * with two empty texts takes an earlier offer away; signing out clears it too.
 */
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import type { PartialSellerState as State } from '../../shared/state/SellerState';
import { saveAllianceCardData, type AllianceSlot } from './allianceActions';

/** What a broker’s home has of partners. */
export const brokerHome: Slice<AllianceSlot> = {
  reducer: createImmutableReducer<AllianceSlot>(
    { allianceSlotRedirectionURL: '', allianceSlotImgURL: '' },
    (on) => {
      on(saveAllianceCardData, (_state, slot) => slot);
    },
  ),
  onSignOut: 'clear',
};

/**
 * Copes with a state that lacks the slice: it reads as an empty text.
 */
const getAllianceSlotRedirectionURL = (state: State): string =>
  state?.brokerHome?.allianceSlotRedirectionURL ?? '';
const getAllianceSlotImgURL = (state: State): string => state?.brokerHome?.allianceSlotImgURL ?? '';

export const BrokerSelectors = {
  getAllianceSlotRedirectionURL,
  getAllianceSlotImgURL,
  // One of the two addresses is enough.
  shouldShowAlianceSlot: (state: State): boolean =>
    getAllianceSlotRedirectionURL(state) !== '' || getAllianceSlotImgURL(state) !== '',
};
