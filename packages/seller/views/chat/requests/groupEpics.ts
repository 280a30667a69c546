/*
 * Leads from a press on a chat button to an open dialog, as a chain in which one request's actions
 * start the next. It looks for an existing dialog first. Without one it gets the other side's chat
 * id, by looking them up or by making them known, and then makes the dialog. The GroupStart
 * payload travels through the whole chain and gains that id on the way. The root loader goes up at
 * the first step, and whichever step ends the chain has to take it down.
 */
import type { FluxAction } from '@tavreno/common/frame/state/action';
import { hideRootLoader, showRootLoader } from '@tavreno/common/frame/state/common/userActions';
import { wordOf } from '@tavreno/common/domain/listings/listingFields';
import { CHAT_APP_ID, USER_ROLE } from '@tavreno/common/shared/constants/chatSettings';
import { PHRASES } from '@tavreno/common/shared/strings/PHRASES';
import { TOAST_MESSAGES } from '@tavreno/common/shared/strings/TOAST_MESSAGES';
import { fieldsOf, recordsOf } from '@tavreno/common/shared/utilities/answerFields';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { map, mergeMap, of } from 'rxjs';
import { sellerRequest } from '../../shared/state/sellerRequest';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import {
  checkGroupExistence,
  createChatGroup,
  createChatUser,
  fetchUserData,
  sendNotificationEvent,
  updateCreatedGroupIds,
  updateCreatedSellerIds,
  type ChatInboxRow,
  type GroupStart,
} from '../chatActions';
import { chatUrls } from '../chatUrls';
import { ChatService } from '../service/ChatService';
import { getClientGroupId, GROUP_CLASS, readDialog, type GroupMembers } from '../text/chatGroups';
import { askChat, measureCall } from './askChat';
import { chatServiceHeaders } from './sessionEpics';

/**
 * Whatever isn't the buyer's role counts as the seller's side, a missing role too.
 */
const isSeller = ({ role }: Pick<GroupStart, 'role'>): boolean => role !== USER_ROLE.BUYER;

/**
 * Sorts the two people into seller and buyer. A seller S who writes to B gives sellerId S and
 * buyerId B; a buyer B who writes to S gives the same pair, so the group id made from it doesn't
 * depend on who begins.
 */
const membersOf = (start: GroupStart, state: SellerState): GroupMembers => {
  // An explicit initiator goes before the logged-in profile.
  const own = start.chatInitiator?.profile_uuid ?? UserSelectors.getProfileUuid(state) ?? '';
  const other = start.chatReplier.profile_uuid;
  const [sellerId, buyerId] = isSeller(start) ? [own, other] : [other, own];
  return { sellerId, buyerId, ...start.property };
};

/**
 * The common bad end of the chain: it tells the caller through onFailure, then takes the loader
 * down. Steps that go on to another request must not use it, or the loader would vanish halfway.
 */
const failed = ({ onFailure }: GroupStart): FluxAction[] => {
  onFailure?.();
  return [hideRootLoader(), showNewToast(TOAST_MESSAGES.SOMETHING_WENT_WRONG)];
};

/** On the way to a chat the loader stays up from step to step, unless the person leaves. */
const endWithLogin = (_action: unknown, { common }: SellerState): FluxAction | undefined =>
  common.user.isLoggedIn ? undefined : hideRootLoader();

/**
 * Ids are encoded one by one and joined by bare commas, so that a comma inside an id can't split
 * it: ['a', 'b'] gives in=a,b.
 */
const groupsUrl = (ids: readonly string[]): string =>
  `${chatUrls.createChatGroupAtQB()}?data[class_name]=${GROUP_CLASS}&data[clientGroupId][in]=${ids.map(encodeURIComponent).join(',')}`;

const firstOf = (answer: unknown): ChatInboxRow | undefined =>
  recordsOf(fieldsOf(answer).items).map(readDialog)[0];

