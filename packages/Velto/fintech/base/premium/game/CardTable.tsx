import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CARD_HEIGHT, CARD_WIDTH } from './cardPlaces';

/** Two cards beside each other, and two beneath, with a little room around them. */
const WIDTH = 2 * CARD_WIDTH + 24;
const HEIGHT = 2 * CARD_HEIGHT + 24;

/** Where the cards lie, each in the middle until it is moved. On a small phone the whole of it is smaller. */
export const CardTable = ({ testID, children }: { testID: string; children: ReactNode }) => {
  const [scale, setScale] = useState(1);
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) =>
        setScale(Math.min(1, layout.width / WIDTH, layout.height / HEIGHT) || 1)
      }
      style={styles.room}
      testID={testID}
    >
      <View style={[styles.table, { transform: [{ scale }] }]}>{children}</View>
    </View>
  );
};

const styles = StyleSheet.create({
  room: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  table: {
    position: 'absolute',
    width: WIDTH,
    height: HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
