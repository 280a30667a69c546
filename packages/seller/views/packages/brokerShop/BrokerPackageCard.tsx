/*
 * Draws one package as a card: title, prices, buy button and the list of what it contains. It
 * keeps no state; the caller says whether this package is being ordered and what a press does. The
 * benefits come ready as texts from benefitsOf, and the bar for visibility is drawn just for
 * packages without pinning.
 */
import Check from 'lucide-react-native/icons/check';
import PiggyBank from 'lucide-react-native/icons/piggy-bank';
import { StyleSheet, View } from 'react-native';
import { getFormattedPrice } from '@tavreno/common/shared/format/amountText';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { benefitsOf } from './benefitsOf';
import { BROKER_SHOP_TEXTS } from './BROKER_SHOP_TEXTS';
import type { BrokerPackage } from './readBrokerShop';

const { BUY_NOW_CTA, SAVING_TEXT, VISIBILITY_TEXT1, VISIBILITY_TEXT3 } = BROKER_SHOP_TEXTS;

/**
 * Formats the amounts on the card in one way, so that the old price, the new one and the saving
 * look alike.
 */
const rupees = (amount: number): string => getFormattedPrice(amount, true, false);

/**
 * The saving is worked out here and not read from the package: 25,000 before and 19,999 now gives
 * 5,001. The spoken label is needed because a screen reader doesn’t tell that the first price is
 * struck through.
 */
const Price = ({ item: { markUpPrice, discountedPrice } }: { item: BrokerPackage }) => (
  <View style={styles.price}>
    <BaseText accessibilityLabel={`${rupees(markUpPrice)} without the discount`} look={styles.before}>
      {rupees(markUpPrice)}
    </BaseText>
    <BaseText look={styles.now}>{rupees(discountedPrice)}</BaseText>
    <View style={styles.saving}>
      <PiggyBank color={COLORS.green5} size={19} />
      <BaseText look={styles.saved}>{`${SAVING_TEXT} : ${rupees(markUpPrice - discountedPrice)}`}</BaseText>
    </View>
  </View>
);

/**
 * One number serves as text and as width: 70 is written as 70% and fills 70% of the track. It has
 * to lie between 0 and 100 for the bar to stay inside.
 */
const Visibility = ({ percent }: { percent: number }) => (
  <View style={styles.visibility}>
    <RoleText kind="note" style={styles.seen}>
      {`${VISIBILITY_TEXT1} `}
      <BaseText look={styles.percent}>{`${percent}% `}</BaseText>
      {VISIBILITY_TEXT3}
    </RoleText>
    <View style={styles.track}>
      <View style={[styles.bar, { width: `${percent}%` }]} />
    </View>
  </View>
);

interface BrokerPackageCardProps {
  /**
   * The visibility bar needs an npPinningCount of exactly 0. The benefit texts double as React
   * keys, so no two of them may be the same on one card.
   */
  item: BrokerPackage;
  /**
   * The caller passes undefined when it has no colours, and the header then takes the default
   * tint.
   */
  headerColor: string | undefined;
  /**
   * This package is the one being ordered. The page never sets it together with isDisabled, since
   * one asks for the same id and the other for a different one.
   */
  isBusy: boolean;
  /** Another one is being ordered. */
  isDisabled: boolean;
  /**
   * Takes no argument: the caller binds the package, so the card needn’t know how it is bought.
   */
  onBuy: () => void;
}

/** A package that a broker can buy. */
export const BrokerPackageCard = ({
  item,
  headerColor = ROLES.light.tint,
  isBusy,
  isDisabled,
  onBuy,
}: BrokerPackageCardProps) => (
  <View style={styles.card} testID="brokerPackage">
    <View style={[styles.header, { backgroundColor: headerColor }]}>
      <BaseText accessibilityRole="header" look={styles.title} numberOfLines={2}>
        {item.packTitle}
      </BaseText>
    </View>
    <Price item={item} />
    <PrimaryButton
      disabled={isDisabled}
      isBusy={isBusy}
      onPress={onBuy}
      style={styles.button}
      testID={`buy_${item.packTitle}`}
      title={BUY_NOW_CTA}
    />
    {item.npPinningCount === 0 && <Visibility percent={item.searchVisibility} />}
    <View style={styles.benefits}>
      {benefitsOf(item).map(({ text, isStrong }) => (
        <View key={text} style={styles.benefit}>
          <Check color={ROLES.light.success} size={20} />
          <BaseText look={[styles.benefitText, isStrong && FONTS.getFontStyle('500')]}>{text}</BaseText>
        </View>
      ))}
    </View>
  </View>
);

/**
 * The fixed width keeps the cards equal in their sideways row. Hiding the overflow is what rounds
 * the upper corners, because the coloured header has no radius of its own. The header’s least
 * height leaves room for the two lines a title may take, so buttons stay level between short and
 * long titles.
 */
const styles = StyleSheet.create({
  card: {
    width: scale(246),
    paddingBottom: 20,
    borderRadius: 20,
    overflow: 'hidden',
    backgroundColor: ROLES.light.card,
  },
  header: { minHeight: 62, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16 },
  title: {
    fontFamily: FONTS.appFontMedium,
    fontSize: 16,
    lineHeight: 19,
    textAlign: 'center',
    color: COLORS.blue33,
  },
  price: { alignItems: 'center', rowGap: 4, paddingVertical: 16 },
  before: {
    fontFamily: FONTS.appFont,
    fontSize: 16,
    color: COLORS.purple,
    textDecorationLine: 'line-through',
  },
  now: { fontFamily: FONTS.appFontMedium, fontSize: 22, lineHeight: 28, color: ROLES.light.text },
  saving: { flexDirection: 'row', alignItems: 'center', columnGap: 6 },
  saved: { fontFamily: FONTS.appFont, fontSize: 16, color: COLORS.green5 },
  button: { alignSelf: 'center', width: '80%' },
  visibility: { rowGap: 8, paddingTop: 16, paddingHorizontal: 30 },
  seen: { fontSize: 11, lineHeight: 14, textAlign: 'center' },
  percent: { fontFamily: FONTS.appFontBold },
  track: { padding: 4, borderRadius: 12, backgroundColor: COLORS.pink8 },
  bar: { height: 4, borderRadius: 5, backgroundColor: COLORS.yellow11 },
  benefits: { rowGap: 10, paddingTop: 20, paddingHorizontal: 24 },
  benefit: { flexDirection: 'row', columnGap: 8 },
  benefitText: {
    flex: 1,
    fontFamily: FONTS.appFont,
    fontSize: 14,
    lineHeight: 20,
    color: COLORS.grey10,
  },
});
