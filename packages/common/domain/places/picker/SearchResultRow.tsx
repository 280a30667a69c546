/*
 * Draws one place as a row to press, with an optional icon, a note below the name and its kind at
 * the end. The name is cut into parts by transformSearchResults, and the typed parts get a medium
 * font. It holds no state, and the suggestions, popular places and recent searches share it.
 */
import type { LucideIcon } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '../../../ui/buttons/PressArea';
import { BaseText } from '../../../ui/text/BaseText';
import { RoleText } from '../../../ui/text/RoleText';
import { useRoles } from '../../../ui/theme/DarkLook';
import { FONTS } from '../../../ui/theme/FONTS';
import { transformSearchResults } from './placeTexts';

interface SearchResultRowProps {
  icon?: LucideIcon;
  text: string;
  /** What was typed stands out in the text. */
  search?: string;
  /** At its end: what kind of place it is. */
  kind?: string;
  /** Under it: a price, a distance. */
  note?: string;
  onPress: () => void;
  testID?: string;
}

/** A place to pick. */
export const SearchResultRow = ({
  icon: Icon,
  text,
  search = '',
  kind,
  note,
  onPress,
  testID,
}: SearchResultRowProps) => {
  const { line, quiet } = useRoles();
  // Keys by index will do for the parts, as they are worked out anew on each render and hold no
  // state.
  return (
    <PressArea onPress={onPress} style={[styles.row, { borderBottomColor: line }]} testID={testID}>
      {Icon && <Icon color={quiet} size={18} />}
      <View style={styles.words}>
        <RoleText numberOfLines={3}>
          {transformSearchResults(text, search).map((part, index) =>
            part.isTyped ? (
              <BaseText key={index} look={styles.typed}>
                {part.text}
              </BaseText>
            ) : (
              part.text
            ),
          )}
        </RoleText>
        {note && (
          <RoleText kind="note" numberOfLines={1} tone="quiet">
            {note}
          </RoleText>
        )}
      </View>
      {kind && (
        <RoleText kind="note" tone="quiet">
          {kind}
        </RoleText>
      )}
    </PressArea>
  );
};

/**
 * The words take the room between icon and kind. The least height equals that of a placeholder
 * row, so a one-line place fits where a grey row stood, while longer names let the row grow.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    minHeight: 47,
    paddingVertical: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  words: { flex: 1, rowGap: 2 },
  typed: { fontFamily: FONTS.appFontMedium },
});
