import { createAuthHeaders } from '@tavreno/common/frame/network/requestOptions';
import { POCSelectors } from '../payrent/state/POCSelectors';

/** The headers of a call that tells who asks. They carry the login token: only for our own hosts. */
export const headersWithAuthToken = createAuthHeaders(POCSelectors.getPaymentGateway);
