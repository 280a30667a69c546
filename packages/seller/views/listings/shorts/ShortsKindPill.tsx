/*
 * Draws one choice of a radio group: a picture with a title and a text beside it. A warning does
 * three things at once: it disables the press, pales the picture and title, and appears as a line
 * beneath the text. Which pill is selected is up to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { KitImage, type KitImageSource } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';

interface ShortsKindPillProps {
  picture: KitImageSource;
  title: string;
  text: string;
  /**
   * Sets the border, the tint and the checked state for screen readers. A warning doesn't undo it,
   * so the parent has to clear it for a choice that can't be made.
   */
  isSelected: boolean;
  /** Why it can't be chosen. */
  warning?: string;
  /**
   * Not called while there is a warning.
   */
  onPress: () => void;
  testID?: string;
}

/** One kind of video. */
export const ShortsKindPill = ({
  picture,
  title,
  text,
  isSelected,
  warning,
  onPress,
  testID,
}: ShortsKindPillProps) => (
  <PressArea
    accessibilityRole="radio"
    accessibilityState={{ checked: isSelected, disabled: Boolean(warning) }}
    activeOpacity={0.6}
    disabled={Boolean(warning)}
    onPress={onPress}
    style={[styles.pill, isSelected && styles.selected]}
    testID={testID}
  >
    <KitImage resizeMode="contain" source={picture} style={[styles.picture, warning && styles.pale]} />
    <View style={styles.texts}>
      <RoleText kind="heading" tone={warning ? 'quiet' : 'text'}>
        {title}
      </RoleText>
      <RoleText kind="note" tone="quiet">
        {text}
      </RoleText>
      {warning && (
        <View style={styles.warning}>
          <KitImage source={COMMON_ICONS.warningExclamationMarkFilledGrey} style={styles.icon} />
          <RoleText kind="note" style={styles.texts}>
            {warning}
          </RoleText>
        </View>
      )}
    </View>
  </PressArea>
);

/**
 * The fixed picture size lines up the texts of pills below each other, and the flexible texts wrap
 * within the width that is left.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: ROLES.light.line,
    backgroundColor: ROLES.light.card,
  },
  selected: { borderColor: ROLES.light.accent, backgroundColor: ROLES.light.tint },
  picture: { width: 73, height: 64 },
  pale: { opacity: 0.5 },
  texts: { flex: 1, rowGap: 2 },
  warning: { flexDirection: 'row', alignItems: 'center', columnGap: 6, marginTop: 4 },
  icon: { width: 12, height: 12 },
});
