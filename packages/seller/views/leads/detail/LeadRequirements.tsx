/*
 * Turns a lead's record into titled groups of tags and shows them as cards in a sideways scrolling
 * row. requirementsOf builds the groups in a fixed order and drops those without content;
 * LeadRequirements draws what is left, or nothing at all.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { getFurnishLabelFromId } from '../../listings/photos/propertyLabels';
import { getGroupNameFromGroupId } from '../../listings/propertyMaps/mappings';
import { FilterTagGroup } from '../../shared/FilterTagGroup';
import { getStringForPriceRange } from '../../shared/leadTexts';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { LeadRecord } from '../LeadRecord';

/**
 * The title also serves as the React key of its card, so no two blocks may share one.
 */
type Block = readonly [title: string, tags: readonly string[]];

/**
 * Anything but an array, null and undefined included, becomes an empty list, so the map over
 * furnishing ids can't throw.
 */
const listOf = (value: unknown): readonly unknown[] => (Array.isArray(value) ? value : []);

/** What somebody is looking for, as far as they have told. */
export const requirementsOf = (lead: LeadRecord, service: string): readonly Block[] => {
  const furnishing = listOf(lead.agg_furnish_type_ids).map(getFurnishLabelFromId);
  // Furnishing counts for rent alone. A missing locality or project becomes [''], which the filter
  // below removes. The apartment types have no such guard and must be an array.
  const blocks: readonly Block[] = [
    ['BHK', lead.agg_apartment_type_ids.map(({ id }) => getGroupNameFromGroupId(id))],
    ['FURNISHING TYPE', service === SELLER_CONSTANTS.SERVICE_RENT ? furnishing : []],
    ['LOCALITY', [lead.locality_name ?? '']],
    ['PROJECT', [lead.project_name ?? '']],
    ['BUDGET', [getStringForPriceRange(lead.agg_min_price, lead.agg_max_price)]],
  ];
  // Looks at the first tag of a block: [] gives undefined and [''] gives '', so both go, while
  // ['', 'x'] would go as well.
  return blocks.filter(([, [first]]) => Boolean(first));
};

export const LeadRequirements = ({ lead, service }: { lead: LeadRecord; service: string }) => {
  const blocks = requirementsOf(lead, service);
  // Leaves before the heading, so that no title stands over an empty row.
  if (!blocks.length) return null;
  return (
    <View style={styles.section}>
      <RoleText kind="heading" style={styles.heading}>
        Requirements
      </RoleText>
      <ScrollView contentContainerStyle={styles.row} horizontal showsHorizontalScrollIndicator={false}>
        {blocks.map(([title, tags]) => (
          <View key={title} style={styles.block}>
            <RoleText kind="note" numberOfLines={1} tone="quiet">
              {title}
            </RoleText>
            <View style={styles.line} />
            <FilterTagGroup displayTags={tags} isEditable={false} tags={tags} />
          </View>
        ))}
      </ScrollView>
    </View>
  );
};

/**
 * The side padding sits on the heading and the scrolled content, not on the section, so the cards
 * can slide up to the section's edges.
 */
const styles = StyleSheet.create({
  section: { rowGap: 12 },
  heading: { paddingHorizontal: 16 },
  row: { columnGap: 12, paddingHorizontal: 16 },
  block: { maxWidth: 280, rowGap: 10, padding: 12, borderRadius: 10, backgroundColor: ROLES.light.card },
  line: { height: 1, backgroundColor: ROLES.light.line },
});
