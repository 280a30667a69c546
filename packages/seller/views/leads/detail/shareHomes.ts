/*
 * Sends chosen homes to a lead by SMS or WhatsApp in a fixed order: check, fetch the text, open
 * the app, then record. Each step can end the run, and nothing is recorded unless the last one is
 * reached.
 */
import { RequestDropped } from '@tavreno/common/frame/network/requestEpic';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import type { ListingRecord } from '../../listings/ListingRecord';
import { openContact, smsLink, whatsappLink } from '../../shared/openContact';
import type { SellerState } from '../../shared/state/SellerState';
import type { LeadRecord } from '../LeadRecord';
import { getSMSContent, updateMatchingPropertiesData, type LeadKey } from './leadDetailActions';

/**
 * ShareChannel is derived from these keys, so a new channel needs just an entry here.
 */
const LINKS = { sms: smsLink, whatsapp: whatsappLink };
export type ShareChannel = keyof typeof LINKS;

const FAILED = 'Unable to share the matching properties';
const NO_NUMBER = 'This lead has left no phone number';

interface SharedHomes {
  key: LeadKey;
  lead: LeadRecord;
  homes: readonly ListingRecord['id'][];
  channel: ShareChannel;
  /** Whoever has gone on meanwhile wants no other app to open. */
  isDropped?: () => boolean;
}

/** Presents some homes to a lead: they count as sent once the phone’s own app has opened with the text. */
export const shareHomes =
  ({ key, lead, homes, channel, isDropped = () => false }: SharedHomes) =>
  async (dispatch: Dispatch<SellerState>): Promise<void> => {
    if (!homes.length) return void dispatch(showNewToast('Select atleast one matching property'));
    if (!lead.phone_number) return void dispatch(showNewToast(NO_NUMBER));
    // Failures become values: undefined for a dropped request, which ends quietly, and '' for
    // other errors, which shows the same toast as an empty text.
    const text = await createPromiseDispatch(getSMSContent, dispatch, {
      ...key,
      buyerName: lead.name ?? '',
      flatIds: homes.join(','),
    }).catch((error: unknown) => (error instanceof RequestDropped ? undefined : ''));
    // Asked after the wait, because the user may have left while the text was on its way.
    if (text === undefined || isDropped()) return;
    if (!text) return void dispatch(showNewToast(FAILED));
    const hasOpened = await openContact(LINKS[channel](lead.phone_number, text), dispatch, FAILED);
    // Comes last, so homes whose link didn't open aren't noted as sent.
    if (hasOpened) dispatch(updateMatchingPropertiesData({ ...key, selectedProperties: homes }));
  };
