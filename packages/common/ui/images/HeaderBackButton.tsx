import type { ImageStyle, StyleProp, ViewStyle } from 'react-native';
import { EMPTY_STATE } from '../../shared/constants/EMPTY_STATE';
import { PressArea } from '../buttons/PressArea';
import { COLORS } from '../theme/COLORS';
import { moderateScale, scale } from '../theme/scaling';
import { COMMON_ICONS } from './COMMON_ICONS';
import type { KitImageSource } from './KitImage';
import { KitImage } from './KitImage';

interface HeaderBackButtonProps {
  onPress?: () => void;
  /** Of the arrow. */
  color?: string;
  style?: StyleProp<ViewStyle>;
  resourceID?: string;
  image?: KitImageSource;
  imageContainerStyle?: StyleProp<ImageStyle>;
}

const side = scale(24);

export const HeaderBackButton = ({
  onPress = EMPTY_STATE.METHOD,
  color,
  style,
  resourceID,
  image,
  imageContainerStyle,
}: HeaderBackButtonProps) => (
  <PressArea
    accessibilityLabel="Back"
    activeOpacity={1}
    hitSlop={5}
    onPress={onPress}
    style={[{ width: side, height: side, marginLeft: moderateScale(16) }, style]}
    testID={resourceID}
  >
    <KitImage
      source={image || COMMON_ICONS.backButtonWhite}
      style={[{ width: side, height: side, tintColor: color || COLORS.grey4 }, imageContainerStyle]}
    />
  </PressArea>
);
