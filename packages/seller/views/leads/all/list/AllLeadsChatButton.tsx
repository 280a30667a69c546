/*
 * Opens the chat that belongs to a lead, with an icon that shows how many messages are unread. The
 * two shapes of lead, bonus and ordinary, are first brought to one form by chatOf. From the ids in
 * it a group id is made, by which the chat is found in the inbox. Its count goes down through a
 * context to the face of the button.
 */
import { createContext, use, type ComponentType } from 'react';
import { View } from 'react-native';
import { PROPERTY_TYPE, SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { TavrenoChatButton } from '../../../chat/buttons/TavrenoChatButton';
import { CHAT_LIST, getChatList } from '../../../chat/chatLists';
import { getClientGroupId } from '../../../chat/text/chatGroups';
import { openUserInfoDeleted } from '../../../listings/leadRow/UserInfoDeletedSheet';
import { SELLER_TEST_IDS } from '../../../shared/SELLER_TEST_IDS';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { LEADS } from '../../LEADS';
import { isSuggested, type AnyLead } from '../../parseLeads';
import { LeadChatCountIcon } from './LeadChatCountIcon';

const { LEADS_NEWPROJECTS, LEADS_PROJECTS, LEADS_RENT } = LEADS;
/** Kinds of homes by the service of a bonus lead. All others are sold again. */
const KINDS: Readonly<Record<string, string>> = {
  [LEADS_RENT]: SERVICE_TYPE.RENT_LC,
  [LEADS_PROJECTS]: PROPERTY_TYPE.PROJECT_LC,
  [LEADS_NEWPROJECTS]: PROPERTY_TYPE.PROJECT_LC,
};

/** Who writes to whom about which home. A bonus lead names its own seller and buyer. */
const chatOf = (lead: AnyLead) =>
  isSuggested(lead)
    ? {
        sellerId: lead.seller_uuid ?? '',
        buyerId: lead.buyer_profile_uuid ?? '',
        buyerName: lead.buyer_name ?? '',
        property: {
          propertyId: lead.service_object_id,
          propertyType: KINDS[lead.service ?? ''] ?? PROPERTY_TYPE.RESALE_LC,
        },
      }
    : {
        sellerId: lead.seller_profile_uuid ?? '',
        buyerId: lead.profile_uuid ?? '',
        buyerName: lead.name ?? '',
        property: { propertyId: lead.service_object_id ?? '', propertyType: lead.service_type ?? '' },
      };

/**
 * TavrenoChatButton takes its face as a component, not as an element with props, so the count has
 * to travel by context.
 */
const ChatCount = createContext<number | undefined>(undefined);
/**
 * Defined once at module level. A component made during render would be a new type each time, and
 * React would mount the icon afresh.
 */
const CountFace = () => <LeadChatCountIcon count={use(ChatCount)} />;

interface AllLeadsChatButtonProps {
  lead: AnyLead;
  /** Of the view, for automated tests. */
  label: string;
  /** In place of the icon with the count. */
  Face?: ComponentType;
  /**
   * Passed on as gaEventChat, beside the chat button's own work.
   */
  onPress: () => void;
}

/** The chat with somebody in the list of all services. */
export const AllLeadsChatButton = ({ lead, label, Face = CountFace, onPress }: AllLeadsChatButtonProps) => {
  // For a bonus lead the kind of home is looked up by its service: LEADS_PROJECTS gives
  // PROPERTY_TYPE.PROJECT_LC, and an unknown or missing service gives RESALE_LC. An ordinary lead
  // carries its kind in service_type.
  const { sellerId, buyerId, buyerName, property } = chatOf(lead);
  // Asked again here because only ordinary leads are read for a picture, an e-mail address and the
  // mark of a deleted user.
  const isBonusLead = isSuggested(lead);
  const group = getClientGroupId({ buyerId, sellerId, ...property });
  // Undefined when the inbox holds no chat for this group, which is not the same as a chat with a
  // count of 0. The list is searched by the group id, so buyer, seller and home must all be those
  // the chat was made with.
  const count = useSellerSelector(
    (state) =>
      getChatList(state, CHAT_LIST.INBOX).items.find(({ clientGroupId }) => clientGroupId === group)
        ?.unreadCount,
  );
  return (
    <ChatCount value={count}>
      <View aria-label={label} testID={SELLER_TEST_IDS.TAVRENO_CHAT_CTA}>
        <TavrenoChatButton
          ChildComponent={Face}
          buyerData={{
            buyerName,
            buyerProfileUUID: buyerId,
            buyerProfilePictureUrl: isBonusLead ? '' : (lead.user_profile_image_url ?? ''),
            email: isBonusLead ? undefined : lead.email,
          }}
          buyerId={buyerId}
          gaEventChat={onPress}
          isBonusLead={isBonusLead}
          isUserDeleted={!isBonusLead && lead.user_deleted}
          property={property}
          sellerId={sellerId}
          showUIDModal={openUserInfoDeleted}
        />
      </View>
    </ChatCount>
  );
};
