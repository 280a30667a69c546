/*
 * Shows a home with its picture, title and details, and lets it be chosen if the caller allows
 * that. The choice itself is held by the caller: a press hands over the whole item, and the mark
 * follows from the ids that come back in. Details that are missing leave out their line.
 */
import BadgeCheck from 'lucide-react-native/icons/badge-check';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import Circle from 'lucide-react-native/icons/circle';
import Heart from 'lucide-react-native/icons/heart';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { MaybePressArea } from '@tavreno/common/ui/buttons/MaybePressArea';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { formatPrice } from '../formatPrice';
import { SELLER_CONSTANTS } from '../SELLER_CONSTANTS';

export interface ListedHome {
  /**
   * Compared strictly with the chosen ids, so 12 and '12' are different homes.
   */
  id: number | string;
  /**
   * The apartment type takes its place if this is empty.
   */
  title?: string;
  apartment_type?: string;
  formatted_size?: string;
  locality_name?: string;
  city_name?: string;
  price?: number;
  /**
   * An empty address falls back to the placeholder picture too.
   */
  cover_photo_url?: string;
  is_verified?: boolean;
}

interface SelectableListingCardProps {
  item: ListedHome;
  service: string;
  /**
   * Otherwise the card has no press handler, no checkbox role and no mark.
   */
  selectable?: boolean;
  /**
   * Gets the home for choosing and for unchoosing alike, so the caller has to work out which it
   * is.
   */
  onSelectPress?: (item: ListedHome) => void;
  /** The ids of those that are chosen. */
  selectedProperties?: readonly ListedHome['id'][];
  containerStyles?: StyleProp<ViewStyle>;
  borderRadius?: number;
  /** Somebody has asked for it. */
  isInterestedProperty?: boolean;
}

/** What a home costs: once, or by the month. */
const priceOf = ({ price }: ListedHome, service: string): string => {
  // A price of 0 counts as none, and the empty string is filtered out of the lines below.
  if (!price) return '';
  const { value, suffix } = formatPrice(price);
  // The space belongs to the suffix: 45 with Lac gives ₹ 45 Lac, and an empty suffix leaves no
  // blank at the end.
  const amount = `₹ ${value}${suffix && ` ${suffix}`}`;
  // Any service other than buying is priced by the month.
  return service === SELLER_CONSTANTS.SERVICE_BUY ? amount : `${amount} a month`;
};

/** One of the seller’s homes, to be chosen among others. */
export const SelectableListingCard = ({
  item,
  service,
  selectable = false,
  onSelectPress,
  selectedProperties = [],
  containerStyles,
  borderRadius = 4,
  isInterestedProperty = false,
}: SelectableListingCardProps) => {
  const isSelected = selectedProperties.includes(item.id);
  const Select = isSelected ? CircleCheck : Circle;
  // Interest goes before verification, so a home with both shows just the heart.
  const Status = isInterestedProperty ? Heart : BadgeCheck;
  // With one name missing no comma is left over, and with both missing the line disappears.
  const place = [item.locality_name, item.city_name].filter(Boolean).join(', ');
  return (
    <MaybePressArea
      accessibilityRole={selectable ? 'checkbox' : undefined}
      accessibilityState={selectable ? { checked: isSelected } : undefined}
      onPress={selectable ? () => onSelectPress?.(item) : undefined}
      style={[styles.card, { borderRadius }, containerStyles]}
    >
      <KitImage source={item.cover_photo_url || COMMON_ICONS.placeholderListView} style={styles.picture} />
      <View style={styles.texts}>
        <View style={styles.row}>
          <RoleText kind="heading" numberOfLines={3} style={styles.title}>
            {item.title || item.apartment_type}
          </RoleText>
          {(isInterestedProperty || item.is_verified) && <Status color={ROLES.light.success} size={16} />}
        </View>
        {[item.formatted_size, place, priceOf(item, service)].filter(Boolean).map((line) => (
          <RoleText key={line} kind="note" numberOfLines={2} tone="quiet">
            {line}
          </RoleText>
        ))}
      </View>
      {selectable && <Select color={isSelected ? ROLES.light.accent : ROLES.light.quiet} size={20} />}
    </MaybePressArea>
  );
};

/**
 * The texts take the width left between the picture and the mark.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    marginHorizontal: 5,
    marginBottom: 11,
    padding: 8,
    backgroundColor: ROLES.light.card,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.16)',
  },
  picture: { width: 95, height: 85, borderRadius: 2 },
  texts: { flex: 1, rowGap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 6 },
  title: { flexShrink: 1, maxWidth: 170 },
});
