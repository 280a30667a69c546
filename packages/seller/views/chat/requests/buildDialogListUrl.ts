/*
 * Builds the addresses that dialogs are read from, either a page of somebody's side or a single
 * dialog by its id, and sends nothing itself. Both share the conditions on class, last message and
 * archive flag; the conditions on the owner are added to pages only.
 */
import { USER_ROLE } from '@tavreno/common/shared/constants/chatSettings';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import type { ChatRole } from '../chatActions';
import { chatUrls } from '../chatUrls';
import { getArchiveKeyToUse, GROUP_CLASS } from '../text/chatGroups';

export const INBOX_PAGE = 20;

interface Side {
  role: ChatRole;
  isArchive: boolean;
}

const CLASS = `data[class_name]=${GROUP_CLASS}`;
const SPOKEN = 'last_message[ne]=null';

/**
 * The inbox asks for "not true" instead of "false", so a dialog needn't carry an explicit false to
 * be listed.
 */
const archiveFilter = ({ role, isArchive }: Side): string =>
  `data[${getArchiveKeyToUse(role)}]${isArchive ? '=true' : '[ne]=true'}`;

/**
 * Joins the parts as they are, so values such as ids must be encoded by whoever passes them in.
 */
const withQuery = (...query: string[]): string => `${chatUrls.createChatGroupAtQB()}?${query.join('&')}`;

/** One dialog, if it is in the list at all. */
export const oneDialog = (dialogId: string, side: Side): string =>
  withQuery(`_id=${encodeURIComponent(dialogId)}`, SPOKEN, CLASS, archiveFilter(side));

/** The dialogs of somebody's side, newest first. A seller doesn't see those whose seeker hasn't answered yet. */
export const pageOfDialogs = (
  state: SellerState,
  { limit, skip, ...side }: Side & { limit: number; skip: number },
): string => {
  const uuid = encodeURIComponent(UserSelectors.getProfileUuid(state) ?? '');
  const own =
    side.role === USER_ROLE.SELLER
      ? ['data[isChatDisabled][ne]=true', `data[sellerId]=${uuid}`]
      : [`data[buyerId]=${uuid}`];
  return withQuery(
    CLASS,
    archiveFilter(side),
    'sort_desc=last_message_date_sent',
    SPOKEN,
    `limit=${limit}`,
    `skip=${skip}`,
    ...own,
  );
};
