import type { AppEpic } from '@tavreno/common/frame/state/epics';
import type { SellerState } from '../shared/state/SellerState';
import { dialogEpics } from './requests/dialogEpics';
import { freeLeadEpics } from './requests/freeLeadEpics';
import { groupEpics } from './requests/groupEpics';
import { inboxEpics } from './requests/inboxEpics';
import { pushEpics } from './requests/pushEpics';
import { sessionEpics } from './requests/sessionEpics';
import { unreadEpics } from './requests/unreadEpics';
import { visitEpics } from './visits/visitEpics';

/** All that the chat and its services are asked. */
export const chatEpics: readonly AppEpic<SellerState>[] = [
  ...sessionEpics,
  ...inboxEpics,
  ...dialogEpics,
  ...groupEpics,
  ...pushEpics,
  ...unreadEpics,
  ...freeLeadEpics,
  ...visitEpics,
];
