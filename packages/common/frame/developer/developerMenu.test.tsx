/*
 * Tests the menu and the web site form through the screens that createDeveloperScreens gives, and
 * compares a test build with a release build. The first two tests share one store. The last loads
 * the modules afresh for each build, because the build's settings are mocked before they are
 * required.
 */
import { createElement, type ComponentType } from 'react';
import { fireEvent, screen } from '@testing-library/react-native';
import { NativeModules } from 'react-native';
import { renderWith, settle } from 'test-kit';
import { buildConfig } from '../../platform/buildConfig';
import { createBundleStore, type StateOf } from '../state/createBundleStore';
import type * as ConfigModule from './changedConfig';
import { createDeveloperScreens } from './createDeveloperScreens';
import type * as ScreensModule from './createDeveloperScreens';
import { devMenuSlice } from './devMenu';
import { getCustomDomainUrlValue } from './toggles';

const slices = { devMenu: devMenuSlice };
/**
 * Made once for the file, so a host saved in one test is still in its state in the next.
 */
const store = createBundleStore({ slices, epics: [] });
const Nothing = () => null;

const menu = createDeveloperScreens<StateOf<typeof slices>>({
  entries: [],
  // One id is there and one is not, to cover both cases in a single menu.
  readUser: () => ({ uuid: 'u-1', broker_profile_uuid: undefined }),
});

test('the menu copies the ids that there are', async () => {
  const setString = jest.fn();
  NativeModules.Clipboard = { setString };
  // Set up before rendering, so that it sees whatever the screen sends from its start.
  const send = jest.spyOn(store.redux, 'dispatch');
  renderWith(store, createElement(menu.DEVELOPER_MENU.getComponent() as ComponentType));
  await settle();
  // An id without a value gets no row.
  expect(screen.queryByTestId('userInfo_broker_profile_uuid')).toBeNull();
  fireEvent.press(screen.getByTestId('userInfo_uuid'));
  expect(setString).toHaveBeenCalledWith('u-1');
  // The outer list must match in length, so the toast has to be the only action sent.
  expect(send.mock.calls).toMatchObject([[{ payload: { message: 'uuid Copied to clipboard' } }]]);
});

test('another web site is stored as typed, and the product’s own after a reset', async () => {
  renderWith(store, createElement(menu.DEV_MENU_URL_CHANGE.getComponent() as ComponentType));
  await settle();
  // The blank at the end is deliberate: it shows that the form does not trim.
  fireEvent.changeText(screen.getByTestId('hostName_field_input'), 'try.example ');
  fireEvent.press(screen.getByTestId('hostName_save'));
  // Compares the phone and the store at once, as the form has to write the same text to both.
  expect([getCustomDomainUrlValue(), store.getState().devMenu.customDomainURL]).toEqual(
    Array(2).fill('try.example '),
  );
  fireEvent.press(screen.getByTestId('hostName_reset'));
  expect(getCustomDomainUrlValue()).toBe(buildConfig.WEBSITE_HOST);
});

/** What a build has whose testers have stored something. */
const openBuild = (IS_DEV_QA_ENABLED: boolean, host: string) => {
  // Filled inside the callback, which runs synchronously, so it is complete when returned. The
  // start value also gives it its type.
  let found = { routes: [''], changed: {}, site: '' };
  // Gives the requires inside a registry of their own. The modules imported at the top have
  // already been loaded with the usual settings and would not see the mock.
  jest.isolateModules(() => {
    jest.doMock('tavreno-build-config', () => ({
      ...jest.requireActual<object>('tavreno-build-config'),
      WEBSITE_ORIGIN: 'https://own.example',
      IS_DEV_QA_ENABLED,
    }));
    const { Storage } = require('../../platform/storage') as typeof import('../../platform/storage');
    // Stored before buildConfig is required below, so that the host is already there if it is read
    // while loading.
    void Storage.setItem('CUSTOM_DOMAIN_URL', host);
    // The name unknown is not in the config given to over below, so it is filtered out there.
    void Storage.setItem('DEV_CHANGED_CONFIG:velto', '{"fast":true,"unknown":1}');
    const screens = require('./createDeveloperScreens') as typeof ScreensModule;
    const config = require('./changedConfig') as typeof ConfigModule;
    const platform = require('../../platform/buildConfig') as typeof import('../../platform/buildConfig');
    found = {
      routes: Object.keys(screens.createDeveloperScreens({ entries: [Nothing], readUser: () => ({}) })),
      changed: config.changedConfig('velto').over({ fast: false }),
      site: platform.buildConfig.WEBSITE_ORIGIN,
    };
  });
  return found;
};

test('a release build has no menu, and nothing of what testers have stored', () => {
  // With the same things stored, the release build keeps its own origin, and fast stays false
  // because read gives an empty object.
  expect(openBuild(false, 'try.example')).toEqual({
    routes: [],
    changed: { fast: false },
    site: 'https://own.example',
  });
  expect(openBuild(true, 'try.example/')).toMatchObject({
    routes: ['DEVELOPER_MENU', 'DEV_MENU_URL_CHANGE'],
    changed: { fast: true },
    site: 'https://try.example',
  });
  // A text that cannot be a host is passed over, and the build's own origin stays.
  expect(openBuild(true, 'no host, this').site).toBe('https://own.example');
});
