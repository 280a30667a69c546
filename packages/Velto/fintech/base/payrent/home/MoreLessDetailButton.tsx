/*
 * Draws a small text button whose word and arrow follow the expanded flag. It holds no state: a
 * press only calls the caller, who has to flip the flag and show or hide the details. Screen
 * readers get the same flag as the button's state.
 */
import { StyleSheet } from 'react-native';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { ResourceIds } from '@tavreno/common/shared/constants/ResourceIds';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';

/**
 * With neither given, the button looks closed and a press calls an empty method.
 */
interface MoreLessDetailButtonProps {
  expanded?: boolean;
  onPress?: () => void;
}

/** Opens the details beneath it, and closes them. */
export const MoreLessDetailButton = ({
  expanded = false,
  onPress = EMPTY_STATE.METHOD,
}: MoreLessDetailButtonProps) => (
  <PressArea
    accessibilityState={{ expanded }}
    hitSlop={12}
    onPress={onPress}
    style={styles.row}
    testID={ResourceIds.pocRetPaymentDetailsButton}
  >
    <BaseText look={styles.text}>
      {expanded ? otherServicesStrings.lessDetail : otherServicesStrings.moreDetail}
    </BaseText>
    <KitImage
      source={COMMON_ICONS.arrowGreyDown}
      style={[styles.arrow, { transform: [{ rotate: expanded ? '180deg' : '-90deg' }] }]}
      tintColor={VELTO_COLORS.white60}
    />
  </PressArea>
);

/**
 * Aligned to the start, the button is as wide as its content and not as its parent, so a press far
 * beside the text doesn't count.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 6 },
  text: { ...TEXT_STYLES.note, color: VELTO_COLORS.white60 },
  arrow: { width: 8, height: 8 },
});
