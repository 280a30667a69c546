/*
 * Lets the seller choose a day and a time slot, and hands the resulting visit to `onSubmit`. Only
 * the day and the text of the tapped slot are remembered; the list of slots, the selected one and
 * the state of the main button are derived from them on each render. The row of slots scrolls to
 * the first one that is still open.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { DatePicker } from '@tavreno/common/ui/datePicker/DatePicker';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { hideModalIfVisible } from '../../../shared/modalBox';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import { PanelButtons } from '../PanelButtons';
import { SVPanel } from '../SVPanel';
import { REMINDER_CONSTANTS } from './REMINDER_CONSTANTS';
import { visitDays, visitSlots, type ChosenVisit } from './visitSlots';

const { CALENDAR_HEADER, CALENDAR_TEXT, CHOOSE_TIME, CONTINUE } = REMINDER_CONSTANTS;

/** Asks when the seller will be at the property. */
export const SVReminderCalendar = ({ onSubmit }: { onSubmit: (visit: ChosenVisit) => void }) => {
  // The initializer runs only on mount, so the range of days stays as it is while the panel is
  // open. `first` is a day later than `today` once no slot is left today.
  const [{ first, today, last }] = useState(() => visitDays());
  const [day, setDay] = useState(first);
  const [chosen, setChosen] = useState<string>();
  const row = useRef<ScrollView>(null);
  // The current time is taken anew on each render, so a slot closes with the first render after it
  // has begun.
  const slots = visitSlots(day);
  // `findIndex` gives -1 if no slot is open, and `Math.max` turns that into 0. If the first open
  // slot has index 2, the row scrolls to 2 * (90 + 8) = 196.
  const firstOpen = Math.max(
    0,
    slots.findIndex(({ isOpen }) => isOpen),
  );
  // Looking the text up again drops a choice that the current day doesn’t allow. If “9 AM - 11 AM”
  // was tapped for tomorrow and the day is changed to today at 10, nothing is selected and the
  // main button is disabled.
  const slot = slots.find(({ text, isOpen }) => isOpen && text === chosen);
  return (
    <SVPanel
      footer={
        <View style={styles.footer}>
          <RoleText>{CHOOSE_TIME}</RoleText>
          <ScrollView
            key={day.getTime()}
            ref={row}
            accessibilityRole="radiogroup"
            contentContainerStyle={styles.slots}
            horizontal
            onContentSizeChange={() =>
              row.current?.scrollTo({ x: firstOpen * (SLOT_WIDTH + GAP), animated: false })
            }
            showsHorizontalScrollIndicator={false}
            style={styles.row}
          >
            {slots.map(({ text, isOpen }) => {
              const isChosen = text === slot?.text;
              return (
                <PressArea
                  key={text}
                  accessibilityRole="radio"
                  accessibilityState={{ checked: isChosen, disabled: !isOpen }}
                  disabled={!isOpen}
                  onPress={() => setChosen(text)}
                  style={[styles.slot, isChosen && styles.chosen, !isOpen && styles.closed]}
                  testID={`svSlot_${text}`}
                >
                  <RoleText kind="note" tone={isChosen ? 'accent' : 'text'}>
                    {text}
                  </RoleText>
                </PressArea>
              );
            })}
          </ScrollView>
          <PanelButtons
            main={{
              title: CONTINUE,
              disabled: !slot,
              // The visit belongs to the day shown now, even if the slot was tapped while another
              // day was shown.
              onPress: () => slot && onSubmit(slot.visit),
              testID: 'svVisitChosen',
            }}
            other={{ title: SELLER_CONSTANTS.CANCEL, onPress: hideModalIfVisible, testID: 'svNoReminder' }}
          />
        </View>
      }
      testID="svReminderCalendar"
    >
      <RoleText kind="heading">{CALENDAR_HEADER}</RoleText>
      <RoleText tone="quiet">{CALENDAR_TEXT}</RoleText>
      <DatePicker
        color={ROLES.light.text}
        maximumDate={last}
        minimumDate={today}
        onChange={setDay}
        value={day}
      />
    </SVPanel>
  );
};

/**
 * The scroll offset is worked out from these two, so the styles of the slots must use the same
 * values.
 */
const SLOT_WIDTH = 90;
const GAP = 8;

const styles = StyleSheet.create({
  footer: { rowGap: 12 },
  // To the panel’s edges: what is cut off there can be scrolled to.
  row: { marginHorizontal: -16 },
  slots: { columnGap: GAP, paddingHorizontal: 16 },
  slot: {
    minWidth: SLOT_WIDTH,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderWidth: 1,
    borderColor: ROLES.light.line,
    borderRadius: 8,
  },
  chosen: { borderColor: ROLES.light.accent, backgroundColor: ROLES.light.tint },
  closed: { opacity: 0.3 },
});
