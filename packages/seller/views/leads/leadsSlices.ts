import { leadCounts } from './counts/leadCounts';
import { leadLists } from './lists/leadLists';
import { leads } from './lists/leads';
import { leadOptions } from './options/leadOptions';

export const leadsSlices = { leadCounts, leadLists, leadOptions, leads };
