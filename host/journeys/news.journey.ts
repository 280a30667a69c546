import assert from 'node:assert/strict';
import { journey } from './journey';

export const journeys = [
  journey('news: from home to the second article, shared, and back to the host', async (open) => {
    const phone = await open({ root: 'NewsRegistry' });
    const { screen } = phone;
    await screen.getByTestId('newsSlider').waitFor();
    await screen.getByTestId('slide-1000').click();
    await screen.getByTestId('article-1000').waitFor();

    const next = screen.getByTestId('article-1001');
    await screen.getByTestId('articlePage').hover();
    for (let turn = 0; turn < 60 && !(await next.isVisible()); turn += 1) {
      await phone.page.mouse.wheel(0, 900);
      await phone.page.waitForTimeout(100);
    }
    await next.waitFor();

    await screen.getByTestId('shareArticle').first().click();
    await screen.getByRole('button', { name: 'Send' }).click();
    const [[shared] = []] = await phone.calls('share');
    assert.match(String((shared as { url: string }).url), /^https:\/\/www\.tavreno\.example\/news\//);

    await screen.getByTestId('newsBack').filter({ visible: true }).click();
    await screen.getByTestId('newsSlider').waitFor();
    await phone.page.waitForTimeout(600);
    await screen.getByTestId('newsBack').filter({ visible: true }).click();
    await screen.getByText('Tavreno', { exact: true }).first().waitFor();
    assert.deepEqual((await phone.calls('sendNavigationEvent')).at(-1), [{ action: 'navigateBack' }]);
  }),

  journey('news: an unreachable site says so, and a second try reads it', async (open) => {
    const phone = await open({ root: 'NewsRegistry', trouble: 'failing', path: 'news' });
    await phone.screen.getByTestId('newsTryAgain').waitFor();
    await phone.page.evaluate(() =>
      fetch('/api/_control', {
        method: 'POST',
        headers: { 'content-type': 'application/json' },
        body: JSON.stringify({ path: 'news', trouble: 'none' }),
      }),
    );
    await phone.screen.getByTestId('newsTryAgain').click();
    await phone.screen.getByTestId('newsSlider').waitFor();
  }),
];
