import { CustomEventEmitter } from './CustomEventEmitter';

export const SELLER_SUPPLY_MODALS = { OWNER_MODAL_STATE: 'owner-modal-state' } as const;

/** Tells whether the one bottom panel is open: messages of the host wait until it isn't. */
export const OwnerModalsHandler = new CustomEventEmitter<{
  [SELLER_SUPPLY_MODALS.OWNER_MODAL_STATE]: { open: boolean };
}>();
