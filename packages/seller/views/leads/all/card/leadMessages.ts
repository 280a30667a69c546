import { isBuilder, isDeveloper } from '@tavreno/common/domain/accounts/profileFacts';
import { SELLER_URLS } from '@tavreno/common/domain/accounts/SELLER_URLS';
import { isBridgeSubstitute, NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';

interface MessageParts {
  buyerName?: string;
  projectName?: string;
  cityName?: string;
  link: string;
  sellerName?: string;
}

/** What a lead reads first from a seller. */
export const getGeneratedMessage = ({
  buyerName,
  projectName,
  cityName,
  link,
  sellerName,
}: MessageParts): string => {
  const place = [projectName, cityName].filter(Boolean).join(', ');
  return [
    `Hi${buyerName ? ` ${buyerName}` : ''}, thank you for your interest in my property${place && ` in ${place}`}:`,
    link,
    'When would you like to talk about it?',
    sellerName,
  ]
    .filter(Boolean)
    .join('\n');
};

/** What somebody else reads who is to look after a lead. */
export const getLeadsShareMessage = (
  name: string,
  phoneNumber: string | undefined,
  projectName: string | undefined,
  localityName: string | undefined,
): string => {
  const place = [projectName, localityName].filter(Boolean).join(', ');
  return [
    `${name} is looking for a property${place && ` in ${place}`}.`,
    phoneNumber && `Phone: ${phoneNumber}`,
  ]
    .filter(Boolean)
    .join('\n');
};

/** How long a contact waits for its link, in milliseconds. */
const PATIENCE = 3000;

/** Nothing, if the host doesn’t answer in time. */
const shorten = (link: string): Promise<string> =>
  new Promise((resolve) => {
    if (isBridgeSubstitute) return resolve('');
    const limit = setTimeout(() => resolve(''), PATIENCE);
    NewBridgeModule.shareShortenedUrl(link, '', 'Property on Tavreno', '', (short) => {
      clearTimeout(limit);
      resolve(short || '');
    });
  });

interface AskedHome {
  id: string | number | undefined;
  service: string;
  isCommercial: boolean;
}

/** The message with which a contact begins. A builder’s is empty, and so is one without a link to the home. */
export const prepareContactMessage = async (
  { id, service, isCommercial }: AskedHome,
  userType: string | undefined,
  parts: Omit<MessageParts, 'link'>,
): Promise<string> => {
  if (!id || isBuilder(userType) || isDeveloper(userType)) return '';
  const link = await shorten(SELLER_URLS.previewListingURL(id, service, { isCommercial }));
  return link && getGeneratedMessage({ ...parts, link });
};
