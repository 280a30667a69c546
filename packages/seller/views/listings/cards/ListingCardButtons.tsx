/*
 * Draws the actions of a card as outlined buttons in one row or two, and fills the first when it
 * is not alone. ListingCardButtons splits the actions into rows and hands them to CardButton,
 * which turns name, run and title into test ID, press handler and label. An empty list renders
 * false, so nothing is drawn.
 */
import { StyleSheet, View } from 'react-native';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { ROLES } from '@tavreno/common/ui/theme/roles';

/** An offered action, or one that only a card has. */
interface CardAction {
  /**
   * Also the React key within a row, so it must be unique among the actions given.
   */
  name: string;
  title: string;
  run: () => void;
}

interface CardButtonProps {
  action: CardAction;
  /** The first choice. */
  isFilled?: boolean;
}

export const CardButton = ({ action: { name, title, run }, isFilled = false }: CardButtonProps) => (
  <ActionButton
    buttonType="OUTLINE"
    containerStyle={[styles.button, isFilled && styles.filled]}
    onPress={run}
    outlineBtnColor={ROLES.light.accent}
    testID={`card-${name}`}
    title={title}
    titleColor={isFilled ? COLORS.white : ROLES.light.accent}
    titleStyle={styles.title}
  />
);

/** Three share two lines: the first choice has one of its own. */
export const ListingCardButtons = ({ actions }: { actions: readonly CardAction[] }) => {
  // Four actions give [[a], [b, c, d]], two give [[a, b]]. Further down, line + place is 0 only
  // for the first button of the first row.
  const rows = actions.length > 2 ? [actions.slice(0, 1), actions.slice(1)] : [actions];
  return (
    actions.length > 0 && (
      <View style={styles.rows}>
        {rows.map((row, line) => (
          <View key={line} style={styles.row}>
            {row.map((action, place) => (
              <View key={action.name} style={styles.place}>
                <CardButton action={action} isFilled={actions.length > 1 && line + place === 0} />
              </View>
            ))}
          </View>
        ))}
      </View>
    )
  );
};

const styles = StyleSheet.create({
  rows: { rowGap: 8 },
  row: { flexDirection: 'row', columnGap: 8 },
  place: { flex: 1 },
  button: { height: 36, borderRadius: 8, backgroundColor: ROLES.light.card },
  filled: { backgroundColor: ROLES.light.accent },
  title: { fontSize: 13 },
});
