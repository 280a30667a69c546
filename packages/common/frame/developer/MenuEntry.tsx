/*
 * Draws a pressable card with a title, an optional second line and an arrow, and opens the given
 * route when pressed.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { PressArea } from '../../ui/buttons/PressArea';
import { RoleText } from '../../ui/text/RoleText';
import { useRoles } from '../../ui/theme/DarkLook';

interface MenuEntryProps {
  title: string;
  /**
   * Without it the card shows its title alone.
   */
  text?: string;
  /** Where it leads. */
  route: string;
}

/** A line of the test menu. */
export const MenuEntry = ({ title, text, route }: MenuEntryProps) => {
  // ParamListBase accepts any route name, so the compiler does not notice a route that the
  // navigator lacks.
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  // These colours come from a hook, so they are applied while rendering, and the fixed sizes stay
  // in the style sheet.
  const { card, quiet } = useRoles();
  return (
    <PressArea
      onPress={() => navigation.navigate(route)}
      style={[styles.entry, { backgroundColor: card }]}
      testID={`menuEntry_${route}`}
    >
      <View style={styles.words}>
        <RoleText kind="heading">{title}</RoleText>
        {text && (
          <RoleText kind="note" tone="quiet">
            {text}
          </RoleText>
        )}
      </View>
      <ChevronRight color={quiet} size={20} />
    </PressArea>
  );
};

const styles = StyleSheet.create({
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    minHeight: 56,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 10,
  },
  words: { flex: 1, rowGap: 2 },
});
