import { buildConfig } from '../../../platform/buildConfig';
import { seal, type SealedBody } from './seal';

/** The body of a payment or order request, as it goes out. */
export const encryptRequestedBody = (body: unknown = {}): SealedBody =>
  seal(JSON.stringify(body), buildConfig.AES_SECRET_KEY);
