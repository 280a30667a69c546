/** All that a folder's files export under their own names. The server puts it together when it builds the page. */
declare module 'folder:phone/sdks' {
  const sdks: Record<string, import('./phone/Sdk').Sdk>;
  export default sdks;
}
