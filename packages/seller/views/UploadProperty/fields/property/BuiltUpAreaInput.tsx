/*
 * Takes the built-up area as typed and passes the text to the store, from where the field reads it
 * back together with its error.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { PropertyDetailsSelectors } from '../../state/PropertyDetailsSelectors';
import { PropertyDetailsActions } from '../../state/uploadPropertyActions';
import { uploadPropertyConstants } from '../../state/uploadPropertyConstants';
import { AreaInput } from '../inputs/AreaInput';

/** One of the project’s kinds of flat says it by itself. */
export const BuiltUpAreaInput = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const dispatch = useSellerDispatch();
  const area = useSellerSelector(PropertyDetailsSelectors.getBuiltUpAreaPD);
  const error = useSellerSelector(PropertyDetailsSelectors.getBuiltUpAreaErrorPD);
  const configs = useSellerSelector(PropertyDetailsSelectors.getProjectConfigForSelectedBuilding);
  const isOther = useSellerSelector(PropertyDetailsSelectors.getOtherOptionForBuiltUpAreaSelected);
  // With 3 configurations and none but them in play the input is hidden. It shows when "other" is
  // selected, or when the building has no configurations at all. The selectors above must stay
  // before this return, since hooks may not be skipped between renders.
  if (configs.length && !isOther) return null;
  return (
    <AreaInput
      error={error}
      onChange={(text) => dispatch(PropertyDetailsActions.setBuiltUpAreaPD(text))}
      style={style}
      testID="uploadBuiltUpArea"
      title={uploadPropertyConstants.BUILTUP_AREA}
      value={area}
    />
  );
};
