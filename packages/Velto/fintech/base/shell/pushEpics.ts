/*
 * Builds the push epics, resolving their paths against the notification service.
 */
import { createPushEpics } from '@tavreno/common/domain/shell/push/createPushEpics';
import { getServiceUrl } from '@tavreno/common/frame/network/serviceHosts';

export const pushEpics = createPushEpics((path) => getServiceUrl('notification', path));
