/*
 * Chooses the one control or mark at the end of a field's text. The flags in `parts` are tried in
 * a fixed order, and the first one set wins: a field with both `cross` and `verified` shows only
 * the cross. Presses go to the field's own methods, except for "Resend", which calls the caller's
 * `resendOtp`.
 */
import type { ImageStyle, StyleProp, TextStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { KitImage } from '../../images/KitImage';
import { COLORS } from '../../theme/COLORS';
import type { FieldControl } from '../core/FieldControl';
import type { FieldParts } from '../core/fieldParts';
import { ClearButton } from './ClearButton';
import { EyeButton } from './EyeButton';
import type { FieldLook } from './fieldLook';
import { FieldText } from './FieldText';
import { TextAction } from './TextAction';

interface TextEndProps {
  look: FieldLook;
  parts: FieldParts;
  field: FieldControl;
  toggle: 'word' | 'eye';
  isHidden: boolean;
  resendOtp?: () => void;
  crossStyle?: StyleProp<ImageStyle>;
  crossTint?: string;
  /** Of the small texts. */
  textStyle?: StyleProp<TextStyle>;
}

/** What stands at the end of the text: one thing, or nothing. */
export const TextEnd = ({
  look,
  parts,
  field,
  toggle,
  isHidden,
  resendOtp,
  crossStyle,
  crossTint,
  textStyle,
}: TextEndProps) => {
  // The word's colour is only overridden on a look that isn't dark. A dark look passes undefined,
  // which keeps the colour of its `action` style.
  if (parts.toggle && toggle === 'word')
    return (
      <TextAction
        look={look}
        text={isHidden ? 'Show' : 'Hide'}
        name={isHidden ? 'Show password' : 'Hide password'}
        color={look.isDark ? undefined : COLORS.black26}
        onPress={field.toggleSecureText}
      />
    );
  if (parts.toggle) return <EyeButton look={look} field={field} isHidden={isHidden} />;
  if (parts.resend) return <TextAction look={look} text="Resend" onPress={resendOtp} />;
  // An undefined `crossStyle` lets the default in `ClearButton` apply, so the cross keeps the
  // look's size.
  if (parts.cross) return <ClearButton look={look} field={field} style={crossStyle} tintColor={crossTint} />;
  // Placed absolutely, so the mark takes no room from the text. A `heightDiff` of 20 gives a
  // bottom of -20, which is 20 below the parent's bottom edge.
  if (parts.verified)
    return (
      <View {...field.getResourceId('verify')} style={[styles.verified, { bottom: -parts.heightDiff }]}>
        <KitImage source={look.tick} style={look.styles.tick} />
        <FieldText look={[look.styles.verified, textStyle]}>Verified</FieldText>
      </View>
    );
  return null;
};

const styles = StyleSheet.create({
  verified: { position: 'absolute', right: 0, flexDirection: 'row', alignItems: 'center', paddingBottom: 3 },
});
