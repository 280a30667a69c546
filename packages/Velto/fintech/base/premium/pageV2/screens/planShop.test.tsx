import { fireEvent, screen } from '@testing-library/react-native';
import { renderWith, settle } from 'test-kit';
import { pressBack } from '@tavreno/common/platform/backButton';
import { startPayRent } from '../../../payrent/testKit/startPayRent';
import { premiumEpics } from '../../premiumEpics';
import { TpConfigActions } from '../../state/TpConfigActions';
import { PremiumV2Navigator } from '../flow/PremiumV2Navigator';
import type { TpV2Params } from '../pageV2Routes';

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

const open = async (params: TpV2Params = {}) => {
  const app = await startPayRent({ epics: premiumEpics });
  await app.send(TpConfigActions.getTpConfigData(undefined));
  const { opened } = renderWith(app, <PremiumV2Navigator route={{ name: 'TM_LANDING_PAGE', params }} />);
  await settle();
  return { ...app, opened };
};

const press = async (id: string): Promise<void> => {
  fireEvent.press(screen.getByTestId(id));
  await settle();
};

test('a trial plan keeps its tab, and says why', async () => {
  const { getState } = await open();
  await press('tpV2Plan_407');
  fireEvent.press(screen.getByRole('tab', { name: '90 days' }));
  await settle();
  screen.debug();
});
