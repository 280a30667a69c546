/*
 * Renders a strip that tells how a thread's visit stands, with the buttons that belong to the
 * viewer's side. A hook dispatches the reading action on focus and after certain chat messages.
 * The results come back through the store, where the component selects the reading status, the
 * visit, the master hours and the home's own hours. From these it derives the current status, the
 * wording, and whether any hours lie ahead. It keeps no state of its own, so whatever changes the
 * stored visit redraws it.
 */
import { useCallback } from 'react';
import CalendarClock from 'lucide-react-native/icons/calendar-clock';
import { StyleSheet, View } from 'react-native';
import { useFocusEffect } from '@react-navigation/native';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { StubBlock } from '@tavreno/common/ui/loaders/StubBlock';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import type { ChatInboxRow } from '../chatActions';
import { ChatService } from '../service/ChatService';
import { visitThreadOf } from './agreeOnVisit';
import { AppointmentBookingSelector } from './appointmentBooking';
import { BOOK_APPOINTMENT_SCREEN } from './VISIT_CONSTANTS';
import { fetchPropertyRelatedAppointmentData } from './visitActions';
import { BuyerVisitButtons, SellerVisitButtons } from './VisitButtons';
import { hoursAhead, isAppointmentAccepted, isAppointmentStatusPending, statusNow } from './visitStatus';
import { statusText, timeText } from './visitTexts';

export interface VisitCardProps {
  /** Whose visit it is. */
  dialog: ChatInboxRow;
  isSellerFlow: boolean;
  /** Nobody asks for a visit any more. */
  isPropertySold: boolean;
}

/**
 * The element type admits undefined so that `includes` can be given a body that may be missing. A
 * message counts only if its whole text equals one of these.
 */
const VISIT_MESSAGES: readonly (string | undefined)[] = Object.values(BOOK_APPOINTMENT_SCREEN);

/** Reads the visit whenever the thread is opened, and when the other side has done something about it. */
const useReading = (dialog: ChatInboxRow, isSellerFlow: boolean): (() => void) => {
  const dispatch = useSellerDispatch();
  // Its identity follows `dialog`: a new row object makes a new `read`, which runs the focus
  // effect again, so the thread is read once more and the listener renewed.
  const read = useCallback(() => {
    dispatch(fetchPropertyRelatedAppointmentData(visitThreadOf(dialog, isSellerFlow)));
  }, [dispatch, dialog, isSellerFlow]);
  useFocusEffect(
    useCallback(() => {
      read();
      // What `onMessage` returns becomes the cleanup of the focus effect, so listening ends on
      // blur, on unmount and before the effect runs again.
      return ChatService.onMessage(({ dialogId, body }) => {
        if (dialogId === dialog._id && VISIT_MESSAGES.includes(body)) read();
      });
    }, [read, dialog]),
  );
  return read;
};

/** The visit that two have agreed on in their chat, and what each can do about it. */
export const VisitCard = ({ dialog, isSellerFlow, isPropertySold }: VisitCardProps) => {
  const read = useReading(dialog, isSellerFlow);
  const { clientGroupId: groupId } = dialog;
  const { getFetchingStatus, getPropertyAppointmentDetails, getMasterTimeSlotsData, getAvailableSlots } =
    AppointmentBookingSelector;
  const reading = useSellerSelector((state) => getFetchingStatus(state, groupId));
  const visit = useSellerSelector((state) => getPropertyAppointmentDetails(state, groupId));
  const master = useSellerSelector(getMasterTimeSlotsData);
  const hours = useSellerSelector((state) => getAvailableSlots(state, dialog));

  // This has to come before the check for undefined: a failed reading is stored without a visit,
  // so in the other order the placeholder would hide the way to try again.
  if (reading === 'error') return <TryAgain onPress={read} text="The visit didn’t load" />;
  // Undefined means not known yet, while null means no visit and goes on. A repeated reading keeps
  // the earlier visit in the store, so the card doesn't flash back to the placeholder.
  if (visit === undefined)
    return (
      <Loading>
        <StubBlock height={ROW} width="100%" />
      </Loading>
    );

  // May be undefined though there is a visit, when the master table has no entry for its
  // `timeSlotId`.
  const hour = visit ? master[visit.timeSlotId] : undefined;
  const status = visit ? statusNow(visit, hour, isSellerFlow) : undefined;
  const isAlive = isAppointmentStatusPending(status) || isAppointmentAccepted(status);
  // Unknown hours may be there: the page that offers them finds out.
  const hasHours = !hours || !isEmpty(hoursAhead(hours.slots, master));
  // A sold home hides only the invitation to book. A visit that exists is still shown.
  if (!visit && isPropertySold) return null;

  const renderNoVisit = () => {
    if (hasHours) return 'No visit yet';
    return isSellerFlow ? 'Nobody can book a visit yet' : 'The seller has no free hours for visits yet';
  };
  const Buttons = isSellerFlow ? SellerVisitButtons : BuyerVisitButtons;
  return (
    <View style={styles.card} testID="visitCard">
      <View style={styles.texts}>
        <CalendarClock color={ROLES.light.accent} size={18} />
        <View accessibilityLiveRegion="polite" style={styles.lines}>
          <RoleText>{visit && status ? statusText(status, isSellerFlow) : renderNoVisit()}</RoleText>
          {visit && (
            <RoleText kind="note" testID="visitTime" tone={isAlive ? 'text' : 'quiet'}>
              {timeText(visit, hour)}
            </RoleText>
          )}
        </View>
      </View>
      <Buttons dialog={dialog} hasHours={hasHours} isPropertySold={isPropertySold} status={status} />
    </View>
  );
};

/**
 * Read only during rendering, when the module has already run to its end, so it can stand below
 * its use.
 */
const ROW = 40;

const styles = StyleSheet.create({
  card: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12, rowGap: 4 },
  texts: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  lines: { flexShrink: 1 },
});
