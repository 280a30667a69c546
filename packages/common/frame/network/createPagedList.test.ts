/*
 * Runs a paged list of homes in a bundle store whose back end is played by the tests. `start`
 * builds a new store; each request is noted in `asked` with its filter, its page and a subject,
 * and `answer` or `fail` settles it by its index there. Dispatched actions pass through the epic
 * and the reducer, and the tests read the outcome with `list`, `ids` and `notes`. Subjects emit at
 * once, so an expectation can follow an answer without waiting.
 */
import { createAction } from '@reduxjs/toolkit';
import { Subject } from 'rxjs';
import { createBundleStore } from '../state/createBundleStore';
import { createImmutableReducer } from '../state/createImmutableReducer';
import { createPagedList, type Page, type PagedLists } from './createPagedList';

interface Home {
  id: number;
  isSaved?: boolean;
}
type Answer = Subject<{ response: Page<Home> }>;
interface State {
  homes: PagedLists<Home, string>;
}

const note = createAction<string>('NOTE');

const start = ({ closesGaps = false } = {}) => {
  const asked: { filter: string; page: number; answer: Answer }[] = [];
  const homes = createPagedList({
    name: 'HOMES',
    closesGaps,
    idOf: (home: Home) => home.id,
    select: (state: State) => state.homes,
    request: (filter: string, page) => {
      const answer: Answer = new Subject();
      asked.push({ filter, page, answer });
      return answer;
    },
    // An id of 0 or less stands for a row that can't be read. It is dropped here but still counts
    // as sent: `answer(0, [1, 2, -1])` gives two items and `received` 3.
    parse: (body) => ({ ...body, items: body.items.filter(({ id }) => id > 0) }),
    done: ({ items }, { filter, page }) => note(`${filter} ${page}: ${items.length}`),
    failed: ({ message }, { key }) => note(`${key}${message}`),
  });
  const store = createBundleStore({
    slices: {
      homes: { reducer: homes.reducer, onSignOut: 'clear' },
      notes: {
        reducer: createImmutableReducer({ list: [] as string[] }, (on) => {
          on(note, ({ list }, text) => ({ list: [...list, text] }));
        }),
        onSignOut: 'keep',
      },
    },
    epics: [homes.epic],
  });
  // An index that nobody has asked for does nothing here, so a wrong one shows only in the
  // expectations that follow.
  const answer = (index: number, ids: number[], page: Partial<Page<Home>> = {}) =>
    asked[index]?.answer.next({
      response: { items: ids.map((id) => ({ id })), received: ids.length, ...page },
    });
  const list = (key?: string) => homes.getList(store.getState(), key);
  return {
    dispatch: store.dispatch,
    asked,
    answer,
    fail: (index: number) => asked[index]?.answer.error(new Error('lost')),
    list,
    ids: (key?: string) => list(key).items.map(({ id }) => id),
    notes: () => store.getState().notes.list,
    ...homes.actions,
  };
};

test('pages join without doubles until all rows have come, one page at a time', () => {
  const { dispatch, asked, answer, list, ids, notes, open, more } = start();
  // No list is open yet, so its state is 'closed', and scrolling gets a page only from 'idle'.
  dispatch(more());
  expect(asked).toHaveLength(0);

  dispatch(open('rent'));
  dispatch(more());
  expect(asked).toHaveLength(1);
  answer(0, [1, 2, -1], { total: 5 });
  dispatch(more());
  dispatch(more());
  expect(asked.map(({ page }) => page)).toEqual([1, 2]);
  // The 3 rows sent before and these 2 reach the total of 5, which was told with page 1 only. The
  // list is complete with three rows on show, because -1 was unreadable and 2 came twice.
  answer(1, [2, 3]);
  expect(ids()).toEqual([1, 2, 3]);
  expect(list().state).toBe('complete');
  dispatch(more());
  expect(asked).toHaveLength(2);
  // `done` sees the page as parsed, before doubles are dropped: page 2 counts 2 although only row
  // 3 was new.
  expect(notes()).toEqual(['rent 1: 2', 'rent 2: 2']);
});

