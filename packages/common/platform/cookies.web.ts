/** Takes back every cookie that the page can see: framed pages are kept from the others. */
export const clearCookies = (): void => {
  for (const cookie of document.cookie.split('; '))
    document.cookie = `${cookie.split('=', 1)[0]}=; max-age=0; path=/`;
};
