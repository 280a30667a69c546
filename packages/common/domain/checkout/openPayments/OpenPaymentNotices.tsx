/*
 * Lists the payments whose outcome is still in doubt, one pressable notice for each. The doubts
 * come from the store, narrowed by kind and, if given, by the thing bought. A press hands the
 * payment and the store to followPayment, and a spinner replaces the arrow until that settles.
 * Notices come and go with the store's list, not with the press itself.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { PressArea } from '../../../ui/buttons/PressArea';
import { RoleText } from '../../../ui/text/RoleText';
import { useRoles } from '../../../ui/theme/DarkLook';
import type { OpenPayment } from './OpenPayment';
import { getDoubts, type OpenPaymentsRoot } from './openPaymentSelectors';
import { doubtText } from './openPaymentTexts';
import { followPayment } from './settleOpenPayments';

interface OpenPaymentNoticesProps {
  /** Of the payments that belong here. */
  kinds: readonly string[];
  /** Only those that may have bought it. */
  thing?: string;
  style?: StyleProp<ViewStyle>;
}

/** The list itself is made anew each time. */
const hasSameItems = <Item,>(one: readonly Item[], other: readonly Item[]): boolean =>
  one.length === other.length && one.every((item, index) => item === other[index]);

/** The payments of which the payer hasn't seen yet how they went. A press asks how one stands. */
export const OpenPaymentNotices = ({ kinds, thing, style }: OpenPaymentNoticesProps) => {
  const store = useStore<OpenPaymentsRoot>();
  const roles = useRoles();
  // Items are compared by identity, so the notices render again when a payment is replaced, added,
  // removed or moved, but not for unrelated changes of the store.
  const doubts = useSelector((state: OpenPaymentsRoot) => getDoubts(state, kinds, thing), hasSameItems);
  // The id of the payment being asked about; undefined when none is.
  const [followed, setFollowed] = useState<string>();

  const follow = async (payment: OpenPayment): Promise<void> => {
    // One question at a time for the whole list: while a payment is followed, a press on another
    // notice does nothing either.
    if (followed) return;
    setFollowed(payment.id);
    // Cleared on failure as well as on success, or the spinner would stay and further presses
    // would be ignored.
    await followPayment(store, payment).finally(() => setFollowed(undefined));
  };

  // Comes after the hooks, which must run in the same order on each render. With no doubts, not
  // even the caller's style takes up room.
  if (!doubts.length) return null;
  return (
    <View style={[styles.list, style]}>
      {doubts.map((payment) => (
        <PressArea
          key={payment.id}
          onPress={() => void follow(payment)}
          style={[styles.notice, { backgroundColor: roles.card, borderColor: roles.line }]}
          testID="open_payment_notice"
        >
          <RoleText style={styles.text}>{doubtText(payment)}</RoleText>
          {followed === payment.id ? (
            <ActivityIndicator color={roles.accent} size="small" />
          ) : (
            <ChevronRight color={roles.quiet} size={20} />
          )}
        </PressArea>
      ))}
    </View>
  );
};

/**
 * The text takes the free width, so a long one wraps and the arrow or spinner keeps to the end of
 * the row.
 */
const styles = StyleSheet.create({
  list: { gap: 8 },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderWidth: 1,
    borderRadius: 12,
  },
  text: { flex: 1 },
});
