import { getUniqueId } from '../network/deviceIds';

export const getDeviceUniqueId = (): string | undefined => getUniqueId();
