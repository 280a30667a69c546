/*
 * Draws two card outlines side by side, each a picture block over five lines of text.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Stub } from '@tavreno/common/ui/loaders/Stub';
import { StubBlock } from '@tavreno/common/ui/loaders/StubBlock';

/**
 * The lower three lines are 239 wide, and a narrower card cuts them off because lines hides its
 * overflow.
 */
const Card = ({ width }: { width: number }) => (
  <View style={[styles.card, { width }]}>
    <StubBlock height={120} width="100%" />
    <View style={styles.lines}>
      <StubBlock height={18} width={120} />
      <StubBlock height={18} width={120} />
      <StubBlock height={18} width={239} />
      <StubBlock height={18} width={239} />
      <StubBlock height={18} width={239} />
    </View>
  </View>
);

export const NewsSliderStub = ({ width = 270 }: { width?: number }) => (
  <Stub style={styles.row}>
    <Card width={width} />
    <Card width={width} />
  </Stub>
);

/**
 * At the default width the row needs 270 + 16 + 270 = 556. flexShrink 0 keeps the cards at full
 * width, and the row clips what doesn't fit.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16, overflow: 'hidden' },
  card: { flexShrink: 0, height: 289, backgroundColor: COLORS.white },
  lines: { flex: 1, justifyContent: 'space-evenly', overflow: 'hidden' },
});
