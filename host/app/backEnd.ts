/*
 * Speaks to the back end over HTTP for the page. The exported functions go through one helper,
 * which picks the method, parses the answer and turns a refusal into an Error whose message the
 * panels can show. Answer types are cast, not checked at run time.
 */
import type { ChoiceTable } from '../choice';
import type { StoredUser } from './appStorage';

export interface Someone {
  id: string;
  name: string;
  role: string;
  city: string;
}

/**
 * A tuple of literals, so that other files can derive the union of names from it.
 */
export const TROUBLES = ['none', 'slow', 'failing', 'nonsense', 'empty'] as const;

/**
 * A body makes it a POST. That is why logIn and reset pass {}: it carries nothing, but without it
 * they would go out as GET.
 */
const call = async <Answer>(path: string, body?: object): Promise<Answer> => {
  const answer = await fetch(`/api/${path}`, {
    method: body ? 'POST' : 'GET',
    body: body && JSON.stringify(body),
    headers: { 'content-type': 'application/json' },
  });
  if (answer.ok) return (await answer.json()) as Answer;
  const text = await answer.text();
  // A refusal in JSON yields its message field; any other text, such as a proxy's page, becomes
  // the message whole.
  const isJson = answer.headers.get('content-type')?.startsWith('application/json');
  throw new Error(isJson ? (JSON.parse(text) as { message: string }).message : text);
};

/** The stand-in back end, as the page steers it. */
export const backEnd = {
  people: () => call<Someone[]>('_control/people'),
  logIn: (id: string) => call<StoredUser>(`_control/people/${encodeURIComponent(id)}/login`, {}),
  logOut: (token: string) => call('login/api/v1/sign-out', { login_auth_token: token, source: 'host' }),
  troubles: async () => (await call<{ troubles: Record<string, string> }>('_control')).troubles,
  order: async (path: string, trouble: string) =>
    (await call<{ troubles: Record<string, string> }>('_control', { path, trouble })).troubles,
  choices: () => call<ChoiceTable>('_control/choices'),
  decide: (name: string, value: string) => call('_control/choices', { name, value }),
  reset: () => call('_control/reset', {}),
  /** Where the listing lies that is being verified, if any is. */
  verifiedPlace: async () =>
    (await call<{ place?: { latitude: number; longitude: number } }>('self-verification-place')).place,
};

export interface ListedHome {
  id: number;
  name: string;
  type: string;
  seller: string;
}

/** All that is on offer, with who offers it. */
export const listedHomes = (): Promise<ListedHome[]> => call('chat/homes');

export const askAboutHome = (person: string, listing: number, text: string): Promise<{ id: string }> =>
  call('chat/asked-homes', { person, listing, text });
