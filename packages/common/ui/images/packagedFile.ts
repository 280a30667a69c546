import { getAssetByID } from '@react-native/assets-registry/registry';

/** Where a browser finds a packaged picture or animation, and how large a picture is. */
export const packagedFile = (source: number) => {
  const { httpServerLocation, name, type, width, height } = getAssetByID(source);
  return { uri: `${httpServerLocation}/${name}.${type}`, width, height };
};
