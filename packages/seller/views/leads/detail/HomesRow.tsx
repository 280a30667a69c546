/*
 * Lays out homes as cards in a sideways scroll under a title. The row keeps no choice of its own:
 * the parent passes the chosen ids in and hears of presses through onToggle. Whether onToggle is
 * given also decides what kind of row it is.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import type { ListingRecord } from '../../listings/ListingRecord';
import { SelectableListingCard, type ListedHome } from '../../shared/widgets/SelectableListingCard';

interface HomesRowProps {
  title: string;
  /** Beside the title. */
  extra?: ReactNode;
  /**
   * The id serves as the React key, so it has to be unique within the row.
   */
  homes: readonly ListingRecord[];
  service: string;
  /** The ids of those that are chosen. Without a way to choose, somebody has asked for these homes. */
  selected?: readonly ListingRecord['id'][];
  /**
   * Given, it makes the cards selectable. Left out, they are marked as homes somebody is
   * interested in, and a press does nothing.
   */
  onToggle?: (id: ListingRecord['id']) => void;
}

/** Some of a seller’s homes, side by side. */
export const HomesRow = ({ title, extra, homes, service, selected, onToggle }: HomesRowProps) => (
  <View style={styles.section}>
    <View style={styles.head}>
      <RoleText kind="heading" style={styles.title}>
        {title}
      </RoleText>
      {extra}
    </View>
    <ScrollView contentContainerStyle={styles.row} horizontal showsHorizontalScrollIndicator={false}>
      {homes.map((home) => (
        <SelectableListingCard
          key={home.id}
          containerStyles={styles.card}
          isInterestedProperty={!onToggle}
          item={home as ListedHome}
          onSelectPress={() => onToggle?.(home.id)}
          selectable={onToggle !== undefined}
          selectedProperties={selected}
          service={service}
        />
      ))}
    </ScrollView>
  </View>
);

/**
 * The title takes the free width and so pushes the extra to the far edge. Cards need a fixed
 * width, as a sideways scroll gives them none to fill.
 */
const styles = StyleSheet.create({
  section: { rowGap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', columnGap: 12, paddingHorizontal: 16 },
  title: { flex: 1 },
  row: { paddingHorizontal: 11, paddingTop: 2 },
  card: { width: 280 },
});
