import { phoneOS } from '@tavreno/common/platform/platform';

/** Tells a service by which app it is asked. */
export const addDefaultQueryParams = (url: string, withPlatform = true, withSource = true): string => {
  const pairs = [withPlatform && `platform=${phoneOS()}`, withSource && 'source_name=USER_APP'].filter(
    Boolean,
  );
  return pairs.length ? `${url}${url.includes('?') ? '&' : '?'}${pairs.join('&')}` : url;
};
