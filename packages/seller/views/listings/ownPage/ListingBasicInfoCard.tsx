/*
 * Sums up a listing in a small card: title and price, then the facts and the status, then the
 * address. The texts come ready made in `info`, and the card only leaves out what is empty. A
 * missing status falls back to a pair of empty strings, so it is hidden by the same check as an
 * empty one.
 */
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import type { BasicInfo } from './basicInfo';

interface ListingBasicInfoCardProps {
  /**
   * Entries of `facts` may be empty: they are dropped before joining, so "2 BHK", "" and "900 sq
   * ft" give two facts with one dot between them.
   */
  info: BasicInfo;
  /** How it stands, with its colour. */
  status?: readonly [text: string, color: string];
}

/** Right beneath the photos. There is nothing to press: fingers scroll the page behind it. */
export const ListingBasicInfoCard = ({
  info: { title, price, facts, address },
  status: [status, color] = ['', ''],
}: ListingBasicInfoCardProps) => (
  <View style={styles.card} testID="listingBasicInfo">
    <View style={styles.row}>
      <RoleText kind="heading" numberOfLines={2} style={styles.wide}>
        {title}
      </RoleText>
      <RoleText kind="heading">{price}</RoleText>
    </View>
    <View style={styles.row}>
      <RoleText style={styles.wide} tone="quiet">
        {facts.filter(Boolean).join('  ·  ')}
      </RoleText>
      {status !== '' && (
        <View style={styles.status}>
          <View style={[styles.dot, { backgroundColor: color }]} />
          <RoleText style={[styles.statusText, { color }]} testID="listingStatus">
            {status}
          </RoleText>
        </View>
      )}
    </View>
    {address !== '' && (
      <RoleText kind="note" numberOfLines={1} tone="quiet">
        {address}
      </RoleText>
    )}
  </View>
);

/**
 * `wide` takes the width that price or status leave over, so a long title wraps to its two lines
 * rather than pushing the price out.
 */
const styles = StyleSheet.create({
  card: { rowGap: 6, padding: 16, backgroundColor: ROLES.light.card },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  wide: { flex: 1 },
  status: { flexDirection: 'row', alignItems: 'center', columnGap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  statusText: { fontFamily: FONTS.appFontMedium },
});
