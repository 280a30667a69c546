/*
 * Draws a ribbon from five views in a row: an arrow, a bar, the text, a bar and an arrow, all in
 * one tint so that they read as a single shape.
 */
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';

/**
 * Shared by the text, the bars and the arrows, which must agree or the ribbon's edges would step.
 * The text's font multiplier is held at 1 because this height doesn't grow with the reader's font
 * size.
 */
const HEIGHT = 20;

/**
 * A view without width or height shows only its borders. Top and bottom are transparent and 10
 * each, together 20, so the one tinted border, 8 wide, becomes a triangle pointing outwards.
 */
const Arrow = ({ side }: { side: 'left' | 'right' }) => (
  <View style={[styles.triangle, side === 'left' ? styles.left : styles.right]} />
);
const Bar = () => <View style={styles.bar} />;

/** A ribbon that says how much of something is in use: "Used : 3 of 20". */
export const UtilisationLabel = ({ label, value }: { label: string; value: string | number }) => (
  <View style={styles.ribbon}>
    <Arrow side="left" />
    <Bar />
    <View style={styles.text}>
      <RoleText kind="note" maxFontSizeMultiplier={1} tone="accent">{`${label} : ${value}`}</RoleText>
    </View>
    <Bar />
    <Arrow side="right" />
  </View>
);

const styles = StyleSheet.create({
  ribbon: { flexDirection: 'row', alignSelf: 'flex-start' },
  text: { height: HEIGHT, justifyContent: 'center', paddingHorizontal: 4, backgroundColor: ROLES.light.tint },
  bar: { width: 4, height: HEIGHT, backgroundColor: ROLES.light.tint },
  triangle: {
    width: 0,
    height: 0,
    borderTopWidth: HEIGHT / 2,
    borderBottomWidth: HEIGHT / 2,
    borderColor: 'transparent',
  },
  left: { borderRightWidth: 8, borderRightColor: ROLES.light.tint },
  right: { borderLeftWidth: 8, borderLeftColor: ROLES.light.tint },
});
