/*
 * Checks that a download replaces a stored file only when it succeeds, and that a plain http
 * address is refused before any request. The library's download is mocked, and `answer` sets what
 * it brings next.
 */
import * as fileSystem from '@dr.pogodin/react-native-fs';
import { downloadFile, readFile, writeFile } from './files';

const download = jest.mocked(fileSystem.downloadFile);

/** What the server sends lands in the file that was asked for, whatever it is. */
const answer = (statusCode: number, text: string): void => {
  // Writes the text whatever the status, so a 500 leaves an error page in the unfinished file,
  // which must not reach the real one.
  download.mockImplementation(({ toFile }) => ({
    jobId: 1,
    promise: fileSystem
      .writeFile(toFile, text)
      .then(() => ({ jobId: 1, statusCode, bytesWritten: text.length })),
  }));
};

test('a download that fails leaves the older file alone', async () => {
  await writeFile('leads.csv', 'old');
  answer(500, '<h1>Sorry</h1>');
  await expect(downloadFile('https://a.example/leads', 'leads.csv')).resolves.toBe(false);
  await expect(readFile('leads.csv')).resolves.toBe('old');
  answer(200, 'new');
  await expect(downloadFile('https://a.example/leads', 'leads.csv')).resolves.toBe(true);
  await expect(readFile('leads.csv')).resolves.toBe('new');
});

test('an address that others could read isn’t asked', async () => {
  // Calls from the test before would otherwise fail the last check.
  download.mockClear();
  await expect(downloadFile('http://a.example/leads?login_auth_token=x', 'a.csv')).resolves.toBe(false);
  expect(download).not.toHaveBeenCalled();
});
