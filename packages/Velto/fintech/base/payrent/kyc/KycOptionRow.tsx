/*
 * Draws one kind of document as a radio row with its icon, label and tick. It holds no state: the
 * parent says whether it is chosen and hears each press, also one on the row already chosen.
 */
import Check from 'lucide-react-native/icons/check';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import type { KycOption } from './kycOptions';

interface KycOptionRowProps {
  option: KycOption;
  /**
   * Changes the test id as well: the row kyc_ plus type gains _active once chosen, so it can't be
   * found under its former id.
   */
  isChosen: boolean;
  onPress: () => void;
}

/** A kind of document that says who somebody is. */
export const KycOptionRow = ({ option, isChosen, onPress }: KycOptionRowProps) => {
  const { accent, line, text, page } = useRoles();
  // Renamed with a capital, as JSX takes a name in small letters for a built-in element.
  const { icon: Icon, label, type } = option;
  return (
    <PressArea
      accessibilityRole="radio"
      accessibilityState={{ checked: isChosen }}
      onPress={onPress}
      style={[styles.row, { borderColor: isChosen ? accent : line }]}
      testID={`kyc_${type}${isChosen ? '_active' : ''}`}
    >
      <Icon color={text} size={24} />
      <RoleText style={styles.label}>{label}</RoleText>
      <View style={[styles.tick, { borderColor: line }, isChosen && { backgroundColor: accent }]}>
        {isChosen && <Check color={page} size={14} strokeWidth={3} />}
      </View>
    </PressArea>
  );
};

/**
 * The tick is a circle because its radius of 10 is half of its side of 20.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 12,
  },
  label: { flex: 1 },
  tick: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 10,
  },
});
