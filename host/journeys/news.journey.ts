/*
 * Reads news in three ways: from the slider, from a notification, and after a failed first
 * attempt. The first two journeys go back until the app hands over to its host, and then check the
 * last navigation event, which depends on how the news was entered. Calls to the host are
 * recorded, so sharing and leaving can be checked by their arguments.
 */
import assert from 'node:assert/strict';
import { eventually, journey } from './journey';

export const journeys = [
  journey('news: from home to the second article, shared, and back to the host', async (open) => {
    const phone = await open({ root: 'NewsRegistry' });
    const { screen } = phone;
    await screen.getByTestId('newsSlider').waitFor();
    await screen.getByTestId('slide-1000').click();
    await screen.getByTestId('article-1000').waitFor();

    const next = screen.getByTestId('article-1001');
    // The wheel acts where the mouse is, so the pointer must rest on the page first.
    await screen.getByTestId('articlePage').hover();
    // Each attempt scrolls 900 pixels further before it looks, because the second article may not
    // be there until the reader gets near it.
    await eventually(async () => {
      await phone.page.mouse.wheel(0, 900);
      assert.ok(await next.isVisible());
    });

    await screen.getByTestId('shareArticle').first().click();
    await screen.getByRole('button', { name: 'Send' }).click();
    // Each recorded call is a list of arguments; this takes the first argument of the first call.
    // If nothing was shared it is undefined, and the next line fails.
    const [[shared] = []] = await phone.calls('share');
    assert.match(String((shared as { url: string }).url), /^https:\/\/www\.tavreno\.example\/news\//);

    await screen.getByTestId('newsBack').filter({ visible: true }).click();
    await screen.getByTestId('articlePage').waitFor({ state: 'detached' });
    // The app takes a press within half a second of another for a slip.
    await phone.page.waitForTimeout(500);
    await screen.getByTestId('newsBack').filter({ visible: true }).click();
    await phone.untilHome();
    assert.deepEqual((await phone.calls('sendNavigationEvent')).at(-1), [{ action: 'navigateBack' }]);
  }),

  journey('news: a short article from a notification, the next one, and another by a link', async (open) => {
    // The page is needed before the news opens, because the changed answer must be in place when
    // the article is requested. Hence one opening to get hold of the page and another to read.
    const { page } = await open({});
    // Fetches the real answer and replaces its content alone, so that the article holds a link to
    // follow. The pattern ends after the id, which keeps 10001 out.
    await page.route(/article\?id=1000$/, async (route) => {
      const response = await route.fetch();
      const content = '<p>Read <a href="/news/carpet-area-explained">what carpet area means</a>.</p>';
      await route.fulfill({ response, json: { ...(await response.json()), content } });
    });
    const phone = await open({ root: 'NewsRegistry', props: '{"articleId":1000,"isDeeplink":true}' });
    const { screen } = phone;
    await screen.getByTestId('article-1001').waitFor();

    await screen.getByText('what carpet area means').click();
    const linked = screen.getByTestId('article-1010');
    await linked.waitFor();
    // Going back from the linked article returns to the one it was opened from; a second step
    // leaves the news.
    await phone.pressBack();
    await linked.waitFor({ state: 'detached' });
    await screen.getByTestId('article-1001').waitFor();

    await phone.pressBack();
    await phone.untilHome();
    // Who came by a notification has no earlier screen to return to, so the host is asked for its
    // home search and not for a step back.
    assert.deepEqual((await phone.calls('sendNavigationEvent')).at(-1), [{ action: 'navigateToHomeSearch' }]);
  }),

  journey('news: an unreachable site says so, and a second try reads it', async (open) => {
    const phone = await open({ root: 'NewsRegistry', trouble: 'failing', path: 'news' });
    await phone.screen.getByTestId('newsTryAgain').waitFor();
    // The trouble has to end before the press, or the second attempt would fail like the first.
    await phone.endTrouble('news');
    await phone.screen.getByTestId('newsTryAgain').click();
    await phone.screen.getByTestId('newsSlider').waitFor();
  }),
];
