/*
 * Shows an icon, a title and a text in a modal with a single way on. The cross, the backdrop, the
 * back button and Continue all call the same function, so the caller can’t tell them apart.
 * Visibility belongs to the caller, who has to clear it in that function. The height is worked out
 * while rendering, as four fifths of what getHeight gives: 640 for 800.
 */
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@tavreno/common/ui/buttons/AppButton';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage, type KitImageSource } from '@tavreno/common/ui/images/KitImage';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { getHeight } from '@tavreno/common/ui/theme/dimensions';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { KeyboardAwareModal } from '../sheets/KeyboardAwareModal';

interface ContinueDialogProps {
  isVisible: boolean;
  /**
   * Runs on Continue as well as on a dismissal, so nothing that needs real consent should hang on
   * it.
   */
  hideDialog: () => void;
  icon: KitImageSource;
  title: string;
  subTitle: string;
}

/** Tells something before the person goes on. */
export const ContinueDialog = ({ isVisible, hideDialog, icon, title, subTitle }: ContinueDialogProps) => (
  <KeyboardAwareModal
    isVisible={isVisible}
    onBackButtonPress={hideDialog}
    onBackdropPress={hideDialog}
    style={[styles.box, { height: 0.8 * getHeight() }]}
  >
    <PressArea accessibilityLabel="Close" hitSlop={12} onPress={hideDialog} style={styles.close}>
      <X color={ROLES.light.text} size={20} />
    </PressArea>
    <View style={styles.content}>
      <KitImage source={icon} style={styles.icon} />
      <BaseText look={styles.title}>{title}</BaseText>
      <BaseText look={styles.subTitle}>{subTitle}</BaseText>
    </View>
    <AppButton
      backgroundColor={VELTO_COLORS.purple8}
      containerStyle={styles.button}
      onPress={hideDialog}
      title="Continue"
    />
  </KeyboardAwareModal>
);

/**
 * The height is missing from the box here because it is set at each render.
 */
const styles = StyleSheet.create({
  box: { width: 328, padding: 16 },
  close: { alignSelf: 'flex-end' },
  content: { alignItems: 'center', marginBottom: 48 },
  icon: { width: 54, height: 54, marginTop: 42 },
  title: {
    marginTop: 28,
    fontFamily: FONTS.appFontMedium,
    fontSize: 18,
    lineHeight: 28,
    color: ROLES.light.text,
  },
  subTitle: {
    marginTop: 14,
    fontFamily: FONTS.appFont,
    fontSize: 14,
    lineHeight: 21,
    textAlign: 'center',
    color: ROLES.light.quiet,
  },
  button: { height: 40, borderRadius: 4 },
});
