/*
 * Shows the first step of the form, where the owner picks category, service and city. The fields
 * take no values from this component, which only arranges them and decides what going back and
 * going on do. Going on hands the move to PROPERTY_DETAILS to uploadContinueToWeBView as a
 * callback, so it happens only if that function calls it. Going back depends on how much has been
 * told so far.
 */
import type { StackNavigationProp } from '@react-navigation/stack';
import { StyleSheet } from 'react-native';
import { useStore } from 'react-redux';
import { leaveScreen } from '@tavreno/common/frame/start/BackHandlerWrapper';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { CityField } from '../fields/basic/CityField';
import { CommPropertyTypePicker } from '../fields/basic/CommPropertyTypePicker';
import { LookingToPicker } from '../fields/basic/LookingToPicker';
import { PropertyCategoryPicker } from '../fields/basic/PropertyCategoryPicker';
import { BasicDetailsSelectors } from '../state/BasicDetailsSelectors';
import { getProfileIdAndLoginState, getTotalScore } from '../state/uploadPropertySelectors';
import { uploadContinueToWeBView } from '../ways/uploadContinueToWeBView';
import { StepPage } from './StepPage';
import type { UploadStepRoutes } from './stepsRoutes';
import { useExitIntentPopup } from './useExitIntentPopup';

interface BasicDetailsStepProps {
  navigation: StackNavigationProp<UploadStepRoutes, 'BASIC_DETAILS'>;
}

/** What is offered, and in which city. */
export const BasicDetailsStep = ({ navigation }: BasicDetailsStepProps) => {
  // The store is read when the owner goes back, not on each render, so the score is current and
  // its changes don’t redraw this step.
  const { getState } = useStore<SellerState>();
  const offerHelp = useExitIntentPopup({ navigation });
  const category = useSellerSelector(BasicDetailsSelectors.getPropertyCategoryBD);
  const goBack = (): void => {
    const state = getState();
    // With a score of 0 nothing that earns points has been told, so the screen is left at once.
    // From 1 upwards the exit popup is called instead, with the profile, login state and screen
    // name for it.
    if (getTotalScore(state) === 0) return leaveScreen(navigation);
    return offerHelp(undefined, { ...getProfileIdAndLoginState(state), screen_name: 'BASIC_DETAILS' });
  };
  return (
    <StepPage
      onBack={goBack}
      onNext={() => uploadContinueToWeBView(() => navigation.navigate('PROPERTY_DETAILS'))}
      screen="BASIC_DETAILS"
    >
      <PropertyCategoryPicker style={[styles.field, styles.choice]} title="What kind of property is it?" />
      <LookingToPicker style={[styles.field, styles.choice]} title="What do you want to do with it?" />
      {category === SELLER_CONSTANTS.COMMERCIAL_LC && <CommPropertyTypePicker title="Type of property" />}
      <CityField style={styles.field} title="City" />
    </StepPage>
  );
};

/**
 * choice adds the gap below the two pickers; the city field goes without it.
 */
const styles = StyleSheet.create({ field: { marginHorizontal: 20 }, choice: { marginBottom: 14 } });
