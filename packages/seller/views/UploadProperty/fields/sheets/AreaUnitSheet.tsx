/*
 * Asks for the unit of area in a sheet: the choice goes to the store, and the route may bring a
 * callback to be told of it as well.
 */
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { PropertyDetailsSelectors } from '../../state/PropertyDetailsSelectors';
import { PropertyDetailsActions } from '../../state/uploadPropertyActions';
import type { FieldsRoutes } from '../fieldsRoutes';
import { OptionSheet } from './OptionSheet';

interface AreaUnitSheetProps {
  /**
   * The parameters may be missing altogether. The sheet then still stores the unit, and nobody
   * else is told.
   */
  route: { params?: FieldsRoutes['CHOOSE_AREA_UNIT_SCREEN'] };
}

export const AreaUnitSheet = ({ route: { params } }: AreaUnitSheetProps) => {
  const dispatch = useSellerDispatch();
  return (
    <OptionSheet
      onChoose={(unit) => dispatch(PropertyDetailsActions.setAreaUnitPD(unit))}
      options={useSellerSelector(PropertyDetailsSelectors.getAreaUnitsPD)}
      testID="areaUnit"
      title="Unit of the area"
      value={useSellerSelector(PropertyDetailsSelectors.getSelectedAreaUnitIdPD)}
      whenChosen={params?.onAreaUnitSelection}
    />
  );
};
