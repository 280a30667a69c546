import assert from 'node:assert/strict';
import { journey } from './journey';

export const journeys = (['android', 'ios'] as const).flatMap((os) => [
  journey(`each root opens and leaves by the back button (${os})`, async (open) => {
    for (const root of ['CalculatorRegistry', 'NewsRegistry']) {
      for (const isDeeplink of [false, true]) {
        const phone = await open({ root, os, props: JSON.stringify({ isDeeplink }) });
        await phone.screen.getByTestId(root === 'NewsRegistry' ? 'news' : 'calculators').waitFor();
        await phone.pressBack();
        await phone.screen.getByText('Tavreno', { exact: true }).first().waitFor();
        assert.deepEqual(await phone.calls('sendNavigationEvent'), [
          [{ action: isDeeplink ? 'navigateToHomeSearch' : 'navigateBack' }],
        ]);
      }
    }
  }),
]);
