/*
 * Lays the benefit rows over a backdrop of plan columns and puts the bottom content below them.
 * The backdrop fills the box whose height the rows set, so the selected plan's gradient runs
 * behind all of them.
 */
import { StyleSheet, View } from 'react-native';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { GRADIENT_COLORS } from '../kit/planGradients';
import { isSelectedTPItem } from '../kit/planRecords';
import type { TablePartProps } from '../kit/planSheets';
import { useTP } from '../kit/useTP';
import { ComparableBenefitRows } from './ComparableBenefitRows';
import { TableBottomContent } from './TableBottomContent';

/** The chosen plan's column shines through all rows. */
const Columns = () => {
  // Plans that aren't selected still get an empty view, as each column takes an equal share: with
  // three products the gradient must cover exactly one third.
  const { products, selectedItem } = useTP().state;
  return (
    <View style={styles.columns}>
      {products.map((product, index) =>
        isSelectedTPItem(selectedItem, product) ? (
          <Gradient key={index} colors={GRADIENT_COLORS.COLOR_11} style={styles.column} />
        ) : (
          <View key={index} style={styles.column} />
        ),
      )}
    </View>
  );
};

/** What the plans bring, and all that helps to choose one. */
export const TableContent = ({ variant }: TablePartProps) => (
  <>
    <View>
      <Columns />
      <ComparableBenefitRows />
    </View>
    <TableBottomContent variant={variant} />
  </>
);

const styles = StyleSheet.create({
  columns: { ...StyleSheet.absoluteFill, flexDirection: 'row' },
  column: { flex: 1 },
});
