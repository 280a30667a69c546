/*
 * Gathers the epics behind the list of leads in one array for the seller's state. Two of the
 * imports hold several epics themselves and are spread, so that the array stays flat.
 */
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import type { SellerState } from '../../shared/state/SellerState';
import { thumbnailsEpic } from './card/thumbnailsEpic';
import { builderStatsEpic } from './export/builderStatsEpic';
import { emailLeadsEpic } from './export/emailLeadsEpic';
import { allLeadsEpic } from './list/allLeads';
import { bonusLeadsEpic } from './list/bonusLeadsEpic';
import { leadMarkEpics } from './marks/leadMarkEpics';

export const allLeadsEpics: readonly AppEpic<SellerState>[] = [
  allLeadsEpic,
  bonusLeadsEpic,
  builderStatsEpic,
  ...emailLeadsEpic,
  ...leadMarkEpics,
  thumbnailsEpic,
];
