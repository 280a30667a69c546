/*
 * Types the moves between the steps of the flow. No step takes parameters, so a step name is all
 * that `navigate` needs.
 */
import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';

/** The pages inside the flow. */
export type RequirementStepRoutes = {
  requirementHome: undefined;
  requirementCity: undefined;
  requirementPlaces: undefined;
  requirementCall: undefined;
};

export const useStepNavigation = () => useNavigation<StackNavigationProp<RequirementStepRoutes>>();
