/*
 * Takes the area of a plot and, side by side below it, its length and breadth. The three inputs
 * work alike: text goes to the store through an action, and value and error come back through
 * selectors. The selected unit of area only decides the unit named in the placeholders of the
 * sides, and no number is converted here.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { PropertyDetailsSelectors as Selectors } from '../../state/PropertyDetailsSelectors';
import { PropertyDetailsActions } from '../../state/uploadPropertyActions';
import { uploadPropertyConstants } from '../../state/uploadPropertyConstants';
import { SQUARE_FEET, SQUARE_METRES, SQUARE_YARDS } from '../../state/uploadPropertyOptions';
import { AreaInput } from '../inputs/AreaInput';
import { UnderlinedInput } from '../inputs/UnderlinedInput';

/** The sides of what each unit of area measures. */
const SIDES: Partial<Record<number, string>> = {
  [SQUARE_FEET]: 'ft',
  [SQUARE_YARDS]: 'yd',
  [SQUARE_METRES]: 'm',
};

/** Land has no rooms, but a size. Its sides needn’t be told. */
export const PlotSizeInputs = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const dispatch = useSellerDispatch();
  // With SQUARE_YARDS selected the placeholders read "Length (yd)" and "Breadth (yd)". A unit
  // without an entry gives an empty text, so that "undefined" is never shown between the brackets.
  const unit = SIDES[useSellerSelector(Selectors.getSelectedAreaUnitIdPD)] ?? '';
  return (
    <View style={style}>
      <AreaInput
        error={useSellerSelector(Selectors.getPlotAreaErrorPD)}
        onChange={(text) => dispatch(PropertyDetailsActions.setPlotAreaPD(text))}
        testID="uploadPlotArea"
        title={uploadPropertyConstants.PLOT_AREA}
        value={useSellerSelector(Selectors.getPlotAreaPD)}
      />
      <View style={styles.sides}>
        <UnderlinedInput
          error={useSellerSelector(Selectors.getPlotLengthErrorPD)}
          floatingPlaceholder={`Length (${unit})`}
          keyboardType="numeric"
          onChangeText={(text) => dispatch(PropertyDetailsActions.setPlotLengthPD(text))}
          style={styles.side}
          testID="uploadPlotLength"
          value={useSellerSelector(Selectors.getPlotLengthPD)}
        />
        <UnderlinedInput
          error={useSellerSelector(Selectors.getPlotWidthErrorPD)}
          floatingPlaceholder={`Breadth (${unit})`}
          keyboardType="numeric"
          onChangeText={(text) => dispatch(PropertyDetailsActions.setPlotWidthPD(text))}
          style={styles.side}
          testID="uploadPlotWidth"
          value={useSellerSelector(Selectors.getPlotWidthPD)}
        />
      </View>
    </View>
  );
};

/**
 * Equal flex splits the row evenly after the gap: at 340 wide each side gets (340 - 20) / 2 = 160.
 */
const styles = StyleSheet.create({
  sides: { flexDirection: 'row', columnGap: 20 },
  side: { flex: 1 },
});
