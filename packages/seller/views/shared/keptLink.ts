import { createAction } from '@reduxjs/toolkit';
import { ServiceSelectors } from '@tavreno/common/domain/search/ServiceSelectors';
import { maskSecrets } from '@tavreno/common/frame/reports/maskSecrets';
import { setDeeplinkUrl } from '@tavreno/common/frame/state/common/commonActions';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import type { SellerState } from './state/SellerState';

interface KeptLink {
  keptAt: number;
}

const linkKept = createAction<number>('LINK_KEPT');

/** When the link was kept that waits for a login. The link itself lies where every bundle finds it. */
export const keptLink: Slice<KeptLink> = {
  reducer: createImmutableReducer<KeptLink>({ keptAt: 0 }, (on) => {
    on(linkKept, (_state, keptAt) => ({ keptAt }));
  }),
  stored: { key: 'keptLink' },
  onSignOut: 'clear',
};

/** Milliseconds. Later, nobody knows any more what they had wanted. */
const LASTS = 60 * 60_000;

const isPlain = (pair: string): boolean => maskSecrets(`?${pair}`) === `?${pair}` && !/=eyJ/.test(pair);

/** A token in a link was meant for that moment. */
const withoutSecrets = (link: string): string => {
  const [address = '', query = ''] = link.split('#', 1)[0]?.split('?') ?? [];
  const pairs = query.split('&').filter((pair) => pair && isPlain(pair));
  return pairs.length ? `${address}?${pairs.join('&')}` : address;
};

type Thunk<Result = void> = (dispatch: Dispatch<SellerState>, getState: () => SellerState) => Result;

/** For who has to log in first. */
export const keepLink =
  (link: string): Thunk =>
  (dispatch) => {
    dispatch(setDeeplinkUrl({ url: withoutSecrets(link) }));
    dispatch(linkKept(Date.now()));
  };

/** The link that has waited, once; nothing when there is none, or it has waited for too long. */
export const takeKeptLink = (): Thunk<string> => (dispatch, getState) => {
  const { keptLink: kept } = getState();
  const deeplinkUrl = ServiceSelectors.getDeeplinkUrl(getState());
  if (deeplinkUrl) dispatch(setDeeplinkUrl({ url: '' }));
  return Date.now() - kept.keptAt < LASTS ? deeplinkUrl : '';
};
