import { DownloadHelper } from './DownloadHelper';

const keyOf = (name: string): string => `tavreno-file/${name}`;

/** In a browser the page's storage keeps the files. */
export const readFile = async (name: string): Promise<string> => {
  const text = localStorage.getItem(keyOf(name));
  if (text === null) throw new Error(`There is no file ${name}`);
  return text;
};

export const writeFile = async (name: string, text: string): Promise<void> =>
  localStorage.setItem(keyOf(name), text);

/** The page saves it where its browser saves files. */
export const downloadFile = (url: string, name: string): Promise<boolean> =>
  new Promise((resolve) => DownloadHelper.downloadFileFromUrl(url, name, resolve));

export const saveDownload = downloadFile;
