/*
 * Draws a small pressable chip with a picture and the home loans title on a blue gradient. It
 * knows nothing of where it leads: a press calls onPress if there is one, as HomeLoansCorner does
 * with openHomeLoans.
 */
import { StyleSheet } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { SimpleText } from '@tavreno/common/ui/text/SimpleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { CALCULATOR_CONSTANTS } from '../CALCULATOR_CONSTANTS';
import { CALCULATOR_IMAGES } from '../CALCULATOR_IMAGES';

interface HomeLoansPillProps {
  onPress?: () => void;
}

/**
 * Kept outside the component, so that each render hands the gradient the same array.
 */
const homeLoansPillGradientColors = [COLORS.blue2, COLORS.blue1];
const { XY_00, XY_040 } = CALCULATOR_CONSTANTS.HL_GRADIENT_CONST;

export const HomeLoansPill = ({ onPress }: HomeLoansPillProps) => (
  <PressArea onPress={() => onPress?.()} testID="home_loans_pill">
    <Gradient colors={homeLoansPillGradientColors} end={XY_040} start={XY_00} style={styles.chip}>
      <KitImage resizeMode="contain" source={CALCULATOR_IMAGES.homeLoansPillImage} style={styles.picture} />
      <SimpleText fontType="medium" style={styles.text}>
        {CALCULATOR_CONSTANTS.HOME_LOANS}
      </SimpleText>
    </Gradient>
  </PressArea>
);

/**
 * The chip's margins of 10 and 8 are what HomeLoansCorner takes back with -10 and -8, so these
 * numbers have to change together.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 30,
    marginRight: 10,
    marginBottom: 8,
    paddingHorizontal: 8,
    borderRadius: 5,
  },
  picture: { width: 24, height: 24, marginRight: 6 },
  text: { color: COLORS.white },
});