// Each case is the second page after rows 1 and 2, with no total told. A spoken `isLast` outweighs
// the guess from an empty page, which is why the fourth case stays 'idle'.
test.each([
  ['the answer says so', [3, 4], { isLast: true }, 'complete'],
  ['a page is empty', [], {}, 'complete'],
  ['the same rows come again', [1, 2], {}, 'complete'],
  ['the answer says that more follow', [], { isLast: false }, 'idle'],
  ['new rows came', [3, 4], {}, 'idle'],
])('when %s, the list is %3$p', (_what, rows, page, expected) => {
  const { dispatch, answer, list, open, more } = start();
  dispatch(open('rent'));
  answer(0, [1, 2]);
  dispatch(more());
  answer(1, rows, page);
  expect(list().state).toBe(expected);
});

test('pages without a readable row end a list, also when it is opened anew', () => {
  const { dispatch, asked, answer, ids, list, open, more } = start();
  for (const opening of [1, 2]) {
    dispatch(open('rent'));
    answer(asked.length - 1, [1]);
    dispatch(more());
    // Page 1 brings a row; pages 2, 3 and 4 bring none that can be read, and the third such page
    // in a row ends the list. That makes 4 requests for each opening, as `open` sets the count
    // back to 0. The bound of 9 turns a list that never ends into a failed expectation instead of
    // an endless loop.
    for (let page = 2; page < 9 && list().state !== 'complete'; page += 1) {
      answer(asked.length - 1, [-1]);
      dispatch(more());
    }
    expect(asked).toHaveLength(4 * opening);
  }
  expect(ids()).toEqual([1]);
});

test('a list of which nothing can be read has failed, and begins anew when it is tried again', () => {
  const { dispatch, asked, answer, ids, list, open, more, tryAgain } = start();
  dispatch(open('rent'));
  answer(0, [-1], { isLast: false });
  dispatch(more());
  // Two rows were sent in two pages and neither could be read, so the end counts as a failure, and
  // the list goes back to page 1 for the next try.
  answer(1, [-2], { isLast: true });
  expect(list().state).toBe('failed');
  dispatch(tryAgain());
  expect(asked.at(-1)?.page).toBe(1);
  answer(2, [1], { isLast: true });
  expect([list().state, ids()]).toEqual(['complete', [1]]);
});

test.each<[string, number[], Partial<Page<Home>>]>([
  ['were removed', [1, 2], {}],
  ['were left out on purpose', [-1], { isPicked: true }],
])('a list whose rows %s is empty, and hasn’t failed', (_what, rows, page) => {
  const { dispatch, answer, ids, list, open, more, remove } = start();
  dispatch(open('rent'));
  answer(0, rows, page);
  for (const id of rows) dispatch(remove(id));
  dispatch(more());
  // Page 1 didn't count as barren, since it had rows or was picked. At the end one barren page
  // stands against two pages asked for, so the list is complete and not failed.
  answer(1, []);
  expect([list().state, ids()]).toEqual(['complete', []]);
});

test('a failed page is asked for again when somebody says so, not by scrolling', () => {
  const { dispatch, asked, answer, fail, list, ids, notes, open, more, tryAgain } = start();
  dispatch(open('rent'));
  answer(0, [1, 2]);
  dispatch(more());
  // A failure leaves the page number at 2, so trying again asks for the same page and the rows of
  // page 1 stay.
  fail(1);
  expect(list()).toMatchObject({ state: 'failed', error: { status: 0, message: 'lost' } });
  expect(notes().at(-1)).toBe('lost');
  dispatch(more());
  expect(asked).toHaveLength(2);
  dispatch(tryAgain());
  expect(list()).toMatchObject({ state: 'loading', error: undefined });
  expect(asked[2]?.page).toBe(2);
  answer(2, [3]);
  expect(ids()).toEqual([1, 2, 3]);
});

