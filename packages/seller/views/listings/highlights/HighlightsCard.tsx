/*
 * Shows up to four highlights of a listing in two columns, with an optional link for adding more.
 * The listing gives only ids; their names come from the list in the store, which this component
 * reads but doesn't load. Pressing the link is left to the caller.
 */
import Check from 'lucide-react-native/icons/circle-check';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { getHighlights } from '../extras/highlights';

interface HighlightsCardProps {
  /** Ids of those that the listing has. The first four show. */
  highlights?: readonly unknown[];
  /** True leaves the link out: nothing can be added. */
  shouldShowAddHighlights?: boolean;
  onAddHighlightPress: () => void;
  isTEPro?: boolean;
}

/**
 * The place of the first highlight in each row. A row shows only if that place is filled: two
 * highlights give one row, three give two.
 */
const ROWS = [0, 2] as const;
const ORANGE = '#e8710a';
/**
 * The colour of the check for listings that aren't TE Pro.
 */
const RED = '#d93025';

/** The selling points that a listing is marked with. */
export const HighlightsCard = ({
  highlights = [],
  shouldShowAddHighlights = true,
  onAddHighlightPress,
  isTEPro = false,
}: HighlightsCardProps) => {
  const all = useSellerSelector(getHighlights);
  const renderHighlight = (place: number) => {
    // Past the end of the list this is undefined. The cell is drawn all the same, so that a lone
    // highlight in a row keeps to its half of the width.
    const id = highlights[place];
    return (
      <View key={place} style={styles.cell}>
        {Boolean(id) && (
          <>
            <Check color={isTEPro ? ORANGE : RED} size={16} />
            <BaseText look={styles.name}>{all.find((one) => one.id === Number(id))?.name ?? ''}</BaseText>
          </>
        )}
      </View>
    );
  };
  // Ids can come as text, so they are made numbers before the search for a name. While the list
  // lacks an id, its check stands beside an empty name.
  return (
    <View style={styles.card}>
      {ROWS.filter((first) => highlights.length > first).map((first) => (
        <View key={first} style={styles.row}>
          {renderHighlight(first)}
          {renderHighlight(first + 1)}
        </View>
      ))}
      {!shouldShowAddHighlights && (
        <PressArea hitSlop={10} onPress={onAddHighlightPress} style={styles.link} testID="addHighlights">
          <BaseText look={[styles.name, styles.linkText]}>{SELLER_CONSTANTS.ADD_HIGHLIGHT}</BaseText>
        </PressArea>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  card: { rowGap: 6 },
  row: { flexDirection: 'row', columnGap: 16 },
  cell: { flex: 1, flexDirection: 'row', columnGap: 10 },
  name: {
    flexShrink: 1,
    fontFamily: FONTS.appFont,
    fontSize: 12,
    lineHeight: 16,
    color: ROLES.light.text,
  },
  link: { alignSelf: 'flex-start', paddingVertical: 2 },
  linkText: { fontFamily: FONTS.appFontBold, color: ROLES.light.accent },
});
