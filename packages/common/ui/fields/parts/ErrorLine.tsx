import { StyleSheet, View } from 'react-native';
import { BaseText } from '../../text/BaseText';
import type { FieldLook } from './fieldLook';

interface ErrorLineProps {
  look: FieldLook;
  text: string;
  isLeft?: boolean;
  /** By which the input points to this line. */
  id: string;
  testID?: string;
}

/** Fills the room under the field's line. A long text pushes away what follows. */
export const ErrorLine = ({ look, text, isLeft = false, id, testID }: ErrorLineProps) => (
  <View style={[styles.box, look.styles.errorBox]}>
    <BaseText
      aria-live="polite"
      id={id}
      look={[look.styles.error, { textAlign: isLeft ? 'left' : 'right' }]}
      maxFontSizeMultiplier={1.5}
      role="alert"
      testID={testID}
    >
      {text}
    </BaseText>
  </View>
);

const styles = StyleSheet.create({ box: { pointerEvents: 'none' } });
