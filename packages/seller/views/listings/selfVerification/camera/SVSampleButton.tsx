/*
 * Shows a sample picture of the room on a small card that grows and shrinks at each press. Whether
 * it is large is kept here alone, so a parent that wants it small again has to remount it, as the
 * camera does with a key.
 */
import { useState } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import type { SVRoomEntry } from '../selfVerificationActions';
import { SV_TEXTS } from '../SV_TEXTS';
import { SampleRoom } from './SampleRoom';

interface SVSampleButtonProps {
  sampleKey: SVRoomEntry['sampleKey'];
  style: StyleProp<ViewStyle>;
}

/** Shows how the room’s photo should look: small, and large at a press. */
export const SVSampleButton = ({ sampleKey, style }: SVSampleButtonProps) => {
  const [isLarge, setLarge] = useState(false);
  // Stands below the hook, which has to run at each render.
  if (sampleKey === '') return null;
  return (
    <PressArea
      accessibilityHint={SV_TEXTS.SAMPLE_TEXT}
      accessibilityState={{ expanded: isLarge }}
      onPress={() => setLarge(!isLarge)}
      style={[styles.sample, style]}
      testID="svSample"
    >
      <SampleRoom sampleKey={sampleKey} width={isLarge ? 200 : 64} />
      <RoleText kind="note" style={[styles.text, isLarge && styles.long]}>
        {isLarge ? SV_TEXTS.SAMPLE_TEXT : SV_TEXTS.SAMPLE}
      </RoleText>
    </PressArea>
  );
};

/**
 * The card is absolute but has no place of its own: the caller's style, applied after it, gives
 * one. The long text is 200 wide like the large picture, which with the padding makes a card of
 * 208.
 */
const styles = StyleSheet.create({
  sample: {
    position: 'absolute',
    alignItems: 'center',
    rowGap: 2,
    padding: 4,
    borderRadius: 8,
    backgroundColor: ROLES.light.card,
  },
  // The card is light over any camera.
  text: { color: ROLES.light.text },
  long: { width: 200 },
});
