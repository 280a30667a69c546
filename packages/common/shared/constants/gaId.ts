import { getUniqueId } from '../../frame/network/deviceIds';

/** The device's id, once the device has told it. */
export const gaId = (): string | null => getUniqueId() ?? null;
