/*
 * Draws a labelled switch that holds its own on or off state and reports it to the caller from an
 * effect.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ToggleSwitch } from '@tavreno/common/ui/choices/ToggleSwitch';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { LISTING_FILTERS_TITLE } from '../filters/listingFilterVocabulary';

const { SHOW_ARCHIVED_LISTINGS } = LISTING_FILTERS_TITLE;

interface ArchivedListingsSwitchProps {
  /**
   * Read only when the switch is mounted. A later change of this prop doesn't move the switch; for
   * that the caller has to mount it anew, for instance with another key.
   */
  initialValue: boolean;
  /** Told each state, also the first. */
  onToggleButtonClick: (isOn: boolean) => void;
}

export const ArchivedListingsSwitch = ({
  initialValue,
  onToggleButtonClick,
}: ArchivedListingsSwitchProps) => {
  const [isOn, setOn] = useState(initialValue);
  // Always calls the latest callback without making it a dependency. Otherwise a caller that
  // passes a new function on each render would be told again after each one.
  const tell = useEffectEvent(onToggleButtonClick);
  useEffect(() => tell(isOn), [isOn]);
  return (
    <View style={styles.row}>
      <RoleText>{SHOW_ARCHIVED_LISTINGS}</RoleText>
      <ToggleSwitch
        backgroundColorOff={ROLES.light.quiet}
        backgroundColorOn={ROLES.light.accent}
        label={SHOW_ARCHIVED_LISTINGS}
        onPress={setOn}
        switchOn={isOn}
        testID="archivedSwitch"
      />
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    paddingHorizontal: 14,
    borderRadius: 12,
    backgroundColor: ROLES.light.inset,
  },
});
