import { PressArea } from '../../buttons/PressArea';
import { BaseText } from '../../text/BaseText';
import type { FieldLook } from './fieldLook';

interface TextActionProps {
  look: FieldLook;
  text: string;
  color?: string;
  onPress?: () => void;
  testID?: string;
}

/** A word beside the text that can be pressed. */
export const TextAction = ({ look, text, color, onPress, testID }: TextActionProps) => (
  <PressArea activeOpacity={1} hitSlop={8} onPress={onPress} testID={testID}>
    <BaseText look={[look.styles.action, color ? { color } : undefined]}>{text}</BaseText>
  </PressArea>
);
