/** What a browser page offers in place of a phone and its native modules. */
export interface HostPage {
  os: 'android' | 'ios';
  osRelease: string;
  /** Values of another build configuration than the one that the bundles carry. */
  build: object;
  nativeModules: Record<string, object | undefined>;
  device: {
    uniqueId: string;
    bundleId: string;
    version: string;
    buildNumber: string;
    brand: string;
    /** In bytes, as is the memory. */
    freeDisk: number;
    usedMemory: number;
    totalMemory: number;
  };
  links: {
    /** The one that started the app … */
    initial(): string | undefined;
    /** … and those that come while it runs. */
    onLink(listener: (url: string) => void): () => void;
    /** Where a short link ends. */
    follow(url: string): Promise<string>;
  };
}

declare global {
  var tavrenoHost: HostPage | undefined;
}

export const hostPage = (): HostPage => {
  if (!globalThis.tavrenoHost) throw new Error('The page must set tavrenoHost before it loads a bundle');
  return globalThis.tavrenoHost;
};
