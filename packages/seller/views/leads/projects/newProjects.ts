/*
 * Keeps a builder's projects in the seller store as paged lists and fetches them page by page.
 * createPagedList makes the reducer, the epic and the actions out of the functions given here:
 * request builds the query from the filter and the state, and parse gets the same filter back to
 * mark the rows as commercial or not. A list is found again by the key it was opened with.
 */
import { queryOf } from '@tavreno/common/domain/places/placeUrls';
import {
  createPagedList,
  type PagedList,
  type PagedLists,
} from '@tavreno/common/frame/network/createPagedList';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { fieldsOf, numberIn } from '@tavreno/common/shared/utilities/answerFields';
import { listingUrls } from '../../listings/listingUrls';
import { LISTING_STATUS_IDS } from '../../listings/STATUS_ID_MAPPER';
import { loginHeader } from '../../shared/loginHeader';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { leadCategoryOf, leadsPageFailed } from '../lists/leadLists';
import { parseNewProjectListings, type NewProject } from './parseNewProjectListings';

const { LISTING_TYPE_ACTIVE } = SELLER_CONSTANTS;
const PAGE_SIZE = 10;

interface AskedProjects {
  isCommercial: boolean;
}
type Lists = PagedLists<NewProject, AskedProjects>;

/** A builder’s live projects: a list for each category, under its id. */
const lists = createPagedList({
  name: 'NEW_PROJECTS',
  idOf: ({ id }: NewProject) => id,
  // Has to name the branch of the state in which the newProjects slice is mounted.
  select: (state: SellerState): Lists => state.newProjects,
  request: ({ isCommercial }: AskedProjects, page, state, { ajax }) => {
    const query = queryOf({
      property_category_id: leadCategoryOf(isCommercial),
      profile_uuid: UserSelectors.getProfileUuid(state) ?? '',
      status: String(LISTING_STATUS_IDS[LISTING_TYPE_ACTIVE]),
      page,
      page_size: PAGE_SIZE,
    });
    return ajax.get<unknown>(listingUrls.fetchSellerProjects() + query, loginHeader(state));
  },
  // The rows are counted as sent, before parseNewProjectListings drops some: of ten rows with two
  // that aren't live, items holds eight and received is 10. A page whose rows are all dropped can
  // so be told from an empty one.
  parse: (body: unknown, { filter: asked }) => {
    const { data, total_count: total } = fieldsOf(body);
    const sent = data as readonly unknown[];
    return {
      items: parseNewProjectListings(sent, asked),
      received: sent.length,
      isPicked: sent.length > 0,
      total: numberIn(total),
    };
  },
  failed: leadsPageFailed,
});

/**
 * The rows were fetched for one profile, so they are marked to be cleared on signing out.
 */
export const newProjects: Slice<Lists> = { reducer: lists.reducer, onSignOut: 'clear' };
export const newProjectsEpic = lists.epic;
export const newProjectsActions = lists.actions;

export const getNewProjects = (state: SellerState, category: string): PagedList<NewProject, AskedProjects> =>
  lists.getList(state, category);
