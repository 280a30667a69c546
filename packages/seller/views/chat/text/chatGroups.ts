import { PROPERTY_TYPE, SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { USER_ROLE } from '@tavreno/common/shared/constants/chatSettings';
import type { BulkIds } from '@tavreno/common/domain/listings/bulkHomes';
import { fieldsOf, numberOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import type { ChatGroupData, ChatInboxRow, ChatRole, SellerThreads } from '../chatActions';

/** The class of the records in which a dialog says what it is about. */
export const GROUP_CLASS = 'TavrenoGroup';

const ID = (value: unknown): string => (typeof value === 'number' ? String(value) : textOf(value));
/** Also as a text, which is how a form would send it. */
const isSet = (value: unknown): boolean => value === true || value === 'true';

const groupDataOf = (data: AnswerFields): ChatGroupData => ({
  clientGroupId: textOf(data.clientGroupId),
  sellerId: textOf(data.sellerId),
  buyerId: textOf(data.buyerId),
  propertyId: ID(data.propertyId),
  propertyType: textOf(data.propertyType),
  isSellerArchived: isSet(data.isSellerArchived),
  isBuyerArchived: isSet(data.isBuyerArchived),
  isChatDisabled: isSet(data.isChatDisabled),
  isAutoCreatedChat: isSet(data.isAutoCreatedChat),
  isPropertySold: isSet(data.isPropertySold),
});

/** A dialog as a row of the inbox. */
export const readDialog = (answer: unknown): ChatInboxRow => {
  const dialog = fieldsOf(answer);
  const occupants: readonly unknown[] = Array.isArray(dialog.occupants_ids) ? dialog.occupants_ids : [];
  return {
    ...groupDataOf(fieldsOf(dialog.data)),
    _id: ID(dialog._id),
    name: textOf(dialog.name),
    photo: textOf(dialog.photo),
    message: textOf(dialog.last_message),
    createdAtTime: numberOf(dialog.last_message_date_sent),
    unreadCount: numberOf(dialog.unread_messages_count),
    user_id: ID(dialog.user_id),
    occupants_ids: occupants.map(ID),
  };
};

type Kind = 'resale' | 'project' | 'rent';
const KINDS: Readonly<Record<string, Kind>> = {
  [PROPERTY_TYPE.RESALE_LC]: 'resale',
  [PROPERTY_TYPE.COMMERCIAL_RESALE_LC]: 'resale',
  [PROPERTY_TYPE.PROJECT_LC]: 'project',
  [PROPERTY_TYPE.COMMERCIAL_PROJECT_LC]: 'project',
  [SERVICE_TYPE.RENT_LC]: 'rent',
  [PROPERTY_TYPE.COMMERCIAL_RENT_LC]: 'rent',
};

/** The homes that chats are about, each once. */
export const getChatUserPropertyIds = (
  rows: readonly Pick<ChatGroupData, 'propertyId' | 'propertyType'>[],
): Required<Pick<BulkIds, Kind>> => {
  const idsOf = (kind: Kind): string[] => [
    ...new Set(
      rows.flatMap(({ propertyId, propertyType }) =>
        propertyId && KINDS[propertyType.toLowerCase()] === kind ? propertyId : [],
      ),
    ),
  ];
  return { resale: idsOf('resale'), project: idsOf('project'), rent: idsOf('rent') };
};

/** The service under which analytics counts a kind of home. */
export const getServiceFromType = (type: string | undefined): string =>
  KINDS[type?.toLowerCase() ?? ''] === 'rent' ? SERVICE_TYPE.RENT_LC : SERVICE_TYPE.BUY_LC;

export interface GroupMembers {
  buyerId: string;
  sellerId: string;
  propertyType: string;
  propertyId: string | number;
}

/** Names the dialog of one buyer, one seller and one home. Of the home’s id its number counts. */
export const getClientGroupId = ({ buyerId, sellerId, propertyType, propertyId }: GroupMembers): string => {
  const number = Number.parseInt(String(propertyId), 10);
  // Without a number all such homes would share a dialog.
  const home = Number.isNaN(number) ? propertyId : number;
  return `tavreno_${buyerId}_${sellerId}_${propertyType}_${home}`;
};

/** Who has archived a dialog doesn’t see it in their inbox; the other side does. */
export const getArchiveKeyToUse = (role: string): 'isSellerArchived' | 'isBuyerArchived' =>
  role === USER_ROLE.SELLER ? 'isSellerArchived' : 'isBuyerArchived';

/** Who sells a home may look for another one: each of their dialogs is on one side only. */
export const isOnSide = (
  { sellerId, buyerId }: Pick<ChatGroupData, 'sellerId' | 'buyerId'>,
  role: ChatRole,
  profileUuid: string | undefined,
): boolean => (role === USER_ROLE.SELLER ? sellerId : buyerId) === profileUuid;

/** By client group id, what is unread and how old it is. */
export const parseSellerThreadDialog = (rows: readonly ChatInboxRow[]): SellerThreads =>
  Object.fromEntries(
    rows.map(({ clientGroupId, unreadCount, createdAtTime }) => [
      clientGroupId,
      { unreadCount, lastMessageTimeStamp: createdAtTime },
    ]),
  );
