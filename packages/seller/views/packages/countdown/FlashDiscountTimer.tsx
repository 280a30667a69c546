import { useEffect } from 'react';
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSecondsUntil } from '@tavreno/common/shared/utilities/useSecondsUntil';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { fetchOwnerDiscountAndVouchers } from '../offers/offerActions';
import { timePartsOf } from '../pricing/packageTexts';

const UNITS = ['d', 'h', 'm', 's'];

interface FlashDiscountTimerProps {
  /** When the offer ends, in milliseconds. */
  expiryDate: number;
  bgColor: string;
}

/** Until when an offer holds, by the second. Once it has ended, the owner’s offers are asked for anew. */
export const FlashDiscountTimer = ({ expiryDate, bgColor }: FlashDiscountTimerProps) => {
  const dispatch = useSellerDispatch();
  const seconds = useSecondsUntil(expiryDate);
  // Other pages that tell of it lie beneath.
  const isOver = useIsFocused() && seconds <= 0;
  useEffect(() => {
    if (isOver) dispatch(fetchOwnerDiscountAndVouchers());
  }, [dispatch, isOver]);
  const parts = timePartsOf(seconds).map((part, index) => `${part}${UNITS[index]}`);
  return (
    <View style={[styles.chip, { backgroundColor: bgColor }]}>
      <RoleText accessibilityRole="timer" kind="note" style={styles.text}>
        {parts.join(' : ')}
      </RoleText>
    </View>
  );
};

const styles = StyleSheet.create({
  chip: { alignSelf: 'flex-start', borderRadius: 10, paddingHorizontal: 8, paddingVertical: 3 },
  text: { color: COLORS.white },
});
