/*
 * Lays the add-ons out in a sideways scrolling row and gives each card its id; with none it draws
 * nothing, not even the heading.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { wordOf } from '@tavreno/common/domain/listings/listingFields';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import type { AddOnCombo } from '../order/addOns';
import { AddOnCard } from './AddOnCard';
import { REVIEW_TEXTS } from './REVIEW_TEXTS';

/** What can be bought with the package. */
export const AddOnsRow = ({ data = [] }: { data?: readonly AddOnCombo[] }) => {
  if (!data.length) return null;
  return (
    <View style={styles.section} testID="addOns">
      <RoleText kind="heading" style={styles.title}>
        {REVIEW_TEXTS.ADD_ONS_TO_ATTRACT_BUYERS}
      </RoleText>
      <ScrollView contentContainerStyle={styles.row} horizontal showsHorizontalScrollIndicator={false}>
        {data.map((addOn, position) => {
          // The position steps in only when there is no package id, and `??` lets an id of 0
          // stand. Such an id holds only as long as the order of `data` does.
          const id = addOn.pkg.packageId ?? position;
          return <AddOnCard key={wordOf(id)} addOn={addOn} addOnId={id} isSingle={data.length === 1} />;
        })}
      </ScrollView>
    </View>
  );
};

/**
 * The section reaches 16 beyond its parent on both sides; title and row take the 16 back, so they
 * line up with the rest while cards can scroll past that edge.
 */
const styles = StyleSheet.create({
  section: { rowGap: 12, marginHorizontal: -16 },
  title: { marginHorizontal: 16 },
  row: { flexGrow: 1, columnGap: 12, paddingHorizontal: 16 },
});
