/*
 * A strip of offer chips that scrolls sideways, fed from the checkout store. It draws nothing when
 * there are no offers or while the keyboard is up. The chips differ only in what they show: they
 * share one handler, which isn't told which chip was pressed.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import Star from 'lucide-react-native/icons/star';
import { checkoutColors } from '@tavreno/common/domain/checkout/pages/checkoutLook';
import { checkoutStrings } from '@tavreno/common/domain/checkout/variant/checkoutStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { useIsKeyboardVisible } from '@tavreno/common/ui/screens/useIsKeyboardVisible';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { getRazorPayOffersData } from '../../tpCheckoutSelectors';
import type { Offer } from '../../tpCheckoutState';
import { useTpCheckout } from '../useTpCheckout';

interface OfferChipProps {
  item: Offer;
  /**
   * Takes no offer, since the press opens the same place for each chip.
   */
  onPress: () => void;
}

/**
 * The hit slop extends the touch area above and below the 28 high chip, as far as its parent's
 * bounds allow. The title keeps to one line, so a long one is cut short and the chip's height
 * holds.
 */
const OfferChip = ({ item: { chip_title, icon }, onPress }: OfferChipProps) => (
  <PressArea hitSlop={{ top: 8, bottom: 8 }} onPress={onPress} style={styles.chip}>
    {Boolean(icon) && <KitImage resizeMode="contain" source={icon} style={styles.icon} />}
    <RoleText kind="note" numberOfLines={1} style={styles.title}>
      {chip_title}
    </RoleText>
    <ChevronRight color={COLORS.grey10} size={14} />
  </PressArea>
);

/** What the gateway's partners give. Every chip leads to the whole list. */
export const TpFooterOffers = ({ onChipClick }: { onChipClick: () => void }) => {
  // Offers not yet loaded and an answer without data both count as none.
  const offers = useTpCheckout(getRazorPayOffersData)?.data ?? [];
  // Must stay above the early return: React needs the same hooks to run in the same order on every
  // render.
  const isTyping = useIsKeyboardVisible();
  // While the payer types, the strip gives its height back to the fields above the keyboard.
  if (offers.length === 0 || isTyping) return null;
  return (
    <View style={styles.strip} testID="checkout_offers">
      <Star color={checkoutColors.gold} fill={checkoutColors.gold} size={12} />
      <RoleText kind="note">{`${checkoutStrings.offers}:`}</RoleText>
      <ScrollView
        contentContainerStyle={styles.chips}
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.list}
      >
        {offers.map((offer, index) => (
          <OfferChip key={offer.chip_title ?? index} item={offer} onPress={onChipClick} />
        ))}
      </ScrollView>
    </View>
  );
};

/**
 * A chip is at most 200 wide. The title's flexShrink makes the text give way at that limit, so the
 * icon and the chevron keep their sizes.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingLeft: 16,
    borderTopWidth: 1,
    borderColor: checkoutColors.yellow,
    backgroundColor: checkoutColors.paleYellow,
  },
  list: { flex: 1 },
  chips: { gap: 8, paddingVertical: 6, paddingRight: 16 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    maxWidth: 200,
    height: 28,
    paddingHorizontal: 8,
    borderRadius: 14,
    backgroundColor: COLORS.white,
  },
  icon: { width: 16, height: 16 },
  title: { flexShrink: 1 },
});
