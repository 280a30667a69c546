/*
 * Draws the comparison table: one block per benefit, with its label on top and a row of cells
 * beneath, one cell per plan. The rows are worked out from the plans in the shared page state, and
 * each cell looks its answer up in its own plan's benefit list. Pressing a cell reports that
 * cell's plan, while the info button opens the details of the row for the plan that is selected at
 * the time.
 */
import Check from 'lucide-react-native/icons/check';
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { Captions, SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { COLUMN_GRADIENT, GRADIENT_COLORS, GRADIENT_CONST } from '../kit/planGradients';
import { isBenefitPresent, moneyBackData, propertyValue, type ComparisonRow } from '../kit/planRecords';
import { strings } from '../kit/strings';
import { useTP } from '../kit/useTP';
import type { TpProduct } from '../state/planTypes';

interface BenefitLabelProps {
  item: ComparisonRow;
  /**
   * Called only from the info button, which exists only for rows that carry info.
   */
  onInfoIcon: () => void;
}

/**
 * The tag and the icon share a line above the text, and that line is dropped when a row has
 * neither, so no gap remains. The text is cut to one line and can shrink, which keeps the info
 * button in view.
 */
const BenefitLabel = ({ item: { text, label, icon, info }, onInfoIcon }: BenefitLabelProps) => (
  <View style={styles.label}>
    {(label || icon) && (
      <View style={styles.line}>
        {label && (
          <Gradient
            colors={COLUMN_GRADIENT.COLORS3}
            end={GRADIENT_CONST.XY_10}
            start={GRADIENT_CONST.XY_00}
            style={styles.tag}
          >
            <BaseText look={styles.tagText}>{label}</BaseText>
          </Gradient>
        )}
        {icon && <KitImage resizeMode="contain" source={icon} style={styles.icon} />}
      </View>
    )}
    <View style={styles.line}>
      <BaseText look={styles.text} numberOfLines={1}>
        {text}
      </BaseText>
      {info && (
        <PressArea accessibilityLabel={`About: ${text}`} hitSlop={12} onPress={onInfoIcon}>
          <CircleAlert color={COLORS.white} size={14} />
        </PressArea>
      )}
    </View>
  </View>
);

interface ComparableBenefitProps {
  item: ComparisonRow;
  product: TpProduct;
  /**
   * Gets the plan of the pressed column, whatever the row.
   */
  onCardClick: (product: TpProduct) => void;
}

/** What a plan has to say in a row: how much, or whether at all. */
const ComparableBenefit = ({ item: { key, text }, product, onCardClick }: ComparableBenefitProps) => {
  // A plan without details falls back to an empty object, so name and benefits are undefined
  // instead of the read throwing.
  const { name, benefits_list: benefits } = product.product_detail?.[0] ?? {};
  // Only the property row can show a quantity. For other rows the count stays empty and the cell
  // shows a tick or a cross. With a count of 10 the cell reads 10 and is announced with 10; with
  // none it is announced as yes or no, so the icons are not the sole carrier of the answer.
  const count = key === strings.PROPERTY ? propertyValue(benefits) : '';
  const isPresent = isBenefitPresent(key, benefits);
  return (
    <PressArea
      accessibilityLabel={`${textOf(name)}, ${text}: ${count || (isPresent ? 'yes' : 'no')}`}
      activeOpacity={1}
      onPress={() => onCardClick(product)}
      style={styles.cell}
    >
      {count ? (
        <BaseText look={styles.count}>{count}</BaseText>
      ) : isPresent ? (
        <Check color={COLORS.green_36} size={18} />
      ) : (
        <X color={Generic.white35} size={16} />
      )}
    </PressArea>
  );
};

/** Which plan brings what. */
export const ComparableBenefitRows = () => {
  const { state, onCardClick, onToggleRMInfoModal } = useTP();
  const { products, selectedItem } = state;
  // Key and text together identify a row, so neither has to be unique alone. The two gradients
  // come first and fill the block, which puts them behind the label and the cells.
  return moneyBackData(products).map((row) => (
    <View key={`${row.key} ${row.text}`}>
      <Gradient
        colors={GRADIENT_COLORS.COLOR_13}
        end={GRADIENT_CONST.XY_05_1}
        start={GRADIENT_CONST.XY_0505}
        style={StyleSheet.absoluteFill}
      />
      <Gradient
        colors={GRADIENT_COLORS.COLOR_8}
        end={GRADIENT_CONST.XY_02_1}
        start={GRADIENT_CONST.XY_00}
        style={StyleSheet.absoluteFill}
      />
      <BenefitLabel
        item={row}
        onInfoIcon={() => onToggleRMInfoModal({ item: selectedItem, webBenefit: row })}
      />
      <View style={styles.cells}>
        {products.map((product) => (
          <ComparableBenefit
            key={`${row.text} ${row.key} ${product.product_id}`}
            item={row}
            onCardClick={onCardClick}
            product={product}
          />
        ))}
      </View>
    </View>
  ));
};

/**
 * Cells share the width equally through flex, so the columns line up from row to row as long as
 * each row draws the same plans in the same order.
 */
const styles = StyleSheet.create({
  label: { gap: 5, paddingTop: 12, paddingHorizontal: 16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  tag: { paddingVertical: 2, paddingHorizontal: 6, borderRadius: 3 },
  tagText: { ...Captions.c10_500, color: COLORS.white },
  icon: { width: 14, height: 14 },
  text: { ...SubTitles.s12_400, flexShrink: 1, color: Generic.white80 },
  cells: { flexDirection: 'row' },
  cell: { flex: 1, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  count: { ...Titles.t14_500, color: COLORS.white },
});
