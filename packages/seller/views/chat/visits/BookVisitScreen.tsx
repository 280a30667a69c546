/*
 * Lets a seeker pick a free day and hour and sends the choice as a booking. Opening the page
 * dispatches a fetch, whose results come back through the store selectors; the days and hours on
 * offer are worked out from them at each render. Only the pressed day and hour are kept as state,
 * and the shown day and hour are derived from these, so they can't point at something that is no
 * longer free. The same page serves a first booking and a move, which differ in their wording and
 * not in the request.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatDate, formatTimeStampToDate } from '@tavreno/common/shared/dates/formatDate';
import { instant } from '@tavreno/common/shared/dates/instant';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Chip } from '@tavreno/common/ui/choices/Chip';
import { DatePicker } from '@tavreno/common/ui/datePicker/DatePicker';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import type { ChatRoutes } from '../chatRoutes';
import { bookVisit, visitThreadOf } from './agreeOnVisit';
import { AppointmentBookingSelector } from './appointmentBooking';
import { closePage } from './closePage';
import { fetchPropertyRelatedAppointmentData } from './visitActions';
import { hoursAhead, isAppointmentAccepted, isAppointmentStatusPending, statusNow } from './visitStatus';
import { hourText, timeText } from './visitTexts';

interface BookVisitScreenProps {
  route: { key: string; params: ChatRoutes['BOOK_VISIT_SCREEN'] };
}

/** A seeker chooses when they come, or moves the visit that they have. */
export const BookVisitScreen = ({ route: { key, params: dialog } }: BookVisitScreenProps) => {
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  const { getFetchingStatus, getPropertyAppointmentDetails, getMasterTimeSlotsData, getAvailableSlots } =
    AppointmentBookingSelector;
  const { clientGroupId: groupId } = dialog;
  const reading = useSellerSelector((state) => getFetchingStatus(state, groupId));
  const visit = useSellerSelector((state) => getPropertyAppointmentDetails(state, groupId));
  // Looked up by time slot id, both for the hours on offer and for the hour of the present visit.
  const master = useSellerSelector(getMasterTimeSlotsData);
  const hours = useSellerSelector((state) => getAvailableSlots(state, dialog));
  // Stays undefined until a date is pressed, which lets the first free day stand in once the hours
  // have arrived.
  const [chosenDay, setChosenDay] = useState<string>();
  const [chosenHour, setChosenHour] = useState<number>();
  const [isBooking, setBooking] = useState(false);

  // Handed to the screen as the way to try again after a failed fetch.
  const read = (): void => void dispatch(fetchPropertyRelatedAppointmentData(visitThreadOf(dialog, false)));
  // Runs on opening and again if the page is given another dialog. The dispatch is written out
  // because `read` is a new function at each render and would restart the effect as a dependency.
  useEffect(() => {
    dispatch(fetchPropertyRelatedAppointmentData(visitThreadOf(dialog, false)));
  }, [dispatch, dialog]);

  // Undefined means not fetched yet; both parts are needed, as the title and the button depend on
  // whether there is a visit. The failure screen shows only while this is false and the fetch is
  // neither pending nor yet to begin.
  const isKnown = hours !== undefined && visit !== undefined;
  // Slot ids by day. The empty object lets this run before the hours are there; the page is in its
  // loading state then.
  const free = hoursAhead(hours?.slots ?? {}, master);
  const days = Object.keys(free);
  // With free days A and B and nothing pressed, this is A; after a press on B, or on a day C
  // without hours, it is that day.
  const day = chosenDay ?? days[0] ?? '';
  // The picker accepts any date between today and the last free day, so a chosen day may have no
  // entry. It then gets an empty list and the text about the dots.
  const freeThen = free[day] ?? [];
  // A chosen hour counts only if the shown day has it. With hour 5 chosen, a day that offers 3 and
  // 4 gives undefined and a disabled button; going back to a day with 5 selects it again, since
  // `chosenHour` isn't cleared.
  const hour = freeThen.find((id) => id === chosenHour);
  const current = visit ? statusNow(visit, master[visit.timeSlotId], false) : undefined;
  // A visit in another state, such as a rejected one, is treated like none: the page offers a new
  // booking.
  const isMoving = isAppointmentStatusPending(current) || isAppointmentAccepted(current);

  const book = async (timeSlotId: number): Promise<void> => {
    setBooking(true);
    // The day is the one shown when the button was pressed, even if another is chosen while the
    // request runs.
    const isBooked = await dispatch(bookVisit(dialog, { appointmentDate: day, timeSlotId }));
    setBooking(false);
    // Without a booking the page stays open with the same choice, ready for another try.
    if (isBooked) closePage(navigation, key);
  };

  const renderHours = () => (
    <View accessibilityRole="radiogroup" style={styles.hours}>
      {freeThen.map((id) => {
        // An id that the master list doesn't know draws no chip, as there would be nothing to
        // label it with.
        const slot = master[id];
        return (
          slot && (
            <Chip
              key={id}
              isSelected={id === hour}
              label={hourText(slot)}
              onPress={() => setChosenHour(id)}
              testID={`visitHour_${id}`}
            />
          )
        );
      })}
    </View>
  );

  return (
    <Screen
      contentStyle={styles.page}
      failed={!isKnown && reading !== 'pending' && reading !== undefined && read}
      footer={
        days.length > 0 && (
          <View style={styles.footer}>
            <PrimaryButton
              disabled={hour === undefined}
              isBusy={isBooking}
              onPress={() => hour !== undefined && void book(hour)}
              testID="confirmVisit"
              title={isMoving ? 'Move the visit' : 'Ask for this visit'}
            />
          </View>
        )
      }
      loading={!isKnown}
      testID="bookVisitPage"
      title={isMoving ? 'Move your visit' : 'Book a visit'}
    >
      {days.length ? (
        <>
          {visit && isMoving && (
            <RoleText tone="quiet">{`Your visit is on ${timeText(visit, master[visit.timeSlotId])}.`}</RoleText>
          )}
          <DatePicker
            color={ROLES.light.text}
            marks={{ days: new Set(days), label: 'free hours' }}
            maximumDate={instant(days.at(-1)).toDate()}
            minimumDate={instant().startOf('day').toDate()}
            onChange={(date) => setChosenDay(formatDate(date))}
            value={instant(day).toDate()}
          />
          <RoleText kind="heading">{formatTimeStampToDate(day)}</RoleText>
          {freeThen.length ? (
            renderHours()
          ) : (
            <RoleText tone="quiet">
              No hour is free on this day. A dot marks the days that have some.
            </RoleText>
          )}
        </>
      ) : (
        <Notice
          text="Ask the seller in the chat when you could come."
          title="The seller has no free hours for visits"
        />
      )}
    </Screen>
  );
};

const styles = StyleSheet.create({
  page: { rowGap: 12, paddingHorizontal: 16, paddingTop: 12 },
  hours: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  footer: { padding: 12, borderTopWidth: 1, borderColor: ROLES.light.line },
});
