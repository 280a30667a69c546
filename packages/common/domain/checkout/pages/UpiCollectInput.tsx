/*
 * Offers paying by UPI id as a radio row, with a text field beneath it once it is chosen. The
 * parent owns the choice, the text and the error and hears of changes through callbacks, while the
 * component itself keeps only the focus. A press on the row first asks to be chosen, and later
 * moves the focus in and out of the field.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EMPTY_STATE } from '../../../shared/constants/EMPTY_STATE';
import { PressArea } from '../../../ui/buttons/PressArea';
import { COMMON_ICONS } from '../../../ui/images/COMMON_ICONS';
import { KitImage } from '../../../ui/images/KitImage';
import { RoleText } from '../../../ui/text/RoleText';
import { COLORS } from '../../../ui/theme/COLORS';
import { checkoutStrings } from '../variant/checkoutStrings';
import { FloatingTextInput, type FloatingTextInputHandle } from '../../../ui/fields/FloatingTextInput';
import { TickBox } from './TickBox';

interface UpiCollectInputProps {
  /** The payer pays by a UPI id. */
  isActive?: boolean;
  /**
   * The field shows just what the parent passes, so typing has an effect only if `onChangeValue`
   * brings the new text back here.
   */
  value?: string;
  onChangeValue?: (text: string) => void;
  error?: string;
  editable?: boolean;
  /** The payer chooses it. */
  onCollectViewClick?: () => void;
  onFocus?: () => void;
  onBlur?: () => void;
}

/** Takes the UPI id that is asked to pay. */
export const UpiCollectInput = ({
  isActive = false,
  value = '',
  onChangeValue = EMPTY_STATE.METHOD,
  error = '',
  editable = true,
  onCollectViewClick = EMPTY_STATE.METHOD,
  onFocus = EMPTY_STATE.METHOD,
  onBlur = EMPTY_STATE.METHOD,
}: UpiCollectInputProps) => {
  // It is empty while the option isn't active, because the field is mounted only then. The
  // optional calls below allow for that.
  const field = useRef<FloatingTextInputHandle>(null);
  // Kept here for the colours alone. The same style goes to the box and to the floating
  // placeholder, so their backgrounds change together.
  const [hasFocus, setFocus] = useState(false);

  const press = (): void => {
    // There is no field to focus yet. The parent has to answer by setting `isActive`, which mounts
    // the field, and `autoFocus` then places the cursor in it.
    if (!isActive) onCollectViewClick();
    else if (field.current?.isFocused()) field.current.blur();
    else field.current?.focus();
  };

  return (
    <View style={[styles.box, hasFocus && styles.focused]}>
      <PressArea
        accessibilityRole="radio"
        accessibilityState={{ checked: isActive }}
        onPress={press}
        style={styles.row}
        testID="checkout_upi_collect"
      >
        <KitImage resizeMode="contain" source={COMMON_ICONS.upiCollectiveLogo} style={styles.logo} />
        <RoleText style={styles.name}>{checkoutStrings.upi_id_mobile_no}</RoleText>
        <TickBox isRound isTicked={isActive} />
      </PressArea>
      {isActive && (
        <View style={styles.field}>
          <FloatingTextInput
            ref={field}
            autoCapitalize="none"
            autoCorrect={false}
            autoFocus
            editable={editable}
            error={error}
            floatingPlaceholder={checkoutStrings.etr_upi_id_mobile_no}
            onBlur={() => {
              // The own state is set beside the parent's callback, so the colours follow the focus
              // even when no `onBlur` is given.
              setFocus(false);
              onBlur();
            }}
            onChangeText={onChangeValue}
            placeholderStyle={hasFocus && styles.focused}
            onFocus={() => {
              setFocus(true);
              onFocus();
            }}
            testID="checkout_upi_id"
            value={value}
          />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  box: { paddingHorizontal: 12, borderRadius: 10, backgroundColor: COLORS.white },
  focused: { backgroundColor: COLORS.purple100 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 56 },
  logo: { width: 28, height: 28 },
  name: { flex: 1 },
  field: { paddingTop: 6 },
});