const openOrBegin = sellerRequest({
  on: checkGroupExistence,
  overlap: 'first',
  // A second press for the same group ids is dropped while the first is under way; other ids have
  // their own key.
  key: ({ payload }) => payload.clientGroupIds.join(),
  begin: () => showRootLoader(),
  request: ({ payload: { clientGroupIds } }, state, { ajax }) =>
    askChat('CREATE_GROUP', state, (headers) => ajax.get(groupsUrl(clientGroupIds), headers)),
  done: (answer, { payload }, { chat }) => {
    // The rest of the payload becomes the GroupStart for the later steps. The group ids stay
    // behind, since createGroup works out its own from the members.
    const { clientGroupIds: _ids, chatReplierData, createSellerAndGroupOnFailure, ...others } = payload;
    const dialog = firstOf(answer);
    if (dialog) {
      ChatService.openChatThread(dialog, false, payload.source);
      return hideRootLoader();
    }
    const start: GroupStart = { ...others, chatReplier: chatReplierData };
    // Callers that merely want an existing dialog leave this flag off, and for them a missing
    // dialog is a failure.
    if (!createSellerAndGroupOnFailure) return failed(start);
    // Somebody already known in the chat needs to be looked up for their chat id; anybody else has
    // to be made known first. Both ways end in createChatGroup.
    return chatReplierData.profile_uuid in chat.existingSellerIds
      ? fetchUserData(start)
      : createChatUser(start);
  },
  // failed expects a GroupStart, in which the other side is called chatReplier, so the payload is
  // renamed here as well.
  failed: (_error, { payload }) => failed({ ...payload, chatReplier: payload.chatReplierData }),
  ended: endWithLogin,
});

/** Knows the other side in the chat: their dialog can be made. */
const toGroup = (start: GroupStart, id: string): FluxAction =>
  createChatGroup({ ...start, chatReplier: { ...start.chatReplier, id } });

/**
 * Looks the other side up by login, which is their profile uuid, to get the chat id that the
 * dialog's occupants need.
 */
const findOther = sellerRequest({
  on: fetchUserData,
  request: ({ payload: { chatReplier } }, state, { ajax }) =>
    askChat('SIGN_IN', state, (headers) =>
      ajax.get(
        `${chatUrls.fetchSellerDataFromQB()}?login=${encodeURIComponent(chatReplier.profile_uuid)}`,
        headers,
      ),
    ),
  done: (answer, { payload }, { chat }) => {
    const { profile_uuid: id } = payload.chatReplier;
    // The id is recorded as known unless it already is.
    return [
      toGroup(payload, wordOf(fieldsOf(fieldsOf(answer).user).id)),
      ...(id in chat.existingSellerIds ? [] : [updateCreatedSellerIds({ id })]),
    ];
  },
  // A 404 for somebody listed as known means that the list is out of step with the chat, so they
  // are made anew. This can't go round in circles, as createOther never comes back to the lookup.
  // A 404 for somebody not listed, or another status, ends the chain.
  failed: ({ status }, { payload }, { chat }) =>
    status === 404 && payload.chatReplier.profile_uuid in chat.existingSellerIds
      ? createChatUser(payload)
      : failed(payload),
  ended: endWithLogin,
});

/** Makes the other side known in the chat. It also answers for who is known there. */
const createOther = sellerRequest({
  on: createChatUser,
  request: ({ payload: { chatReplier } }, state, { ajax }) => {
    const { profile_uuid: login } = chatReplier;
    if (!login) throw new Error('The other side of the chat has no id');
    const query = `login=${encodeURIComponent(login)}&app_id=${encodeURIComponent(CHAT_APP_ID)}`;
    return measureCall(
      'CREATE_NEW_USER',
      ajax.post(`${chatUrls.createUserOnQBViaAPI()}?${query}`, {}, chatServiceHeaders(state)),
    );
  },
  // The retry flag belongs to this step alone and is taken off before the start travels on to the
  // dialog.
  done: (answer, { payload: { shouldRetryOnFailure: _may, ...start } }) => [
    toGroup(start, wordOf(fieldsOf(fieldsOf(fieldsOf(answer).data).user).id)),
    updateCreatedSellerIds({ id: start.chatReplier.profile_uuid }),
  ],
  failed: (_error, { payload }) => {
    // One more try, counted in the payload: a missing flag reads as true, the second action
    // carries false, and its failure ends the chain. Without a profile uuid a second try would
    // fail the same way, so none is made.
    const { shouldRetryOnFailure = true, chatReplier } = payload;
    return shouldRetryOnFailure && chatReplier.profile_uuid
      ? createChatUser({ ...payload, shouldRetryOnFailure: false })
      : failed(payload);
  },
  ended: endWithLogin,
});

