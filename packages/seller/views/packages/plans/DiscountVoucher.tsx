/*
 * Draws a short note with a ticket icon while the voucher data in the home state has
 * `applyVoucher` set, and otherwise nothing. It takes no props, so the store alone decides whether
 * it shows.
 */
import Ticket from 'lucide-react-native/icons/ticket-percent';
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { HomeSelectors } from '../../shared/home';
import { useSellerSelector } from '../../shared/state/useSellerSelector';

/** Tells an owner that the discount is theirs which they have seen as a guest. */
export const DiscountVoucher = () =>
  useSellerSelector(HomeSelectors.getVoucherData).applyVoucher && (
    <View style={styles.row} testID="discountVoucher">
      <Ticket color={ROLES.light.success} size={20} />
      <RoleText style={styles.text} tone="success">
        Your welcome discount is among your offers
      </RoleText>
    </View>
  );

/**
 * `flexShrink` lets the text wrap beside the icon instead of running past the row’s edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  text: { flexShrink: 1, fontFamily: FONTS.appFontBold },
});
