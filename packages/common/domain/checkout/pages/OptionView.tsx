/*
 * Draws one payment mode as a pressable row with icon, name, a description of one line and an
 * arrow. It keeps no state: the parent supplies the mode, the press and whether the row is the
 * last one, and the theme supplies the colour of the line beneath.
 */
import { StyleSheet, View } from 'react-native';
import { EMPTY_STATE } from '../../../shared/constants/EMPTY_STATE';
import { PressArea } from '../../../ui/buttons/PressArea';
import { COMMON_ICONS } from '../../../ui/images/COMMON_ICONS';
import { KitImage } from '../../../ui/images/KitImage';
import { RoleText } from '../../../ui/text/RoleText';
import { useRoles } from '../../../ui/theme/DarkLook';
import type { PaymentMode } from '../variant/checkoutState';

interface OptionViewProps {
  /**
   * When it is left out, the destructuring falls back to an empty object, so the row still draws
   * with blank texts instead of throwing.
   */
  item?: PaymentMode;
  onPress?: () => void;
  removeBottomLine?: boolean;
  /** With the dark icon. */
  useExtraField?: boolean;
}

/** One way to pay. */
export const OptionView = ({
  item: { code, name = '', description = '', fullIcon, extraInfo } = {},
  onPress = EMPTY_STATE.METHOD,
  removeBottomLine = false,
  useExtraField = false,
}: OptionViewProps) => {
  // The colour depends on the surrounding look, so it is added while drawing and can't stand in
  // the static styles below.
  const { line } = useRoles();
  // The dark icon needs both the flag and a URL in `extraInfo`. If either is missing, `fullIcon`
  // is drawn.
  return (
    <PressArea
      onPress={onPress}
      style={[styles.row, !removeBottomLine && [styles.line, { borderColor: line }]]}
      testID={`checkout_mode_${code}`}
    >
      <KitImage
        resizeMode="contain"
        source={(useExtraField && extraInfo?.darkFullIconUrl) || fullIcon}
        style={styles.icon}
      />
      <View style={styles.texts}>
        <RoleText kind="heading">{name}</RoleText>
        <RoleText kind="note" numberOfLines={1} tone="quiet">
          {description}
        </RoleText>
      </View>
      <KitImage resizeMode="contain" source={COMMON_ICONS.arrowGreyDown} style={styles.arrow} />
    </PressArea>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 14 },
  line: { borderBottomWidth: 1 },
  icon: { width: 32, height: 32 },
  texts: { flex: 1, gap: 2 },
  arrow: { width: 16, height: 16 },
});
