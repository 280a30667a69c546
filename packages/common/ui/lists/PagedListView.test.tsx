/*
 * Checks what PagedListView draws for lists in different states, and when it calls back. show
 * renders it with a closed list that a test changes in part, and seen turns the result into a
 * count and flags that are compared as a whole. Homes goes through wholeList instead and records
 * which rows are drawn. The mocks are shared between tests, so show clears them before it renders.
 */
import { fireEvent, render } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { PagedList } from '../../frame/network/createPagedList';
import { PagedListView } from './PagedListView';
import { wholeList } from './ShownList';

interface Home {
  id: number;
}
const rows = [{ id: 1 }, { id: 2 }];
const onMore = jest.fn();
const onTryAgain = jest.fn();

const show = (list: Partial<PagedList<Home>>) => {
  onMore.mockClear();
  onTryAgain.mockClear();
  // Neither failed nor complete, so the view falls back to its spinner for the first load. That is
  // why the first case changes nothing and still expects isLoading.
  const closed: PagedList<Home> = {
    items: [],
    filter: undefined,
    page: 1,
    received: 0,
    total: undefined,
    barren: 0,
    state: 'closed',
    error: undefined,
  };
  return render(
    <PagedListView
      empty={<Text>No homes yet</Text>}
      footer={<Text>That’s all</Text>}
      idOf={({ id }) => id}
      list={{ ...closed, ...list }}
      onMore={onMore}
      onTryAgain={onTryAgain}
      renderItem={({ id }) => <Text>Home {id}</Text>}
    />,
  );
};

/**
 * The queries for a single element throw when two match. A spinner both above and below the rows
 * would therefore fail a case, not pass as one.
 */
const seen = (page: ReturnType<typeof show>) => ({
  homes: page.queryAllByText(/Home \d/).length,
  isLoading: page.queryByLabelText('Loading') !== null,
  hasFailed: page.queryByText('Try again') !== null,
  isEmpty: page.queryByText('No homes yet') !== null,
  isAll: page.queryByText('That’s all') !== null,
});

const nothing = { homes: 0, isLoading: false, hasFailed: false, isEmpty: false, isAll: false };

// Rows together with page 1 mean a reopened list, whose progress stands above the old rows; from
// page 2 on it stands below them. seen tells only that it is there, not where.
test.each<[string, Partial<PagedList<Home>>, Partial<typeof nothing>]>([
  ['before it is opened', {}, { isLoading: true }],
  ['on its first load', { state: 'loading' }, { isLoading: true }],
  ['when that failed', { state: 'failed' }, { hasFailed: true }],
  ['with nothing in it', { state: 'complete', page: 2 }, { isEmpty: true }],
  ['with more to come', { items: rows, state: 'idle', page: 2 }, { homes: 2 }],
  ['while more comes', { items: rows, state: 'loading', page: 2 }, { homes: 2, isLoading: true }],
  ['when the next page failed', { items: rows, state: 'failed', page: 2 }, { homes: 2, hasFailed: true }],
  ['at its end', { items: rows, state: 'complete', page: 2 }, { homes: 2, isAll: true }],
  ['reopened', { items: rows, state: 'loading' }, { homes: 2, isLoading: true }],
  ['reopened offline', { items: rows, state: 'failed' }, { homes: 2, hasFailed: true }],
])('%s', (_what, list, expected) => {
  expect(seen(show(list))).toEqual({ ...nothing, ...expected });
});

/**
 * One entry for each time a row is really drawn, in order.
 */
const drawn: number[] = [];
const DrawnHome = ({ id }: Home) => {
  drawn.push(id);
  return null;
};
const Homes = ({ ids }: { ids: readonly number[] }) => (
  <PagedListView
    empty={null}
    idOf={(id) => id}
    list={wholeList(ids, 'here')}
    onTryAgain={onTryAgain}
    renderItem={(id) => <DrawnHome id={id} />}
  />
);

test('rows that stand aren’t drawn anew when others come', () => {
  const page = render(<Homes ids={[1, 2]} />);
  page.rerender(<Homes ids={[1, 2, 3]} />);
  // Had the first two been drawn again, their ids would stand here twice.
  expect(drawn).toEqual([1, 2, 3]);
});

test('a failure can be tried again', () => {
  const page = show({ items: rows, state: 'failed' });
  fireEvent.press(page.getByText('Try again'));
  expect(onTryAgain).toHaveBeenCalledTimes(1);
});

test('a list whose rows were all removed asks for the next ones', () => {
  // Without rows there is nothing to scroll, so the view asks from an effect as soon as it is
  // idle.
  show({ state: 'idle', page: 2 });
  expect(onMore).toHaveBeenCalledTimes(1);
});
