let isFromLink = false;

/** Whether a link has led to where the seller is: then nothing else may lead them away. */
export const getNavFromDeeplink = (): boolean => isFromLink;
export const setNavFromDeeplink = (isFrom: boolean): void => {
  isFromLink = isFrom;
};
