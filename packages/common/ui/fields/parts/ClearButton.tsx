/*
 * Draws the cross of a field and hands a press straight to the field's own `clear`. A caller's
 * `style` replaces the look's style for the cross instead of adding to it, so it has to bring the
 * width and height itself.
 */
import type { ImageStyle, StyleProp } from 'react-native';
import { PressArea } from '../../buttons/PressArea';
import { KitImage } from '../../images/KitImage';
import type { FieldControl } from '../core/FieldControl';
import type { FieldLook } from './fieldLook';

interface ClearButtonProps {
  look: FieldLook;
  field: FieldControl;
  style?: StyleProp<ImageStyle>;
  tintColor?: string;
}

export const ClearButton = ({ look, field, style = look.styles.cross, tintColor }: ClearButtonProps) => (
  <PressArea
    {...field.getResourceId('clear')}
    accessibilityLabel="Clear"
    activeOpacity={1}
    hitSlop={10}
    onPress={field.clear}
  >
    <KitImage source={look.cross} style={style} tintColor={tintColor} />
  </PressArea>
);
