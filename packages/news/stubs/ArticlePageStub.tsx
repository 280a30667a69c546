/*
 * Shows the outline of an article page while there is no article to show: a title, a row of
 * details, a picture and five lines of text.
 */
import { StyleSheet, View } from 'react-native';
import { scale } from '@tavreno/common/ui/theme/scaling';
import { Stub } from '@tavreno/common/ui/loaders/Stub';
import { StubBlock } from '@tavreno/common/ui/loaders/StubBlock';

/**
 * The numbers serve as keys alone; the length of the list sets how many lines are drawn.
 */
const LINES = [1, 2, 3, 4, 5];

export const ArticlePageStub = () => (
  <Stub style={styles.page}>
    <StubBlock height={22} radius={10} width="80%" />
    <View style={[styles.row, styles.spread]}>
      <View style={styles.row}>
        <StubBlock height={40} radius={4} width={40} />
        <StubBlock height={10} width={scale(100)} />
      </View>
      <View style={styles.row}>
        <StubBlock height={10} width={scale(30)} />
        <StubBlock height={10} width={scale(30)} />
      </View>
    </View>
    <StubBlock height={scale(138)} width="100%" />
    <View style={styles.text}>
      {LINES.map((line) => (
        <StubBlock key={line} height={20} width="100%" />
      ))}
    </View>
  </Stub>
);

/**
 * spread is laid over row to push the two groups of details to opposite edges. The inner rows go
 * without it, so their blocks stay 8 apart.
 */
const styles = StyleSheet.create({
  page: { gap: scale(16), padding: scale(16) },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  spread: { justifyContent: 'space-between' },
  text: { gap: scale(12) },
});
