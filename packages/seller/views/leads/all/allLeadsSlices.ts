/*
 * Groups five slices in one object, whose shorthand keys are the names they are imported under.
 */
import { listingThumbnails } from './card/listingThumbnails';
import { emailLeads } from './export/emailLeads';
import { builderStats } from './export/builderStats';
import { allLeads } from './list/allLeads';
import { allLeadsChoice } from './list/allLeadsChoice';

export const allLeadsSlices = { allLeads, allLeadsChoice, builderStats, emailLeads, listingThumbnails };
