import { nativeModuleOr } from './nativeModuleOr';
import { isAndroid } from './platform';

interface Downloads {
  /** Saves a file among the phone's downloads, and says whether it has. */
  downloadFileFromUrl(url: string, name: string, done: (hasCome: boolean) => void): void;
}

/** Android's own way to download. A host without it saves nothing, and says so. */
export const DownloadHelper = nativeModuleOr<Downloads>(
  'DownloadHelper',
  { downloadFileFromUrl: (_url, _name, done) => done(false) },
  { isExpected: isAndroid() },
);
