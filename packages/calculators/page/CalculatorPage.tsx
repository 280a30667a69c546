/*
 * Puts a calculator's content on the shared Screen. The page's own styles come after the caller's
 * props, and the type admits only four of Screen's props, so background and spacing stay the same
 * throughout.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';

type CalculatorPageProps = Pick<
  ComponentProps<typeof Screen>,
  'title' | 'headerStyle' | 'scrollView' | 'children'
>;

/** Every calculator: cards on a grey page. */
export const CalculatorPage = (props: CalculatorPageProps) => (
  <Screen {...props} contentStyle={styles.content} style={styles.page} />
);

const styles = StyleSheet.create({
  page: { backgroundColor: COLORS.paleGrey },
  content: { gap: 12, paddingTop: 12, paddingHorizontal: 8 },
});
