/*
 * Draws a tinted card with a coin icon and the cashback, and reports that it was seen. The amount
 * is grouped for display but not checked, so the caller decides whether there is a card at all: a
 * zero would be drawn like any other amount.
 */
import Coins from 'lucide-react-native/icons/coins';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { numberWithCommas } from '@tavreno/common/shared/format/numberWithCommas';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { trackEvent } from '../../shared/analytics';
import { EC } from '../shared/payRentEvents';
import { outcomeEvents } from './outcomeEvents';
import { outcomeStrings } from './outcomeStrings';

/** The cashback that a payment has earned. */
export const CoinCard = ({ amount }: { amount: number }) => {
  const { tint } = useRoles();
  // The empty list ties the event to mounting, so a new amount or a change of theme doesn't send
  // it again.
  useEffect(() => trackEvent(EC.TRANSACTION_SUCCESS_PAGE, outcomeEvents.COIN_CARD_SEEN), []);
  return (
    <View style={[styles.card, { backgroundColor: tint }]} testID="coinCard">
      <Coins color={VELTO_COLORS.yellow31} size={40} />
      <View style={styles.text}>
        <RoleText kind="title">{outcomeStrings.cashback(numberWithCommas(amount))}</RoleText>
        <RoleText tone="quiet">{outcomeStrings.cashbackEarned}</RoleText>
      </View>
    </View>
  );
};

/**
 * `flex: 1` gives the texts the width left beside the icon, so a long line wraps instead of
 * running out of the card.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 20, borderRadius: 16 },
  text: { flex: 1, gap: 4 },
});
