/*
 * Tests parts of the home page against the real news store: the slider with its bars, the loading
 * of a tab, and the shortening of summaries. Navigation is a mock, and the network is replaced by
 * answerRequests where a test needs it. The store is shared by the tests and isn't reset between
 * them.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { answerRequests } from '../../../tools/jest/network';
import { storeNewsHPData } from '../content/actions';
import { parsePosts } from '../content/newsSite';
import { newsStore } from '../newsStore';
import type { NewsNavigation } from '../parts/openArticle';
import { NewsForYou } from './NewsForYou';
import { NewsSlider } from './NewsSlider';
import { shortened } from './NewsSliderCard';

const navigate = jest.fn();
const navigation = { navigate } as unknown as NewsNavigation;
/**
 * Serves both as input for parsePosts and as the body of an answer, so it has just the fields
 * these tests need.
 */
const posts = [1, 2, 3].map((id) => ({ id, title: `Article ${id}` }));

test('of two slides in view the later one’s bar is active', () => {
  render(<NewsSlider navigation={navigation} />, {
    wrapper: ({ children }) => <Provider store={newsStore.redux}>{children}</Provider>,
  });
  // The store holds no slides yet, so the slider draws nothing. It stays mounted and has to appear
  // once they are stored.
  expect(screen.queryByTestId('newsSlider')).toBeNull();

  act(() => {
    newsStore.dispatch(storeNewsHPData({ data: { newsSliderContent: parsePosts({ posts }) } }));
  });
  expect(screen.getByTestId('activeSlide-1')).toBeOnTheScreen();
  // Nothing is laid out under Jest, so the list can't find out what is in view. The event is fired
  // on a slide and climbs to the list, which has the handler.
  const see = (...indexes: number[]) =>
    fireEvent(screen.getByTestId('slide-1'), 'viewableItemsChanged', {
      viewableItems: indexes.map((index) => ({ index })),
    });
  see(0, 1);
  expect(screen.getByTestId('activeSlide-2')).toBeOnTheScreen();
  // With nothing in view the last bar stays active.
  see();
  expect(screen.getByTestId('activeSlide-2')).toBeOnTheScreen();

  fireEvent.press(screen.getByTestId('slide-3'));
  expect(navigate).toHaveBeenCalledWith('articlesDedicatedPage', { article: { id: 3 }, from: 'news_slider' });
});

test('a tab is loaded when it is first opened, and offers to try again', async () => {
  // The first request fails and the second, sent by the button, gets the posts. The callback can
  // read sent because it runs only after the assignment.
  const sent = answerRequests(({ url }) =>
    url.includes('home-decor') && sent.length > 1 ? { body: { posts } } : { status: 500 },
  );
  render(<NewsForYou navigation={navigation} />, {
    wrapper: ({ children }) => <Provider store={newsStore.redux}>{children}</Provider>,
  });
  // Drawing the tabs asks for nothing; the press below does.
  expect(sent).toHaveLength(0);
  fireEvent.press(screen.getByTestId('newsTab-home-decor'));
  fireEvent.press(await screen.findByTestId('newsTryAgain'));
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen();
  expect(await screen.findByTestId('post-3')).toBeOnTheScreen();

  // A tab that has its articles isn't fetched again, so the count stays at 2.
  fireEvent.press(screen.getByTestId('newsTab-home-decor'));
  expect(sent).toHaveLength(2);
});

// The 23 words with their spaces take 115 characters and "ends," brings it to 120. The cut falls
// at the space after the comma, and the comma is removed with it.
test.each([
  ['Short.', 'Short.'],
  [`${'word '.repeat(23)}ends, and more follows`, `${'word '.repeat(23)}ends …`],
])('a summary that is too long ends at a word: %s', (text, shown) => {
  expect(shortened(text)).toBe(shown);
});
