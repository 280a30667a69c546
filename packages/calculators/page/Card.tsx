/*
 * Draws a white, rounded box around its children, with a heading row above them if there is a
 * title. What stands beside the title belongs to that row, so without a title it isn't drawn.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { SimpleText, textTypes } from '@tavreno/common/ui/text/SimpleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';

interface CardProps extends ViewProps {
  title?: string;
  /** Beside the title. */
  extra?: ReactNode;
}

/**
 * The style is taken out of the other view props and put after the card's own, so a caller can
 * override single values without losing the rest.
 */
export const Card = ({ title, extra, style, children, ...rest }: CardProps) => (
  <View {...rest} style={[styles.card, style]}>
    {title && (
      <View style={styles.heading}>
        <SimpleText accessibilityRole="header" fontType="medium" style={styles.title} type={textTypes.large}>
          {title}
        </SimpleText>
        {extra && <View style={styles.extra}>{extra}</View>}
      </View>
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: { marginHorizontal: 8, padding: 16, borderRadius: 10, backgroundColor: COLORS.white },
  heading: { flexDirection: 'row', alignItems: 'center', marginBottom: 12 },
  title: { flex: 1 },
  // A chip keeps room for the next one.
  extra: { marginRight: -10, marginBottom: -8 },
});
