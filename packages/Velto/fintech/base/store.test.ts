/*
 * Runs the suite's real reducers in a store without epics and checks what survives a restart and
 * what a sign-out clears. A restart is played by flushing one store to storage and then building a
 * second one, which loads what the first wrote. So the order within a test matters: dispatch,
 * flush, start again, compare.
 */
import { RESET_ALL_REDUCERS, RESET_REDUCER } from '@tavreno/common/frame/state/action';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { Storage } from '@tavreno/common/platform/storage';
import { setIntroBoxStatus } from '@tavreno/common/ui/coachMarks/introBoxActions';
import { GlobalPersistActions } from './shell/state/globalPersistReducer';
import { VideoStoryActionTypes } from './shell/state/videoStoryConfig';
import { veltoRootReducers } from './slices';

/**
 * Waiting for load means that the stored state is already in place when a test reads or
 * dispatches. With no epics, a request action goes through the reducers alone and nothing answers
 * it.
 */
const start = async () => {
  const store = createBundleStore({ slices: veltoRootReducers, epics: [] });
  await store.load();
  return store;
};

// Storage outlives a store, so without this one test would start with what another had saved.
beforeEach(() => Storage.removeAll());

test('a restart brings back what a person has seen, and puts the premium plan’s tag back', async () => {
  const store = await start();
  // What comes after a reset is stored like everything else.
  store.dispatch({ type: RESET_ALL_REDUCERS });
  store.dispatch(GlobalPersistActions.toggleFendlowNewIcon(false));
  store.dispatch(GlobalPersistActions.toggleTavrenoPremiumToolTip(false));
  store.dispatch(setIntroBoxStatus({ boxName: 'rent', id: 't1' }));
  // Writing is not tied to the dispatch, so the second start could read older state without this.
  await store.persistor.flush();
  expect((await start()).getState()).toMatchObject({
    globalPersistReducer: { showFendlowNewTag: false, showTavrenoPremiumNewTag: true },
    introBox: { introBoxEntries: ['rent'] },
  });
});

test('a request that the app’s end cut short isn’t under way after a restart', async () => {
  const store = await start();
  const ask = 'TAVRENO_PREMIUM_CONFIG/GET_TP_CONFIG_DATA';
  store.dispatch({ type: `${ask}_SUCCESS`, payload: { price: 9 } });
  store.dispatch({ type: `${ask}_FAIL`, payload: 'away' });
  // The third action leaves the request open. After the restart, loading is false and the error is
  // gone, while the price of 9 from the first answer stays.
  store.dispatch({ type: ask });
  await store.persistor.flush();
  expect((await start()).getState().configData.tp).toEqual({
    loading: false,
    error: null,
    data: { price: 9 },
  });
});

test('a sign-out takes what is a person’s and leaves what is the phone’s', async () => {
  const store = await start();
  const details = { name: 'Asha', email: 'asha@mail.test', phone: '98450' };
  store.dispatch({ type: 'POC_LOGIN/SET_TRUECALLER_DETAILS', payload: { truecallerDetails: details } });
  store.dispatch({ type: 'SET_TRUECALLER_ON_DEVICE_STATUS', payload: { isTrueCallerPresentOnDevice: true } });
  store.dispatch({ type: VideoStoryActionTypes.SET_STORY_SERVICE, payload: 'RENT' });
  store.dispatch(GlobalPersistActions.setIntroCheckoutShown(true));
  expect(store.getState()).toMatchObject({
    truecaller: { truecallerDetails: details },
    videoStoryConfig: { storyService: 'rent' },
  });

  // This type differs from the one in the first test. The phone's Truecaller status and the
  // checkout flag have to come through it.
  store.dispatch({ type: RESET_REDUCER });
  const { truecaller, videoStoryConfig, globalPersistReducer } = store.getState();
  expect(truecaller).toMatchObject({
    truecallerDetails: { name: '', email: '', phone: '' },
    isTrueCallerPresentOnDevice: true,
  });
  expect(videoStoryConfig.storyService).toBeUndefined();
  expect(globalPersistReducer.isCheckoutIntroShown).toBe(true);
});
