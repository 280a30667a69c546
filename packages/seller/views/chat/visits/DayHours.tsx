/*
 * Shows one day as a line with its hour ranges and, when open, a chip for each slot of the master
 * list. It holds no state: the parent owns the ranges and decides which day is open. A press on a
 * chip turns the ranges into slot ids, adds or removes one, and hands the new ranges back through
 * `onChange`.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Chip } from '@tavreno/common/ui/choices/Chip';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import type { MasterTimeSlots } from './visitActions';
import { hoursIn, keyLabel, rangesOf } from './visitHours';
import { hourText } from './visitTexts';

interface DayHoursProps {
  /** A day of the week, or a date. */
  dayKey: string;
  /**
   * Ranges as texts that are shown as they are, joined by commas; an empty list reads as no
   * visits.
   */
  ranges: readonly string[];
  master: MasterTimeSlots;
  isOpen: boolean;
  onPress: () => void;
  /**
   * Receives the full new list for the day, not just the hour that changed.
   */
  onChange: (ranges: readonly string[]) => void;
}

/** The hours of one day, and behind a press all that it could have. */
export const DayHours = ({ dayKey, ranges, master, isOpen, onPress, onChange }: DayHoursProps) => {
  // The ranges are the one source of truth; the ids are worked out anew at each render.
  const chosen = hoursIn(ranges);
  // With 4 and 5 chosen, a press on 5 leaves 4, and a press on 3 gives 4, 5, 3. The new id goes
  // last, so the list that `rangesOf` receives needn't be in order.
  const toggle = (id: number): void =>
    onChange(
      rangesOf(chosen.includes(id) ? chosen.filter((other) => other !== id) : [...chosen, id], master),
    );
  const Chevron = isOpen ? ChevronUp : ChevronDown;
  return (
    <View style={styles.day}>
      <PressArea
        accessibilityState={{ expanded: isOpen }}
        onPress={onPress}
        style={styles.line}
        testID={`day_${dayKey}`}
      >
        <View style={styles.texts}>
          <RoleText>{keyLabel(dayKey)}</RoleText>
          <RoleText kind="note" tone={ranges.length ? 'accent' : 'quiet'}>
            {ranges.join(', ') || 'No visits'}
          </RoleText>
        </View>
        <Chevron color={ROLES.light.quiet} size={20} />
      </PressArea>
      {isOpen && (
        <View style={styles.hours}>
          {Object.values(master).map((slot) => (
            <Chip
              key={slot.id}
              isOneOfMany
              isSelected={chosen.includes(slot.id)}
              label={hourText(slot)}
              onPress={() => toggle(slot.id)}
              testID={`hour_${slot.id}`}
            />
          ))}
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  day: { borderTopWidth: 1, borderColor: ROLES.light.line },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    minHeight: 56,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  texts: { flex: 1, rowGap: 2 },
  hours: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: 16, paddingBottom: 16 },
});
