/*
 * Lets an owner choose another day and time slot for a photoshoot and sends the change. On mount
 * the first offered day is shown: its date is stored, the chosen slot is cleared and the day's
 * slots are asked for; picking another day takes the same path. The chosen date and slot live in
 * the Redux store, where the time pills read the slot as well. The button sends the stored slot
 * and waits for a boolean, and only true leads on to the success screen.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import type { Label } from '@tavreno/common/frame/analytics/createTracker';
import { leaveScreen } from '@tavreno/common/frame/start/BackHandlerWrapper';
import { createPromise } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { trackEvent } from '../../shared/analytics';
import { EA, EC } from '../../shared/sellerEvents';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { CloseIcon } from '../../shared/widgets/CloseIcon';
import { getNext7Days } from './getNext7Days';
import { getSelectedSlot, getSelectedSlotFetchDate } from './ownerPhotoShoot';
import { PHOTOSHOOT_TEXTS } from './PHOTOSHOOT_TEXTS';
import {
  fetchAvailSlots,
  rescheduleLR,
  setSelectedSlot,
  setSlotsFetchDate,
  type PhotoshootRequest,
  type PhotoSlot,
} from './photoshootActions';
import { PhotoshootDateStrip } from './PhotoshootDateStrip';
import type { PhotoshootRoutes } from './photoshootRoutes';
import { PhotoshootTimePills } from './PhotoshootTimePills';

const { MOVE_PS, RESHEDULE_PS, SELECT_PREFERRED_DATE, SELECT_PREFERRED_TIME } = PHOTOSHOOT_TEXTS;

/** What an owner does on the way to another time. */
const usePhotoshootMove = ({
  listingId = '',
  listingService = '',
  lrId = '',
}: Partial<PhotoshootRequest>) => {
  // The handlers read the store through getState when they are called, so they see the current
  // date and profile without a render for each change.
  const { dispatch, getState } = useStore<SellerState>();
  const navigation = useSellerNavigation();
  // A label that is passed replaces the default as a whole, so callers with their own label add
  // the listing id themselves. userId is spread last and wins over one in the label.
  const tell = (action: string, label: Label = { listingId: String(listingId) }): void =>
    trackEvent(EC.PS_RESCHEDULE, action, {
      ...label,
      userId: UserSelectors.getProfileUuid(getState()) ?? '',
    });
  const tellOfPage = (action: string): void => tell(action, { listingid: String(listingId) });

  // The slot is cleared with the date because it belongs to one day: if it stayed, the button
  // would remain enabled and move would send a time of the day before. The fetch is dispatched
  // even with empty ids, as the reducer then still empties the old list; the event is sent only
  // when all three ids are there.
  const showDay = (visitDate: string): void => {
    dispatch(setSlotsFetchDate({ selectedDate: visitDate }));
    dispatch(setSelectedSlot({ data: {} }));
    dispatch(fetchAvailSlots({ listingId, visitDate, listingService, lrId }));
    if (listingId && listingService && lrId) tellOfPage(EA.SEEN);
  };
  return {
    showDay,
    // A tap on the day already shown is tracked but fetches nothing, and so keeps the chosen slot.
    // Whole strings are compared, so dates have to come in the format of getNext7Days.
    pickDay: (date: string): void => {
      tell(EA.CLICK, { date, listingId: String(listingId) });
      if (date !== getSelectedSlotFetchDate(getState())) showDay(date);
    },
    // Only stores the choice; nothing is sent before move. The tracked time joins the raw
    // start_time and end_time, not the texts on the pill.
    pickSlot: (slot: PhotoSlot): void => {
      dispatch(setSelectedSlot({ data: slot }));
      const time = `${slot.start_time}-${slot.end_time}`;
      tell(EA.CLICK, { time, listingId: String(listingId) });
    },
    // The resolve and reject in the action let moveEpic settle this promise. A rejection becomes
    // false, and the toast comes from the epic, so nothing is reported here.
    move: async ({ start_time = '', end_time = '' }: Partial<PhotoSlot>): Promise<void> => {
      const isMoved = await createPromise<boolean>((resolve, reject) => {
        dispatch(rescheduleLR({ lrId, slot: { start_time, end_time }, resolve, reject }));
      }).catch(() => false);
      // The answer may come after the owner has gone elsewhere, and then no screen is changed.
      // replace keeps the finished form from coming up again on the way back.
      if (isMoved && navigation.isFocused())
        navigation.replace('PHOTOSHOOT_RESCHEDULE_SUCCESS_SCREEN', { params: { listingId } });
    },
    close: (): void => {
      tellOfPage(EA.CLOSE);
      leaveScreen(navigation);
    },
  };
};

interface PhotoshootRescheduleScreenProps {
  route: { params?: PhotoshootRoutes['PHOTOSHOOT_RESCHEDULE_SCREEN'] };
}

/** The photographer comes on another day, or at another time. */
export const PhotoshootRescheduleScreen = ({ route: { params } }: PhotoshootRescheduleScreenProps) => {
  const { showDay, pickDay, pickSlot, move, close } = usePhotoshootMove(params?.item ?? {});
  // The function is passed, not called, so the days are worked out once per mount. On each render
  // it would build a new array, and the days could shift at midnight.
  const [days] = useState(getNext7Days);
  const selectedDate = useSellerSelector(getSelectedSlotFetchDate);
  const slot = useSellerSelector(getSelectedSlot);
  // A day that was chosen on an earlier visit may be over.
  const begin = useEffectEvent(() => {
    // The first day is tomorrow. Going through showDay and not pickDay fetches the slots afresh
    // even if the store already holds this date, and tracks no click.
    if (days[0]) showDay(days[0].date);
  });
  useEffect(() => begin(), []);
  return (
    <Screen
      contentStyle={styles.content}
      footer={
        <View style={styles.footer}>
          <PrimaryButton
            disabled={!slot.start_time}
            onPress={() => void move(slot)}
            testID="movePhotoshoot"
            title={MOVE_PS}
          />
        </View>
      }
      header={<CloseIcon onClose={close} />}
      onBack={close}
      testID="photoshootReschedule"
    >
      <RoleText accessibilityRole="header" style={styles.title}>
        {RESHEDULE_PS}
      </RoleText>
      <RoleText kind="note" style={styles.subtitle} tone="quiet">
        {SELECT_PREFERRED_DATE}
      </RoleText>
      <PhotoshootDateStrip days={days} onPress={pickDay} selectedDate={selectedDate} />
      <RoleText kind="note" style={styles.subtitle} tone="quiet">
        {SELECT_PREFERRED_TIME}
      </RoleText>
      <PhotoshootTimePills onPress={pickSlot} onTryAgain={() => showDay(selectedDate)} />
    </Screen>
  );
};

const styles = StyleSheet.create({
  content: { rowGap: 12 },
  title: { paddingHorizontal: 16, fontFamily: FONTS.appFontBold, fontSize: 22, lineHeight: 28 },
  subtitle: { marginTop: 8, paddingHorizontal: 16, lineHeight: 16 },
  footer: { padding: 16 },
});
