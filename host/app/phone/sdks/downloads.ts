/*
 * Fetches a file, saves it through a temporary link, and tells the app's callback whether it came.
 */
import type { Sdk } from '../Sdk';

/** The browser takes it among its downloads. */
const save = async (url: string, name: string): Promise<boolean> => {
  const answer = await fetch(url);
  const content = await answer.blob();
  // Only a 200 with at least one byte is saved, so an error page never becomes a file.
  if (answer.status !== 200 || !content.size) return false;
  const link = document.createElement('a');
  link.href = URL.createObjectURL(content);
  link.download = name;
  link.click();
  URL.revokeObjectURL(link.href);
  return true;
};

/** What the phone saves of the web. */
export const downloads: Sdk = {
  choices: { downloads: { title: 'Downloads', options: { '': 'are saved', refused: 'fail' } } },
  modules: ({ choice }) => ({
    DownloadHelper: {
      // A refusal skips the fetch, and an error while saving counts as false, so done hears of
      // both.
      downloadFileFromUrl: async (url: string, name: string, done: (hasCome: boolean) => void) =>
        done(choice('downloads') !== 'refused' && (await save(url, name).catch(() => false))),
    },
  }),
};
