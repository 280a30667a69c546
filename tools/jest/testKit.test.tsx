/*
 * Puts `settle` and `renderWith` to the test with a screen that hardly rests: an endless
 * animation, and a timer that leads to a request and then to further timers. The same steps run on
 * the real and on the fake clock, and the presses at the end show what was noted of the
 * navigation.
 */
import { useEffect, useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native';
import { Animated, Text } from 'react-native';
import { firstValueFrom } from 'rxjs';
import { ajax } from '@tavreno/common/frame/network/ajax';
import { answerRequests, renderWith, settle } from 'test-kit';

const Listing = ({ route }: { route: { params: { id: number } } }) => {
  const navigation = useNavigation<{ navigate(name: string, params: object): void; goBack(): void }>();
  const [name, setName] = useState('…');
  useEffect(() => {
    // Starts over every 100 ms and never ends, so settling can't depend on its end.
    const shine = Animated.loop(
      Animated.timing(new Animated.Value(0), { toValue: 1, duration: 100, useNativeDriver: false }),
    );
    shine.start();
    let leaving: ReturnType<typeof setTimeout> | undefined;
    // The name comes after about 300 + 100 + 300 = 700 ms. The 2000 ms timer is beyond the 1000 ms
    // that `settle` waits for, so "Home 7" is still there to be pressed.
    const timer = setTimeout(async () => {
      const { response } = await firstValueFrom(ajax.get<{ name: string }>(`/homes/${route.params.id}`));
      // Like a toast, which a test wants to see before it leaves.
      leaving = setTimeout(() => setName('gone'), 2000);
      setTimeout(() => setName(response.name), 300);
    }, 300);
    return () => {
      clearTimeout(timer);
      clearTimeout(leaving);
      shine.stop();
    };
  }, [route.params.id]);
  return (
    <>
      <Text onPress={() => navigation.navigate('DETAILS', { name })}>{name}</Text>
      <Text onPress={() => navigation.goBack()}>Back</Text>
    </>
  );
};

test.each(['real', 'fake'])(
  'a screen is settled with %s timers, and tells where it leads',
  async (timers) => {
    // Has to come before the screen is drawn, or its timers would start on the real clock.
    if (timers === 'fake') jest.useFakeTimers();
    answerRequests(async ({ url }) => {
      await new Promise((resolve) => setTimeout(resolve, 100));
      return { body: { name: `Home ${url.at(-1)}` } };
    });
    const { navigation, opened } = renderWith(undefined, Listing, { id: 7 });
    await settle();
    // No screen is called DETAILS, so the navigator leaves the action unhandled: it is noted in
    // `opened`, and "Back" can still be pressed.
    fireEvent.press(screen.getByText('Home 7'));
    expect(opened).toEqual([{ name: 'DETAILS', params: { name: 'Home 7' } }]);
    fireEvent.press(screen.getByText('Back'));
    expect(navigation.getCurrentRoute()?.name).toBe('before');
  },
);
