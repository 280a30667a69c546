/*
 * A grey box with rounded corners around whatever it is given; it has no size of its own, so the
 * caller sets that through style.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { moderateScale } from '@tavreno/common/ui/theme/wholeScaling';

interface RoundedGreyCardProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/**
 * The caller's style comes last and so wins over the defaults.
 */
export const RoundedGreyCard = ({ children, style }: RoundedGreyCardProps) => (
  <View style={[styles.card, style]}>{children}</View>
);

const styles = StyleSheet.create({
  card: { borderRadius: moderateScale(12), backgroundColor: VELTO_COLORS.paleGrey12 },
});
