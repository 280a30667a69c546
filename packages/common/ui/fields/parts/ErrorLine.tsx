import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { BaseText } from '../../text/BaseText';
import type { FieldLook } from './fieldLook';

interface ErrorLineProps {
  look: FieldLook;
  text: string;
  isLeft?: boolean;
  /** By default it fills the room under the field's line. A long text pushes away what follows. */
  boxStyle?: StyleProp<ViewStyle>;
  /** By which the input points to this line. */
  id: string;
  testID?: string;
}

/** Says what is wrong with a field. */
export const ErrorLine = ({
  look,
  text,
  isLeft = false,
  boxStyle = look.styles.errorBox,
  id,
  testID,
}: ErrorLineProps) => (
  <View style={[styles.box, boxStyle]}>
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
