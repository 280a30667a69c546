/*
 * Lets the home open the broker survey when it is due.
 */
import type { HomeOpening } from '../HomeSection';
import { getSurveyPopupRef } from '../surveyPopup';
import { isBrokerSurveyDue } from './brokerNPS';

export const brokerSurveyOpening: HomeOpening = {
  key: 'brokerSurvey',
  isDue: isBrokerSurveyDue,
  after: 1000,
  // The popup is looked up when the returned function runs; with no survey mounted, nothing
  // happens.
  open: () => () => getSurveyPopupRef()?.openPopup?.(),
};