test('opened anew, a list keeps its rows until the new ones are there', () => {
  const { dispatch, asked, answer, fail, list, ids, open, tryAgain } = start();
  dispatch(open('rent'));
  answer(0, [1, 2], { total: 9 });
  dispatch(open('rent'));
  fail(1);
  expect([ids(), list().state]).toEqual([[1, 2], 'failed']);
  dispatch(tryAgain());
  expect(asked[2]).toMatchObject({ page: 1 });
  dispatch(open('buy'));
  // This answers the request for 'rent', which the opening of 'buy' under the same key has
  // replaced, so row 1 must not show up.
  answer(2, [1]);
  answer(3, [7]);
  expect(ids()).toEqual([7]);
  // The total of 9 belonged to the earlier opening; a first page starts its counts afresh.
  expect(list()).toMatchObject({ page: 2, received: 1, total: undefined });
});

test('lists with different keys live side by side, and a row changes in all of them', () => {
  const { dispatch, answer, list, ids, open, more, close, change, remove } = start();
  dispatch(open('rent', 'one'));
  dispatch(open('rent', 'two'));
  answer(0, [1, 2]);
  answer(1, [2, 3]);
  dispatch(change(2, { isSaved: true }));
  dispatch(remove(3));
  expect(list('one').items).toEqual([{ id: 1 }, { id: 2, isSaved: true }]);
  expect(list('two').items).toEqual([{ id: 2, isSaved: true }]);
  dispatch(more('two'));
  dispatch(close('two'));
  // The list was closed while its page was on the way; the late answer must not bring it back.
  answer(2, [9]);
  expect([ids('one'), ids('two'), list('two').state]).toEqual([[1, 2], [], 'closed']);
});

test('a row joins an open list at its start or its end, and one that is there moves', () => {
  const { dispatch, answer, ids, open, put, more } = start();
  dispatch(open('rent', 'one'));
  dispatch(open('rent', 'two'));
  answer(0, [1, 2]);
  answer(1, [1, 2]);
  // The place is counted once the row itself has been taken out. List 'one' goes from [1, 2] to
  // [5, 1, 2], then [2, 5, 1], then [2, 5, 1, 6]. A key without an open list gets none.
  dispatch(put({ id: 5 }, 'one', 0));
  dispatch(put({ id: 2 }, 'one', 0));
  dispatch(put({ id: 6 }, 'one'));
  dispatch(put({ id: 7 }, 'closed'));
  expect([ids('one'), ids('two'), ids('closed')]).toEqual([[2, 5, 1, 6], [1, 2], []]);
  dispatch(more('one'));
  // Row 6 was put in by hand and now comes from the back end too, so only 8 is added.
  answer(2, [6, 8]);
  expect(ids('one')).toEqual([2, 5, 1, 6, 8]);
});

test('a page that was asked for before a sign-out does not reach the next user', () => {
  const { dispatch, answer, ids, open } = start();
  dispatch(open('rent'));
  dispatch({ type: 'RESET_REDUCER' });
  // Signing out has cleared the slice, so this answer finds no list under its key.
  answer(0, [1, 2]);
  expect(ids()).toEqual([]);
  dispatch(open('rent'));
  answer(1, [7]);
  expect(ids()).toEqual([7]);
});

test('a row that moves up to fill a gap isn’t skipped', () => {
  const { dispatch, asked, answer, ids, list, open, more, remove } = start({ closesGaps: true });
  dispatch(open('rent'));
  answer(0, [1, 2, 3], { total: 7 });
  dispatch(more());
  answer(1, [4, 5, 6]);
  // With row 2 gone, row 4 moves up to page 1 and row 7 to page 2. Asking for page 3 next would
  // miss 7, so page 2 is asked for again and only its unknown row joins; page 3 follows after
  // that.
  dispatch(remove(2));
  expect(list().total).toBe(6);
  dispatch(more());
  answer(2, [5, 6, 7]);
  expect(ids()).toEqual([1, 3, 4, 5, 6, 7]);
  dispatch(more());
  expect(asked.map(({ page }) => page)).toEqual([1, 2, 2, 3]);
  // Nothing has moved: the page isn't the last for all that.
  dispatch(remove(1));
  answer(3, [], { total: 6 });
  expect(list().state).toBe('complete');
});
