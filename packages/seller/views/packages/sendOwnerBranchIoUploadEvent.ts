import { sendEventToBranchIo } from '@tavreno/common/frame/analytics/branchEvents';

/** An owner has begun to post: for attribution. */
export const sendOwnerBranchIoUploadEvent = (): void => sendEventToBranchIo('owner_listing_upload', {}, '0');
