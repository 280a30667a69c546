/*
 * Draws two grey cards in the rough shape of a home: a tall block, three shorter lines of
 * different widths and a bar across the bottom. It takes no props and keeps no state.
 */
import { Stub } from '@tavreno/common/ui/loaders/Stub';
import { StubBlock } from '@tavreno/common/ui/loaders/StubBlock';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { StyleSheet } from 'react-native';

/** Grey cards until the first homes come. */
export const HomesPlaceholder = () => (
  <Stub style={styles.cards}>
    {[0, 1].map((index) => (
      <Card key={index} style={styles.card}>
        <StubBlock height={152} width="100%" />
        <StubBlock height={20} width="40%" />
        <StubBlock height={14} width="70%" />
        <StubBlock height={14} width="55%" />
        <StubBlock height={44} width="100%" />
      </Card>
    ))}
  </Stub>
);

const styles = StyleSheet.create({ cards: { gap: 12 }, card: { gap: 12 } });
