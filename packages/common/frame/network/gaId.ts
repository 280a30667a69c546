import { getUniqueId } from './deviceIds';

/** The device's id, once the device has told it. */
export const gaId = (): string | null => getUniqueId() ?? null;
