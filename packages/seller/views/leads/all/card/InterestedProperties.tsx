/*
 * Shows the homes behind a lead as a small scrolling list, under a line with their number. Rows
 * and number come from two helpers that read the same lead: the number sets the height of the list
 * and whether its ends are shaded, the rows are what is drawn. Pictures are looked up by
 * propertyId in a map from the caller, and a home without one gets a house icon.
 */
import BadgeCheck from 'lucide-react-native/icons/badge-check';
import House from 'lucide-react-native/icons/house';
import { ScrollView, StyleSheet, View } from 'react-native';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { InfoTooltip } from '../../../shared/InfoTooltip';
import { SELLER_TEST_IDS } from '../../../shared/SELLER_TEST_IDS';
import type { AnyLead } from '../../parseLeads';
import {
  countInterestedProperties,
  getInterestedProperties,
  type InterestedPropertyRow,
} from './interestedHomes';

const CHECKED = 'Tavreno has checked this listing';

interface RowProps {
  row: InterestedPropertyRow;
  /** Its thumbnail. */
  imageUrl: string | undefined;
}

/**
 * Leaves out what a home lacks: an empty address gets no line, and an empty price, area or
 * propertyId no pill. For the last, && stops at the empty value before "ID: " is put in front, so
 * filter(Boolean) can drop it.
 */
const Row = ({ row, imageUrl }: RowProps) => (
  <View style={styles.row}>
    <View style={styles.picture}>
      {imageUrl ? (
        <KitImage source={imageUrl} style={styles.photo} />
      ) : (
        <House color={ROLES.light.quiet} size={24} strokeWidth={1.4} />
      )}
    </View>
    <View style={styles.words}>
      <View style={styles.heading}>
        <RoleText numberOfLines={1} style={styles.title}>
          {row.apartmentPropertyType}
        </RoleText>
        {row.verified && (
          <InfoTooltip content={CHECKED} label={CHECKED} testID={SELLER_TEST_IDS.VERIFIED_CTA}>
            <BadgeCheck color={ROLES.light.success} size={16} />
          </InfoTooltip>
        )}
      </View>
      {row.address !== '' && (
        <RoleText kind="note" numberOfLines={1} tone="quiet">
          {row.address}
        </RoleText>
      )}
      <View style={styles.pills}>
        {[row.price, row.area, row.propertyId && `ID: ${row.propertyId}`].filter(Boolean).map((text) => (
          <RoleText key={text} kind="note" numberOfLines={1} style={styles.pill}>
            {text}
          </RoleText>
        ))}
      </View>
    </View>
  </View>
);

/**
 * Heights for one home and for two. A row is at least 105 high, so two rows and the line between
 * them need 211 and fit into 215.
 */
const HEIGHTS = [110, 215];
/**
 * From three homes on. Three rows need at least 315, more than these 280, so the list has to be
 * scrolled.
 */
const MOST_HEIGHT = 280;

interface InterestedPropertiesProps {
  /**
   * Either the seller's own lead or a suggested one; the helpers take both.
   */
  lead: AnyLead;
  /** By listing. */
  thumbnails: Readonly<Record<string, string>>;
}

/** The homes that somebody has asked about. */
export const InterestedProperties = ({ lead, thumbnails }: InterestedPropertiesProps) => {
  const rows = getInterestedProperties(lead);
  const count = countInterestedProperties(lead);
  // True from the third home on, just when HEIGHTS has no entry left: a count of 3 reads
  // HEIGHTS[2], which is undefined, and falls back to MOST_HEIGHT. A longer HEIGHTS moves both
  // limits together.
  const hasShades = count > HEIGHTS.length;
  return (
    <View style={styles.section}>
      <RoleText tone="quiet">
        interested in <RoleText style={styles.count}>{count}</RoleText> properties:
      </RoleText>
      <View style={{ height: HEIGHTS[count - 1] ?? MOST_HEIGHT }}>
        <ScrollView
          contentContainerStyle={hasShades && styles.betweenShades}
          keyboardShouldPersistTaps="handled"
          nestedScrollEnabled
          showsVerticalScrollIndicator={false}
        >
          {rows.map((row, index) => (
            <View key={`${index}_${row.propertyId}`} style={index > 0 && styles.next}>
              <Row imageUrl={thumbnails[row.propertyId]} row={row} />
            </View>
          ))}
        </ScrollView>
        {hasShades && (
          <>
            <Gradient colors={[COLORS.white, COLORS.white0]} style={[styles.shade, styles.top]} />
            <Gradient colors={[COLORS.white0, COLORS.white]} style={[styles.shade, styles.bottom]} />
          </>
        )}
      </View>
    </View>
  );
};

/**
 * The 12 of betweenShades and the 8 of a row's own padding make up the 20 of a shade, so change
 * these three together. The shades lie over the list and take no touches, which lets rows beneath
 * them be dragged and pressed.
 */
const styles = StyleSheet.create({
  section: { rowGap: 4 },
  count: { fontFamily: FONTS.appFontMedium, color: ROLES.light.text },
  row: { flexDirection: 'row', columnGap: 12, minHeight: 105, paddingVertical: 8 },
  next: { borderTopWidth: 1, borderColor: ROLES.light.line },
  picture: {
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: ROLES.light.inset,
  },
  photo: { width: '100%', height: '100%' },
  words: { flex: 1, rowGap: 2 },
  heading: { flexDirection: 'row', alignItems: 'center', columnGap: 6 },
  title: { flexShrink: 1, fontFamily: FONTS.appFontMedium, lineHeight: 16 },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 4, marginTop: 2 },
  pill: {
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 11,
    backgroundColor: ROLES.light.inset,
  },
  // At either end no row lies beneath them.
  betweenShades: { paddingVertical: 12 },
  shade: { position: 'absolute', right: 0, left: 0, height: 20, pointerEvents: 'none' },
  top: { top: 0 },
  bottom: { bottom: 0 },
});
