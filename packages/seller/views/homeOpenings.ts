import { callerCardOpening } from './accounts/callerCard/callerCardOpening';
import type { HomeOpening } from './home/HomeSection';
import { ownerTourOpening } from './home/tour/ownerIntroTour';
import { brokerSurveyOpening } from './home/survey/brokerSurveyOpening';
import { newReportsOpening } from './listings/home/newReportsOpening';
import { freeTrialOpening } from './listings/trial/freeTrialHome';
import { surveyOpening } from './shared/survey/surveyOpening';
import { trainingTooltipOpening, trainingVideoOpening } from './shared/video/trainingVideoHome';

/** What opens by itself on the home: the first that is due goes first. */
export const homeOpenings: readonly HomeOpening[] = [
  ownerTourOpening,
  freeTrialOpening,
  trainingVideoOpening,
  trainingTooltipOpening,
  newReportsOpening,
  callerCardOpening,
  surveyOpening,
  brokerSurveyOpening,
];
