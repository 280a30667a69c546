/*
 * Leads through three panels: the calendar, the number and the confirmation. The local state alone
 * decides which one is shown, and each panel reports back through a callback that moves it on. The
 * chosen visit is kept to the end, because both the request and the confirmation need it.
 */
import { useState } from 'react';
import { useStore } from 'react-redux';
import { HomeSelectors } from '../../../shared/home';
import { SV_ACTIONS } from '../../../shared/sellerEvents';
import type { SellerState } from '../../../shared/state/SellerState';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { scheduleReminder } from '../selfVerificationActions';
import { sendSVEvents } from '../sendSVEvents';
import { REMINDER_CONSTANTS } from './REMINDER_CONSTANTS';
import { SVReminderCalendar } from './SVReminderCalendar';
import { SVReminderSuccess } from './SVReminderSuccess';
import { SVShareNumber } from './SVShareNumber';
import type { ChosenVisit } from './visitSlots';

interface SVVerifyLaterProps {
  /** Of the listing. */
  id: string;
  service: string;
  /** The reminder is set. */
  onVerification?: (id: string) => void;
  /** The seller hasn’t begun yet. Else they turned out to be somewhere else. */
  isNCFlow?: boolean;
}

/** Sends a link on the day when the seller will be at the property. It stands in the one bottom panel. */
export const SVVerifyLater = ({ id, service, onVerification, isNCFlow = false }: SVVerifyLaterProps) => {
  const dispatch = useSellerDispatch();
  // Reading the store directly gives the token as it is when the number is sent, and its changes
  // cause no render here.
  const { getState } = useStore<SellerState>();
  const [visit, setVisit] = useState<ChosenVisit>();
  // It goes from “no” to “now” and then to “done”, or back to “no” after a failure, which frees
  // the form for another try with the same visit.
  const [sending, setSending] = useState<'no' | 'now' | 'done'>('no');

  const choose = (chosen: ChosenVisit): void => {
    sendSVEvents(isNCFlow ? SV_ACTIONS.VERIFY_LATER_NC_REM_SET : SV_ACTIONS.VERIFY_LATER_LF_REM_SET, {
      listing_id: id,
      service,
      date: chosen.visitDate ?? '',
    });
    setVisit(chosen);
  };

  const remind = (number: string): void => {
    // This comes before the dispatch, so that it can’t overwrite what a callback sets.
    setSending('now');
    dispatch(
      scheduleReminder({
        body: {
          link_share_number: number,
          listing_id: id,
          service_type: service,
          link_share_source: REMINDER_CONSTANTS.SV_SECTION,
          property_visit_date: visit?.visitDate,
          sv_link_token: HomeSelectors.getSVTokenValue(getState()) || null,
        },
        onSuccess: () => {
          // The caller hears of it before the confirmation appears, so whoever closes that panel
          // finds the reminder already noted.
          onVerification?.(id);
          setSending('done');
        },
        onFailure: () => setSending('no'),
      }),
    );
    // This reports that a number was given, not that the reminder was set: it waits for neither
    // callback.
    sendSVEvents(isNCFlow ? SV_ACTIONS.VERIFY_LATER_NC_NUM_SH : SV_ACTIONS.VERIFY_LATER_LF_NUM_SH, {
      listing_id: id,
      service,
      number,
    });
  };

  if (!visit) return <SVReminderCalendar onSubmit={choose} />;
  // `visit` is still set after success, so “done” has to be checked before the number form is
  // returned.
  if (sending === 'done') return <SVReminderSuccess selectedDate={visit.date} selectedSlot={visit.slot} />;
  return <SVShareNumber isBusy={sending === 'now'} onVerifyNumber={remind} />;
};
