/*
 * Shows a picture with the home loans title, a short description and a button across its width.
 * Only the button reacts to a press; where it leads is up to the caller. The picture and its frame
 * share one size, worked out from the window's width.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BackgroundImageView } from '@tavreno/common/ui/images/BackgroundImageView';
import { SimpleText, textTypes } from '@tavreno/common/ui/text/SimpleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import { scale } from '@tavreno/common/ui/theme/scaling';
import { CALCULATOR_CONSTANTS } from '../CALCULATOR_CONSTANTS';
import { CALCULATOR_IMAGES } from '../CALCULATOR_IMAGES';

interface HomeLoansBannerProps {
  onPress?: () => void;
}

/**
 * The press event isn't passed on, and without onPress a press does nothing.
 */
export const HomeLoansBanner = ({ onPress }: HomeLoansBannerProps) => (
  <BackgroundImageView
    imageStyle={styles.picture}
    resizeMode="cover"
    source={CALCULATOR_IMAGES.homeLoansBanner}
    style={styles.banner}
  >
    <View style={styles.texts}>
      <SimpleText fontType="medium" type={textTypes.larger}>
        {CALCULATOR_CONSTANTS.HOME_LOANS}
      </SimpleText>
      <SimpleText numberOfLines={2} style={styles.description}>
        {CALCULATOR_CONSTANTS.HOME_LOANS_DESC}
      </SimpleText>
    </View>
    <PressArea onPress={() => onPress?.()} style={styles.button} testID="home_loans_banner">
      <SimpleText fontType="medium" style={styles.buttonText} type={textTypes.regular}>
        {CALCULATOR_CONSTANTS.EXPLORE_HOME_LOAN}
      </SimpleText>
    </PressArea>
  </BackgroundImageView>
);

/**
 * Keeps 8 free on either side and the proportion of 345 to 155: a window 361 wide gives exactly
 * 345 by 155, one 706 wide gives 690 by 310. It is worked out once, when the module loads.
 */
const size = { width: WINDOW_WIDTH - 16, height: ((WINDOW_WIDTH - 16) * 155) / 345 };

const styles = StyleSheet.create({
  banner: {
    ...size,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    paddingHorizontal: 16,
  },
  picture: size,
  texts: { alignSelf: 'stretch' },
  // Clear of the house.
  description: { marginTop: 6, marginRight: scale(90) },
  button: {
    alignSelf: 'stretch',
    alignItems: 'center',
    paddingVertical: 11,
    borderRadius: 10,
    backgroundColor: COLORS.purple,
  },
  buttonText: { color: COLORS.white },
});
