import { act } from '@testing-library/react-native';
import { renderWith } from 'test-kit';
import { NewBridgeModule } from '../../platform/NewBridgeModule';
import { useInAppNotificationOnFocus } from './useInAppNotificationOnFocus';

const setInAppAndShow = jest.fn();
const resetInAppContext = jest.fn();

test.each([
  ['who stays sees the host’s messages', 500, false, 1],
  ['who is gone at once sees none', 499, false, 0],
  ['a screen can do without them', 500, true, 0],
])('%s, and leaving ends them', (_name, stayed, disableInAppNotification, shown) => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  Object.assign(NewBridgeModule, { setInAppAndShow, resetInAppContext });
  const Page = () => {
    useInAppNotificationOnFocus({ screenName: 'POC_LANDING_SCREEN', disableInAppNotification });
    return null;
  };
  const { navigation } = renderWith(undefined, Page);
  act(() => jest.advanceTimersByTime(stayed));
  resetInAppContext.mockClear();
  act(() => navigation.goBack());
  act(() => jest.advanceTimersByTime(1000));
  expect(setInAppAndShow).toHaveBeenCalledTimes(shown);
  expect(resetInAppContext).toHaveBeenCalled();
});
