/*
 * Puts its children on a white card with a padding for each side that can be set on its own.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';

interface PaddedCardProps {
  children: ReactNode;
  paddingTop?: number;
  paddingBottom?: number;
  paddingLeft?: number;
  paddingRight?: number;
  borderRadius?: number;
  /**
   * Applied last, so it overrides the paddings and the radius above.
   */
  style?: StyleProp<ViewStyle>;
}

/** A plain white plane, as wide as what lies on it. */
export const PaddedCard = ({
  children,
  paddingTop = 10,
  paddingBottom = 10,
  paddingLeft = 10,
  paddingRight = 10,
  borderRadius = 2,
  style,
}: PaddedCardProps) => (
  <View style={[styles.card, { paddingTop, paddingBottom, paddingLeft, paddingRight, borderRadius }, style]}>
    {children}
  </View>
);

/**
 * Without this alignment a column would stretch the card to its full width.
 */
const styles = StyleSheet.create({ card: { alignSelf: 'flex-start', backgroundColor: COLORS.white } });
