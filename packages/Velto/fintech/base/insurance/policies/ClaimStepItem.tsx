/*
 * Draws one numbered step of a claim, and below it the path that leads to the next one. The parity
 * of the index decides on which side the circle stands, and the same flag aligns the text and
 * mirrors the path, so the three have to change together.
 */
import { StyleSheet, View } from 'react-native';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { INSURANCE_PAGE_IMAGES } from '../landing/INSURANCE_PAGE_IMAGES';

interface ClaimStepItemProps {
  item: string;
  index: number;
  /**
   * The last step draws no path: of 3 steps, indexes 0 and 1 have one and index 2 has none.
   */
  dataLength: number;
}

/** A step of the way to the money. The way runs from side to side. */
export const ClaimStepItem = ({ item, index, dataLength }: ClaimStepItemProps) => {
  const { accent, tint } = useRoles();
  // Index 0 shows "1" on the left, index 1 shows "2" on the right, and so on in turn.
  const isBack = index % 2 === 1;
  const circle = (
    <View style={[styles.ring, { borderColor: tint }]}>
      <View style={[styles.circle, { borderColor: accent }]}>
        <RoleText>{index + 1}</RoleText>
      </View>
    </View>
  );
  const text = <RoleText style={[styles.text, isBack && styles.right]}>{item}</RoleText>;
  return (
    <View>
      <View style={styles.step}>
        {isBack ? text : circle}
        {isBack ? circle : text}
      </View>
      {index < dataLength - 1 && (
        <View style={[styles.path, isBack && styles.back]} testID="claimPath">
          <KitImage resizeMode="stretch" source={INSURANCE_PAGE_IMAGES.claimPath} style={styles.line} />
        </View>
      )}
    </View>
  );
};

/**
 * The outer width of the ring. The circle takes 40 - 10 = 30, and the ring adds 3 of padding and 2
 * of border on both sides, which makes 40 again. A change to the padding or border has to be
 * matched in that 10.
 */
const SIZE = 40;

const styles = StyleSheet.create({
  step: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  ring: { padding: 3, borderWidth: 2, borderRadius: SIZE / 2 },
  circle: {
    width: SIZE - 10,
    height: SIZE - 10,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: SIZE / 2,
  },
  text: { flex: 1 },
  right: { textAlign: 'right' },
  // From the middle of a circle to that of the next.
  path: { height: 36, marginHorizontal: SIZE / 2 - 4 },
  line: { width: '100%', height: '100%' },
  back: { transform: [{ scaleX: -1 }] },
});
