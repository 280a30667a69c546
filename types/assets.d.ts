// A packaged picture, as the bundler hands it to an Image.
declare module '*.png' {
  // The number is an ID, not the picture's data: getAssetByID below turns it into a file's record.
  const source: number;
  export default source;
}
declare module '*.webp' {
  const source: number;
  export default source;
}
declare module '*.lottie' {
  const source: number;
  export default source;
}
declare module '*.ttf' {
  const source: number;
  export default source;
}
declare module '@react-native/assets-registry/registry' {
  interface PackagedFile {
    httpServerLocation: string;
    name: string;
    type: string;
    /**
     * Left out for files without a size in pixels, such as fonts.
     */
    width?: number;
    height?: number;
  }
  export const getAssetByID: (source: number) => PackagedFile;
}
