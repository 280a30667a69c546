/*
 * Shows a sheet that asks whether to stay, with a button for staying, one for leaving and a cross.
 * Each press closes the sheet with the closer 'caller' and hands its callback to close, so that
 * the callback follows the closing. When the sheet reports another closer, onClose is told
 * instead. The parent controls the opening through isVisible.
 */
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Sheet } from '@tavreno/common/ui/sheets/Sheet';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { exitModalStyle } from './exitModalStyle';
import { requirementGatheringConfig } from './requirementGatheringConfig';

interface RgExitModalProps {
  /**
   * Handed to useSheet as isOpen; the presses close the sheet through close and then tell the
   * parent by their callbacks.
   */
  isVisible: boolean;
  /** It was swiped away, or closed by the phone's back button. */
  onClose?: () => void;
  /**
   * Follows a press on the button for staying.
   */
  onDontExit?: () => void;
  /**
   * Follows a press on the button for leaving.
   */
  onExit?: () => void;
  /**
   * Follows a press on the cross, which is told apart from staying and from a swipe.
   */
  onCross?: () => void;
  /**
   * Picks the dark set of styles, and adds a gradient to the button for leaving.
   */
  isDark?: boolean;
}

const { LEAVING_SOON, SHARE_YOUR_REQUIREMENT, DONT_EXIT, EXIT } = requirementGatheringConfig.stringConstants;

/** Asks to stay. What a press leads to begins once the sheet is gone. */
export const RgExitModal = ({
  isVisible,
  onClose = EMPTY_STATE.METHOD,
  onDontExit = EMPTY_STATE.METHOD,
  onExit = EMPTY_STATE.METHOD,
  onCross = EMPTY_STATE.METHOD,
  isDark = false,
}: RgExitModalProps) => {
  const styles = exitModalStyle(isDark);
  // The presses below pass 'caller' and bring their own callback. Without this condition such a
  // press would run onClose as well as, say, onExit.
  const sheet = useSheet({ isOpen: isVisible, onClosed: (closer) => closer !== 'caller' && onClose() });
  const { close } = sheet;

  // The gradient comes before the text in its button, so it lies beneath it. The cross is an icon
  // of 15 with a hitSlop of 16 on each side, which makes about 47 in each direction for a finger.
  return (
    <Sheet dark={isDark} dim={0.8} handleStyle={styles.handle} sheet={sheet} style={styles.sheet}>
      <View style={styles.content}>
        <BaseText accessibilityRole="header" look={styles.heading}>
          {LEAVING_SOON}
        </BaseText>
        <Svg fill="none" height={8} style={{ marginTop: 8 }} width={72}>
          <Path
            d="M2 6 C 20 1, 52 1, 70 5"
            stroke={isDark ? COLORS.white70 : COLORS.purple}
            strokeLinecap="round"
            strokeWidth={2}
          />
        </Svg>
        <BaseText look={styles.subHeading}>{SHARE_YOUR_REQUIREMENT}</BaseText>
        <View style={styles.buttons}>
          <PressArea
            onPress={() => close('caller', onDontExit)}
            style={styles.button}
            testID="requirementStay"
          >
            <BaseText look={[styles.buttonText, styles.stayText]}>{DONT_EXIT}</BaseText>
          </PressArea>
          <PressArea onPress={() => close('caller', onExit)} style={styles.button} testID="requirementExit">
            {isDark && (
              <Gradient
                colors={[COLORS.neon_Carrot, COLORS.royalPink]}
                end={{ x: 0.479, y: -1.572 }}
                start={{ x: -0.106, y: 1.957 }}
                style={StyleSheet.absoluteFill}
              />
            )}
            <BaseText look={styles.buttonText}>{EXIT}</BaseText>
          </PressArea>
        </View>
        <PressArea
          accessibilityLabel="Close"
          hitSlop={16}
          onPress={() => close('caller', onCross)}
          style={styles.cross}
        >
          <X color={isDark ? COLORS.white : COLORS.black54} size={15} />
        </PressArea>
      </View>
    </Sheet>
  );
};
