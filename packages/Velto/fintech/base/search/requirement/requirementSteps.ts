/*
 * Ties each step name of the flow to the component that shows it. Every component sits behind a
 * function, so it is looked up when `getComponent` is called and not while this table is built.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { RequirementCityStep } from './RequirementCityStep';
import { RequirementHomeStep } from './RequirementHomeStep';
import { RequirementPlacesStep } from './RequirementPlacesStep';
import type { RequirementStepRoutes } from './requirementStepRoutes';
import { RgConnectRmStep } from './RgConnectRmStep';

export const requirementSteps: ScreenRows<RequirementStepRoutes> = {
  requirementHome: { getComponent: () => RequirementHomeStep },
  requirementCity: { getComponent: () => RequirementCityStep },
  requirementPlaces: { getComponent: () => RequirementPlacesStep },
  requirementCall: { getComponent: () => RgConnectRmStep },
};
