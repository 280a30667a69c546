/*
 * Offers a price that ends at a given time, in a drop-off frame. `withTpDropOffModal` hands
 * `closeModal` to the content, `useOfferedPrice` takes it and returns the price, its end and the
 * `buy` action, and `DropOffOffer` draws these with the header built here.
 */
import { StyleSheet, View } from 'react-native';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { Headings, SubTitles } from '@tavreno/common/ui/theme/tokens/typography';
import { DropOffFrame } from './DropOffFrame';
import { DropOffOffer } from './DropOffOffer';
import { purchaseStrings as texts } from './purchaseStrings';
import { useOfferedPrice } from './useOfferedPrice';
import { withTpDropOffModal, type DropOffContentProps } from './withTpDropOffModal';

const Content = ({ closeModal }: DropOffContentProps) => {
  const { price, endsAt, buy } = useOfferedPrice(closeModal);
  // The hook may have no price to offer. The header below reads `price.offer.discount`, so it can
  // only be built after this check.
  if (!price) return null;
  const header = (
    <View style={styles.header}>
      <BaseText accessibilityRole="header" look={styles.title}>
        {texts.offerTitle(price.offer.discount)}
      </BaseText>
      <BaseText look={styles.text}>{texts.offerText}</BaseText>
    </View>
  );
  // `onLeave` is wrapped so that no press argument reaches `closeModal`, whose argument is an
  // action to go on with.
  return (
    <DropOffFrame>
      <DropOffOffer endsAt={endsAt} header={header} onBuy={buy} onLeave={() => closeModal()} price={price} />
    </DropOffFrame>
  );
};

/** A better price for who left the checkout without paying. */
export const TpDropOffDiscountModal = withTpDropOffModal(Content);

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: 8 },
  title: { ...Headings.h22_500, color: COLORS.white, textAlign: 'center' },
  text: { ...SubTitles.s14_400, color: Generic.white80, textAlign: 'center' },
});
