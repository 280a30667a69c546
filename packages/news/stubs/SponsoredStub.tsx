/*
 * Draws two outlines of sponsored cards in a clipped row, each a picture block over three lines.
 */
import { StyleSheet, View } from 'react-native';
import { Stub } from '@tavreno/common/ui/loaders/Stub';
import { StubBlock } from '@tavreno/common/ui/loaders/StubBlock';
import { scale } from '@tavreno/common/ui/theme/scaling';

const Card = () => (
  <View style={styles.card}>
    <StubBlock height={scale(80)} width={scale(225)} />
    <StubBlock height={18} width={120} />
    <StubBlock height={18} width={239} />
    <StubBlock height={18} width={239} />
  </View>
);

export const SponsoredStub = () => (
  <Stub style={styles.row}>
    <Card />
    <Card />
  </Stub>
);

/**
 * The contents gather at the bottom of the card: at a scale of 1 they take 80 + 3 × 18 + 3 × 8 =
 * 158 of 180, which leaves 22 free above.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16, overflow: 'hidden' },
  card: {
    flexShrink: 0,
    width: scale(250),
    height: scale(180),
    justifyContent: 'flex-end',
    gap: 8,
  },
});
