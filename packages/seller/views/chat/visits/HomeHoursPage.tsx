/*
 * Loads the visit hours of one home, gives them to an editor and sends back what the editor
 * returns. Saving and removing share one sender, which creates a record or updates the one that
 * was loaded. A successful save closes the page; a successful removal keeps it open and starts the
 * editor afresh with the hours that are left. When a request fails, the editor stays mounted and
 * so keeps its entries.
 */
import { useState } from 'react';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { showNewAdvancedToast } from '@tavreno/common/ui/toasts/toastActions';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import type { ChatHome } from '../chatActions';
import { AppointmentBookingSelector } from './appointmentBooking';
import { closePage } from './closePage';
import { HoursEditor } from './HoursEditor';
import { useAsked } from './useAsked';
import {
  createAppointmentBookingSlots,
  fetchAppointmentBookingSlots,
  updateAppointmentBookingSlots,
  type DatedSlots,
  type HomeHours,
} from './visitActions';

interface HomeHoursPageProps {
  home: ChatHome;
  pageKey: string;
}

const LIVE_HOURS = 'The visit slot is now live and cannot be changed. In case of emergency send a message.';

/** Hours in which somebody comes stay, whatever their seller takes away. */
const hasKept = ({ slots: now }: HomeHours, asked: DatedSlots): boolean =>
  Object.entries(now).some(([day, ids]) => ids.some((id) => !asked[day]?.includes(id)));

/** A seller opens hours for one home: first for the days of a week, later by date. */
export const HomeHoursPage = ({ home, pageKey }: HomeHoursPageProps) => {
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  const sellerId = useSellerSelector(UserSelectors.getProfileUuid) ?? '';
  const master = useSellerSelector(AppointmentBookingSelector.getMasterTimeSlotsData);
  const {
    value: hours,
    setValue: setHours,
    failed,
  } = useAsked(() =>
    createPromiseDispatch(fetchAppointmentBookingSlots, dispatch, { ...home, sellerId, isSellerFlow: true }),
  );
  const [isSaving, setSaving] = useState(false);
  // Serves as the key of the editor, which copies its slots into state when it mounts. Raising it
  // from 0 to 1 mounts a new editor that reads the new slots.
  const [round, setRound] = useState(0);

  /** Nothing when it failed, which has been told: what was entered stays. */
  const send = async (slots: DatedSlots, removeAllSlots = false): Promise<HomeHours | undefined> => {
    setSaving(true);
    // An id in the loaded hours means that a record exists and is updated; without one, a new
    // record is created for the home.
    const id = hours?.id;
    const saved = await (
      id
        ? createPromiseDispatch(updateAppointmentBookingSlots, dispatch, { id, slots, removeAllSlots })
        : createPromiseDispatch(createAppointmentBookingSlots, dispatch, { home, slots })
    ).catch(() => undefined);
    // The catch above turns a rejection into undefined, so this line is reached after a failure
    // too and the button is freed.
    setSaving(false);
    // The answer is compared with the request: asked for slot 3 on a day and given 3 and 4, the
    // seller is told that an hour stayed. After a removal nothing was asked for, so any slot left
    // over brings the message.
    if (saved && hasKept(saved, slots))
      dispatch(showNewAdvancedToast({ message: LIVE_HOURS, showCustomToast: true, longTimeToast: false }));
    return saved;
  };
  const save = async (slots: DatedSlots): Promise<void> => {
    if (await send(slots)) closePage(navigation, pageKey);
  };
  const removeAll = async (): Promise<void> => {
    // An empty request together with the flag stands for removing all; the answer holds whatever
    // stayed.
    const left = await send({}, true);
    if (!left) return;
    // The new hours also decide the form of the editor: with none left it goes back to the days of
    // a week, otherwise it stays by date.
    setHours(left);
    setRound(round + 1);
  };

  // `loading` is set in both cases, and `failed` tells the screen which of them it is.
  if (!hours || failed) return <Screen failed={failed} loading title="Visit timings" />;
  return (
    <HoursEditor
      key={round}
      isDated={!isEmpty(hours.slots)}
      isSaving={isSaving}
      master={master}
      onRemoveAll={() => void removeAll()}
      onSave={(slots) => void save(slots)}
      slots={hours.slots}
    />
  );
};
