/*
 * Turns a lead record into what the shared chat button asks for: the buyer, the seller and the
 * home. Missing names and ids become empty strings, while the email and the deleted flag go on as
 * they are. For a deleted user it also hands over the function that opens the sheet about it.
 */
import type { ComponentType } from 'react';
import MessageSquareText from 'lucide-react-native/icons/message-square-text';
import { BUTTONS_TXT } from '@tavreno/common/shared/strings/BUTTONS_TXT';
import { TavrenoChatButton } from '../../chat/buttons/TavrenoChatButton';
import type { LeadRecord } from '../../leads/LeadRecord';
import { LeadWayFace } from './LeadWay';
import { openUserInfoDeleted } from './UserInfoDeletedSheet';

/**
 * Looks like the other ways to reach a lead, unless the caller brings its own face.
 */
const ChatFace = () => <LeadWayFace Icon={MessageSquareText} title={BUTTONS_TXT.TAVRENO_CHAT} />;

interface LeadChatButtonProps {
  lead: LeadRecord;
  ChildComponent?: ComponentType;
  chatLeadsFlow?: boolean;
  /**
   * This and chatLeadsFlow are not read here; they reach the chat button through the rest props.
   */
  setCloseChatLeads?: (closes: boolean) => void;
}

/** The chat with a lead, about the home that they asked for. */
export const LeadChatButton = ({ lead, ChildComponent = ChatFace, ...flow }: LeadChatButtonProps) => {
  // Used twice below, so the buyer's data and the buyer's id can't differ.
  const buyerId = lead.profile_uuid ?? '';
  return (
    <TavrenoChatButton
      {...flow}
      ChildComponent={ChildComponent}
      buyerData={{
        buyerName: lead.name ?? '',
        buyerProfileUUID: buyerId,
        buyerProfilePictureUrl: lead.user_profile_image_url ?? '',
        email: lead.email,
      }}
      buyerId={buyerId}
      isUserDeleted={lead.user_deleted}
      property={{ propertyId: lead.service_object_id ?? '', propertyType: lead.service_type ?? '' }}
      sellerId={lead.seller_profile_uuid ?? ''}
      showUIDModal={openUserInfoDeleted}
    />
  );
};
