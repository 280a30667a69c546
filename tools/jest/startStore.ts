import { storeUserRecord, type UserRecord } from '@tavreno/common/frame/state/common/userActions';
import { createBundleStore, type Slice } from '@tavreno/common/frame/state/createBundleStore';
import type { CommonState } from '@tavreno/common/frame/state/common/commonSlice';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { answerRequests, type Answer, type SentRequest } from './network';
import { settle } from './settle';

interface Backend {
  request(url: string, options?: object): Promise<{ status: number; text(): Promise<string> }>;
}
const { createBackend } = require('../../host/backend/createBackend') as { createBackend(): Backend };

export interface StoreOptions<Own> {
  slices: { [Name in keyof Own]: Slice<Own[Name]> };
  epics: readonly AppEpic<NoInfer<Own> & { common: CommonState }>[];
  /** Who is logged in. */
  person?: string;
  /** What this answers doesn't reach the services; what it keeps waiting reaches them late, or never. */
  instead?: (request: SentRequest) => Answer | undefined | Promise<Answer | undefined>;
}

/** The store of a bundle before the stand-in services, with a person logged in. */
export const startStore = async <Own>({
  slices,
  epics,
  person = 'priya-nair',
  instead,
}: StoreOptions<Own>) => {
  const backend = createBackend();
  const ask = async <Body>(url: string, body?: object): Promise<Body> => {
    const headers = { 'content-type': 'application/json' };
    const sent = body && { method: 'POST', headers, body: JSON.stringify(body) };
    return JSON.parse(await (await backend.request(`/api/${url}`, sent)).text()) as Body;
  };
  const { data } = await ask<{ data: UserRecord }>(`_control/people/${person}/login`, {});
  const sent = answerRequests(async (request) => {
    const other = await instead?.(request);
    if (other) return other;
    const { method, url, headers, body } = request;
    const answer = await backend.request(url, { method, headers, body });
    return { status: answer.status, text: await answer.text() };
  });
  const store = createBundleStore({ slices, epics });
  store.dispatch(storeUserRecord(data));
  return {
    ...store,
    sent,
    /** Speaks to the services past the app: to the gateways, or to the stand-in itself. */
    ask,
    urls: () => sent.map(({ url }) => url.replace(/^.*castrel\//, '')),
    /** Decides what happens outside the app, as at the host's page. */
    decide: (name: string, value: string) => ask('_control/choices', { name, value }),
    /** Sends, and waits until everything rests. */
    send: async (...actions: Parameters<typeof store.dispatch>[0][]): Promise<void> => {
      for (const action of actions) store.dispatch(action);
      await settle();
    },
  };
};
