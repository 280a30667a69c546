/*
 * Puts the survey among the home screen's openings; the flags in the state decide whether it is
 * due.
 */
import type { HomeOpening } from '../../home/HomeSection';
import { getSellerNpsModalRef, isNpsDue, NPS_DELAY, npsFlagsOf } from './openSellerNpsModal';

export const surveyOpening: HomeOpening = {
  key: 'survey',
  isDue: (state) => isNpsDue(...npsFlagsOf(state)),
  after: NPS_DELAY,
  open: () => () => getSellerNpsModalRef()?.openModal(),
};
