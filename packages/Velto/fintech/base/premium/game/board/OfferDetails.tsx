/*
 * Draws the rear of a won card: the first few plans of the offer, each with its name and its price
 * after the discount. The plans and the discount come from two selectors, and the prices are
 * worked out anew on each render, so no reduced price is stored here. What the caller passes as
 * children stands at the lower edge.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { Captions, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { priceWithSymbol } from '../../kit/planFormats';
import { getTpV2CardPrice } from '../../pageV2/state/tpV2Selectors';
import { TpPlanSelectors } from '../../state/TpPlanSelectors';
import { CARD_HEIGHT, CARD_WIDTH } from '../cardPlaces';
import { GAMIFICATION_COLORS } from '../GAMIFICATION_COLORS';
import { gamificationString } from '../gameStrings';

/** As many as there is room for. */
const MOST = 4;

/** The plans that a won offer is about, at the price that it makes. */
export const OfferDetails = ({ children }: { children: ReactNode }) => {
  // The screen clears this detail to an empty object at the start of a game, so products may be
  // missing. The default then gives an empty list, where Object.entries would throw on undefined.
  const { products = {} } = useSuiteSelector(TpPlanSelectors.gamificationOfferDataDetail);
  const { gameOfferId, discountValue = 0 } = useSuiteSelector(TpPlanSelectors.isGamificationDiscount);
  // Without an offer id nothing is taken off. With one, a discountValue of 20 becomes a single
  // entry of 20 PERCENT, which getTpV2CardPrice gets along with each product. The const keeps
  // 'PERCENT' a literal type, not just a string.
  const discounts = gameOfferId
    ? [{ type: 'TP_GAMIFICATION_DISCOUNT', value: discountValue, value_metric: 'PERCENT' } as const]
    : [];
  // A plan without a name shows its key instead. The GST after the price is only text; no tax is
  // added to the number here.
  return (
    <Gradient colors={GAMIFICATION_COLORS.FACE} style={styles.card}>
      <View style={styles.plans}>
        {Object.entries(products)
          .slice(0, MOST)
          .map(([key, product]) => (
            <View key={key} style={styles.plan}>
              <BaseText look={styles.name} numberOfLines={1}>
                {product.product_detail?.[0]?.name ?? key}
              </BaseText>
              <BaseText look={styles.price}>
                {`${priceWithSymbol(getTpV2CardPrice(product, discounts).discountedPrice)} + ${gamificationString.GST}`}
              </BaseText>
            </View>
          ))}
      </View>
      {children}
    </Gradient>
  );
};

/**
 * The same width and height as the front in OfferFace, so that the two sides cover each other when
 * the card turns.
 */
const styles = StyleSheet.create({
  card: {
    width: CARD_WIDTH,
    height: CARD_HEIGHT,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 10,
    paddingVertical: 14,
    borderWidth: 1,
    borderColor: VELTO_COLORS.orange_light76,
    borderRadius: 16,
    overflow: 'hidden',
  },
  plans: { alignSelf: 'stretch', gap: 12 },
  plan: { gap: 2 },
  name: { ...Titles.t12_500, color: COLORS.white },
  price: { ...Captions.c10_400, color: Generic.white70 },
});
