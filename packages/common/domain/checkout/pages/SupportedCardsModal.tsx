/*
 * Shows a fixed list of the cards that can be charged repeatedly, in a sheet from the bottom. The
 * parent opens it through the `ref`, which goes straight to `BottomModal`, so no visibility is
 * kept here.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import CreditCard from 'lucide-react-native/icons/credit-card';
import { BottomModal, type BottomModalHandle } from '../../../ui/sheets/BottomModal';
import { RoleText } from '../../../ui/text/RoleText';
import { COLORS } from '../../../ui/theme/COLORS';

/**
 * These lines are only shown to the payer: nothing here tests a card against them. Each is also
 * the key of its row, so no two may be alike.
 */
const SUPPORTED_CARDS = [
  'Visa credit cards',
  'Mastercard credit cards',
  'American Express credit cards',
  'Debit cards, if their bank allows repeated payments',
];

/** Which cards can pay again by themselves. */
export const SupportedCardsModal = ({ ref }: { ref: Ref<BottomModalHandle> }) => (
  <BottomModal
    ref={ref}
    content={() => (
      <View style={styles.list}>
        <RoleText kind="title">Supported cards</RoleText>
        {SUPPORTED_CARDS.map((card) => (
          <View key={card} style={styles.row}>
            <CreditCard color={COLORS.purple} size={20} />
            <RoleText style={styles.name}>{card}</RoleText>
          </View>
        ))}
        <RoleText tone="quiet">Type your card number, and we’ll check it for you.</RoleText>
      </View>
    )}
    handleSafeArea
  />
);

const styles = StyleSheet.create({
  list: { gap: 16, paddingTop: 8, paddingBottom: 24, paddingHorizontal: 20 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
});
