/*
 * Asks the phone for its device id, session id and fingerprint. The first two stay in module
 * variables, whose getters give undefined until the setter has been called and the phone has
 * answered. The device id and the fingerprint also join the common headers.
 */
import { deviceInfo } from '../../platform/deviceInfo';
import { isBridgeSubstitute, NewBridgeModule } from '../../platform/NewBridgeModule';
import { isAndroid, isIos } from '../../platform/platform';
import { addDeviceIdInCommonHeaders, addFingerPrintInCommonHeaders } from './commonHeaders';

let deviceId: string | undefined;
let sessionId: string | undefined;

/**
 * An empty or missing id is ignored, so one that is already known stays.
 */
const keepDeviceId = (id: string | null | undefined): void => {
  if (!id) return;
  deviceId = id;
  addDeviceIdInCommonHeaders(id);
};

/** On iOS the host assigns the device's id, so that it survives a new install. */
export const setUniqueId = (): void => {
  if (isIos()) NewBridgeModule.getGaid(keepDeviceId);
  else deviceInfo.uniqueId().then(keepDeviceId, () => {});
};

export const getUniqueId = (): string | undefined => deviceId;

/**
 * Resolves to an empty string when the host has no session id to give, so callers needn't handle a
 * rejection for that.
 */
export const getSessionIdByNative = (): Promise<string> =>
  new Promise((resolve) => {
    if (isBridgeSubstitute || !NewBridgeModule.getSid) resolve('');
    else NewBridgeModule.getSid((id) => resolve(id ? String(id) : ''));
  });

export const setSessionId = async (): Promise<string> => {
  sessionId = await getSessionIdByNative();
  return sessionId;
};

export const getSessionId = (): string | undefined => sessionId;

export const setFingerPrintId = (): void => {
  if (!isAndroid()) return;
  NewBridgeModule.getFingerPrint((id, hash) => {
    // Android refuses a request with an empty header value.
    if (id && hash) addFingerPrintInCommonHeaders(id, hash);
  });
};
