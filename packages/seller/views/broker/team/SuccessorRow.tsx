/*
 * Draws a person as a radio option, with picture, name, first phone number and a ring that gets a
 * dot when chosen. The row keeps no choice of its own: a press calls onPress, and isChosen from
 * the parent decides what is drawn and what screen readers are told. Keeping the choice to one
 * person is therefore up to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { PersonPicture } from '@tavreno/common/domain/accounts/PersonPicture';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { phoneOfSubBroker, type SubBrokerRecord } from './SubBrokerRecord';

interface SuccessorRowProps {
  person: SubBrokerRecord;
  isChosen: boolean;
  /**
   * Blocks the press and is told to screen readers too. It doesn't change the ring, so a chosen
   * row keeps its dot.
   */
  isDisabled: boolean;
  onPress: () => void;
}

/** One of those who can take over. */
export const SuccessorRow = ({ person, isChosen, isDisabled, onPress }: SuccessorRowProps) => (
  <PressArea
    accessibilityRole="radio"
    accessibilityState={{ checked: isChosen, disabled: isDisabled }}
    activeOpacity={0.6}
    disabled={isDisabled}
    onPress={onPress}
    style={styles.row}
    testID={`successor_${person.uuid}`}
  >
    <PersonPicture size={36} source={person.profile_image ?? ''} />
    <View style={styles.words}>
      <RoleText numberOfLines={2}>{person.name}</RoleText>
      <RoleText kind="note" numberOfLines={1} tone="quiet">
        {phoneOfSubBroker(person)}
      </RoleText>
    </View>
    <View style={[styles.ring, isChosen && styles.chosen]}>{isChosen && <View style={styles.dot} />}</View>
  </PressArea>
);

/**
 * ring and dot are circles because each radius is half the size, 10 of 20 and 5 of 10, so size and
 * radius have to change together.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    paddingVertical: 10,
    paddingHorizontal: 16,
  },
  words: { flex: 1 },
  ring: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: ROLES.light.quiet,
    borderRadius: 10,
  },
  chosen: { borderColor: ROLES.light.accent },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: ROLES.light.accent },
});
