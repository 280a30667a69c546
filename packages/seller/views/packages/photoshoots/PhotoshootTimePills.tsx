/*
 * Shows the slots of the chosen day as a radio group of pills. The store decides what appears, in
 * a fixed order: loading, failure, no slots, then the pills. The parent gives only the handlers;
 * the chosen slot is read back from the store, so a tap shows once onPress has stored it.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import {
  getAvailPhotoSlotsList,
  getHaveSlotsFailed,
  getPillsLoader,
  getSelectedSlot,
} from './ownerPhotoShoot';
import type { PhotoSlot } from './photoshootActions';
import { PHOTOSHOOT_TEXTS } from './PHOTOSHOOT_TEXTS';

const { NO_SLOTS, NO_SLOTS_TEXT, SLOTS_FAILED, SLOTS_FAILED_TEXT } = PHOTOSHOOT_TEXTS;

/**
 * Compares slots by their displayed times and not by identity, so a slot that is fetched anew
 * still matches the stored one. '9:00 AM' and '10:00 AM' give '9:00 AM_10:00 AM'. A cleared slot
 * gives '_', which matches no pill, since slotsEpic drops slots that lack either time.
 */
const keyOf = ({ startTime = '', endTime = '' }: Partial<PhotoSlot>): string => `${startTime}_${endTime}`;

interface PhotoshootTimePillProps {
  item: PhotoSlot;
  onPress: (slot: PhotoSlot) => void;
}

const PhotoshootTimePill = ({ item, onPress }: PhotoshootTimePillProps) => {
  const isSelected = keyOf(useSellerSelector(getSelectedSlot)) === keyOf(item);
  return (
    <PressArea
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected }}
      activeOpacity={1}
      onPress={() => onPress(item)}
      style={[styles.pill, isSelected && styles.selected]}
      testID={`photoshootSlot_${item.start_time}`}
    >
      <RoleText kind="note" numberOfLines={2} tone={isSelected ? 'accent' : 'quiet'}>
        {`${item.startTime} – ${item.endTime}`}
      </RoleText>
    </PressArea>
  );
};

/**
 * The pill's own onPress type is used again, so the two can't drift apart; item is left out
 * because the list supplies it.
 */
interface PhotoshootTimePillsProps extends Omit<PhotoshootTimePillProps, 'item'> {
  onTryAgain: () => void;
}

/** When a photographer has time on the chosen day. */
export const PhotoshootTimePills = ({ onPress, onTryAgain }: PhotoshootTimePillsProps) => {
  const slots = useSellerSelector(getAvailPhotoSlotsList);
  const isLoading = useSellerSelector(getPillsLoader);
  const hasFailed = useSellerSelector(getHaveSlotsFailed);
  // Has to come first: fetchAvailSlots has already emptied the list, so the notice about no slots
  // would show while the answer is on its way.
  if (isLoading)
    return (
      <Loading style={styles.loading}>
        <ActivityIndicator color={ROLES.light.accent} />
      </Loading>
    );
  // Checked before the empty list, because after a failure the list is empty too and would read as
  // if no photographer were free. Only this notice offers another try.
  if (hasFailed)
    return <Notice onPress={onTryAgain} testID="slotsFailed" text={SLOTS_FAILED_TEXT} title={SLOTS_FAILED} />;
  if (!slots.length) return <Notice testID="noSlots" text={NO_SLOTS_TEXT} title={NO_SLOTS} />;
  // start_time is the key of a pill, so it has to be unique within the day.
  return (
    <View accessibilityRole="radiogroup" style={styles.pills}>
      {slots.map((slot) => (
        <PhotoshootTimePill key={slot.start_time} item={slot} onPress={onPress} />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  loading: { paddingVertical: 40 },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: 16 },
  pill: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 22,
    borderColor: ROLES.light.line,
    backgroundColor: ROLES.light.card,
  },
  selected: { borderColor: ROLES.light.accent, backgroundColor: ROLES.light.tint },
});
