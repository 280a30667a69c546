/*
 * Shows a centred icon, a title, an explanation and one underlined button that hands control to
 * the parent through onPressEdit. The texts come from HomeLoans.NO_BANK_FOUND unless the parent
 * passes its own.
 */
import CircleX from 'lucide-react-native/icons/circle-x';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { HomeLoans } from './HomeLoans';

interface NoBankFoundViewProps {
  onPressEdit: () => void;
  /** Why there is none, when it isn't that no bank lends. */
  title?: string;
  /**
   * A parent that replaces the title should replace this too, since each text falls back on its
   * own and the two could then tell different stories.
   */
  description?: string;
  button?: string;
}

const { NO_BANK_FOUND } = HomeLoans;

/**
 * The defaults stand in for undefined only, so an empty string would be shown as an empty text.
 */
export const NoBankFoundView = ({
  onPressEdit,
  title = NO_BANK_FOUND.title,
  description = NO_BANK_FOUND.description,
  button = NO_BANK_FOUND.button,
}: NoBankFoundViewProps) => (
  <View accessibilityLiveRegion="polite" style={styles.view} testID="no_bank_found">
    <CircleX color={ROLES.light.danger} size={40} />
    <RoleText kind="heading" style={styles.title}>
      {title}
    </RoleText>
    <RoleText kind="note" style={styles.centred} tone="quiet">
      {description}
    </RoleText>
    <PressArea hitSlop={12} onPress={onPressEdit} testID="no_bank_found_edit">
      <RoleText style={styles.link} tone="accent">
        {button}
      </RoleText>
    </PressArea>
  </View>
);

const styles = StyleSheet.create({
  view: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 10, padding: 24 },
  title: { fontSize: 18, textAlign: 'center' },
  centred: { textAlign: 'center' },
  link: { ...FONTS.getFontStyle('500'), marginTop: 6, textDecorationLine: 'underline' },
});
