/*
 * Edits the visit hours of a home as a draft of ranges per day key. The keys are weekdays when no
 * hours exist yet and dates when they do, and this choice is made once, at mounting. The day rows
 * report their changes back into the draft, and saving converts it into dated slots for the
 * parent. Weekday drafts can also be switched between single working days and one joint entry,
 * which rewrites the draft and so may ask first.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { showAlert } from '@tavreno/common/platform/showAlert';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { ToggleSwitch } from '@tavreno/common/ui/choices/ToggleSwitch';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { DayHours } from './DayHours';
import type { DatedSlots, MasterTimeSlots } from './visitActions';
import {
  canBeGrouped,
  checkAndUpdateSlotsData,
  convertWeekDaysDataToValidData,
  datedSlotsOf,
  emptyEntries,
  parseSlotsData,
} from './visitHours';
import { SLOTS_WEEKDAYS_TYPE1 } from './VISIT_CONSTANTS';

interface HoursEditorProps {
  slots: DatedSlots;
  /** There are hours already: they are changed by date. */
  isDated: boolean;
  master: MasterTimeSlots;
  isSaving: boolean;
  onSave: (slots: DatedSlots) => void;
  onRemoveAll: () => void;
}

const SAME_HOURS = 'Same hours from Monday to Friday';

/** When a home can be seen, day by day. Nothing counts until it is saved. */
export const HoursEditor = ({ slots, isDated, master, isSaving, onSave, onRemoveAll }: HoursEditorProps) => {
  // Later changes of `slots` or `isDated` don't touch the draft; the parent has to mount the
  // editor anew to load others.
  const [entries, setEntries] = useState(() =>
    isDated ? parseSlotsData(slots, master) : emptyEntries(SLOTS_WEEKDAYS_TYPE1),
  );
  const [isGrouped, setGrouped] = useState(false);
  // One key at most, so opening a day closes the one that was open.
  const [openKey, setOpenKey] = useState<string>();
  // Goes to true with the first change and stays there, even if the hours are set back by hand. It
  // matters only for dated hours.
  const [isEdited, setEdited] = useState(false);
  // Guards the first save, which needs at least one range. Dated hours need just an edit, so a
  // seller can also save days that were emptied.
  const hasHours = Object.values(entries).some((ranges) => ranges.length > 0);

  const change = (key: string, ranges: readonly string[]): void => {
    // Replacing a key that is already there keeps its place, so the rows don't change order while
    // being edited.
    setEntries({ ...entries, [key]: ranges });
    setEdited(true);
  };
  const regroup = (): void => {
    // `isGrouped` is still the form that the draft has now, before the switch below.
    setEntries(checkAndUpdateSlotsData(isGrouped, entries));
    setGrouped(!isGrouped);
    // The two forms have different keys: an open MON has no row of its own once the working days
    // share one.
    setOpenKey(undefined);
  };
  const askToRegroup = (): void => {
    // Splitting the joint entry goes ahead without a question, and so does joining when
    // `canBeGrouped` allows it. The alert is for the remaining case, in which choices would be
    // lost.
    if (isGrouped || canBeGrouped(entries)) return regroup();
    showAlert(
      'Begin anew?',
      'The hours from Monday to Friday differ. For the same hours on all of them, what you have chosen is cleared.',
      [{ text: 'Keep them' }, { text: 'Begin anew', onPress: regroup }],
    );
  };
  const askToRemove = (): void =>
    showAlert('Remove all hours?', 'Nobody can book a visit then. Visits that are booked stay.', [
      { text: 'Keep them' },
      { text: 'Remove all', onPress: onRemoveAll },
    ]);
  // The conversion has to match the keys of the draft, and for weekdays it must also know whether
  // the working days are joined.
  const save = (): void =>
    onSave(isDated ? datedSlotsOf(entries) : convertWeekDaysDataToValidData(entries, isGrouped));

  return (
    <Screen
      footer={
        <View style={styles.footer}>
          <PrimaryButton
            disabled={isDated ? !isEdited : !hasHours}
            isBusy={isSaving}
            onPress={save}
            testID="saveVisitTimings"
            title={isDated ? 'Save changes' : 'Open these hours'}
          />
        </View>
      }
      testID="visitTimingsPage"
      title="Visit timings"
    >
      <RoleText style={styles.intro} tone="quiet">
        {isDated
          ? 'People can book a visit in these hours. Choose a day to change it.'
          : 'Choose the hours in which people can visit this home. They are open for the next 30 days.'}
      </RoleText>
      {!isDated && (
        <View style={styles.row}>
          <RoleText style={styles.grows}>{SAME_HOURS}</RoleText>
          <ToggleSwitch label={SAME_HOURS} onPress={askToRegroup} switchOn={isGrouped} testID="sameHours" />
        </View>
      )}
      {Object.entries(entries).map(([key, ranges]) => (
        <DayHours
          key={key}
          dayKey={key}
          isOpen={key === openKey}
          master={master}
          onChange={(next) => change(key, next)}
          onPress={() => setOpenKey(key === openKey ? undefined : key)}
          ranges={ranges}
        />
      ))}
      {isDated && (
        <PressArea disabled={isSaving} onPress={askToRemove} style={styles.remove} testID="removeAllHours">
          <RoleText tone="danger">Remove all hours</RoleText>
        </PressArea>
      )}
    </Screen>
  );
};

const styles = StyleSheet.create({
  intro: { padding: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    paddingHorizontal: 16,
    paddingBottom: 16,
  },
  grows: { flex: 1 },
  remove: { minHeight: 48, alignItems: 'center', justifyContent: 'center' },
  footer: { padding: 12, borderTopWidth: 1, borderColor: ROLES.light.line },
});
