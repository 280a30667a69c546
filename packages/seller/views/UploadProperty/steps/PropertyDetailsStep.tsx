/*
 * Draws the form step that asks which property is offered and where it lies. The form type steers
 * the rest: while it is blank only the type picker shows, land gets the plot fields, and whatever
 * else gets the fields of a home. The fields get titles and styles here but no values or handlers,
 * so what they hold doesn't pass through this component. A project picked as the building sets off
 * a fetch of its configuration. StepPage wraps it all and calls onNext only once its check of the
 * step has passed.
 */
import { useEffect } from 'react';
import type { StackNavigationProp } from '@react-navigation/stack';
import { StyleSheet } from 'react-native';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { AmenitiesField } from '../fields/amenities/AmenitiesField';
import { BhkDropdownField } from '../fields/property/BhkDropdownField';
import { BhkPicker } from '../fields/property/BhkPicker';
import { BuildingProjectField } from '../fields/property/BuildingProjectField';
import { BuiltUpAreaInput } from '../fields/property/BuiltUpAreaInput';
import { FurnishTypePicker } from '../fields/property/FurnishTypePicker';
import { LocalityField } from '../fields/property/LocalityField';
import { PlotConfigPicker } from '../fields/property/PlotConfigPicker';
import { PlotSizeInputs } from '../fields/property/PlotSizeInputs';
import { ProjectConfigPicker } from '../fields/property/ProjectConfigPicker';
import { PropertyTypePicker } from '../fields/property/PropertyTypePicker';
import { ShareWithAgentsCheckbox } from '../fields/property/ShareWithAgentsCheckbox';
import { LocalityBuyerCountBanner } from '../place/LocalityBuyerCountBanner';
import { BasicDetailsSelectors } from '../state/BasicDetailsSelectors';
import { PropertyDetailsSelectors } from '../state/PropertyDetailsSelectors';
import { UploadRequests } from '../state/uploadPropertyActions';
import { getFormTypes } from '../state/uploadPropertySelectors';
import { StepPage } from './StepPage';
import type { UploadStepRoutes } from './stepsRoutes';
import { getPropertyDetailSUPRef } from './stepTimers';

interface PropertyDetailsStepProps {
  navigation: StackNavigationProp<UploadStepRoutes, 'PROPERTY_DETAILS'>;
}

const Land = () => (
  <>
    <PlotConfigPicker title="Plots of the project" />
    <PlotSizeInputs style={styles.field} />
  </>
);

const Home = () => (
  <>
    <BhkPicker title="Rooms" />
    <ProjectConfigPicker title="Configuration" />
    <BhkDropdownField style={styles.field} title="BHK" />
    <BuiltUpAreaInput style={styles.field} />
    <FurnishTypePicker title="Furnishing" />
    <AmenitiesField title="+ Add amenities" />
  </>
);

/** A flat has a building. Of others only some lie in a project. */
const buildingTitle = (_type: unknown, isApartment: boolean): string =>
  isApartment ? 'Building, project or society' : 'Project or society (optional)';

/** Which property it is, and where. */
export const PropertyDetailsStep = ({ navigation }: PropertyDetailsStepProps) => {
  const dispatch = useSellerDispatch();
  // Only 'land' is singled out further down. A new form type would get the home fields unless it
  // is given a case of its own.
  const { PROPERTY_DETAILS: form } = useSellerSelector(getFormTypes);
  const service = useSellerSelector(BasicDetailsSelectors.getLookingToBD);
  const building = useSellerSelector(PropertyDetailsSelectors.getBuildingPD);
  // A building that isn't a project, or none at all, gives undefined here, and the effect below
  // then asks for nothing.
  const projectId = building?.type === 'project' ? building.uuid : undefined;
  // Hangs on the uuid and not on the building object, so a new object for the same project doesn't
  // fetch again, while another project does. It also runs when the step mounts with a project
  // already picked.
  useEffect(() => {
    if (projectId) dispatch(UploadRequests.fetchProjectConfig({ buildingUUID: projectId }));
  }, [dispatch, projectId]);
  // The banner's count is read by a hook inside this JSX. That hook has to run in each render, so
  // don't put an early return above it or a condition around it.
  return (
    <StepPage
      banner={
        <LocalityBuyerCountBanner
          count={useSellerSelector(PropertyDetailsSelectors.getLocalityBuyerCountPD)}
          service={service}
        />
      }
      onBack={() => navigation.goBack()}
      onNext={() => navigation.navigate('PRICE_DETAILS')}
      screen="PROPERTY_DETAILS"
      timer={getPropertyDetailSUPRef()}
    >
      <PropertyTypePicker title="Type of property" />
      {form !== '' && (
        <>
          <BuildingProjectField getTitle={buildingTitle} style={styles.field} />
          <LocalityField style={styles.field} title="Locality" />
          {form === 'land' ? <Land /> : <Home />}
          <ShareWithAgentsCheckbox style={styles.field} title="Agents may offer it, too" />
        </>
      )}
    </StepPage>
  );
};

const styles = StyleSheet.create({ field: { marginHorizontal: 20 } });
