import { PressArea } from '../../buttons/PressArea';
import type { FieldLook } from './fieldLook';
import { FieldText } from './FieldText';

interface TextActionProps {
  look: FieldLook;
  text: string;
  /** What a screen reader says, when the word alone isn't clear. */
  name?: string;
  color?: string;
  onPress?: () => void;
  testID?: string;
}

/** A word beside the text that can be pressed. */
export const TextAction = ({ look, text, name, color, onPress, testID }: TextActionProps) => (
  <PressArea accessibilityLabel={name} activeOpacity={1} hitSlop={8} onPress={onPress} testID={testID}>
    <FieldText look={[look.styles.action, color ? { color } : undefined]}>{text}</FieldText>
  </PressArea>
);
