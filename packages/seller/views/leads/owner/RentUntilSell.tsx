/*
 * Suggests letting the home while it is for sale, with a heading, a note and a link to the screen
 * for the rent price.
 */
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import KeyRound from 'lucide-react-native/icons/key-round';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerNavigation } from '../../shared/useSellerNavigation';

const {
  MAKE_AVAILBLE_FOR_RENT,
  NO_ENQ_FOUND_TRY_MEANW,
  RENT_UR_PROP_UNTIL_SELL,
  RENT_UR_PROP_UNTIL_SELL_DESC,
} = SELLER_CONSTANTS;

/** Who can’t sell a home at once may let it meanwhile. */
export const RentUntilSell = ({ hasBuyers }: { hasBuyers: boolean }) => {
  // The link passes no params, so the listing isn’t named from here.
  const navigation = useSellerNavigation();
  // Having buyers changes the heading and nothing else. Whether the block is shown at all is up to
  // the caller, which leaves it out for a home that is already offered for rent.
  return (
    <View style={styles.block} testID="rentUntilSell">
      <KeyRound color={ROLES.light.accent} size={32} strokeWidth={1.5} />
      <RoleText kind="heading" style={styles.text}>
        {hasBuyers ? RENT_UR_PROP_UNTIL_SELL : NO_ENQ_FOUND_TRY_MEANW}
      </RoleText>
      <RoleText kind="note" style={styles.text} tone="quiet">
        {RENT_UR_PROP_UNTIL_SELL_DESC}
      </RoleText>
      <PressArea
        accessibilityRole="link"
        onPress={() => navigation.navigate('RENT_UNTIL_SELL_PRICE_DETAIL')}
        style={styles.link}
      >
        <RoleText tone="accent">{MAKE_AVAILBLE_FOR_RENT}</RoleText>
        <ArrowRight color={ROLES.light.accent} size={14} />
      </PressArea>
    </View>
  );
};

/**
 * Centring the items places the boxes; the texts need textAlign as well, or their wrapped lines
 * would start at the left.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center', rowGap: 8, paddingHorizontal: 30, paddingVertical: 16 },
  text: { textAlign: 'center' },
  link: { flexDirection: 'row', alignItems: 'center', columnGap: 6, minHeight: 44 },
});
