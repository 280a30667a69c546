/*
 * Sends calls through the shared ajax to a faked network and looks at the request that went out,
 * the error the caller gets, and what reaches the reporter and the console. answerRequests sets
 * the answers for a test and returns the list of requests sent. Both spies are shared, so their
 * calls are cleared before each test.
 */
import { firstValueFrom } from 'rxjs';
import { NativeModules } from 'react-native';
import { answerRequests } from '../../../../tools/jest/network';
import { ajax } from './ajax';
import { addDeviceIdInCommonHeaders } from './commonHeaders';

const reports = jest.mocked(NativeModules.ErrorReporter.captureException as (...args: unknown[]) => void);
const consoleLog = jest.spyOn(console, 'log').mockImplementation(() => {});

beforeEach(() => {
  reports.mockClear();
  consoleLog.mockClear();
});

test('the common headers go along, and a header of the call replaces its twin', async () => {
  const sent = answerRequests(() => ({ body: { ok: true } }));
  // The id stays in the common headers after this test; the one about forms expects it too.
  addDeviceIdInCommonHeaders('device-1');
  const answer = await firstValueFrom(ajax.get('/api/x', { 'Content-Type': 'text/csv' }));
  expect(answer).toMatchObject({ response: { ok: true }, status: 200 });
  expect(sent[0]?.headers).toMatchObject({ 'content-type': 'text/csv', client_id: 'device-1' });
  expect(reports).not.toHaveBeenCalled();
});

test('a bare address goes out without any header of ours, and its failure is not reported', async () => {
  const sent = answerRequests(() => ({ status: 500 }));
  // The call has to fail here, since only a failure can show that a bare address is left out of
  // the reports.
  await expect(firstValueFrom(ajax('https://elsewhere.example/x'))).rejects.toMatchObject({ status: 500 });
  expect(sent[0]?.headers).toEqual({});
  expect(reports).not.toHaveBeenCalled();
});

// The secrets lie in five places: the query, a nested field of the body, a header, a cookie and
// the answer.
test('a failed call is reported once, with its secrets hidden there and in the console', async () => {
  answerRequests(() => ({ status: 422, body: { message: 'No', login: { auth_token: 'SECRET4' } } }));
  const call = ajax.post(
    '/api/login?login_token=SECRET1&page=2',
    { phone: '98450', account: { password: 'SECRET2' } },
    { 'QB-Token': 'SECRET3', Cookie: 'theme=dark; login_auth_token=SECRET5' },
  );
  await expect(firstValueFrom(call)).rejects.toMatchObject({ status: 422, response: { message: 'No' } });
  expect(reports).toHaveBeenCalledTimes(1);
  const told = JSON.stringify([reports.mock.calls, consoleLog.mock.calls]);
  expect(told).not.toMatch(/SECRET/);
  // What is no secret has to survive, or masking could pass by dropping everything.
  expect(told).toMatch(/page=2/);
  expect(told).toMatch(/98450/);
  expect(reports.mock.calls[0]?.[3]).toMatchObject({ statusCode: 422, isNetworkCall: true });
});

// The account number also stands in the path and inside the server's sentence, where no field name
// gives it away, so masking by field names alone would not do.
test('a payee whose check fails stays unknown to the report and the console', async () => {
  const accountInformation = { accountNumber: '50100012345678', ifscCode: 'HDFC0000001' };
  answerRequests(() => ({ status: 500, body: { message: 'No answer about 50100012345678, ABCPE1234F' } }));
  const call = ajax.post('/api/payee-pan/50100012345678', { pan: 'ABCPE1234F', accountInformation });
  await expect(firstValueFrom(call)).rejects.toMatchObject({ status: 500 });
  const told = JSON.stringify([reports.mock.calls, consoleLog.mock.calls]);
  expect(told).toContain('HDFC0000001');
  expect(told).not.toMatch(/50100012345678|ABCPE1234F/);
});

// The caller's content type must not go out: a multipart header needs the boundary that is chosen
// when the form is encoded.
test('a form with files tells its own content type', async () => {
  const sent = answerRequests(() => ({ body: {} }));
  const form = new FormData();
  await firstValueFrom(ajax.post('/api/x', form, { 'Content-Type': 'multipart/form-data' }));
  expect(sent[0]).toMatchObject({ body: form, headers: { client_id: 'device-1' } });
  expect(sent[0]?.headers).not.toHaveProperty('content-type');
});

test.each([
  [
    'a server error',
    () => ({ status: 500, body: { message: 'Down' } }),
    { status: 500, response: { message: 'Down' } },
  ],
  ['an answer that is not JSON', () => ({ text: '<html>' }), { status: 200, response: '<html>' }],
  ['a lost connection', () => ({ status: 0 }), { status: 0 }],
] as const)('%s reaches the caller as one error and is reported once', async (_what, respond, expected) => {
  answerRequests(respond);
  const error = await firstValueFrom(ajax.get('/api/x')).catch((thrown: unknown) => thrown);
  expect(error).toMatchObject(expected);
  // An answer that came through as a success could match status 200 and the text as well; the
  // message shows that it was an error.
  expect((error as Error).message).toBeTruthy();
  expect(reports).toHaveBeenCalledTimes(1);
});

test('a server that never answers is given up', async () => {
  jest.useFakeTimers();
  answerRequests(() => 'never');
  // The catch is attached before the clock moves, so the rejection is handled as soon as it comes.
  const failure = firstValueFrom(ajax.get('/api/x')).catch((error: unknown) => error);
  await jest.advanceTimersByTimeAsync(30_000);
  expect(await failure).toMatchObject({ status: 0 });
});
