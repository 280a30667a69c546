import sdks from 'folder:phone/sdks';
import { BUNDLE_KEYS } from '../../packages/common/frame/start/BundleInfo';
import type { ChoiceTable } from '../choice';
import { storedUser, storeUser, wipeStorage } from './appStorage';
import { backEnd } from './backEnd';
import { choices, choose, parseRecord } from './choices';
import type { Phone, Place } from './contract';
import { record } from './hostLog';
import { firstPreset } from './roots';
import { createStore } from './store';

/** The phone in the frame, once it is up. */
let phone: Phone | undefined;

/** Counts the phone's starts: a new number puts a new one into the frame. */
export const starts = createStore(0);

/** Where the phone was before an edit: it returns there. */
let place: Place | undefined;

export const restart = (): void => {
  phone = undefined;
  starts.set(starts.get() + 1);
};

export const restartWhereItIs = (): void => {
  place = phone?.place() ?? place;
  restart();
};

const openChosen = (): void => {
  const { root, props, link } = choices.get();
  const parsed = parseRecord(props);
  if (link) phone?.openLink(link);
  else if (root && 'value' in parsed) phone?.open(root, parsed.value);
  else phone?.goHome();
};

export const openRoot = (root: string, props: object = firstPreset(root)): void => {
  choose({ root, link: '', props: Object.keys(props).length ? JSON.stringify(props) : '' });
  openChosen();
};

export const sendLink = (link: string): void => {
  choose({ link });
  phone?.openLink(link);
};

export const pressBack = (): void => phone?.pressBack();
export const sendMessage = (text: string): boolean => phone?.receiveMessage(text) ?? false;

/** What the bundles' configurations hold unless a person changes them. */
const USUAL_CONFIG = { sentry_error_tracking: 'true' };
const OWN_CONFIG: Record<string, Record<string, unknown>> = {
  [BUNDLE_KEYS.VELTO]: { rent_protect_flow: 'true' },
  [BUNDLE_KEYS.SELLER]: {
    landmark_as_locality_exp: 'true',
    new_locality_screen: 'true',
    new_serp_city_search: 'true',
    owner_new_login_flow: 'true',
    poc_hook_seller_homepage: 'variantA',
    poc_hook_seller_profile: 'variantA',
    self_upload_rn: 'true',
    verify_non_truecaller: 'true',
  },
  [BUNDLE_KEYS.NEWS]: { news_base_url: 'https://www.tavreno.example/news' },
};

const allConfigs = (): Record<string, Record<string, unknown>> => {
  const parsed = parseRecord(choices.get().config);
  return 'value' in parsed ? (parsed.value as Record<string, Record<string, unknown>>) : {};
};

export const configOf = (bundleKey: string): Record<string, unknown> =>
  allConfigs()[bundleKey] ?? { ...USUAL_CONFIG, ...OWN_CONFIG[bundleKey] };

export const setConfig = (bundleKey: string, values: Record<string, unknown>): void =>
  choose({ config: JSON.stringify({ ...allConfigs(), [bundleKey]: values }) });

/** The host keeps every value as text. */
const asText = (value: unknown): string => (typeof value === 'string' ? value : JSON.stringify(value));

const remoteConfig = (bundleKey: string): string =>
  JSON.stringify(
    Object.fromEntries(
      Object.entries(configOf(bundleKey)).map(([name, value]) => [name, { value: asText(value) }]),
    ),
  );

export const NOBODY = 'nobody';

/** A token begins with its person's id. */
const readUser = (): string => storedUser()?.data.login_auth_token?.split('.')[0] ?? NOBODY;

/** Who is logged in by what is stored. The app writes it in the frame, and the browser tells this page. */
export const currentUser = createStore(readUser());

const noticeUser = (): void => {
  const user = readUser();
  // Logged in or out in the app itself: a reload of the page must not undo that.
  if (user !== currentUser.get()) choose({ user: '' });
  currentUser.set(user);
};
window.addEventListener('storage', noticeUser);

/** Logs in or out on the native app's own screens. A bundle notices the next time it opens. */
export const setUser = async (user: string): Promise<void> => {
  const token = storedUser()?.data.login_auth_token;
  const next = user === NOBODY ? undefined : await backEnd.logIn(user);
  storeUser(next);
  currentUser.set(readUser());
  choose({ user });
  // Like the native app: whoever leaves is gone from this phone, whatever the server says.
  if (token) backEnd.logOut(token).catch(() => {});
};

let isWiping = false;

/** The old phone may still write while it goes, so the storage is emptied when the next one starts. */
export const wipe = (): void => {
  isWiping = true;
  choose({ user: '' });
  restart();
};

/** What goes wrong at the back end, by a part of the address. */
export const troubles = createStore<Record<string, string>>({});

export const orderTrouble = async (path: string, trouble: string): Promise<void> => {
  troubles.set(await backEnd.order(path, trouble));
  choose(trouble === 'none' ? { path: '', trouble: '' } : { path, trouble });
};

/** What a person decides about the phone's SDKs, and about the back end's features. */
export const phoneChoices: ChoiceTable = Object.assign({}, ...Object.values(sdks).map((sdk) => sdk.choices));
export const backEndChoices = createStore<ChoiceTable>({});

export const decide = async (name: string, value: string): Promise<void> => {
  if (backEndChoices.get()[name]) await backEnd.decide(name, value);
  choose({ [name]: value });
};

export const resetBackEnd = async (): Promise<void> => {
  await backEnd.reset();
  troubles.set({});
  const usual = Object.keys(backEndChoices.get()).map((name) => [name, '']);
  choose({ path: '', trouble: '', ...Object.fromEntries(usual) });
};

/** Brings server and storage to what the address asks for, before the phone starts. */
export const prepare = async (): Promise<void> => {
  const { user, trouble, path, config } = choices.get();
  if (user && user !== currentUser.get()) await setUser(user);
  if (trouble) await orderTrouble(path, trouble);
  else troubles.set(await backEnd.troubles());
  backEndChoices.set(await backEnd.choices());
  for (const name of Object.keys(backEndChoices.get())) await backEnd.decide(name, choices.get()[name] ?? '');
  const parsed = parseRecord(config);
  if ('mistake' in parsed) throw new Error(`"config" in the address: ${parsed.mistake}`);
};

window.tavrenoDesk = {
  get os() {
    return choices.get().os;
  },
  record,
  remoteConfig,
  choice: (name) => choices.get()[name] ?? '',
  choose: openRoot,
  connect: (connected) => {
    if (isWiping) wipeStorage();
    isWiping = false;
    currentUser.set(readUser());
    phone = connected;
    if (place) phone.open(place.root, place.props, place.screens);
    else openChosen();
    place = undefined;
  },
};
