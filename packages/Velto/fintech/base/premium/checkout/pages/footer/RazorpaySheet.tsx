/*
 * A static sheet that explains the payment in a few fixed facts, each an icon beside a sentence.
 * It reads no store and keeps no state; a press outside and the button both go back.
 */
import { StyleSheet, View } from 'react-native';
import Lock from 'lucide-react-native/icons/lock';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import Undo2 from 'lucide-react-native/icons/undo-2';
import { CheckoutButton } from '@tavreno/common/domain/checkout/pages/CheckoutButton';
import { checkoutStrings } from '@tavreno/common/domain/checkout/variant/checkoutStrings';
import type { PageProps } from '@tavreno/common/ui/pager/createModalStack';
import { PageSheet } from '@tavreno/common/ui/pager/PageSheet';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';

/**
 * Drawn in this order. Each text is also its row's React key, so no two may be the same. Icon
 * holds a component, and its capital letter lets the map use it directly as a JSX tag.
 */
const FACTS = [
  { Icon: ShieldCheck, text: 'Razorpay takes your payment, and your bank confirms it.' },
  { Icon: Lock, text: 'We don’t store your card number or CVV.' },
  { Icon: Undo2, text: 'If a payment fails after your bank has charged you, the money goes back to you.' },
];

/** What stands behind the word "secure". */
export const RazorpaySheet = ({ navigation }: PageProps) => (
  <PageSheet onPressOutside={navigation.goBack} testID="checkout_razorpay_sheet">
    <RoleText kind="title">{checkoutStrings.rzr_trsted_buss}</RoleText>
    <View style={styles.list}>
      {FACTS.map(({ Icon, text }) => (
        <View key={text} style={styles.row}>
          <Icon color={COLORS.purple} size={20} />
          <RoleText style={styles.text}>{text}</RoleText>
        </View>
      ))}
    </View>
    <CheckoutButton onPress={navigation.goBack} title="Got it" />
  </PageSheet>
);

/**
 * The flex on the text makes a long sentence wrap beside its icon instead of running past the
 * row's edge.
 */
const styles = StyleSheet.create({
  list: { gap: 16, marginVertical: 20 },
  row: { flexDirection: 'row', gap: 12 },
  text: { flex: 1 },
});
