/*
 * Draws one person with picture, name, first phone number and one action. What the action does is
 * up to the caller, which passes its label and handler; the row keeps no state.
 */
import { StyleSheet, View } from 'react-native';
import { PersonPicture } from '@tavreno/common/domain/accounts/PersonPicture';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { phoneOfSubBroker, type SubBrokerRecord } from './SubBrokerRecord';

interface SubBrokerRowProps {
  person: SubBrokerRecord;
  /** What can be done with them. */
  action: string;
  onPress: () => void;
  /**
   * Turns the action off and quiets its text, so that a caller can hold back a second press.
   */
  isBusy?: boolean;
}

/**
 * The spoken label joins action and name, since the visible text alone doesn't tell whom it is
 * about. Somebody without a number gets an empty second line.
 */
export const SubBrokerRow = ({ person, action, onPress, isBusy = false }: SubBrokerRowProps) => (
  <View style={styles.row} testID={`subBroker_${person.uuid}`}>
    <PersonPicture size={36} source={person.profile_image ?? ''} />
    <View style={styles.words}>
      <RoleText numberOfLines={2}>{person.name}</RoleText>
      <RoleText kind="note" numberOfLines={2} tone="quiet">
        {phoneOfSubBroker(person)}
      </RoleText>
    </View>
    <PressArea
      accessibilityLabel={`${action}: ${person.name}`}
      disabled={isBusy}
      hitSlop={12}
      onPress={onPress}
      testID="subBrokerAction"
    >
      <RoleText tone={isBusy ? 'quiet' : 'accent'}>{action}</RoleText>
    </PressArea>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    paddingVertical: 10,
    borderTopWidth: 1,
    borderColor: ROLES.light.line,
  },
  words: { flex: 1 },
});
