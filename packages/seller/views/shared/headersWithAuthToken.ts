import { createAuthHeaders } from '@tavreno/common/frame/network/requestOptions';

/** The headers of a call that tells who asks. They carry the login token: only for our own hosts. */
export const headersWithAuthToken = createAuthHeaders();