const groupIdOf = (start: GroupStart, state: SellerState): string =>
  getClientGroupId(membersOf(start, state));

interface Begun {
  dialog: ChatInboxRow;
  /** Nobody had said anything before. */
  isNew: boolean;
}

/** Two quick presses lead here twice, and to one dialog. */
const createGroup = sellerRequest({
  on: createChatGroup,
  overlap: 'first',
  // Role is part of the key because the same two ids mean another dialog when the sides are
  // swapped.
  key: ({ payload: { chatReplier, property, role } }) =>
    [chatReplier.profile_uuid, property.propertyType, property.propertyId, role].join(),
  request: ({ payload: start }, state, { ajax }) => {
    const members = membersOf(start, state);
    const clientGroupId = getClientGroupId(members);
    // Looks once more, by the id worked out from the members, since a dialog may have come into
    // being since the chain began.
    const existing = askChat('CREATE_GROUP', state, (headers) =>
      ajax.get(groupsUrl([clientGroupId]), headers),
    );
    // A function, so that the POST is prepared after the search has found nothing, and not along
    // with it.
    const create = () =>
      askChat('CREATE_GROUP', state, (headers) =>
        ajax.post(
          chatUrls.createChatGroupAtQB(),
          {
            occupants_ids: [state.chat.data.userId, start.chatReplier.id],
            name: start.chatReplier.name,
            data: {
              class_name: GROUP_CLASS,
              clientGroupId,
              ...members,
              propertyId: String(members.propertyId),
              // A greeting is no chat before the other side wants one.
              isChatDisabled: Boolean(start.autoMessage),
            },
          },
          { ...headers, 'Content-Type': 'application/json' },
        ),
      );
    // A dialog without a last message counts as new, even if it was found and not made. The text
    // is awaited, so it has been sent before done opens the thread. The result is wrapped in
    // response to look like an ajax answer, from which done gets the inner Begun.
    const greet = async (dialog: ChatInboxRow): Promise<{ response: Begun }> => {
      const isNew = !dialog.message;
      const message = start.autoGeneratedText;
      if (isNew && message) await ChatService.sendMessage({ dialogId: dialog._id, message });
      return { response: { dialog, isNew } };
    };
    return existing.pipe(
      mergeMap(({ response }) => {
        const dialog = firstOf(response);
        // The found dialog and the made one come out in the same row form, so greet needn't know
        // which it has.
        return dialog ? of(dialog) : create().pipe(map((made) => readDialog(made.response)));
      }),
      mergeMap(greet),
    );
  },
  done: ({ dialog, isNew }: Begun, { payload: start }, state) => {
    const { autoMessage, autoGeneratedText, source, chatReplier } = start;
    // With autoMessage and an empty dialog the person stays where they are and sees a toast. With
    // autoMessage and a dialog that has messages, the thread opens as usual.
    const isGreeting = Boolean(autoMessage) && isNew;
    if (!isGreeting) ChatService.openChatThread(dialog, false, source);
    // The group id is worked out from the same members as in the request, so that it matches the
    // clientGroupId stored with the dialog.
    return [
      updateCreatedGroupIds({ [groupIdOf(start, state)]: true }),
      hideRootLoader(),
      ...(isGreeting ? [showNewToast(PHRASES.CHAT_REQUESTED_TOAST_MSG)] : []),
      ...(isNew && autoGeneratedText
        ? [sendNotificationEvent(autoGeneratedText, chatReplier.id, dialog._id)]
        : []),
    ];
  },
  failed: (_error, { payload }) => failed(payload),
  ended: endWithLogin,
});

export const groupEpics = [openOrBegin, findOther, createOther, createGroup];
