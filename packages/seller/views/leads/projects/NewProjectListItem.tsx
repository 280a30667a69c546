/*
 * Draws a project as a card with a photo beside a column of texts, and hands the whole project to
 * onItemClick when it is pressed. The texts come from the shared newProjectTexts helpers, with a
 * few raw fields of the record filling in. Whatever is empty leaves out its row, icon included, so
 * cards vary in height. The RERA badge needs a strict true: a 1 or a 'true' from the back end
 * doesn't show it.
 */
import BadgeCheck from 'lucide-react-native/icons/badge-check';
import MapPin from 'lucide-react-native/icons/map-pin';
import { StyleSheet, View } from 'react-native';
import { wordOf } from '@tavreno/common/domain/listings/listingFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PressTarget } from '@tavreno/common/ui/buttons/PressTarget';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { newProjectTexts } from '../../listings/propertyMaps/newProjectTexts';
import type { NewProject } from './parseNewProjectListings';

const { getAddressInfo, getImgSource, getNameOfProperty, getPrice, getsqftInfo, getTitleInfo } =
  newProjectTexts;

interface NewProjectListItemProps {
  item: NewProject;
  onItemClick: (project: NewProject) => void;
}

/** One of a builder’s projects, as its buyers see it. */
export const NewProjectListItem = ({ item, onItemClick }: NewProjectListItemProps) => {
  const open = (): void => onItemClick(item);
  // Empty texts are dropped before the join, so that a missing area between two other facts leaves
  // one dot between them and not two.
  const facts = [getTitleInfo(item), wordOf(item.built_up_area), getsqftInfo(item)].filter(Boolean);
  // Compared with '' further down instead of being tested for truth: '' && … would yield the empty
  // string itself as a child of a View, and React Native wants strings inside a Text.
  const price = getPrice(item);
  // The street is a fallback for when getAddressInfo has nothing to tell; the two are never
  // joined.
  const address = getAddressInfo(item) || wordOf(item.street_info);
  // The card takes a press anywhere but is kept out of the focus order, as the name inside is the
  // link for screen readers and keyboards. Both call the same open, so a change to one must keep
  // the other in step.
  return (
    <PressTarget accessible={false} onPress={open} style={styles.card} tabIndex={-1} testID="newProject">
      <KitImage cacheImage source={getImgSource(item)} style={styles.photo} />
      <View style={styles.texts}>
        <PressArea accessibilityRole="link" activeOpacity={1} hitSlop={12} onPress={open}>
          <RoleText accessibilityRole="text" kind="heading" numberOfLines={2} style={styles.name}>
            {getNameOfProperty(item)}
          </RoleText>
        </PressArea>
        {item.is_rera_verified === true && (
          <View style={styles.row}>
            <BadgeCheck color={ROLES.light.success} size={14} />
            <RoleText kind="note" tone="success">
              RERA
            </RoleText>
          </View>
        )}
        {facts.length > 0 && (
          <RoleText kind="note" tone="quiet">
            {facts.join(' · ')}
          </RoleText>
        )}
        {price !== '' && <RoleText style={styles.price}>{price}</RoleText>}
        {address !== '' && (
          <View style={styles.row}>
            <MapPin color={ROLES.light.quiet} size={14} />
            <RoleText kind="note" numberOfLines={2} style={styles.address} tone="quiet">
              {address}
            </RoleText>
          </View>
        )}
      </View>
    </PressTarget>
  );
};

/**
 * The photo has a fixed width and the texts take the rest. An address may shrink, so that a long
 * one wraps beside its pin and doesn't run out of the row.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    columnGap: 12,
    padding: 12,
    borderRadius: 10,
    backgroundColor: ROLES.light.card,
  },
  photo: { width: 95, height: 85, borderRadius: 8, backgroundColor: ROLES.light.inset },
  texts: { flex: 1, rowGap: 6 },
  name: { fontSize: 16, lineHeight: 20 },
  price: { fontWeight: '500' },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 4 },
  address: { flexShrink: 1 },
});
