import { getServiceUrl } from '@tavreno/common/frame/network/serviceHosts';

export const signOutUrl = (): string => getServiceUrl('login', 'sign-out');
