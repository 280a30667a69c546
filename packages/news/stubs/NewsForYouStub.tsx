/*
 * Draws the outline of an article list, each row a picture beside lines of text. A caller may pass
 * its own data, but it is read just for the ids, which become keys and so must differ.
 */
import { StyleSheet, View } from 'react-native';
import { scale } from '@tavreno/common/ui/theme/scaling';
import { Stub } from '@tavreno/common/ui/loaders/Stub';
import { StubBlock } from '@tavreno/common/ui/loaders/StubBlock';

/**
 * Made once outside the component, so the default is the same array on each render.
 */
const SIX_ROWS: readonly { id: number }[] = [1, 2, 3, 4, 5, 6].map((id) => ({ id }));

export const NewsForYouStub = ({ data = SIX_ROWS }: { data?: readonly { id: number }[] }) => (
  <Stub style={styles.list}>
    {data.map(({ id }) => (
      <View key={String(id)} style={styles.row}>
        <StubBlock height={80} radius={10} width={76} />
        <View style={styles.lines}>
          <StubBlock height={18} width={120} />
          <StubBlock height={18} width={180} />
          <View style={styles.bars}>
            <StubBlock height={16} width={60} />
            <StubBlock height={16} width={60} />
          </View>
        </View>
      </View>
    ))}
  </Stub>
);

/**
 * The row's gap, like the picture block of 76 by 80, matches PostRow; a change there belongs here
 * too.
 */
const styles = StyleSheet.create({
  list: { gap: scale(16) },
  row: { flexDirection: 'row', gap: scale(12) },
  lines: { justifyContent: 'space-evenly' },
  bars: { flexDirection: 'row', gap: 8 },
});
