/*
 * Draws one head per plan as a radio group, with name, price, check mark and an optional tag.
 * Products, selection and handlers come from useTP; TableTop works out which plan is selected and
 * passes it down, so background, check mark and press behaviour agree. A press on another plan
 * selects it, while a press on the selected one opens its details. The tag's text and look are
 * worked out by tagOf from the product's flags.
 */
import { StyleSheet, View } from 'react-native';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { CheckBox } from '@tavreno/common/ui/choices/CheckBox';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { BoxedText } from '@tavreno/common/ui/text/BoxedText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { getBreakedString } from '../kit/planFormats';
import { GRADIENT_COLORS, GRADIENT_CONST } from '../kit/planGradients';
import { checkIsPopularValue, isMoneyBack, isRecommended, isSelectedTPItem } from '../kit/planRecords';
import { strings } from '../kit/strings';
import { useTP } from '../kit/useTP';
import type { TpProduct } from '../state/planTypes';
import { TpCardTag } from './TpCardTag';
import { TPPriceStructure4 } from './TPPriceStructure4';

/** Fills the head of the chosen plan. */
const TpTableSelectedGradLayer = () => (
  <View style={StyleSheet.absoluteFill}>
    <Gradient colors={GRADIENT_COLORS.COLOR_9} style={StyleSheet.absoluteFill} />
    <Gradient
      colors={GRADIENT_COLORS.COLOR_10}
      end={GRADIENT_CONST.XY_03_03}
      start={GRADIENT_CONST.XY_030}
      style={StyleSheet.absoluteFill}
    />
  </View>
);

/** The money-back tag has up to three lines, and begins higher. */
const tagOf = (product: TpProduct) => {
  // Popular beats recommended: a plan with both flags gets the popular text.
  const isPopular = checkIsPopularValue(product);
  const hasMoneyBack = isMoneyBack(product);
  // Decides the tag's look and height, apart from its text. A popular or recommended plan is
  // bright even if it is a money-back plan too.
  const isBright = isPopular || isRecommended(product);
  // Undefined means that no tag is drawn at all.
  if (!isBright && !hasMoneyBack) return undefined;
  // The text comes from the first product detail. A plan without details gives an empty text here
  // instead of throwing, and the fixed money-back string then takes over.
  const golden = getBreakedString(textOf(product.product_detail?.[0]?.golden_tag), 3);
  const other = isPopular ? strings.MOST_POPULAR : strings.RECOMMENDED;
  // The money-back text comes before the other two. So popular and money-back gives the golden
  // text on a bright tag, recommended alone gives the recommended text, and money-back alone gives
  // the golden text on a tag that isn't bright.
  return { isBright, title: hasMoneyBack ? golden || strings.MONEYBACK_GUARANTEE3 : other };
};

interface TableTopCardProps {
  item: TpProduct;
  /**
   * Worked out by the parent, which needs it for the gradient too.
   */
  isSelected: boolean;
}

const TableTopCard = ({ item, isSelected }: TableTopCardProps) => {
  // The tax chip sits inside the card's own press area. It has its own handler and passes this
  // card's plan, which need not be the selected one.
  const { priceOf, onCardClick, onToggleGstModal, onToggleTPPlanModal } = useTP();
  const tag = tagOf(item);
  return (
    <PressArea
      accessibilityState={{ checked: isSelected }}
      activeOpacity={0.8}
      // The chosen plan can't be chosen again: it tells more of itself.
      onPress={() => (isSelected ? onToggleTPPlanModal(item) : onCardClick(item))}
      role="radio"
      style={styles.card}
      testID={`tpPlan_${item.product_id}`}
    >
      <CheckBox isActive={isSelected} size={18} theme="fuchsia" type="circle" />
      <BoxedText look={styles.name} numberOfLines={2}>
        {textOf(item.product_detail?.[0]?.name)}
      </BoxedText>
      <TPPriceStructure4 onGstPress={() => onToggleGstModal(item)} price={priceOf(item)} />
      {tag && (
        <TpCardTag
          isPopular={tag.isBright}
          style={[styles.tag, !tag.isBright && styles.highTag]}
          title={tag.title}
        />
      )}
    </PressArea>
  );
};

/** The heads of the table's columns. One of them is chosen. */
export const TableTop = () => {
  const { products, selectedItem } = useTP().state;
  return (
    <View role="radiogroup" style={styles.row}>
      {products.map((product, index) => {
        // Compared through isSelectedTPItem rather than by reference, the same check that the
        // column backdrop in TableContent uses, so head and column light up together.
        const isSelected = isSelectedTPItem(selectedItem, product);
        // Layers are drawn in order: the shade of each second column (index 1, 3), then the
        // selection gradient, then the card on top. The index in the key keeps two plans of the
        // same name apart.
        return (
          <View key={`${textOf(product.product_detail?.[0]?.name)} ${index}`} style={styles.cell}>
            {index % 2 === 1 && (
              <Gradient colors={GRADIENT_COLORS.COLOR_12} style={StyleSheet.absoluteFill} />
            )}
            {isSelected && <TpTableSelectedGradLayer />}
            <TableTopCard isSelected={isSelected} item={product} />
          </View>
        );
      })}
    </View>
  );
};

/**
 * The tags are placed above the card's upper edge. The higher one starts at -18, which is just the
 * height of the spacer that TableHead leaves above this row, so raising it further needs a taller
 * spacer.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  cell: { flex: 1, height: 150 },
  card: { flex: 1, alignItems: 'center', gap: 5, paddingTop: 22, paddingHorizontal: 2 },
  name: { ...Titles.t12_500, lineHeight: 14, color: COLORS.white, textAlign: 'center' },
  tag: { position: 'absolute', top: -7.3 },
  highTag: { top: -18 },
});
