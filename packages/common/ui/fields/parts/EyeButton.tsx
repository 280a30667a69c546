/*
 * Draws the eye that switches a password between hidden and readable, by way of the field's
 * `toggleSecureText`. It keeps no state of its own: `isHidden` comes from the caller, and the
 * spoken label names what a press will do, not what holds now.
 */
import { PressArea } from '../../buttons/PressArea';
import { COMMON_ICONS } from '../../images/COMMON_ICONS';
import { KitImage } from '../../images/KitImage';
import type { FieldControl } from '../core/FieldControl';
import type { FieldLook } from './fieldLook';

interface EyeButtonProps {
  look: FieldLook;
  field: FieldControl;
  isHidden: boolean;
}

/** Shows a hidden text, and hides it again. */
export const EyeButton = ({ look, field, isHidden }: EyeButtonProps) => (
  <PressArea
    {...field.getResourceId('password-toggle')}
    accessibilityLabel={isHidden ? 'Show password' : 'Hide password'}
    activeOpacity={1}
    hitSlop={8}
    onPress={field.toggleSecureText}
  >
    <KitImage source={isHidden ? COMMON_ICONS.eyeIcon : COMMON_ICONS.hideEyeIcon} style={look.styles.eye} />
  </PressArea>
);
