/*
 * Draws the question whether to cancel a photoshoot, with one button to keep it and one to cancel
 * it. It holds no state and sends nothing: each press only calls back, and whoever shows it must
 * close the sheet and do the cancelling.
 */
import CalendarX from 'lucide-react-native/icons/calendar-x';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@tavreno/common/ui/buttons/AppButton';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { PHOTOSHOOT_TEXTS } from './PHOTOSHOOT_TEXTS';

/**
 * The answers refer to the cancelling, not to the visit: DENIAL is "Keep it" and CONFIRM is
 * "Cancel photoshoot".
 */
const { CANCEL_PS_CONFIRM, CANCEL_PS_DENIAL, CANCEL_PS_HEADER, CANCEL_PS_SUB_HEADER } = PHOTOSHOOT_TEXTS;

interface CancelPhotoshootSheetProps {
  /**
   * Called at the press itself, without a further question.
   */
  onAccept: () => void;
  /**
   * Nothing has been changed by then, so there is nothing to undo.
   */
  onRefuse: () => void;
}

/** What a sheet holds that asks before a photoshoot is cancelled. */
export const CancelPhotoshootSheet = ({ onAccept, onRefuse }: CancelPhotoshootSheetProps) => (
  <View style={styles.content}>
    <View style={styles.picture}>
      <CalendarX color={ROLES.light.danger} size={40} strokeWidth={1.6} />
    </View>
    <BaseText accessibilityRole="header" look={styles.text} numberOfLines={2}>
      {CANCEL_PS_HEADER}
    </BaseText>
    <BaseText look={styles.text} numberOfLines={2}>
      {CANCEL_PS_SUB_HEADER}
    </BaseText>
    <AppButton
      backgroundColor={ROLES.light.inset}
      containerStyle={styles.button}
      onPress={onRefuse}
      testID="keepPhotoshoot"
      title={CANCEL_PS_DENIAL}
      titleColor={ROLES.light.text}
    />
    <AppButton
      backgroundColor={ROLES.light.danger}
      containerStyle={styles.button}
      onPress={onAccept}
      testID="cancelPhotoshoot"
      title={CANCEL_PS_CONFIRM}
      titleColor={ROLES.light.card}
    />
  </View>
);

/**
 * Stands below the component, which is fine because styles is read only when it renders. The
 * picture's radius is half of its 80 points, which makes it a circle; change the two together.
 */
const styles = StyleSheet.create({
  content: { rowGap: 12, padding: 24, paddingTop: 8 },
  picture: {
    alignSelf: 'center',
    width: 80,
    height: 80,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 40,
    backgroundColor: ROLES.light.inset,
  },
  text: {
    fontFamily: FONTS.appFontMedium,
    fontSize: scale(18),
    lineHeight: scale(20),
    textAlign: 'center',
    color: ROLES.light.text,
  },
  button: { height: 48 },
});
