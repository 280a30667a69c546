import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { MaybePressArea } from '@tavreno/common/ui/buttons/MaybePressArea';
import { CheckBox } from '@tavreno/common/ui/choices/CheckBox';
import { Shimmer } from '@tavreno/common/ui/dark/Shimmer';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { getValidityText, priceWithSymbol } from '../../kit/planFormats';
import type { TpProduct } from '../../state/planTypes';
import { detailOf, getTpV2CardPrice, tpV2Selectors } from '../state/tpV2Selectors';
import { TpProductBg } from './TpProductBg';

/**
 * Shared by the card and its loader, so a change of its layout moves both.
 */
const Row = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>;

/** Where a plan will stand. */
export const TpV2ProductCardLoader = () => (
  <TpProductBg>
    <Row>
      <Shimmer style={[styles.line, { width: '45%' }]} />
      <Shimmer style={[styles.line, { width: '20%' }]} />
    </Row>
  </TpProductBg>
);

interface TpV2ProductCardProps {
  product: TpProduct;
  /**
   * Sets the active border in either mode, and the radio state only when the card can be pressed.
   */
  isSelected: boolean;
  /** Left out when there is nothing to choose from. */
  onPress?: () => void;
}

/** A plan, how long it lasts, and what it costs today. */
export const TpV2ProductCard = ({ product, isSelected, onPress }: TpV2ProductCardProps) => {
  // Read from the store by each card, so a change of discounts reprices the cards without the
  // parent passing anything.
  const discounts = useSuiteSelector(tpV2Selectors.getTpV2MultipleDiscounts);
  const detail = detailOf(product);
  // An empty string means there is no validity to show, and the line is then left out so that no
  // gap remains under the name.
  const validity = getValidityText(detail);
  // The old price is struck through only if the discounted one is lower: 1000 and 800 show both,
  // 1000 and 1000 show a single price. The struck price has a spoken label, since a line through
  // text can't be heard.
  const { price, discountedPrice } = getTpV2CardPrice(product, discounts);
  // Whether onPress is given decides the card's role. With it, the card is a radio button with a
  // circle that shows the choice; without it, the role, the checked state and the circle all go.
  // Such a card should sit in a radiogroup only when it can be pressed.
  return (
    <MaybePressArea
      accessibilityRole={onPress && 'radio'}
      accessibilityState={onPress && { checked: isSelected }}
      onPress={onPress}
      testID={`tpV2Plan_${product.product_id}`}
    >
      <TpProductBg isActive={isSelected}>
        <Row>
          {onPress && <CheckBox isActive={isSelected} theme="fuchsia" type="circle" />}
          <View style={styles.texts}>
            <BaseText look={styles.name}>{detail.name}</BaseText>
            {validity !== '' && <BaseText look={styles.validity}>{validity}</BaseText>}
          </View>
          <View style={styles.prices}>
            {discountedPrice < price && (
              <BaseText accessibilityLabel={`Before: ${priceWithSymbol(price)}`} look={styles.before}>
                {priceWithSymbol(price)}
              </BaseText>
            )}
            <BaseText look={styles.price}>{priceWithSymbol(discountedPrice)}</BaseText>
          </View>
        </Row>
      </TpProductBg>
    </MaybePressArea>
  );
};

/**
 * The texts take the free width and the prices align to the right edge, so long names wrap instead
 * of pushing the prices out.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 62,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 10,
    paddingHorizontal: 16,
  },
  line: { height: 16, backgroundColor: Generic.white20 },
  texts: { flex: 1, gap: 4 },
  name: { ...Titles.t14_500, color: Generic.white100 },
  validity: { ...SubTitles.s12_400, color: Generic.white60 },
  prices: { alignItems: 'flex-end', gap: 4 },
  before: { ...SubTitles.s12_400, color: Generic.white60, textDecorationLine: 'line-through' },
  price: { ...Titles.t16_500, color: Generic.white100 },
});
