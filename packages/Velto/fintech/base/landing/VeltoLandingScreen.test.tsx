import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { Provider } from 'react-redux';
import { pocCardHook } from '@tavreno/common/domain/campaigns/pocCardHook';
import { stories } from '@tavreno/common/domain/campaigns/stories/stories';
import { storiesEpic } from '@tavreno/common/domain/campaigns/stories/storiesEpic';
import { RESET_REDUCER } from '@tavreno/common/frame/state/action';
import { setUserData, unsetUserData } from '@tavreno/common/frame/state/common/userActions';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { answerRequests } from '../../../../../tools/jest/network';
import { landingEpics } from './landingEpics';
import { LandingDispatcher } from './LandingDispatcher';
import { fetchVeltoSpotlights } from './spotlights/spotlightsEpic';
import { veltoSpotlights } from './spotlights/veltoSpotlights';
import { veltoLanding } from './veltoLanding';
import { VeltoLandingScreen } from './VeltoLandingScreen';

const Stack = createStackNavigator<{ landing: undefined }>();

const settled = () =>
  act(async () => {
    await new Promise(setImmediate);
  });

const open = async () => {
  const store = createBundleStore({
    slices: { pocCardHook, stories, veltoLanding, veltoSpotlights },
    epics: [fetchVeltoSpotlights, ...landingEpics, storiesEpic],
  });
  LandingDispatcher.assignDispatch(store.dispatch);
  render(
    <Provider store={store.redux}>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ animation: 'none', headerShown: false }}>
          <Stack.Screen component={VeltoLandingScreen} name="landing" />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await settled();
  return store;
};

test('each part fails alone and is tried again alone', async () => {
  const broken = new Set(['testimonials', 'stats']);
  const sent = answerRequests(({ url }) => {
    const part = url.split('/').at(-1) ?? '';
    if (broken.has(part)) return { status: 500 };
    const services = [{ id: 4, displayName: 'Movers', serviceUrl: 'https://x.example' }];
    const data = {
      services: { tenantServices: services },
      testimonials: [{ id: 1, text: 'Not a leaf was lost' }],
    };
    return { body: { data: data[part as keyof typeof data] ?? [] } };
  });
  await open();
  expect(screen.getByText('Movers')).toBeTruthy();
  expect(screen.getAllByText('Try again')).toHaveLength(2);

  broken.clear();
  sent.length = 0;
  fireEvent.press(within(screen.getByTestId('landing-testimonials')).getByText('Try again'));
  await settled();
  expect(screen.getByText('Not a leaf was lost')).toBeTruthy();
  expect(screen.getAllByText('Try again')).toHaveLength(1);
  expect(sent).toHaveLength(1);
});

test('after a sign-out the services are asked for anew, and the stories stay', async () => {
  const story = { title: 'Rent by card', fullScreenUrl: 'a', contentUrl: 'b', foldedImageUrl: 'c' };
  const sent = answerRequests(({ url }) => ({ body: { data: url.includes('STORY') ? [story] : [] } }));
  const { dispatch } = await open();
  dispatch(setUserData({ loginAuthToken: 't1' }));
  sent.length = 0;
  act(() => [unsetUserData(), { type: RESET_REDUCER }].forEach((action) => dispatch(action)));
  await settled();
  const asked = sent.find(({ url }) => url.endsWith('/services'));
  expect(asked?.headers).toMatchObject({ 'tavreno-auth-token': 'null' });
  expect(screen.getByLabelText('Rent by card')).toBeTruthy();
});

test('a calculator opens in its own bundle', async () => {
  answerRequests(() => ({ body: { data: [] } }));
  await open();
  fireEvent.press(screen.getByTestId('emiCalculator'));
  expect(NewBridgeModule.sendNavigationEvent).toHaveBeenCalledWith({
    action: 'navigateToCalculator',
    params: { calculatorType: 'emiCalculator' },
  });
});
